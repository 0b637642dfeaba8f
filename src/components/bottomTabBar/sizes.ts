import type { SelectOnDensity } from '#/designKit/theme/screenDimensions';

export const BOTTOM_TAB_WIDTH = 248;
export const BOTTOM_TAB_HEIGHT = 72;
/** The bar's area at the bottom of the screen, which its gradient fills. */
export const MIN_BOTTOM_BAR_HEIGHT = 130;
/** From one row of the actions menu to the next. */
export const ROW_HEIGHT = 60;
export const SHADOW_OPACITY = 0.5;

export const getTabBarIconSize = (select: SelectOnDensity) => select(26, { '2x': 32, '3x': 32 });
export const getTabBarButtonWidth = (select: SelectOnDensity) => 2 * getTabBarIconSize(select);
export const getActionsButtonSize = (select: SelectOnDensity) => select(64, { '2x': 72, '3x': 72 });
