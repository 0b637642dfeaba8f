import { Decimal } from 'decimal.js';
import { getNumberOfDecimalPlaces } from '#/components/numbers/money';
import { FxInputType } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { FX_LOG_TAGS } from '../fxLogTags';

export type ExchangeAmounts = {
  /** The fee is part of it. */
  sellAmount: number | undefined;
  buyAmount: number | undefined;
  feeAmount: number;
  originalFeeAmount?: number;
  inputType: FxInputType;
  moreThanStandardFee?: boolean;
};

const QUOTIENT_PLACES = 20;

/** The usual 20 digits would round products before their time. */
export const Exact = Decimal.clone({ precision: 60, rounding: Decimal.ROUND_HALF_UP });

export const divide = (dividend: Decimal.Value, divisor: Decimal.Value) =>
  Exact.div(dividend, divisor).toDecimalPlaces(QUOTIENT_PLACES);

export const roundTo = (currency: string, amount: Decimal.Value) =>
  new Exact(amount).toDecimalPlaces(getNumberOfDecimalPlaces(currency)).toNumber();

/**
 * Rounded to the nearest cent, a small amount can buy more than it is worth before the bank's margin. The bank gives no
 * more than that, and no less is asked for than what is bought is worth.
 */
export function keepWithinWorth(
  amounts: ExchangeAmounts,
  { sellCurrency, buyCurrency, baseRate }: { sellCurrency: string; buyCurrency: string; baseRate: number },
): ExchangeAmounts {
  const { inputType, sellAmount, buyAmount } = amounts;
  if (!sellAmount || !buyAmount) return amounts;
  if (inputType === FxInputType.Sell) {
    const worth = divide(sellAmount, baseRate).toDecimalPlaces(
      getNumberOfDecimalPlaces(buyCurrency),
      Decimal.ROUND_DOWN,
    );
    return { ...amounts, buyAmount: Math.min(buyAmount, worth.toNumber()) };
  }
  const worth = Exact.mul(buyAmount, baseRate).toDecimalPlaces(
    getNumberOfDecimalPlaces(sellCurrency),
    Decimal.ROUND_UP,
  );
  return { ...amounts, sellAmount: Math.max(sellAmount, worth.toNumber()) };
}

export function isRateDefined(rate: number | null | undefined): rate is number {
  if (rate === 0) Logger.error('FX rate provided by BE is 0', {}, FX_LOG_TAGS);
  return Boolean(rate);
}
