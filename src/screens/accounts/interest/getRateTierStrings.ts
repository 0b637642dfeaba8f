/*
 * Turns rate tiers into translated range labels, one per tier and in the order given, so callers
 * can match them by index.
 */
import Decimal from 'decimal.js';
import { formatDecimal } from '#/components/numbers/decimalText';
import { floatToPercentNumber } from '#/components/numbers/percentages';
import type { TextKey } from '#/core/texts/defineTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';

type RateTier = { rate: number; lowerBoundary: number; upperBoundary?: number | null };
export type TierTextKeys = Record<'first' | 'between' | 'above' | 'unlimited', TextKey>;

export function getRateTierStrings(
  t: TranslationFunction,
  tiers: readonly RateTier[] | undefined,
  keys: TierTextKeys,
  currency = '',
): string[] {
  return (tiers ?? []).map(({ rate, lowerBoundary, upperBoundary }) => {
    // With bounds 0 and 50000 the key is `first`, 0 without an upper bound gives `unlimited`,
    // 50000 to 100000 `between`, and 50000 upwards `above`.
    const [bounded, open] = lowerBoundary === 0 ? [keys.first, keys.unlimited] : [keys.between, keys.above];
    // Decimal adds the cent exactly: a lower bound of 50000 gives 50000.01, the first amount above
    // it.
    return t(upperBoundary ? bounded : open, {
      rate,
      currency,
      ratePercent: floatToPercentNumber(rate),
      lowerBoundary: formatDecimal(lowerBoundary),
      lowerBoundaryIncrement: formatDecimal(Decimal.add(lowerBoundary, '0.01')),
      upperBoundary: formatDecimal(upperBoundary),
    });
  });
}
