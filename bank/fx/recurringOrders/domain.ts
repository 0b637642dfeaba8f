import { executePayment } from '../../activities/executePayment.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import { dependentOrder, refusalOf, usesAccount } from '../deal.ts';
import {
  cancelRecurringOrder,
  createRecurringOrder,
  dueRecurringOrders,
  nextDayOf,
  ownRecurringOrder,
  recurringOrdersOf,
} from './recurringOrders.ts';
import { seed } from './seed.ts';

const ordersOf = (context: Context) => recurringOrdersOf(context.bank, currentCustomer(context).id);
const orderOf = (context: Context, id: string) => ownRecurringOrder(context.bank, currentCustomer(context).id, id);

export const recurringOrders: Domain = {
  name: 'recurringOrders',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  closure: {
    close(bank, customerId) {
      for (const order of recurringOrdersOf(bank, customerId)) {
        if (order.status === 'OPEN') cancelRecurringOrder(order);
      }
    },
  },
  dependents: ({ state }, ending) =>
    state.fxRecurringOrders
      .filter((order) => order.status === 'OPEN' && usesAccount(order, ending.id))
      .map((order) => dependentOrder(ending, order, () => void cancelRecurringOrder(order))),
  dueWork: dueRecurringOrders,
  resolvers: {
    Query: {
      recurringFXOrders: (_, { input }, context) => ordersOf(context).filter(({ status }) => status === input.status),
      recurringFXOrder: (_, { orderId }, context) => ordersOf(context).find(({ id }) => id === orderId),
      recurringFXOrderOfRequest: (_, { requestId }, context) =>
        ordersOf(context).find((order) => order.requestId === requestId),
    },
    Mutation: {
      async createRecurringOrder(_, { requestId, input }, context) {
        const { id } = await executePayment(context, {
          operation: 'createRecurringOrder',
          requestId,
          amount: input.tradeAmount,
          knownRefusal: () => refusalOf('ABOVE_MAXIMUM'),
          execute: ({ bank, customer }) => createRecurringOrder(bank, customer.id, requestId, input),
        });
        return orderOf(context, id);
      },
      cancelRecurringOrder: (_, { orderId }, context) => cancelRecurringOrder(orderOf(context, orderId)),
    },
    FxRecurringOrder: { nextExecutionDate: (order) => (order.status === 'OPEN' ? nextDayOf(order) : null) },
  },
};
