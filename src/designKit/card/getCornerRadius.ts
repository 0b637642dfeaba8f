import { type BorderRadius, Theme } from '#/designKit/theme/Theme';

/** Points, or the name of one of the theme's radii. */
export type CornerRadius = number | BorderRadius;

export function getCornerRadius(radius: CornerRadius): number {
  return typeof radius === 'number' ? radius : Theme.borderRadius[radius];
}
