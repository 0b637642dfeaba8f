/*
 * Works out the vertical padding of a drawer's body and the height that this padding leaves for
 * content. Both exports read the same padding, so the drawn style and the calculated limit stay in
 * step.
 */
import {
  getKRVDrawerContentBottomMargin,
  getKRVDrawerContentTopMargin,
  getMaxContentContainerHeight,
} from '#/designKit/drawer/geometry';
import type { GetResponsiveValue } from '#/designKit/theme/screenDimensions';

/** The tallest that a drawer's body can be before it scrolls. Nothing uses it yet. */
export function getAutoScrollViewDrawerMaxContentHeight(
  screenHeight: number,
  getResponsiveValue: GetResponsiveValue,
): number {
  const { paddingTop, paddingBottom } = getSmartDrawerDynamicStyles(getResponsiveValue);
  // The padding lies inside the container: with a limit of 600 and paddings of 20 and 30, 550 is
  // left.
  return getMaxContentContainerHeight(screenHeight, getResponsiveValue) - paddingTop - paddingBottom;
}

export function getSmartDrawerDynamicStyles(getResponsiveValue: GetResponsiveValue) {
  return {
    paddingTop: getKRVDrawerContentTopMargin(getResponsiveValue),
    paddingBottom: getKRVDrawerContentBottomMargin(getResponsiveValue),
  };
}
