/*
 * Picks 24 as the icon size, or 22 on SMALL screens.
 */
import type { SelectOnScreenSize } from '#/designKit/theme/screenDimensions';

export function getDashboardIconSize(selectOnScreenSize: SelectOnScreenSize): number {
  return selectOnScreenSize(24, { SMALL: 22 });
}
