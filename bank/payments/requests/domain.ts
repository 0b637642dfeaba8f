import { randomUUID } from 'node:crypto';
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import { executeOnce, nothingLeftOf } from '../../frame/executeOnce.ts';
import { approveRequest, cancelRequest, declineRequest, dueRequests } from './answerRequest.ts';
import { requestMoney } from './requestMoney.ts';
import { cancelOpenItems, findGroup, noteGroup, noteItem, requestGroups, requestItems } from './requestRecords.ts';

/** Gives the open requests of Ada's history their other side. */
function seed(bank: Bank) {
  const [groups, items] = [requestGroups(bank), requestItems(bank)];
  for (const { requestees, timestamp, message, expiresAt } of groups) {
    for (const share of requestees.filter(({ status }) => status === 'REQUESTED')) {
      const asked = Object.values(CAST).find(({ firstName, lastName }) => `${firstName} ${lastName}` === share.name);
      const terms = { requester: CAST.ada, unit: 'HKD', message, expiresAt } as const;
      if (asked) bank.clock.at(timestamp, () => noteItem(bank, terms, asked.id, share));
    }
  }
  for (const { status, paymentRequestItemId: id, amount, timestamp, message, expiresAt } of items) {
    if (status !== 'TO_BE_PAID') continue;
    const terms = { requester: CAST.carmen, unit: 'HKD', message, expiresAt } as const;
    const share = { id, amount, name: 'Ada Chan', isKiv: true, status: 'REQUESTED' } as const;
    bank.clock.at(timestamp, () => noteGroup(bank, terms, randomUUID(), [share]));
  }
}

export const paymentRequests: Domain = {
  name: 'paymentRequests',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  closure: {
    close(bank, customerId) {
      for (const group of requestGroups(bank)) {
        if (group.customerId === customerId) cancelOpenItems(bank, group);
      }
      for (const { customerId: requestee, status, paymentRequestItemId } of requestItems(bank)) {
        if (requestee === customerId && status === 'TO_BE_PAID') declineRequest(bank, customerId, paymentRequestItemId);
      }
    },
  },
  dueWork: dueRequests,
  resolvers: {
    Mutation: {
      requestMoney(_, { input }, context) {
        const { bank } = context;
        const { requestId } = input;
        const customer = currentCustomer(context);
        const intent = { customerId: customer.id, operation: 'requestMoney', requestId };
        const sent = executeOnce(bank, intent, () => requestMoney(bank, customer, input));
        const [itemId = ''] = sent.paymentRequestItemDbIds;
        const status = findGroup(bank, itemId)?.status;
        // Nobody will pay it any more.
        if (status !== 'REQUESTED' && status !== 'RECEIVED') throw nothingLeftOf(requestId);
        return sent;
      },
      approveRequestToPay: (_, { requestId, fromAccountId }, context) =>
        approveRequest(context, requestId, fromAccountId),
      declineRequestToPay(_, { requestId }, context) {
        declineRequest(context.bank, currentCustomer(context).id, requestId);
        return true;
      },
      cancelPaymentRequest(_, { paymentRequestId }, context) {
        cancelRequest(context.bank, currentCustomer(context).id, paymentRequestId);
        return true;
      },
    },
  },
};
