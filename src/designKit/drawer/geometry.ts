/*
 * Holds the height limits and content margins of drawers in one place, so that the sheet and what
 * fills it agree.
 */
import { iPhoneXPadding } from '#/designKit/theme/safeArea';
import type { GetResponsiveValue } from '#/designKit/theme/screenDimensions';

/**
 * The header is drawn at this height after scaling, and the content limit subtracts the same
 * scaled value. If the two differed, the content would not fit the sheet.
 */
export const DRAWER_HEADER_HEIGHT = 64;

/**
 * With a screen height of 800 and no scaling, the sheet may be 800 - 40 = 760 high and its content
 * 760 - 64 = 696.
 */
export function getMaxDrawerHeight(screenHeight: number, getResponsiveValue: GetResponsiveValue): number {
  return screenHeight - getResponsiveValue(40);
}

/** The tallest that a drawer's content can be. Content that must fill the drawer takes this height. */
export function getMaxContentContainerHeight(screenHeight: number, getResponsiveValue: GetResponsiveValue): number {
  return getMaxDrawerHeight(screenHeight, getResponsiveValue) - getResponsiveValue(DRAWER_HEADER_HEIGHT);
}

export function getKRVDrawerContentTopMargin(getResponsiveValue: GetResponsiveValue): number {
  return getResponsiveValue(24);
}

export function getKRVDrawerContentBottomMargin(getResponsiveValue: GetResponsiveValue): number {
  return getResponsiveValue(24) + iPhoneXPadding('sm');
}
