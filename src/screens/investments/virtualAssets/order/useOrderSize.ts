import { useState } from 'react';
import { getDecimalPlacesFromInterval } from '#/domain/investments/orders/orders';
import { fromVaToFiat } from '#/domain/investments/virtualAssets/symbols';
import { CASH_DECIMAL_PLACES, InputMode } from './constants';
import { calculateEstimatedQuantity } from './estimates';
import type { TradingRules } from './useVirtualAssetMarket';

type Input = {
  inputMode: InputMode;
  /** What a unit costs in this order: its limit, or else the market's price. */
  price: number | undefined;
  maxOrderAmount: number;
  rules: TradingRules;
  initialFiatAmount?: number;
};

/** Keeps what the customer typed, and works out the other figure from it. */
export function useOrderSize({ inputMode, price, maxOrderAmount, rules, initialFiatAmount = 0 }: Input) {
  const [entered = initialFiatAmount, setEntered] = useState<number>();
  const vaDecimalPlaces = getDecimalPlacesFromInterval(rules.quantityStep);
  const isFiat = inputMode === InputMode.FIAT;

  const estimateQuantity = () => (price ? calculateEstimatedQuantity(entered, price, vaDecimalPlaces) : undefined);
  const fiatAmount = isFiat ? entered : fromVaToFiat(entered, price, CASH_DECIMAL_PLACES);
  const vaAmount = isFiat ? estimateQuantity() : entered;

  const { minOrderValue: minOrderAmount, minOrderQuantity, maxOrderQuantity } = rules;
  const isFiatOutOfRange = Boolean(fiatAmount && (fiatAmount < minOrderAmount || fiatAmount > maxOrderAmount));
  const isVaOutOfRange = Boolean(
    entered && vaAmount !== undefined && (vaAmount < minOrderQuantity || vaAmount > maxOrderQuantity),
  );

  return {
    entered,
    setEntered,
    /** The same order in the other unit, for a customer who changes it half-way. */
    convert: () => setEntered((isFiat ? vaAmount : fiatAmount) ?? 0),
    fiatAmount,
    vaAmount,
    vaDecimalPlaces,
    fiatRangeError: isFiatOutOfRange ? { minOrderAmount, maxOrderAmount } : undefined,
    vaRangeError: isVaOutOfRange
      ? { minSharesQuantity: minOrderQuantity, maxSharesQuantity: maxOrderQuantity }
      : undefined,
  };
}
