import { Spacings } from '#/designKit/theme/Spacings';
import { hasSafeAreasIOS, SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import type { GetResponsiveValue, SelectOnScreenHeightSize } from '#/designKit/theme/screenDimensions';
import { Theme } from '#/designKit/theme/Theme';

const BUTTON_INSET = 10;

/** The gap above the footer's buttons. */
export function getCTAFooterButtonMarginTop(getResponsiveValue: GetResponsiveValue): number {
  return getResponsiveValue(Spacings.M, 'height');
}

export function getSafeAreaBottomPaddingTertiaryButton(selectOnScreenHeightSize: SelectOnScreenHeightSize): number {
  if (hasSafeAreasIOS) return Spacings.XXL;
  return selectOnScreenHeightSize<number>({
    LARGE: Theme.spacing.l,
    MEDIUM: Theme.spacing.sm,
    SMALL: Theme.spacing.sm,
  });
}

export function createDynamicStyles(
  getResponsiveValue: GetResponsiveValue,
  selectOnScreenHeightSize: SelectOnScreenHeightSize,
) {
  const gap = getCTAFooterButtonMarginTop(getResponsiveValue);

  return {
    content: { paddingHorizontal: Spacings.L - BUTTON_INSET, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
    contentWithTertiary: { paddingBottom: getSafeAreaBottomPaddingTertiaryButton(selectOnScreenHeightSize) },
    children: { marginTop: gap, marginBottom: Spacings.S, paddingHorizontal: BUTTON_INSET },
    buttons: { marginTop: gap, paddingHorizontal: BUTTON_INSET, justifyContent: 'center', gap: Spacings.S },
  } as const;
}
