import { mainAccountOf } from '../accounts/accounts.ts';
import { ownTransfer } from '../accounts/transfers.ts';
import { executePayment } from '../activities/executePayment.ts';
import { currentCustomer } from '../customer/customer.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Context } from '../frame/domain.ts';
import type { TransferPositiveBalanceInput } from '../frame/schema.generated.ts';
import { bookOrHold, findOwnTransfer } from '../payments/ownAccounts/ownTransfers.ts';
import { refusal } from '../payments/refusal.ts';
import { ownCreditAccount, positiveBalanceOf } from './creditAccounts.ts';

export async function transferPositiveBalance(context: Context, input: TransferPositiveBalanceInput) {
  const requestId = context.requestId ?? '';
  await executePayment(context, {
    operation: 'transferPositiveBalance',
    requestId,
    amount: input.amount,
    knownRefusal: () => refusal('InsufficientBalance'),
    execute(execution) {
      const { bank, customer } = execution;
      const account = ownCreditAccount(bank, customer.id);
      if (input.currency !== 'HKD' || input.amount.lte(0) || input.amount.decimalPlaces() > 2) throw refusal('Invalid');
      // Some of it may have been spent since the customer saw it.
      if (input.amount.gt(positiveBalanceOf(bank, account))) throw refusal('InsufficientBalance');

      const to = mainAccountOf(bank, customer.id).id;
      bookOrHold(
        execution,
        requestId,
        { from: account.id, to, unit: 'HKD', amount: input.amount },
        ownTransfer(customer.id),
      );
      return { requestId };
    },
  });
  const transfer = findOwnTransfer(context.bank, currentCustomer(context).id, requestId);
  if (!transfer) throw forbidden('transfer');
  return transfer;
}
