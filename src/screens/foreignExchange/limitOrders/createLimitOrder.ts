/*
 * Describes to the submission code how a limit order is sent, looked up again and refreshed
 * afterwards. Sending and finding share one requestId, and verdictOf judges both answers alike.
 */
import '#/domain/orders/texts';
import { apolloClient, invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { type CreateLimitOrderInput, FxLimitOrderStatus } from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { done, over } from '#/core/submission/Submission';
import type { LimitOrderFragment } from './limitOrders.generated';
import { CreateLimitOrderDocument, LimitOrderOfRequestDocument } from './limitOrders.generated';

/** Without an exchange. */
const ENDED: readonly FxLimitOrderStatus[] = [
  FxLimitOrderStatus.Cancelled,
  FxLimitOrderStatus.Expired,
  FxLimitOrderStatus.OnError,
];

/**
 * A missing order passes through as null or undefined, which is no verdict. An order in an ENDED
 * status gives over(), any other status done(order).
 */
const verdictOf = (order: LimitOrderFragment | null | undefined) =>
  order && (ENDED.includes(order.status) ? over() : done(order));

export const createLimitOrder: Submission<CreateLimitOrderInput, LimitOrderFragment> = {
  name: 'CreateLimitOrder',
  title: 'order.targetPrice',
  tellsApart: {
    buyCurrency: true,
    sellCurrency: true,
    fromAccountId: true,
    toAccountId: true,
    inputType: true,
    amount: true,
    targetRate: true,
    // "In a week" is another day after midnight.
    expiry: false,
  },

  // The requestId goes along both as a mutation variable and in the Apollo context.
  async send(input, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: CreateLimitOrderDocument,
      variables: { input, requestId },
      context: { requestId },
    });
    return verdictOf(data?.createLimitOrder);
  },

  // Asks by the requestId that send used. Skipping the cache makes sure the answer comes from the
  // server and not from an earlier lookup.
  async find({ requestId }) {
    const { data } = await apolloClient.query({
      query: LimitOrderOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.fxLimitOrderOfRequest);
  },

  refresh: () => invalidateCacheAndRefetchQueries(['fxLimitOrders']),
};
