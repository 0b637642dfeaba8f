import { useDimensions } from '#/designKit/theme/useDimensions';

/** Nothing uses it yet. */
export function useInlineIconSize(): number {
  return useDimensions().selectOnScreenSize(18, { SMALL: 16 });
}
