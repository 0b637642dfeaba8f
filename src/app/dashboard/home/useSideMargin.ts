import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

const NARROW_WIDTH = 360;

export const useIsNarrow = (): boolean => useDimensions().width < NARROW_WIDTH;

/** On a narrow phone the margin gives way to names and amounts. */
export function useSideMargin(): number {
  return useIsNarrow() ? Spacings.SM : Spacings.L;
}
