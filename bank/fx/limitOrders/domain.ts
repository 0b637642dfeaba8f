/*
 * Connects limit orders to the bank: customers create, read and cancel them, and due work handles
 * them later. Whatever would pull the ground from under an active order, such as closing the
 * customer or ending an account it uses, cancels it.
 */
import { executePayment } from '../../activities/executePayment.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Domain } from '../../frame/domain.ts';
import { dependentOrder, refusalOf, usesAccount } from '../deal.ts';
import { cancelLimitOrder, createLimitOrder, dueLimitOrders, limitOrdersOf, ownLimitOrder } from './limitOrders.ts';
import { seed } from './seed.ts';

export const limitOrders: Domain = {
  name: 'limitOrders',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  closure: {
    close(bank, customerId) {
      for (const order of limitOrdersOf(bank, customerId)) {
        // Orders that have already ended keep their outcome.
        if (order.status === 'ACTIVE') cancelLimitOrder(order);
      }
    },
  },
  // Only lists the active orders that use the ending account; each is cancelled when its callback
  // runs.
  dependents: ({ state }, ending) =>
    state.fxLimitOrders
      .filter((order) => order.status === 'ACTIVE' && usesAccount(order, ending.id))
      .map((order) => dependentOrder(ending, order, () => void cancelLimitOrder(order))),
  dueWork: dueLimitOrders,
  resolvers: {
    Query: {
      // Without statuses every order is returned, but an empty list matches none.
      fxLimitOrders: (_, { input: { statuses } }, context) =>
        limitOrdersOf(context.bank, currentCustomer(context).id).filter(
          ({ status }) => statuses?.includes(status) ?? true,
        ),
      fxLimitOrder: (_, { orderId }, context) => ownLimitOrder(context.bank, currentCustomer(context).id, orderId),
      fxLimitOrderOfRequest: (_, { requestId }, context) =>
        limitOrdersOf(context.bank, currentCustomer(context).id).find((order) => order.requestId === requestId),
    },
    Mutation: {
      async createLimitOrder(_, { requestId, input }, context) {
        const { id } = await executePayment(context, {
          operation: 'createLimitOrder',
          requestId,
          amount: input.amount,
          knownRefusal: () => refusalOf('ABOVE_MAXIMUM'),
          execute: ({ bank, customer }) => createLimitOrder(bank, customer.id, requestId, input),
        });
        // Read again through the owner check, so the answer is the stored order.
        return ownLimitOrder(context.bank, currentCustomer(context).id, id);
      },
      // The owner check comes first: cancelLimitOrder itself is given no customer.
      cancelLimitOrder: (_, { orderId }, context) =>
        cancelLimitOrder(ownLimitOrder(context.bank, currentCustomer(context).id, orderId)),
    },
    FxLimitOrder: { targetRate: ({ rate }) => rate },
  },
};
