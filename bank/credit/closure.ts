/*
 * Closes a credit line in two steps. A request checks the obstacles and sets a closing time a
 * little ahead; the timed work then checks them again and either closes the line or opens it once
 * more. The account's status and closesAt carry the state between the steps. On closing, the
 * interest is paid while the line is still in use, and whatever depended on the line is settled
 * before it is marked as closed.
 */
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../accounts/accounts.ts';
import { dueLateMoney } from '../accounts/lateMoney.ts';
import { book, recordsOf } from '../activities/activities.ts';
import { balanceOf, canAfford } from '../activities/ledger.ts';
import { mainCardOf } from '../cards/cards.ts';
import { switchAccountLinkage } from '../cards/spendingAccount.ts';
import { currentCustomer } from '../customer/customer.ts';
import { mayMoveMoney } from '../customer/mayMoveMoney.ts';
import { BankError } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, DueWork } from '../frame/domain.ts';
import { executeOnce, nothingLeftOf } from '../frame/executeOnce.ts';
import type { CloseCreditAccountInput } from '../frame/schema.generated.ts';
import { later, SECOND } from '../frame/time.ts';
import { tellOfDeed } from '../identity/stepUp.ts';
import { isActive, isUndecided, type Loan, loansOf } from '../loans/accounts/loans.ts';
import { type Ending, settleDependents } from '../offboarding/endings.ts';
import { applicationsOf } from './applications.ts';
import { settleSignUpLoan } from './applying/signUpLoan.ts';
import { announceCreditChange, type CreditAccount, isLive, ownCreditAccount } from './creditAccounts.ts';
import { chargeInterest, interestOf } from './dayEnd.ts';
import { notifyStaysOpen } from './notifications.ts';

/**
 * Money on its way in blocks the closing as much as money on its way out.
 */
const hasPendingTransactions = (bank: Bank, { id, customerId }: CreditAccount) =>
  recordsOf(bank, customerId).some(
    ({ status, fromAccountId, toAccountId }) => status === 'PENDING' && (fromAccountId === id || toAccountId === id),
  );

const hasLoan = (bank: Bank, account: CreditAccount, is: (loan: Loan) => boolean) =>
  loansOf(bank, account.customerId).some((loan) => loan.creditAccountId === account.id && is(loan));

/** Of the period that no statement will ask for any more. The main account pays it as the line closes. */
export const interestOnClosing = (bank: Bank, account: CreditAccount): Decimal =>
  balanceOf(bank, account.id, 'HKD').isZero() ? interestOf(bank, account) : new Decimal(0);

function payInterest(bank: Bank, account: CreditAccount) {
  // Has to be asked before the charge, because interestOnClosing gives zero as soon as the line
  // has a balance.
  if (interestOnClosing(bank, account).isZero()) return;
  const { id: to, customerId } = account;
  // The amount that was charged is the amount moved from the main account, so the two cancel out
  // on the line.
  const amount = chargeInterest(bank, account);
  book(
    bank,
    { from: mainAccountOf(bank, customerId).id, to, unit: 'HKD', amount },
    {
      __typename: 'ActivityInternalTransferTransaction',
      customerId,
      category: 'CreditPayment',
      movement: 'OWN_ACCOUNT_TRANSFER',
      errorCodes: [],
    },
  );
}

/**
 * The codes come in the order in which they are written below. requestClosure reports the first
 * one, so moving an entry changes which error the customer gets.
 */
export function closureObstacles(bank: Bank, account: CreditAccount): string[] {
  const { id: mainId } = mainAccountOf(bank, account.customerId);
  const obstacles = {
    PENDING_TRANSACTIONS: hasPendingTransactions(bank, account),
    ACCOUNT_CLOSING_BLOCKS: account.isDrp || !mayMoveMoney(bank, account.customerId),
    OUTSTANDING_BALANCE_NOT_0: !balanceOf(bank, account.id, 'HKD').isZero(),
    NON_ZERO_LOC: hasLoan(bank, account, isActive),
    LOAN_APPLIED_FOR: hasLoan(bank, account, isUndecided),
    INTEREST_NOT_COVERED: !canAfford(bank, mainId, 'HKD', interestOnClosing(bank, account)),
  };
  return Object.entries(obstacles).flatMap(([code, applies]) => (applies ? [code] : []));
}

export function requestClosure(context: Context, { requestId, reviewedInterest }: CloseCreditAccountInput) {
  const { bank } = context;
  const customerId = currentCustomer(context).id;
  // The checks and changes are inside executeOnce, so a repeated requestId does not go through
  // them again.
  const answer = executeOnce(bank, { customerId, operation: 'closeCreditAccount', requestId }, () => {
    const account = ownCreditAccount(bank, customerId);
    const [obstacle] = closureObstacles(bank, account);
    if (obstacle) throw new BankError(obstacle, 'The credit account cannot be closed yet.');
    // With 250.00 reviewed, interest of 250.00 passes and 250.01 is refused. A request without a
    // reviewed amount skips the comparison.
    if (reviewedInterest && interestOnClosing(bank, account).gt(reviewedInterest))
      throw new BankError('ERR_LEND_CLOSE_001', 'The closing costs more interest than the customer reviewed.');
    // Nobody can take it back, and what was to be paid from it isn’t.
    if (!account.closesAt) tellOfDeed(bank, currentCustomer(context), { en: 'Close Kiv Credit', zh: '取消 Kiv 信貸' });
    account.status = 'ACCOUNT_STATUS_PENDING_CLOSURE';
    // A further request while the closing is pending keeps the first time, so asking again does
    // not put it off.
    account.closesAt ??= later(bank.clock.now(), (account.isSlowToClose ? 60 : 2) * SECOND);
    return { creditAccountId: account.id };
  });
  // A first request has just left the line pending. An open line here means that an earlier
  // closing was called off, and repeating its answer would wrongly tell the customer that the line
  // is closing.
  const stayedOpen = bank.state.creditAccounts.some(
    ({ id, status }) => id === answer.creditAccountId && status === 'ACCOUNT_STATUS_OPEN',
  );
  if (stayedOpen) throw nothingLeftOf(requestId);
  return answer;
}

/** Nobody has agreed to pay from their own money what they meant to borrow, so it names no successor. */
export const endingOf = ({ id, customerId }: CreditAccount): Ending => ({ kind: 'creditLine', id, customerId });

export function closeCreditAccount(bank: Bank, account: CreditAccount): void {
  const { customerId } = account;
  // Comes first, while the account still has its old status and its dependents are untouched.
  payInterest(bank, account);
  settleDependents(bank, endingOf(account));
  settleSignUpLoan(bank, customerId, 'POSTPONED');
  // The part of the limit that waits for an active card is not for a later line.
  for (const application of applicationsOf(bank, customerId)) application.showApprovedMaxCreditLimit = false;
  account.status = 'ACCOUNT_STATUS_CLOSE';
  account.closesAt = undefined;
  account.closedAt = bank.clock.now().toISOString();
  // Without a main card there is no linkage to move back to the main account.
  if (mainCardOf(bank, customerId)) switchAccountLinkage(bank, customerId, 'MAIN');
  announceCreditChange(bank, customerId);
}

/**
 * Seconds have passed since the request, enough for a new pending transaction or a changed
 * balance, so the obstacles are worked out afresh.
 */
function completeClosure(bank: Bank, account: CreditAccount) {
  if (closureObstacles(bank, account).length === 0) return closeCreditAccount(bank, account);
  // A refund that came in meanwhile must not be shut away.
  account.status = 'ACCOUNT_STATUS_OPEN';
  // Without this, dueClosures would offer the same closing again.
  account.closesAt = undefined;
  announceCreditChange(bank, account.customerId);
  notifyStaysOpen(bank, account);
}

/**
 * Both ways out of completeClosure clear closesAt, so a closing that has run is not yielded again.
 */
export function* dueClosures(bank: Bank): Iterable<DueWork> {
  for (const account of bank.state.creditAccounts) {
    if (account.closesAt) yield { at: account.closesAt, run: () => completeClosure(bank, account) };
    // Money may still arrive late for a line that is no longer live, so its HKD is looked after
    // even when no closing is due.
    if (!isLive(account)) yield* dueLateMoney(bank, account, ['HKD']);
  }
}
