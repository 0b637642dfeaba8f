/*
 * Holds the measures of the two-column campaign grid and derives the sizes of its loading
 * placeholders from the screen width.
 */
import { Spacings } from '#/designKit/theme/Spacings';

export const LIST_COLUMN_GAP = Spacings.SM;
export const LIST_ROW_GAP = Spacings.M;
export const LIST_MARGIN = Spacings.L;
export const PICTURE_RATIO = 1.57;

/**
 * Two outer margins and one gap come off the screen before it is halved.
 */
const getItemWidth = (screenWidth: number) => (screenWidth - 2 * LIST_MARGIN - LIST_COLUMN_GAP) / 2;

/**
 * An item 157 wide gets a picture 100 high.
 */
export const getImageSkeletonHeight = (screenWidth: number) => getItemWidth(screenWidth) / PICTURE_RATIO;
export const getTextLineSkeleton1Width = (screenWidth: number) => 0.72 * getItemWidth(screenWidth);
export const getTextLineSkeleton2Width = (screenWidth: number) => 0.55 * getItemWidth(screenWidth);
export const getTextLineSkeleton3Width = (screenWidth: number) => 0.37 * getItemWidth(screenWidth);
