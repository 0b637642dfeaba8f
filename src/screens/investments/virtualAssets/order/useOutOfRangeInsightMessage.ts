/*
 * Words the hint for an amount outside its bounds, in money or in units. Each unit gets its own
 * message if it is out of range, and the unit the customer types in decides which of the two is
 * shown.
 */
import '#/domain/investments/texts';
import './texts';
import { formatDecimal } from '#/components/numbers/decimalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { InputMode } from './constants';

export type FiatRangeError = { minOrderAmount?: number; maxOrderAmount?: number };
export type VaRangeError = { minSharesQuantity?: number; maxSharesQuantity?: number };

type Input = {
  isFiatOutOfRange: boolean;
  fiatDenomination: string;
  isVaOutOfRange: boolean;
  asset?: string;
  inputMode: InputMode;
  fiatRangeError?: FiatRangeError;
  vaRangeError?: VaRangeError;
};

export function useOutOfRangeInsightMessage({
  isFiatOutOfRange,
  fiatDenomination,
  isVaOutOfRange,
  asset = '',
  inputMode,
  fiatRangeError,
  vaRangeError,
}: Input): string | undefined {
  const t = useTranslation();
  // A bound that is missing, zero or infinite has no useful figure, so the text for an unknown
  // value stands in for it.
  const write = (bound?: number) => (bound && Number.isFinite(bound) ? formatDecimal(bound) : t('investments.unknown'));
  // Only a minimum of exactly 0 drops the lower bound from the sentence; an undefined one keeps
  // the range wording.
  const describe = (min: number | undefined, max: number | undefined, denomination: string) =>
    min === 0
      ? t('investments.va.buy.input.error.maximum', { max: write(max), denomination })
      : t('investments.va.buy.input.error.range', { min: write(min), max: write(max), denomination });

  const fiatMessage = isFiatOutOfRange
    ? describe(fiatRangeError?.minOrderAmount, fiatRangeError?.maxOrderAmount, fiatDenomination)
    : undefined;
  const vaMessage = isVaOutOfRange
    ? describe(vaRangeError?.minSharesQuantity, vaRangeError?.maxSharesQuantity, asset)
    : undefined;
  // The other unit's message is the fallback, so a breach there still shows.
  return inputMode === InputMode.ASSET ? (vaMessage ?? fiatMessage) : (fiatMessage ?? vaMessage);
}
