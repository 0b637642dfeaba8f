import { useDimensions } from '#/designKit/theme/useDimensions';

/** Not in use; its name is fixed. */
export function useInlineIconSize(): number {
  return useDimensions().selectOnScreenSize(18, { SMALL: 16 });
}
