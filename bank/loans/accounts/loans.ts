import { randomUUID } from 'node:crypto';
import type { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type {
  BorrowingObstacle,
  CashLoanApplicationRejectionReason,
  LoanStatusV2,
} from '../../frame/schema.generated.ts';
import type { Pricing } from '../pricing/priceLoan.ts';
import type { ScheduledInstalment } from '../pricing/schedule.ts';
import type { LoanKind } from '../pricing/tariffs.ts';

export interface Instalment extends ScheduledInstalment {
  readonly dueAt: string;
  isCharged: boolean;
  /** On the credit line, as soon as it is charged: from then on it is the line's debt. */
  isPaid: boolean;
}

/** What a kind has to remember besides, it adds with `declare module`, as optional fields. */
export interface LoanOrder {
  readonly customerId: string;
  readonly kind: LoanKind;
  readonly name: string;
  readonly principal: string;
  readonly pricing: Pricing;
  /** For a loan on the credit line. */
  readonly creditAccountId?: string;
  /** Given when an application has named the loan already. */
  readonly id?: string;
  readonly requestId?: string;
  /** The part of the principal that a credit boost carries, and that takes nothing of the limit. */
  readonly aboveLine?: string;
  /** The part of the principal that is owed on the line already. */
  readonly refinanced?: string;
  /** What was applied for, when less was left to lend. */
  readonly reducedFrom?: string;
  readonly purpose?: string;
  readonly category?: string;
  readonly merchantLogo?: string;
}

export type Decision =
  | { outcome: 'GRANT' | 'VERIFY' | 'AWAIT_SETTLEMENT' }
  | { outcome: 'REJECT'; reason: CashLoanApplicationRejectionReason };

interface EarlyRepayment {
  readonly requestId: string | null;
  readonly requestedAt: string;
  readonly isRejected: boolean;
  readonly outstandingPrincipal: string;
  readonly accruedInterest: string;
  readonly earlyRepaymentFee: string;
  readonly totalAmount: string;
}

export interface Loan extends LoanOrder {
  readonly id: string;
  readonly createdAt: string;
  status: LoanStatusV2;
  /** What the bank will decide by itself, and when. */
  decision?: Decision & { at: string; isSilent?: boolean };
  rejectionReason?: CashLoanApplicationRejectionReason;
  /** What had come up since the application, when its documents were accepted. */
  barredBy?: BorrowingObstacle;
  unreadableUntil?: string;
  startedAt?: string;
  /** Empty until the loan is paid out. */
  instalments: Instalment[];
  /** The ledger account that pays a personal loan: the main account when left out, and nobody when null. */
  repayFrom?: string | null;
  /** When an overdue instalment is tried again. */
  collectAt?: string;
  earlyRepayment?: EarlyRepayment;
  isEarlyRepaymentBarred?: boolean;
  /** It lies ahead while the closure is pending. */
  closedAt?: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    /** Of every kind, oldest first, from the application on. */
    loans: Loan[];
  }
}

/** In the ledger, where the balance is the outstanding principal, below zero. */
export const loanAccountId = ({ id }: Loan) => `bank:loans:${id}`;

export function createLoan(bank: Bank, order: LoanOrder): Loan {
  const createdAt = bank.clock.now().toISOString();
  const loan: Loan = { ...order, id: order.id ?? randomUUID(), createdAt, status: 'SUBMITTED', instalments: [] };
  bank.state.loans.push(loan);
  return loan;
}

export const loansOf = (bank: Bank, customerId: string) =>
  bank.state.loans.filter((loan) => loan.customerId === customerId);

export function ownLoan(bank: Bank, customerId: string, loanId: string): Loan {
  const loan = loansOf(bank, customerId).find(({ id }) => id === loanId);
  if (!loan) throw forbidden('loan');
  return loan;
}

const PERSONAL_LOANS: Partial<Record<LoanKind, string>> = {
  INSTALMENT_LOAN: '分期貸款',
  BALANCE_CONSOLIDATION: '清卡數貸款',
  PERSONAL_DEBT_RELIEF_PLAN: '債務紓緩計劃',
};

/** The bank names personal loans itself, and customers the others. */
export const loanNameOf = ({ kind, name }: Loan): Wording => ({ en: name, zh: PERSONAL_LOANS[kind] ?? name });

export const isOnLine = (loan: Loan) => loan.creditAccountId !== undefined;

export const isActive = (loan: Loan) => loan.status === 'ACTIVE';

export const isUndecided = (loan: Loan) => !loan.startedAt && loan.status !== 'REJECTED';

export const isOpen = (loan: Loan) => isActive(loan) || isUndecided(loan);

/** All loans on the line stand in one list, whatever their kind. */
export const takenNamesOf = (bank: Bank, customerId: string) =>
  loansOf(bank, customerId)
    .filter((loan) => isOnLine(loan) && isOpen(loan))
    .map(({ name }) => name);

export const chargedInstalmentsOf = (loan: Loan) => loan.instalments.filter(({ isCharged }) => isCharged);

export const paidInstalmentsOf = (loan: Loan) => loan.instalments.filter(({ isPaid }) => isPaid);

export const nextInstalmentOf = (loan: Loan) =>
  isActive(loan) ? loan.instalments.find(({ isCharged }) => !isCharged) : undefined;

export const overdueInstalmentsOf = (loan: Loan) =>
  isActive(loan) ? chargedInstalmentsOf(loan).filter(({ isPaid }) => !isPaid) : [];

export const overdueAmountOf = (loan: Loan): Decimal => sum(overdueInstalmentsOf(loan).map(({ total }) => total));

export const outstandingPrincipalOf = (loan: Loan): Decimal =>
  sum(isActive(loan) ? loan.instalments.filter(({ isPaid }) => !isPaid).map(({ principal }) => principal) : []);

export const monthlyTotalOf = (loans: readonly Loan[]): Decimal =>
  sum(loans.filter(isOpen).map(({ pricing }) => pricing.monthlyRepaymentAmount));
