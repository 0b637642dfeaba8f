import { useDimensions } from '#/designKit/theme/useDimensions';

export function useInlineIconSize(): number {
  return useDimensions().selectOnScreenSize(18, { SMALL: 16 });
}
