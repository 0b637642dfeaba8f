import { mainAccountOf } from '../../accounts/accounts.ts';
import { book } from '../../activities/activities.ts';
import { canAfford } from '../../activities/ledger.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import type { ActivityLoanType } from '../../frame/schema.generated.ts';
import { toLoanDetails } from '../accounts/answers.ts';
import { describeLoan, principalIn } from '../accounts/bookings.ts';
import { closeLoan } from '../accounts/closeLoan.ts';
import { decideLoan } from '../accounts/decisions.ts';
import { COOLING_OFF_DAYS, isInCoolingOff } from '../accounts/earlyRepayment.ts';
import { isActive, isOnLine, loanAccountId, loansOf, outstandingPrincipalOf } from '../accounts/loans.ts';
import { tellOfCalledInLoan, tellOfCancelledLoan } from '../accounts/notifications.ts';
import { ownLoanOnLine } from '../accounts/resolvers.ts';

type Remainder = 'ActivityLoCDelinquencyRemainingTransaction' | 'ActivityLoCManualWriteOffRemainingTransaction';

declare module '../../activities/kinds.ts' {
  interface ActivityKinds
    extends Record<Remainder, { loanName: string; loanType?: ActivityLoanType; merchantLogo?: string }> {}
}

/** Closes the oldest running loan on the line. What is left of it becomes the line's debt. */
function callIn(bank: Bank, customerId: string, __typename: Remainder) {
  const loan = loansOf(bank, customerId).find((own) => isOnLine(own) && isActive(own));
  if (!loan?.creditAccountId) return;
  const amount = outstandingPrincipalOf(loan);
  book(
    bank,
    { from: loan.creditAccountId, to: loanAccountId(loan), unit: 'HKD', amount },
    { ...describeLoan(loan), ...principalIn(loan, amount), __typename, category: 'LoanRepayment', movement: 'DEBIT' },
  );
  closeLoan(bank, loan);
  tellOfCalledInLoan(bank, loan, amount);
}

/** The newest personal loan that can still be cancelled ends as if it had never run, once its principal is back. */
function cancelInCoolingOff(bank: Bank, customerId: string) {
  const loan = loansOf(bank, customerId).findLast((own) => !isOnLine(own) && isInCoolingOff(bank, own));
  if (!loan) return;
  const from = mainAccountOf(bank, customerId).id;
  const amount = outstandingPrincipalOf(loan);
  if (!canAfford(bank, from, 'HKD', amount)) return;
  book(
    bank,
    { from, to: loanAccountId(loan), unit: 'HKD', amount },
    {
      ...describeLoan(loan),
      ...principalIn(loan, amount),
      __typename: 'ActivityLoCEarlyRepaymentRemainingTransaction',
      category: 'LoanRepayment',
      movement: 'DEBIT',
    },
  );
  closeLoan(bank, loan);
  tellOfCancelledLoan(bank, loan, amount);
}

export const loanServicing: Domain = {
  name: 'loanServicing',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers: {
    Mutation: {
      cancelLoanApplication(_, { locId }, context) {
        const loan = ownLoanOnLine(context, locId);
        if (loan.startedAt) {
          throw new BankError('ERR_LOC_302_001', 'This application can no longer be cancelled.');
        }
        decideLoan(context.bank, loan, { outcome: 'REJECT', reason: 'CANCELLED', isSilent: true });
        return toLoanDetails(loan);
      },
    },
  },
  scenarios: [
    {
      name: 'loan-cancelled',
      group: 'Loans',
      description: `The newest personal loan is cancelled for its principal alone, within ${COOLING_OFF_DAYS} days of its payout.`,
      apply: (bank, { id }) => cancelInCoolingOff(bank, id),
    },
    {
      name: 'loan-called-in',
      group: 'Loans',
      description: 'The oldest running loan on the credit line is closed for arrears.',
      apply: (bank, { id }) => callIn(bank, id, 'ActivityLoCDelinquencyRemainingTransaction'),
    },
    {
      name: 'loan-written-off',
      group: 'Loans',
      description: 'The oldest running loan on the credit line is closed by hand.',
      apply: (bank, { id }) => callIn(bank, id, 'ActivityLoCManualWriteOffRemainingTransaction'),
    },
  ],
};
