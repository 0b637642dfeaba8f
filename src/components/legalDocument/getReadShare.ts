export type ScrollMeasures = { offset: number; viewHeight: number; contentHeight: number };

/** What is left at the very end is only the margin under the text. */
const END_TOLERANCE = 24;

/** From 0 to 1. A text too short to scroll counts as read, one that has not been measured does not. */
export function getReadShare({ offset, viewHeight, contentHeight }: ScrollMeasures): number {
  if (viewHeight === 0 || contentHeight === 0) return 0;
  const distance = contentHeight - viewHeight - END_TOLERANCE;
  return distance <= 0 ? 1 : Math.min(1, Math.max(0, offset / distance));
}
