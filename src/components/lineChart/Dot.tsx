/*
 * Draws a cursor's dot as a solid circle of size 10 within a circle of size 20 in the same colour,
 * at an opacity of 0.15.
 */
import { CircleView } from '#/components/gradientShapes/CircleView';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { CURSOR_SIZE } from './chartDefaults';

export function Dot({ color }: { color: string }) {
  return (
    <CircleView size={CURSOR_SIZE} backgroundColor={colorOfOpacity(color, 0.15)}>
      <CircleView size={CURSOR_SIZE / 2} backgroundColor={color} />
    </CircleView>
  );
}
