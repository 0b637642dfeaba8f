/*
 * Connects quotes and orders for an exchange at the current price to the bank. A customer asks for
 * a quote, may have an order checked against it, and then places it through executePayment. Both
 * are kept in bank.state, and orders that still wait for a decision come back as due work.
 */
import { executePayment } from '../../activities/executePayment.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Domain } from '../../frame/domain.ts';
import { refusalOf } from '../deal.ts';
import { checkOrder, dueOrders, orderOfRequest, placeOrder } from './orders.ts';
import { giveQuote } from './quotes.ts';

export const exchange: Domain = {
  name: 'exchange',
  schema: new URL('./schema.graphql', import.meta.url),
  seed({ state }) {
    state.fxQuotes = [];
    state.fxOrders = [];
  },
  dueWork: dueOrders,
  resolvers: {
    Query: {
      fxOrderOfRequest: (_, { requestId }, context) =>
        orderOfRequest(context.bank, currentCustomer(context).id, requestId),
    },
    Mutation: {
      // The fixed terms come after the spread, so they win over anything in the input.
      requestFX: (_, { input }, context) =>
        giveQuote(context, { ...input, pricingMode: 'FEE', markupCategory: 'STANDARD' }),
      requestFXV2: (_, { input }, context) => giveQuote(context, input),
      validateFx(_, { input }, context) {
        const checked = checkOrder(context.bank, currentCustomer(context).id, input);
        // checkOrder returns a string for an obstacle and an object for a deal.
        return { validationStatus: typeof checked === 'string' ? checked : 'VALID' };
      },
      async orderFx(_, { requestId, input }, context) {
        await executePayment(context, {
          operation: 'orderFx',
          requestId,
          amount: input.sellAmount,
          knownRefusal: () => refusalOf('ABOVE_MAXIMUM'),
          execute: (execution) => placeOrder(execution, requestId, input),
        });
        // Read back by request, so a repeated request finds the order that was made the first
        // time.
        const order = orderOfRequest(context.bank, currentCustomer(context).id, requestId);
        if (!order) throw forbidden('order');
        return order;
      },
    },
  },
};
