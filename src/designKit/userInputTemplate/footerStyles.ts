/*
 * Computes the footer's spacing from the screen size and the platform's safe area.
 * `createDynamicStyles` gathers the results into the style object, and the two smaller functions
 * give single measures that other layouts can share.
 */
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { ANDROID_NAVIGATION_BAR_HEIGHT, hasSafeAreasIOS, SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import type { GetResponsiveValue, SelectOnScreenHeightSize } from '#/designKit/theme/screenDimensions';
import { Theme } from '#/designKit/theme/Theme';

/**
 * Taken off the content's side padding and added back on the children and the buttons, so both end
 * up `Spacings.L` from the edge.
 */
const BUTTON_INSET = 10;

/** The gap above the footer's buttons. */
export function getCTAFooterButtonMarginTop(getResponsiveValue: GetResponsiveValue): number {
  return getResponsiveValue(Spacings.M, 'height');
}

/**
 * Bottom padding when there is a tertiary button. With iOS safe areas it is a fixed space, and
 * elsewhere it is the navigation bar's height plus a space chosen by screen height.
 */
export function getSafeAreaBottomPaddingTertiaryButton(selectOnScreenHeightSize: SelectOnScreenHeightSize): number {
  if (hasSafeAreasIOS) return Spacings.XXL;
  return (
    ANDROID_NAVIGATION_BAR_HEIGHT +
    selectOnScreenHeightSize<number>({
      LARGE: Theme.spacing.l,
      MEDIUM: Theme.spacing.sm,
      SMALL: Theme.spacing.sm,
    })
  );
}

export function createDynamicStyles(
  getResponsiveValue: GetResponsiveValue,
  selectOnScreenHeightSize: SelectOnScreenHeightSize,
) {
  // One gap serves both the children and the buttons, so whichever comes first stands equally far
  // from the top.
  const gap = getCTAFooterButtonMarginTop(getResponsiveValue);

  return {
    content: { paddingHorizontal: Spacings.L - BUTTON_INSET, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
    contentWithTertiary: { paddingBottom: getSafeAreaBottomPaddingTertiaryButton(selectOnScreenHeightSize) },
    children: { marginTop: gap, marginBottom: Spacings.S, paddingHorizontal: BUTTON_INSET },
    buttons: { marginTop: gap, paddingHorizontal: BUTTON_INSET, justifyContent: 'center', gap: Spacings.S },
    ring: {
      flexGrow: 0,
      flexShrink: 0,
      padding: 1,
      borderRadius: Theme.borderRadius.xxl,
      borderWidth: 1,
      borderColor: Colors.KivPlus.kivPlus,
    },
    restingRing: { borderColor: Colors.Primary.transparent },
  } as const;
}
