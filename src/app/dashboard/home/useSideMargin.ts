import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

const NARROW_WIDTH = 360;

/** On a narrow phone the margin gives way to names and amounts. */
export function useSideMargin(): number {
  return useDimensions().width < NARROW_WIDTH ? Spacings.SM : Spacings.L;
}
