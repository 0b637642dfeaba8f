import type { Decimal } from 'decimal.js';
import { FxInputType } from '#/core/graphql/schema.generated';
import type { ExchangeAmounts } from './ExchangeAmounts';
import { divide, Exact, roundTo } from './ExchangeAmounts';

type Terms = { fee: number; originalFee?: number; rate: number; sellCurrency: string };

const NOTHING_TYPED = {
  sellAmount: 0,
  buyAmount: 0,
  originalFeeAmount: 0,
  feeAmount: 0,
  inputType: FxInputType.Sell,
  moreThanStandardFee: false,
} as const;

/** The fee within an amount that holds it already. */
export const getFeeAmountCandidate = (amount: number, feeRate: number) =>
  divide(Exact.mul(amount, feeRate), Exact.add(1, feeRate));

export const getFeeAmount = (amount: Decimal.Value, currency: string) => ({
  feeAmount: roundTo(currency, amount),
  moreThanStandardFee: false,
});

export function computeBuyAmount(
  terms: Terms & { buyCurrency: string; sellAmount: number | undefined },
): ExchangeAmounts {
  const { fee, originalFee = 0, rate, sellCurrency, buyCurrency, sellAmount } = terms;
  if (sellAmount === undefined) return { ...NOTHING_TYPED, sellAmount };

  const charged = getFeeAmount(getFeeAmountCandidate(sellAmount, fee), sellCurrency);
  return {
    ...charged,
    sellAmount,
    inputType: FxInputType.Sell,
    originalFeeAmount: roundTo(sellCurrency, getFeeAmountCandidate(sellAmount, originalFee)),
    buyAmount: Math.max(0, roundTo(buyCurrency, divide(Exact.sub(sellAmount, charged.feeAmount), rate))),
  };
}

export function computeSellAmount(terms: Terms & { buyAmount: number | undefined }): ExchangeAmounts {
  const { fee, originalFee = 0, rate, sellCurrency, buyAmount } = terms;
  if (buyAmount === undefined) return { ...NOTHING_TYPED, inputType: FxInputType.Buy, buyAmount };

  const converted = Exact.mul(buyAmount, rate);
  const charged = getFeeAmount(converted.times(fee), sellCurrency);
  return {
    ...charged,
    buyAmount,
    inputType: FxInputType.Buy,
    originalFeeAmount: roundTo(sellCurrency, converted.times(originalFee)),
    sellAmount: roundTo(sellCurrency, converted.plus(charged.feeAmount)),
  };
}
