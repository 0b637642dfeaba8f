import { Colors } from '#/designKit/colors/Colors';

export const POSITIVE_COLOR = Colors.Investment.ChartPositive;
export const NEGATIVE_COLOR = Colors.State.negative;
export const NEUTRAL_COLOR = Colors.Supporting.grey200;
export const COLOR_OPACITY_RATIO_DECREMENT = 0.14;

/** In percent. Each that a change does not exceed makes its colour paler. */
const PALER_UP_TO = [3, 2, 1, 0.5, 0.25];

export function getRectColor(percentageChange: number | null | undefined): string {
  if (!percentageChange) return NEUTRAL_COLOR;
  return percentageChange > 0 ? POSITIVE_COLOR : NEGATIVE_COLOR;
}

/** The smaller the move, the paler; no move at all has its grey in full. */
export function getRectColorOpacity(percentageChange: number | null | undefined): number {
  const move = Math.abs(percentageChange ?? 0);
  if (move === 0) return 1;
  return PALER_UP_TO.reduce((opacity, limit) => (move <= limit ? opacity - COLOR_OPACITY_RATIO_DECREMENT : opacity), 1);
}
