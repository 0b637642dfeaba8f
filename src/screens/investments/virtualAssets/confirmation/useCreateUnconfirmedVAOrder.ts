/*
 * Gets a preview of a single order from the bank and keeps it with its loading and error state. A
 * call goes through createUnconfirmedVAOrder to preview, which looks after the state, and on to
 * send, which checks the terms and makes the request. The promise in the ref is shared by calls
 * that overlap.
 */
import { useRef, useState } from 'react';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { type OrderDirection, OrderType } from '#/domain/investments/orders/orders';
import {
  CreateUnconfirmedInvestmentOrderDocument,
  type InvestmentOrderPreviewFragment,
} from '#/domain/investments/orders/orders.generated';
import { VA_EXCHANGE_COUNTRY_CODE } from '../order/constants';

type Asset = { ticker?: string; tradingCurrency?: CurrencyCode; symbol: string; orderDirection: OrderDirection };
type Terms = { orderType: OrderType; price?: number; vaAmount?: number };

/** Asks the bank for a preview. Presses during a request wait for its answer, and send nothing of their own. */
export function useCreateUnconfirmedVAOrder({ ticker, tradingCurrency, symbol, orderDirection }: Asset) {
  const [unconfirmedOrderData, setUnconfirmedOrderData] = useState<InvestmentOrderPreviewFragment>();
  const [isLoading, setIsLoading] = useState(false);
  const [hasError, setHasError] = useState(false);
  const pending = useRef<Promise<InvestmentOrderPreviewFragment | undefined>>(undefined);

  async function send({ orderType, price, vaAmount }: Terms) {
    // A price of 0 or a missing trading currency gives no limit, and a limit order without one
    // isn't sent.
    const priceLimit = tradingCurrency && price ? { currency: tradingCurrency, amount: price } : undefined;
    const isLimit = orderType === OrderType.Limit;
    // Nothing is asked for without a ticker or with an amount of 0. This isn't an error: hasError
    // stays false and the caller gets undefined.
    if (!ticker || !vaAmount || (isLimit && !priceLimit)) return undefined;

    const { data } = await apolloClient.mutate({
      mutation: CreateUnconfirmedInvestmentOrderDocument,
      variables: {
        input: {
          orderDirection,
          orderType,
          exchangeCountryCode: VA_EXCHANGE_COUNTRY_CODE,
          ticker,
          ric: symbol,
          priceLimit: isLimit ? priceLimit : undefined,
          sharesQuantity: vaAmount,
          isOddLotOrder: false,
        },
      },
    });
    return data?.createInvestmentOrderV2;
  }

  async function preview(terms: Terms) {
    setIsLoading(true);
    setHasError(false);
    // The old preview goes before the request, so a failure can't leave one on show that belongs
    // to earlier terms.
    setUnconfirmedOrderData(undefined);
    try {
      const order = await send(terms);
      setUnconfirmedOrderData(order);
      return order;
    } catch (error) {
      setHasError(true);
      // Thrown on, so that the caller learns of the failure as well as the screen.
      throw error;
    } finally {
      pending.current = undefined;
      setIsLoading(false);
    }
  }

  return {
    isLoading,
    hasError,
    unconfirmedOrderData,
    /** Gives the preview, or nothing where there was nothing to ask for. Only that one may be confirmed. */
    createUnconfirmedVAOrder(terms: Terms) {
      // A ref and not state, since a second press may come before the next render. Even when send
      // has nothing to ask for, preview awaits it, so the ref is set here before the finally block
      // clears it.
      pending.current ??= preview(terms);
      return pending.current;
    },
  };
}
