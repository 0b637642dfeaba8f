import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { book } from '../../activities/activities.ts';
import { BankAccounts, balanceOf, sum } from '../../activities/ledger.ts';
import { availableCredit, maySpend } from '../../credit/creditAccounts.ts';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { settled } from '../../frame/rounding.ts';
import { addDays, dayOf, daysBetween, later } from '../../frame/time.ts';
import { TARIFFS } from '../pricing/tariffs.ts';
import { describeLoan, limitHeldBy, lineOf, principalIn, takeEarnings, updateHold } from './bookings.ts';
import { closeLoan } from './closeLoan.ts';
import { DECISION_DELAY } from './decisions.ts';
import { KINDS_ON_LINE } from './kinds.ts';
import {
  chargedInstalmentsOf,
  isActive,
  type Loan,
  loanAccountId,
  nextInstalmentOf,
  outstandingPrincipalOf,
  overdueInstalmentsOf,
} from './loans.ts';
import { tellOfRefusedRepayment } from './notifications.ts';

declare module './loans.ts' {
  interface Loan {
    /** The next early repayment is taken on and then rejected. */
    willRejectEarlyRepayment?: boolean;
  }
}

/** After the payout of a personal loan. */
export const COOLING_OFF_DAYS = 7;

/** A personal loan can still be cancelled for its principal alone. */
export const isInCoolingOff = (bank: Bank, loan: Loan): boolean =>
  isActive(loan) &&
  loan.startedAt !== undefined &&
  bank.clock.today() <= addDays(dayOf(loan.startedAt), COOLING_OFF_DAYS);

export const mayRepayEarly = (loan: Loan) => isActive(loan) && !loan.isEarlyRepaymentBarred;

/** The next instalment's interest for the days that have run, and that of overdue ones. */
function accruedInterestOf(loan: Loan, today: string): Decimal {
  const overdue = sum(overdueInstalmentsOf(loan).map(({ interest }) => interest));
  const next = nextInstalmentOf(loan);
  if (!next) return overdue;
  const since = dayOf(chargedInstalmentsOf(loan).at(-1)?.dueAt ?? loan.startedAt ?? loan.createdAt);
  const share = Decimal.div(daysBetween(since, today), daysBetween(since, dayOf(next.dueAt)));
  return settled(share.times(next.interest)).plus(overdue);
}

/** What closes the loan today. A one-time fee that has not been paid yet is part of the fee. */
export function earlyRepaymentQuoteOf(bank: Bank, loan: Loan) {
  const principal = outstandingPrincipalOf(loan);
  const interest = accruedInterestOf(loan, bank.clock.today());
  const unpaidFees = sum(isActive(loan) ? loan.instalments.filter(({ isPaid }) => !isPaid).map(({ fee }) => fee) : []);
  const fee = settled(principal.times(TARIFFS[loan.kind].earlyRepaymentFeeRate)).plus(unpaidFees);
  return {
    outstandingPrincipal: principal.toFixed(),
    accruedInterest: interest.toFixed(),
    earlyRepaymentFee: fee.toFixed(),
    totalAmount: sum([principal, interest, fee]).toFixed(),
  };
}

/** What closing the loan today saves, and whether it would still cost less to keep it to its end. */
export function savingOf(bank: Bank, loan: Loan) {
  const unpaid = isActive(loan) ? loan.instalments.filter(({ isPaid }) => !isPaid) : [];
  const { accruedInterest, totalAmount } = earlyRepaymentQuoteOf(bank, loan);
  return {
    interestSaved: sum(unpaid.map(({ interest }) => interest)).minus(accruedInterest),
    isCheaperToKeep: sum(unpaid.map(({ total }) => total)).lt(totalAmount),
  };
}

/** What closing the loan today costs beyond its principal. */
export function closureCostOf(bank: Bank, loan: Loan): Decimal {
  const { totalAmount, outstandingPrincipal } = earlyRepaymentQuoteOf(bank, loan);
  return Decimal.sub(totalAmount, outstandingPrincipal);
}

/** Books today's quote from an account. `paidPrincipal` has reached the loan's account from elsewhere. */
export function bookEarlyRepayment(
  bank: Bank,
  loan: Loan,
  from: string,
  { requestId = null, paidPrincipal = 0 }: { requestId?: string | null; paidPrincipal?: Decimal.Value } = {},
): void {
  const quote = earlyRepaymentQuoteOf(bank, loan);
  const remaining = Decimal.add(quote.outstandingPrincipal, quote.accruedInterest).minus(paidPrincipal);
  const debit = { customerId: loan.customerId, movement: 'DEBIT' } as const;
  if (remaining.gt(0)) {
    book(
      bank,
      { from, to: loanAccountId(loan), unit: 'HKD', amount: remaining },
      {
        ...describeLoan(loan),
        ...principalIn(loan, Decimal.sub(quote.outstandingPrincipal, paidPrincipal)),
        ...debit,
        __typename: 'ActivityLoCEarlyRepaymentRemainingTransaction',
        category: 'LoanRepayment',
      },
    );
  }
  takeEarnings(bank, loan, quote.accruedInterest);
  if (quote.earlyRepaymentFee !== '0') {
    // Where repaying early is free, it is the one-time fee that was still to be paid.
    const activityFeeType = Number(TARIFFS[loan.kind].earlyRepaymentFeeRate) > 0 ? 'EARLY_REPAYMENT' : 'UNKNOWN';
    book(
      bank,
      { from, to: BankAccounts.fees, unit: 'HKD', amount: quote.earlyRepaymentFee },
      { ...debit, __typename: 'ActivityFeeTransaction', activityFeeType, category: 'FeesCharges' },
    );
  }
  loan.earlyRepayment = { ...quote, requestId, requestedAt: bank.clock.now().toISOString(), isRejected: false };
  loan.status = 'PENDING_CLOSURE';
  loan.closedAt = later(bank.clock.now(), DECISION_DELAY);
  loan.collectAt = undefined;
  updateHold(bank, loan);
}

/** What an account has for the repayment. The loan's own credit line also has the room that the loan gives back. */
function fundsOf(bank: Bank, loan: Loan, accountId: string): Decimal {
  const line = lineOf(bank, loan);
  if (line?.id !== accountId) return balanceOf(bank, accountId, 'HKD');
  if (!maySpend(line)) throw new BankError('ERR_LOC_301_004', 'The credit line cannot pay at the moment.');
  return availableCredit(bank, line).plus(limitHeldBy(loan));
}

interface EarlyRepaymentOrder {
  requestId: string | null;
  /** The main account, or the loan's credit line. The line when left out, if the loan has one. */
  fromAccountId?: string | null;
  /** What the customer reviewed. */
  totalAmount?: Decimal | null;
}

/** The money moves at once; the loan closes two seconds later. */
export function repayEarly(bank: Bank, loan: Loan, { requestId, fromAccountId, totalAmount }: EarlyRepaymentOrder) {
  const mainId = mainAccountOf(bank, loan.customerId).id;
  const from = fromAccountId ?? loan.creditAccountId ?? mainId;
  if (from !== mainId && from !== loan.creditAccountId) throw forbidden('account');
  if (!mayRepayEarly(loan)) throw new BankError('ERR_LOC_301_001', 'This loan cannot be repaid early.');

  const quote = earlyRepaymentQuoteOf(bank, loan);
  if (totalAmount && !totalAmount.eq(quote.totalAmount)) {
    throw new BankError('ERR_LOC_301_002', 'The amount is not the one that the customer reviewed.');
  }
  if (fundsOf(bank, loan, from).lt(quote.totalAmount)) {
    throw new BankError('ERR_LOC_301_003', 'The account does not hold enough.');
  }
  if (!loan.willRejectEarlyRepayment) return bookEarlyRepayment(bank, loan, from, { requestId });

  loan.willRejectEarlyRepayment = false;
  loan.earlyRepayment = { ...quote, requestId, requestedAt: bank.clock.now().toISOString(), isRejected: true };
  const family = KINDS_ON_LINE[loan.kind]?.repaymentEvents;
  if (family)
    bank.publish(loan.customerId, `${family}EarlyRepaymentRejectedEvent`, { loanId: loan.id }, DECISION_DELAY);
  tellOfRefusedRepayment(bank, loan);
}

function finishClosure(bank: Bank, loan: Loan) {
  closeLoan(bank, loan);
  const family = KINDS_ON_LINE[loan.kind]?.repaymentEvents;
  const payload = { loanId: loan.id, lastModifiedDate: bank.clock.now().toISOString(), statusV2: loan.status };
  if (family) bank.publish(loan.customerId, `${family}EarlyRepaymentClosedEvent`, payload);
}

export const dueClosures = (bank: Bank): DueWork[] =>
  bank.state.loans.flatMap((loan) =>
    loan.status === 'PENDING_CLOSURE' && loan.closedAt
      ? { at: loan.closedAt, run: () => finishClosure(bank, loan) }
      : [],
  );
