import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Spacings } from './Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from './safeArea';
import type { GetResponsiveValue } from './screenDimensions';

export const MIN_TOUCH_TARGET = 44;
export const NAV_BAR_HEIGHT = 56;
export const DEFAULT_HORIZONTAL_PADDING = Spacings.L;
export const DEFAULT_HORIZONTAL_MARGIN = Spacings.L;

function useStatusBarHeight(): number {
  return useContext(SafeAreaInsetsContext)?.top ?? 0;
}

/** From the top of the screen to the lower edge of the top bar. */
function useNavBarHeight(): number {
  return useStatusBarHeight() + NAV_BAR_HEIGHT;
}

export const Theme = {
  spacing: { xs: Spacings.XS, s: Spacings.S, sm: Spacings.SM, m: Spacings.M, l: Spacings.L, xl: Spacings.XL },
  /** `l` rounds buttons and inputs, `xl` cards, `xxl` sheets and bars. */
  borderRadius: { s: 4, m: 8, ml: 12, l: 16, xl: 20, xxl: 28 },
  /** Milliseconds. */
  duration: { quick: 150, calm: 250 },
  bottomSpace: SAFE_AREA_BOTTOM_PADDING + Spacings.S,
  useNavBarHeight,
  useStatusBarHeight,
  getScreenSidePadding: (getResponsiveValue: GetResponsiveValue) => getResponsiveValue(DEFAULT_HORIZONTAL_PADDING),
} as const;

export type BorderRadius = keyof typeof Theme.borderRadius;
