/*
 * Draws a white icon on a brand-coloured circle, at half the circle's size: 32 within 64.
 */
import { CircleView } from '#/components/gradientShapes/CircleView';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';

const SIZE = 64;

export function CircleInterestIcon() {
  return (
    <CircleView size={SIZE} backgroundColor={Colors.Primary.brand}>
      <Icon name="investments" size={SIZE / 2} color={Colors.Primary.white} />
    </CircleView>
  );
}
