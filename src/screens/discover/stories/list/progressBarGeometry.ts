import { Spacings } from '#/designKit/theme/Spacings';
import type { ScreenDimensions } from '#/designKit/theme/screenDimensions';
import { CIRCLE_SIZE } from './KivStoryThumbnail';

/** Of the width beside the close button, in percent. */
const PENDING_WIDTH = 11;
const GAP = 3;

const THUMBNAIL_MARGIN = 5;

type Screen = Pick<ScreenDimensions, 'width' | 'getResponsiveValue' | 'selectOnScreenSize'>;

/**
 * The story that shows has a full bar; the next two wait as pills to its right. A pending bar is the full one, shrunk
 * about its centre and moved.
 */
export function getProgressBarGeometry({ width, getResponsiveValue, selectOnScreenSize }: Screen) {
  const left = selectOnScreenSize(63, { SMALL: 47 });
  const share = selectOnScreenSize(63, { SMALL: 66 });
  const titleMargin = selectOnScreenSize(Spacings.S, { SMALL: 5 });
  const available = width - left - getResponsiveValue(5);
  const percent = available / 100;
  const half = (share / 2) * percent;

  return {
    left,
    width: share * percent,
    titleMargin,
    titleWidth: share * percent - (THUMBNAIL_MARGIN + CIRCLE_SIZE.MD + titleMargin),
    thumbnailMargin: THUMBNAIL_MARGIN,
    pendingScale: PENDING_WIDTH / share,
    pending1ContainerTranslationX: half + (GAP + PENDING_WIDTH / 2) * percent,
    pending2ContainerTranslationX: half + (2 * GAP + 1.5 * PENDING_WIDTH) * percent,
    inactivatedContainerTranslationX: half,
    /** Puts a pending story's thumbnail under the middle of its pill. */
    pendingThumbnailTranslationX: half - CIRCLE_SIZE.MD / 2 - THUMBNAIL_MARGIN,
  };
}

export type ProgressBarGeometry = ReturnType<typeof getProgressBarGeometry>;
