import { useState } from 'react';
import { FxInputType, FxPricingMode } from '#/core/graphql/schema.generated';
import type { ExchangeSidesState } from '../pickers/useExchangeSides';
import type { ExchangeAmounts } from './ExchangeAmounts';
import { isRateDefined, keepWithinWorth, roundTo } from './ExchangeAmounts';
import * as feePricing from './feePricing';
import * as markupPricing from './markupPricing';

type TypedAmount = { inputType: FxInputType; amount: number | undefined };

type Options = {
  pricingMode: FxPricingMode;
  sides: ExchangeSidesState;
  rate: number | undefined;
  /** Before the markup, if there is one. */
  baseRate?: number | null;
  fee?: number;
  originalFee?: number;
};

function calculate(
  { inputType, amount }: TypedAmount,
  { pricingMode, sides, rate, baseRate, fee = 0, originalFee }: Options,
): ExchangeAmounts {
  const isSell = inputType === FxInputType.Sell;
  const [sellCurrency, buyCurrency] = [sides.sell.currency, sides.buy.currency];
  // The amount outlasts a change of currency, and yen have no cents.
  const named = amount && roundTo(isSell ? sellCurrency : buyCurrency, amount);
  const [sellAmount, buyAmount] = isSell ? [named, undefined] : [undefined, named];
  if (!isRateDefined(rate)) return { inputType, sellAmount, buyAmount, feeAmount: 0 };

  const pricing = pricingMode === FxPricingMode.Fee ? feePricing : markupPricing;
  const terms = { rate, fee, originalFee, sellCurrency, buyCurrency, sellAmount, buyAmount };
  const amounts = isSell ? pricing.computeBuyAmount(terms) : pricing.computeSellAmount(terms);
  return keepWithinWorth(amounts, { sellCurrency, buyCurrency, baseRate: baseRate ?? rate });
}

/** Keeps only what was typed last, for both ways of pricing, and works out the rest. */
export function useCurrencyInputs(options: Options) {
  const { sell, buy, swap } = options.sides;
  const [typed, setTyped] = useState<TypedAmount>(
    buy.defaultAmount
      ? { inputType: FxInputType.Buy, amount: buy.defaultAmount }
      : { inputType: FxInputType.Sell, amount: sell.defaultAmount || undefined },
  );
  const setSellAmount = (amount: number | undefined) => setTyped({ inputType: FxInputType.Sell, amount });
  const setBuyAmount = (amount: number | undefined) => setTyped({ inputType: FxInputType.Buy, amount });

  /** The amount keeps its currency. */
  function switchSelections(amount: number | undefined, currency: string) {
    swap();
    (currency === buy.currency ? setSellAmount : setBuyAmount)(amount);
  }

  return {
    inputData: calculate(typed, options),
    setSellAmount,
    setBuyAmount,
    swapSides: () => switchSelections(typed.amount, (typed.inputType === FxInputType.Sell ? sell : buy).currency),
  };
}

export type CurrencyInputs = ReturnType<typeof useCurrencyInputs>;
