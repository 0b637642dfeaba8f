import { Spacings } from '#/designKit/theme/Spacings';
import { NAV_BAR_HEIGHT } from '#/designKit/theme/Theme';

// The call bar covers the status bar, so under it the header needs no room for that.
export const HEADER_HEIGHT = NAV_BAR_HEIGHT;
export const SCROLL_VIEW_PADDING_BOTTOM = Spacings.L;

export const getScrollViewStyleWithCallBar = (isCallBarShown: boolean) =>
  isCallBarShown
    ? { marginTop: HEADER_HEIGHT - 1, paddingBottom: HEADER_HEIGHT + SCROLL_VIEW_PADDING_BOTTOM }
    : undefined;

export const getBackgroundImageStyleWithCallBar = (isCallBarShown: boolean) =>
  isCallBarShown ? { height: HEADER_HEIGHT } : undefined;

export const getGradientOverlayStyleWithCallBar = getBackgroundImageStyleWithCallBar;

export const getNavBarStyleWithCallBar = (isCallBarShown: boolean) =>
  isCallBarShown ? { paddingTop: 0, height: HEADER_HEIGHT } : undefined;
