import { Spacings } from '#/designKit/theme/Spacings';
import type { GetResponsiveValue } from '#/designKit/theme/screenDimensions';

export const getIconSize = (getResponsiveValue: GetResponsiveValue): number => getResponsiveValue(Spacings.L);

/** The screen's side margin, an icon and the gap to the title. */
export function getSideComponentWidth(getResponsiveValue: GetResponsiveValue): number {
  return Spacings.L + getIconSize(getResponsiveValue) + Spacings.SM;
}
