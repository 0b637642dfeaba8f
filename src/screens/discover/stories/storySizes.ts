/*
 * Divides the screen height between a story's card and its illustration. The card gets what the
 * bars, margins and safe area leave, and the illustration takes a share of the card.
 */
import { iPhoneXPadding } from '#/designKit/theme/safeArea';
import type { SelectOnScreenHeightSize } from '#/designKit/theme/screenDimensions';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';

/** Of the progress bars above a story. */
export const PROGRESS_BAR_CONTAINER_HEIGHT = 50;

export const getStoryListMarginTop = (select: SelectOnScreenHeightSize): number =>
  select({ LARGE: 40, MEDIUM: 16, SMALL: 16 });

export function useKivStoryCardHeight(): number {
  const { height, selectOnScreenHeightSize: select } = useDimensions();
  const above = PROGRESS_BAR_CONTAINER_HEIGHT + Theme.useStatusBarHeight() + getStoryListMarginTop(select);
  return height - above - iPhoneXPadding('lg') - select({ LARGE: 40, MEDIUM: 32, SMALL: 32 });
}

export function useStoryIllustrationHeight(): number {
  const { selectOnScreenHeightSize: select } = useDimensions();
  // On a LARGE screen a card of 601 gives 360.6, rounded to 361; on the others it gives 300.5,
  // rounded to 301.
  return Math.round(useKivStoryCardHeight() * select({ LARGE: 0.6, MEDIUM: 0.5, SMALL: 0.5 }));
}
