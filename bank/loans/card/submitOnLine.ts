import { executePayment } from '../../activities/executePayment.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import { toLoanDetails } from '../accounts/answers.ts';
import { type ConfirmLoan, confirmLoan } from '../accounts/confirmLoan.ts';
import { type Loan, ownLoan } from '../accounts/loans.ts';
import { notAvailable } from '../borrowing/mayBorrow.ts';
import type { LoanKind } from '../pricing/tariffs.ts';

/** Takes an application for a loan on the credit line once, and answers with the loan as it stands now. */
export async function submitOnLine(
  context: Context,
  kind: LoanKind,
  requestId: string | null,
  apply: (bank: Bank, customerId: string, confirm: ConfirmLoan) => Loan,
) {
  const { id } = await executePayment(context, {
    operation: `submit ${kind}`,
    requestId,
    amount: null,
    knownRefusal: () => notAvailable(),
    execute: ({ bank, customer }) => ({ id: apply(bank, customer.id, confirmLoan(context)).id }),
  });
  return toLoanDetails(ownLoan(context.bank, currentCustomer(context).id, id));
}
