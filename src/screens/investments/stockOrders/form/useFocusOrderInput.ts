import { useState } from 'react';
import { InvestmentOrderType } from '#/core/graphql/schema.generated';
import type { OrderTypeOptions } from './orderTypeOptions';

type Options = {
  orderTypeOptions: OrderTypeOptions;
  buyingPower?: number;
  stockSellingPower?: number;
};

/** Decided once, when the form opens: typing starts where the customer has something to decide. */
export function useFocusOrderInput({ orderTypeOptions, buyingPower, stockSellingPower }: Options) {
  const [hasPower] = useState(Boolean(buyingPower || stockSellingPower));
  const hasMarketOrder = orderTypeOptions.some(
    ({ type, isDisabled }) => type === InvestmentOrderType.Market && !isDisabled,
  );
  return { focusLimitPrice: hasPower && !hasMarketOrder, focusOrderMethod: hasPower && hasMarketOrder };
}
