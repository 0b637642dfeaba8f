import '#/domain/orders/texts';
import { apolloClient, invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { type CreateRecurringOrderInput, RecurringFxOrderStatus } from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { done, over } from '#/core/submission/Submission';
import type { RecurringOrderFragment } from '#/domain/fx/recurringOrders/recurringOrders.generated';
import {
  CreateRecurringOrderDocument,
  RecurringOrderOfRequestDocument,
} from '#/domain/fx/recurringOrders/recurringOrders.generated';

export const createRecurringOrder: Submission<CreateRecurringOrderInput, RecurringOrderFragment> = {
  name: 'CreateRecurringOrder',
  title: 'order.recurringExchange',
  tellsApart: {
    buyCurrency: true,
    sellCurrency: true,
    fromAccountId: true,
    toAccountId: true,
    tradeType: true,
    tradeAmount: true,
    executionFrequency: true,
    expiration: true,
  },

  async send(input, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: CreateRecurringOrderDocument,
      variables: { input, requestId },
      context: { requestId },
    });
    return data?.createRecurringOrder && done(data.createRecurringOrder);
  },

  async find({ requestId }) {
    const { data } = await apolloClient.query({
      query: RecurringOrderOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    const order = data?.recurringFXOrderOfRequest;
    return order && (order.status === RecurringFxOrderStatus.Cancelled ? over() : done(order));
  },

  refresh: () => invalidateCacheAndRefetchQueries(['recurringFXOrders']),
};
