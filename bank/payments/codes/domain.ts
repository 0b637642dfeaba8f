/*
 * Registers payment codes as a domain: mutations that read, quote and pay UnionPay codes, and the
 * practice web pages, with two lists in the bank's state that start empty.
 */
import { currentCustomer } from '../../customer/customer.ts';
import type { Domain } from '../../frame/domain.ts';
import { codeRoutes } from './pages.ts';
import { payUnionPay, quoteUnionPayRate, readUnionPayCode } from './unionPay.ts';

export const paymentCodes: Domain = {
  name: 'paymentCodes',
  schema: new URL('./schema.graphql', import.meta.url),
  routes: codeRoutes,
  seed(bank) {
    bank.state.shopOrders = [];
    bank.state.unionPayQuotes = [];
  },
  resolvers: {
    Mutation: {
      // Depends on the code's text and the locale alone, so it needs no customer.
      prepareUnionPayPayment: (_, { input }) => readUnionPayCode(input.qrInfo, input.locale),
      prepareFxInfoForUnionPayPayment: (_, __, context) => quoteUnionPayRate(context.bank, currentCustomer(context).id),
      payUnionPay: (_, { input }, context) => payUnionPay(context, input),
    },
  },
};
