import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

/** Between a card and the edge of the screen. */
export function useCardMargin(): number {
  return useDimensions().selectOnScreenSize<number>(Spacings.L, { SMALL: Spacings.SM });
}
