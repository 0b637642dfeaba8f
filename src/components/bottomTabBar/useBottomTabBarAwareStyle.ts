import { BOTTOM_TAB_HEIGHT } from './sizes';
import { useTabBarBottomSpacing } from './useTabBarBottomSpacing';

/** Keeps the last content of a screen that scrolls under the bar above it. */
export const useBottomTabBarAwareStyle = (extra = 0) => ({
  paddingBottom: BOTTOM_TAB_HEIGHT + useTabBarBottomSpacing() + extra,
});
