import * as creditLine from '../../credit/applications.ts';
import { findLiveCreditAccount, isOnHold, maySpend } from '../../credit/creditAccounts.ts';
import type { Customer } from '../../customer/customer.ts';
import { livesInLodging } from '../../customer/livesInLodging.ts';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { BorrowingObstacle } from '../../frame/schema.generated.ts';
import { tooManyLoans } from '../accounts/decisions.ts';
import { mayRepayEarly } from '../accounts/earlyRepayment.ts';
import { KINDS_ON_LINE } from '../accounts/kinds.ts';
import {
  chargedInstalmentsOf,
  isOnLine,
  isOpen,
  isUndecided,
  loansOf,
  overdueInstalmentsOf,
} from '../accounts/loans.ts';
import { applicationsOf, isLive } from '../personal/applications.ts';
import type { LoanKind } from '../pricing/tariffs.ts';

type Wanted = 'CREDIT_LINE' | 'HIGHER_LIMIT' | LoanKind;

interface Circumstances {
  /**
   * When they applied for what is now decided. Instalments of personal loans that fell due before are left out, and so
   * is what this application itself brings up.
   */
  appliedAt?: string;
  /** False for debt of the credit line that is only put off. */
  isNewMoney?: boolean;
}

const MAX_OPEN_LOANS = 12;
const INSTALMENTS_BEFORE_TOP_UP = 3;
const SPLITS: readonly Wanted[] = ['SPLIT_PURCHASE', 'SPLIT_STATEMENT'];
/** They would put off what is overdue, or add to what can be spent, so they wait from the first day. */
const ONLY_IN_TIME: readonly Wanted[] = [...SPLITS, 'HIGHER_LIMIT'];
const RELIEF: readonly LoanKind[] = ['DEBT_RELIEF_PLAN', 'PERSONAL_DEBT_RELIEF_PLAN'];

/** The application is one of those that they count. */
const OF_ITSELF: readonly BorrowingObstacle[] = [
  'APPLICATION_IN_PROGRESS',
  'PENDING_CASH_LOAN_UNDER_REVIEW',
  'TOO_MANY_LOANS',
  'NO_LOAN_TO_TOP_UP',
];

const OVERDUE: readonly BorrowingObstacle[] = ['OVERDUE', 'LOAN_OVERDUE'];

const DECLINED: readonly BorrowingObstacle[] = ['CREDIT_RISK', 'RECENTLY_DECLINED'];

/** Whether the bank doesn't want to lend to this customer. What else is in the way can pass. */
export const isDeclined = (obstacles: readonly BorrowingObstacle[]): boolean =>
  obstacles.some((obstacle) => DECLINED.includes(obstacle));

/** For who can go on once they have paid. */
export function checkIsInTime(obstacles: readonly BorrowingObstacle[]): void {
  const reasons = obstacles.filter((obstacle) => OVERDUE.includes(obstacle));
  if (reasons.length > 0) throw new BankError('ERR_LOC_103_001', 'A repayment is overdue.', { reasons });
}

export const notAvailable = (reasons?: readonly BorrowingObstacle[]) =>
  new BankError('ERR_LOC_103_004', 'This loan is not available to the customer.', reasons ? { reasons } : null);

/** The cash loans that a top-up would pay off. */
export const loansToTopUp = (bank: Bank, customerId: string) =>
  loansOf(bank, customerId).filter(
    (loan) =>
      (loan.kind === 'CASH' || loan.kind === 'TOP_UP') &&
      mayRepayEarly(loan) &&
      chargedInstalmentsOf(loan).length >= INSTALMENTS_BEFORE_TOP_UP,
  );

function isUnderWay(bank: Bank, customerId: string, wanted: Wanted): boolean {
  if (wanted === 'CREDIT_LINE') return creditLine.applicationsOf(bank, customerId).some(creditLine.isUndecided);
  return applicationsOf(bank, customerId).some(
    (application) => application.loanType === wanted && isLive(application) && application.status !== 'DRAFT',
  );
}

/** Why a customer may not borrow. Every road to new money asks it, so that nobody who is refused one loan gets another. */
export function obstaclesTo(
  bank: Bank,
  customerId: string,
  wanted: Wanted,
  { appliedAt = '', isNewMoney = !SPLITS.includes(wanted) }: Circumstances = {},
): BorrowingObstacle[] {
  const line = findLiveCreditAccount(bank, customerId);
  const loans = loansOf(bank, customerId);
  // They end with the new one, and make room for it.
  const replaced = wanted === 'TOP_UP' ? loansToTopUp(bank, customerId) : [];
  const isForLine = wanted === 'HIGHER_LIMIT' || wanted in KINDS_ON_LINE;
  // Whoever is late on the line can still use it until it is on hold, and so can still borrow.
  const isLineOverdue = line && (ONLY_IN_TIME.includes(wanted) ? line.currentDpd > 0 : isOnHold(line));
  const isLoanOverdue = () => loans.flatMap(overdueInstalmentsOf).some(({ dueAt }) => dueAt > appliedAt);
  const openOnLine = () => loans.filter((loan) => isOnLine(loan) && isOpen(loan)).length - replaced.length;
  const customer = bank.state.customers[customerId];

  const obstacles: Record<BorrowingObstacle, boolean | undefined> = {
    NO_CREDIT_ACCOUNT: isForLine && !line,
    HAS_CREDIT_ACCOUNT: wanted === 'CREDIT_LINE' && line !== undefined,
    OVERDUE: isLineOverdue,
    LOAN_OVERDUE: isNewMoney && isLoanOverdue(),
    CREDIT_ACCOUNT_BLOCKED: isForLine && line && !maySpend(line),
    DEBT_RELIEF: line?.isDrp || loans.some((loan) => RELIEF.includes(loan.kind) && isOpen(loan)),
    CREDIT_RISK: isNewMoney && bank.state.borrowers[customerId]?.isDeclined,
    RECENTLY_DECLINED: isNewMoney && creditLine.isOnReapplyWaitlist(bank, customerId),
    HOME_NOT_PERMANENT: isNewMoney && customer && livesInLodging(customer),
    PENDING_CASH_LOAN_UNDER_REVIEW:
      (wanted === 'CASH' || wanted === 'TOP_UP') && loans.some((loan) => loan.kind === wanted && isUndecided(loan)),
    APPLICATION_IN_PROGRESS: isUnderWay(bank, customerId, wanted),
    NO_LOAN_TO_TOP_UP: wanted === 'TOP_UP' && replaced.length === 0,
    TOO_MANY_LOANS: wanted in KINDS_ON_LINE && openOnLine() >= MAX_OPEN_LOANS,
  };
  return (Object.keys(obstacles) as BorrowingObstacle[]).filter(
    (obstacle) => obstacles[obstacle] && !(appliedAt && OF_ITSELF.includes(obstacle)),
  );
}

/** The refusal of a loan, with its reasons. */
export function checkMayBorrow(bank: Bank, customerId: string, kind: LoanKind): void {
  const reasons = obstaclesTo(bank, customerId, kind);
  if (reasons.length === 0) return;
  if (reasons.includes('NO_CREDIT_ACCOUNT')) throw forbidden('credit account');
  if (kind in KINDS_ON_LINE) checkIsInTime(reasons);
  if (reasons.includes('TOO_MANY_LOANS')) throw tooManyLoans();
  throw notAvailable(reasons);
}

/** Whom to offer it. */
export const canBorrow =
  (wanted: Wanted) =>
  (bank: Bank, { id }: Customer): boolean =>
    obstaclesTo(bank, id, wanted).length === 0;

/** Whether the credit line of this customer can grow. */
export const mayRaiseLimit = (bank: Bank, customerId: string): boolean =>
  obstaclesTo(bank, customerId, 'HIGHER_LIMIT').length === 0;

/** Of who has too many loans, the purchases are still shown: the refusal says more. */
export const maySplit = (bank: Bank, customerId: string, circumstances?: Circumstances): boolean =>
  obstaclesTo(bank, customerId, 'SPLIT_PURCHASE', circumstances).every((obstacle) => obstacle === 'TOO_MANY_LOANS');
