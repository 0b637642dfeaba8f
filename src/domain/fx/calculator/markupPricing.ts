import { FxInputType } from '#/core/graphql/schema.generated';
import type { ExchangeAmounts } from './ExchangeAmounts';
import { divide, Exact, roundTo } from './ExchangeAmounts';

export function computeBuyAmount(terms: {
  rate: number;
  sellAmount: number | undefined;
  buyCurrency: string;
}): ExchangeAmounts {
  const { rate, sellAmount, buyCurrency } = terms;
  const buyAmount = roundTo(buyCurrency, divide(sellAmount ?? 0, rate));
  return { sellAmount, buyAmount, feeAmount: 0, inputType: FxInputType.Sell };
}

export function computeSellAmount(terms: {
  rate: number;
  buyAmount: number | undefined;
  sellCurrency: string;
}): ExchangeAmounts {
  const { rate, buyAmount, sellCurrency } = terms;
  const sellAmount = roundTo(sellCurrency, Exact.mul(buyAmount ?? 0, rate));
  return { sellAmount, buyAmount, feeAmount: 0, inputType: FxInputType.Buy };
}
