import { Decimal } from 'decimal.js';
import { waitingLoanOf } from '../../credit/applying/signUpLoan.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import { DAY, later } from '../../frame/time.ts';
import { requireStepUp, tellOfDeed } from '../../identity/stepUp.ts';
import type { LoanOrder } from './loans.ts';

export type ConfirmLoan = (order: LoanOrder) => void;

const PROOF_LIFE = 30 * DAY;

/** The application for the account has proved who asks for this much, for as long as it is recent. */
function isFromSignUp(bank: Bank, { customerId, kind, principal }: LoanOrder): boolean {
  const asked = kind === 'CASH' ? waitingLoanOf(bank, customerId)?.principalAmount : undefined;
  if (asked === undefined || Decimal.sub(principal, asked).gt(0)) return false;
  const submittedAt = bank.state.applications[customerId]?.submittedAt;
  return Boolean(submittedAt && submittedAt > later(bank.clock.now(), -PROOF_LIFE));
}

/**
 * What is paid out could leave at once, so the customer confirms the loan. What is owed already may be spread without.
 * Whoever didn’t take up the loan of the sign-up themselves hears of it.
 */
export const confirmLoan =
  (context: Context): ConfirmLoan =>
  (order) => {
    const paidOut = Decimal.sub(order.principal, order.refinanced ?? 0);
    if (paidOut.lte(0)) return;
    const money = printedMoney(order.principal, 'HKD');
    const summary = { en: `Take out a loan of ${money}`, zh: `申請 ${money} 貸款` };
    if (isFromSignUp(context.bank, order)) return tellOfDeed(context.bank, currentCustomer(context), summary);
    requireStepUp(context, { userAction: 'cash_loan_application', input: { ...order, requestId: undefined }, summary });
  };
