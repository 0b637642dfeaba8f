/*
 * Draws a rounded skeleton of fixed size that holds the place of an amount while it loads.
 */
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';

export const LIVE_BALANCE_LOADING_WIDTH = 130;
export const LIVE_BALANCE_LOADING_HEIGHT = 24;

export function LoadingBalance() {
  return (
    <RectangleLoadingSkeleton
      width={LIVE_BALANCE_LOADING_WIDTH}
      height={LIVE_BALANCE_LOADING_HEIGHT}
      borderRadius="circular"
    />
  );
}
