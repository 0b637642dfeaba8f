/*
 * Holds the rules that turn a score into words and a chart type into a score. Strength looks only
 * at the size of the score and direction only at its sign, so the two can be worked out
 * separately. Both return or look up text keys, which keeps the wording itself out of here.
 */
import '../texts';
import type { TextKey } from '#/core/texts/defineTexts';
import type { useTranslation } from '#/core/texts/useTranslation';
import { ChartType } from '../chart/ChartType';

/** The largest score, in either direction. */
export const MAX_TRADING_SIGNAL_ABSOLUTE_SCORE = 12;

/**
 * A term, or the score within it, may be missing or null, so readers have to allow for both.
 */
export type TechnicalSummary = {
  shortTerm?: { score?: number | null } | null;
  mediumTerm?: { score?: number | null } | null;
  longTerm?: { score?: number | null } | null;
};

/**
 * Works on the absolute value, so -8 and 8 are both strong. A score of 1.5 is weak, while 0, 0.5
 * and 5 fall in no band and give undefined.
 */
function getStrengthKey(score: number): TextKey | undefined {
  const strength = Math.abs(score);
  if (strength >= MAX_TRADING_SIGNAL_ABSOLUTE_SCORE) return 'investments.tradingSignal.strength.veryStrong';
  if (strength >= 7 && strength <= 11) return 'investments.tradingSignal.strength.strong';
  if (strength >= 1 && strength <= 2) return 'investments.tradingSignal.strength.weak';
  return undefined;
}

/** Scores between weak and strong have no label. */
export function getSignalStrength(score: number | null | undefined, t: ReturnType<typeof useTranslation>): string {
  // A missing score counts as 0, which has no strength.
  const key = getStrengthKey(Number(score ?? 0));
  return key ? t(key) : '';
}

export function getDirectionKey(score: number | null | undefined): TextKey {
  // Catches 0 along with null and undefined, so a missing score reads as neutral.
  if (!score) return 'investments.tradingSignal.direction.neutral';
  return score > 0 ? 'investments.tradingSignal.direction.up' : 'investments.tradingSignal.direction.down';
}

/** The chart types that stand for a horizon, from the shortest. */
export const HORIZONS = [ChartType.ThreeMonths, ChartType.OneYear, ChartType.TwoYears] as const;
/**
 * Derived from the list, so adding a chart type there widens this type too.
 */
export type Horizon = (typeof HORIZONS)[number];

export function getTechnicalSummaryScoreFromChartType(
  summary: TechnicalSummary,
  chartType: ChartType,
): number | null | undefined {
  // The optional chaining turns a missing term into undefined, while a null score stays null. A
  // chart type that is no horizon also gives undefined.
  if (chartType === ChartType.ThreeMonths) return summary.shortTerm?.score;
  if (chartType === ChartType.OneYear) return summary.mediumTerm?.score;
  return chartType === ChartType.TwoYears ? summary.longTerm?.score : undefined;
}
