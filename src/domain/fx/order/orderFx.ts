/*
 * Describes an exchange order to the shared submission code: how to send it, how to look it up
 * again, what makes two orders the same and what to refresh afterwards. Sending and looking up end
 * in the same `verdictOf`, so a status means the same whichever way it arrives.
 */
import '#/domain/orders/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { FxOrderInput } from '#/core/graphql/schema.generated';
import { ActivityStatus, Event, FxInputType, type FxOrderOriginType } from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { done, processing, refused } from '#/core/submission/Submission';
import { ForeignExchangeErrorCodes } from '../ForeignExchangeErrors';
import type { FxOrderFragment } from './order.generated';
import { FxOrderOfRequestDocument, OrderFxDocument } from './order.generated';

export type ExchangeOrder = { origin: FxOrderOriginType; input: FxOrderInput };

/**
 * No order gives no verdict, which is not a refusal. A status other than completed or failed
 * counts as still processing.
 */
function verdictOf(order: FxOrderFragment | null | undefined) {
  if (!order) return undefined;
  if (order.status === ActivityStatus.Completed) return done(order);
  return order.status === ActivityStatus.Failed ? refused(ForeignExchangeErrorCodes.generic) : processing(order);
}

export const orderFx: Submission<ExchangeOrder, FxOrderFragment> = {
  name: 'OrderFx',
  title: 'order.exchange',
  // Names the amount the customer typed, since the other one moves with the quote.
  amountOf: ({ input: { inputType, sellAmount, sellCurrency, buyAmount, buyCurrency } }) =>
    inputType === FxInputType.Sell
      ? amountWithCurrency(sellAmount, sellCurrency)
      : amountWithCurrency(buyAmount, buyCurrency),
  // A second go has another quote, and so another amount on the side that was not typed.
  tellsApart: {
    origin: false,
    input: {
      quoteId: false,
      price: false,
      buyCurrency: true,
      sellCurrency: true,
      fromAccountId: true,
      toAccountId: true,
      inputType: true,
      // Only the typed side is compared. Selling 1000 for 128.3 yields 1000 here and undefined
      // below, so a later quote that buys 128.1 is still the same order.
      sellAmount: (amount, { input }) => (input.inputType === FxInputType.Sell ? amount : undefined),
      buyAmount: (amount, { input }) => (input.inputType === FxInputType.Sell ? undefined : amount),
    },
  },

  // The request id goes along as a variable, and `find` later asks by such an id what became of
  // the order.
  async send(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: OrderFxDocument,
      variables: { ...order, requestId },
      context: { requestId },
    });
    return verdictOf(data?.orderFx);
  },

  // Skips the cache, as a repeated question could otherwise be answered with an earlier status.
  async find({ requestId }) {
    const { data } = await apolloClient.query({
      query: FxOrderOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.fxOrderOfRequest);
  },

  events: [Event.ActivityUpdatedEvent],
  patience: 8000,
  refresh: refetchActivitiesAndBalances,
};
