import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { book } from '../../activities/activities.ts';
import { BankAccounts, post } from '../../activities/ledger.ts';
import { holdLimit } from '../../credit/loanHolds.ts';
import type { Bank } from '../../frame/bank.ts';
import type { ActivityLoanType } from '../../frame/schema.generated.ts';
import type { LoanKind } from '../pricing/tariffs.ts';
import { KINDS_ON_LINE } from './kinds.ts';
import { isUndecided, type Loan, loanAccountId, outstandingPrincipalOf } from './loans.ts';

interface OfLoan {
  loanId: string;
  loanName: string;
  loanType?: ActivityLoanType;
  merchantLogo?: string;
}

declare module '../../activities/kinds.ts' {
  interface ActivityKinds {
    ActivityLoCDisbursementTransaction: OfLoan;
    ActivityLoCInstalmentChargingTransaction: OfLoan & { instalmentNumber: number; totalNumberOfInstalments: number };
  }
}

export const describeLoan = ({ id, customerId, name, kind, merchantLogo }: Loan) => ({
  customerId,
  loanId: id,
  // A personal loan has no name of the customer's own, and the app calls it a loan in their language.
  loanName: KINDS_ON_LINE[kind] ? name : '',
  loanType: KINDS_ON_LINE[kind]?.activityType,
  merchantLogo,
});

/** Loans for what the customer had spent before, or that pay somebody else: their principal is no news by itself. */
const FOR_SPENT_MONEY: readonly LoanKind[] = [
  'SPLIT_PURCHASE',
  'SPLIT_STATEMENT',
  'BALANCE_TRANSFER',
  'PAYMENT_HOLIDAYS',
  'DEBT_RELIEF_PLAN',
];

/** For the record of a payment to or from a loan's account, of which this much is principal. */
export const principalIn = ({ kind }: Loan, principal: Decimal.Value) => ({
  countedElsewhere: FOR_SPENT_MONEY.includes(kind) ? new Decimal(principal).toFixed() : undefined,
});

export const lineOf = (bank: Bank, { creditAccountId }: Loan) =>
  bank.state.creditAccounts.find(({ id }) => id === creditAccountId);

/** An application holds its new money already, so that two of them cannot share the same room. */
export function limitHeldBy(loan: Loan): Decimal {
  const owed = isUndecided(loan) ? Decimal.sub(loan.principal, loan.refinanced ?? 0) : outstandingPrincipalOf(loan);
  return Decimal.max(owed.minus(loan.aboveLine ?? 0), 0);
}

/** What is still owed of the part that a credit boost carries. The line's own part is repaid first. */
export function owedAboveLine(loan: Loan): Decimal {
  const aboveLine = new Decimal(loan.aboveLine ?? 0);
  return isUndecided(loan) ? aboveLine : Decimal.min(aboveLine, outstandingPrincipalOf(loan));
}

export function updateHold(bank: Bank, loan: Loan): void {
  const line = lineOf(bank, loan);
  if (line) holdLimit(line, loan.id, limitHeldBy(loan));
}

/** Pays into one of the customer's own accounts, the main account unless another is named. */
export function disburse(
  bank: Bank,
  loan: Loan,
  amount: Decimal.Value = loan.principal,
  to = mainAccountOf(bank, loan.customerId).id,
): void {
  book(
    bank,
    { from: loanAccountId(loan), to, unit: 'HKD', amount },
    {
      ...describeLoan(loan),
      ...principalIn(loan, amount),
      __typename: 'ActivityLoCDisbursementTransaction',
      originalId: loan.id,
      category: 'Borrowed',
      movement: to === loan.creditAccountId ? 'OWN_ACCOUNT_TRANSFER' : 'CREDIT',
    },
  );
}

/** Passes on what came into the loan's account beyond its principal. */
export function takeEarnings(bank: Bank, loan: Loan, interest: Decimal.Value, fee: Decimal.Value = 0): void {
  const from = loanAccountId(loan);
  if (new Decimal(interest).gt(0)) post(bank, { from, to: BankAccounts.interest, unit: 'HKD', amount: interest });
  if (new Decimal(fee).gt(0)) post(bank, { from, to: BankAccounts.fees, unit: 'HKD', amount: fee });
}
