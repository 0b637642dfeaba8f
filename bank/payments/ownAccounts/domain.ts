/*
 * Plugs transfers between a customer's own accounts into the bank: a mutation that moves the money
 * through `executePayment`, a query that finds the outcome by request id, and hooks that run due
 * rejections and follow settlements. Both resolvers answer from the record kept under the customer
 * and request id.
 */
import { executePayment } from '../../activities/executePayment.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Domain } from '../../frame/domain.ts';
import { refusal } from '../refusal.ts';
import { dueRejections, findOwnTransfer, followShared, moveOwnMoney } from './ownTransfers.ts';

export const ownAccounts: Domain = {
  name: 'ownAccounts',
  schema: new URL('./schema.graphql', import.meta.url),
  dueWork: dueRejections,
  onSettlement: followShared,
  histories: ({ ownTransfers }) => [ownTransfers],
  seed({ state }) {
    state.ownTransfers = [];
  },
  resolvers: {
    Query: {
      ownTransferOfRequest: (_, { requestId }, context) =>
        findOwnTransfer(context.bank, currentCustomer(context).id, requestId),
    },
    Mutation: {
      async transferBetweenOwnAccounts(_, { input }, context) {
        const { requestId } = await executePayment(context, {
          operation: 'transferBetweenOwnAccounts',
          requestId: input.requestId,
          amount: input.amount,
          knownRefusal: () => refusal('InsufficientBalance'),
          execute(execution) {
            moveOwnMoney(execution, input);
            return { requestId: input.requestId };
          },
        });
        // Read back by the id that `executePayment` returns, since `moveOwnMoney` itself returns
        // nothing and leaves its outcome in the bank's state.
        const transfer = findOwnTransfer(context.bank, currentCustomer(context).id, requestId);
        if (!transfer) throw forbidden('transfer');
        return transfer;
      },
    },
  },
};
