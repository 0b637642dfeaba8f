/*
 * Decides which order types a customer can pick, which one is picked, and whether the limit price
 * is close enough to the last trade. The selector builds its options first, since the default type
 * comes from them. Two pieces of state are corrected during render, each behind a guard that stops
 * the next pass from repeating it.
 */
import './texts';
import { useState } from 'react';
import { commonTabOptionConfig } from '#/components/toggle/TapToggle';
import { InvestmentOrderType as OrderType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { isLimitPriceOutOfRange, LIMIT_PRICE_RANGE_THRESHOLD } from './estimates';

const LIMIT_ONLY: readonly OrderType[] = [OrderType.Limit];

export function useOrderTypeOptions(availableTypes: readonly OrderType[]) {
  const t = useTranslation();
  const options = [
    { ...commonTabOptionConfig, key: OrderType.Market, label: t('investments.va.order.orderType.market') },
    { ...commonTabOptionConfig, key: OrderType.Limit, label: t('investments.va.order.orderType.limit') },
  ];
  // The result follows the order of the array above, not that of the list passed in, so market
  // comes first whenever it is available.
  return options.filter(({ key }) => availableTypes.includes(key));
}

type Input = {
  /** Without a list, or with an empty one, an order needs a limit. */
  availableOrderTypes?: readonly OrderType[];
  isOptionsLoading: boolean;
  lastTradePrice?: number;
};

export function useOrderTypeSelector({ availableOrderTypes, isOptionsLoading, lastTradePrice }: Input) {
  const t = useTranslation();
  const options = useOrderTypeOptions(availableOrderTypes?.length ? availableOrderTypes : LIMIT_ONLY);
  const firstType = options[0]?.key ?? OrderType.Limit;
  const [selectedOrderType, setSelectedOrderType] = useState<OrderType>(firstType);

  // What was chosen before the bank's list came may not be on it.
  const [wasLoading, setWasLoading] = useState(isOptionsLoading);
  // Only the step from loading to loaded resets the choice, and `firstType` then already comes
  // from the new list.
  if (wasLoading !== isOptionsLoading) {
    setWasLoading(isOptionsLoading);
    if (!isOptionsLoading) setSelectedOrderType(firstType);
  }

  const [limitPrice, setLimitPrice] = useState(lastTradePrice);
  const [isPrefilled, setIsPrefilled] = useState(false);
  // Covers a price that arrives after the first render. Once this has run, a limit the customer
  // clears stays empty.
  if (!isPrefilled && lastTradePrice && limitPrice === undefined) {
    setIsPrefilled(true);
    setLimitPrice(lastTradePrice);
  }

  // At a last price of 30,000, a limit of 24,000 is off by exactly 0.2 and passes, while 23,999
  // gives the error.
  const hasExceedRange = isLimitPriceOutOfRange(lastTradePrice, limitPrice);
  return {
    options,
    selectedOrderType,
    setSelectedOrderType,
    limitPrice,
    setLimitPrice,
    hasExceedRange,
    limitPriceRangeThreshold: LIMIT_PRICE_RANGE_THRESHOLD,
    errorMessage: hasExceedRange
      ? t('investments.va.buy.limitOrderInput.error.exceedLimit', {
          threshold: String(LIMIT_PRICE_RANGE_THRESHOLD * 100),
        })
      : undefined,
  };
}
