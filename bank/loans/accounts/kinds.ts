import type { Bank } from '../../frame/bank.ts';
import type {
  ActivityLoanType,
  CashLoanApplicationRejectionReason,
  LoanDetailsResponseTypeEnum,
  LoanStatusV2,
  PersonalLoanType,
} from '../../frame/schema.generated.ts';
import type { LoanKind } from '../pricing/tariffs.ts';
import type { Loan, LoanOrder } from './loans.ts';

type Family = 'CashLoan' | 'SplitPurchaseLoan' | 'SplitStatementLoan';
type RepaymentFamily = 'CashLoan' | 'SplitPurchaseLoan' | 'MerchantInstalment';

type LoanEventPayloads = Record<
  `${Family}SetupEvent`,
  { locId: string; firstInstalmentDate: string | undefined; statusV2: LoanStatusV2 }
> &
  Record<`${Family}RejectedEvent`, { locId: string; rejectionReason: CashLoanApplicationRejectionReason | undefined }> &
  Record<
    `${RepaymentFamily}EarlyRepaymentClosedEvent`,
    { loanId: string; lastModifiedDate: string; statusV2: LoanStatusV2 }
  > &
  Record<`${RepaymentFamily}EarlyRepaymentRejectedEvent`, { loanId: string }> &
  Record<'LoanUnderVerificationEvent' | 'SplitPurchaseLoanPendingTransactionSettledEvent', { locId: string }>;

declare module '../../frame/events.ts' {
  interface EventPayloads extends LoanEventPayloads {}
}

interface KindOnLine {
  readonly type: LoanDetailsResponseTypeEnum;
  readonly activityType: ActivityLoanType;
  /** How the events of a decision, and those of an early repayment, begin. */
  readonly events: Family;
  readonly repaymentEvents: RepaymentFamily;
}

const AS_CASH = { events: 'CashLoan', repaymentEvents: 'CashLoan' } as const;
const CASH: KindOnLine = { ...AS_CASH, type: 'CASH', activityType: 'CASH_LOAN' };
const TRANSFER: KindOnLine = { ...AS_CASH, type: 'BALANCE_TRANSFER', activityType: 'BALANCE_TRANSFER' };

export const KINDS_ON_LINE: Partial<Record<LoanKind, KindOnLine>> = {
  CASH,
  TOP_UP: CASH,
  BALANCE_TRANSFER: TRANSFER,
  PAYMENT_HOLIDAYS: TRANSFER,
  DEBT_RELIEF_PLAN: { ...AS_CASH, type: 'DEBT_RELIEF_PLAN', activityType: 'DEBT_RELIEF_PLAN' },
  SPLIT_STATEMENT: {
    ...AS_CASH,
    type: 'SPLIT_STATEMENT',
    activityType: 'SPLIT_STATEMENT',
    events: 'SplitStatementLoan',
  },
  SPLIT_PURCHASE: {
    type: 'SPLIT_PURCHASE',
    activityType: 'SPLIT_PURCHASE',
    events: 'SplitPurchaseLoan',
    repaymentEvents: 'SplitPurchaseLoan',
  },
  MERCHANT_INSTALMENT: {
    type: 'MERCHANT_INSTALMENT',
    activityType: 'MERCHANT_INSTALMENT',
    events: 'SplitPurchaseLoan',
    repaymentEvents: 'MerchantInstalment',
  },
};

export const PERSONAL_KINDS: Partial<Record<LoanKind, PersonalLoanType>> = {
  INSTALMENT_LOAN: 'INSTALMENT_LOAN',
  BALANCE_CONSOLIDATION: 'BALANCE_CONSOLIDATION',
  PERSONAL_DEBT_RELIEF_PLAN: 'DEBT_RELIEF_PLAN',
};

/** What the domain that offers a kind of loan does at the turns of its life. */
export interface LoanKindRules {
  /** Until when nobody can know whether the loan is still wanted. It starts no earlier. */
  waitsUntil?(bank: Bank, loan: Loan): string | undefined;
  /** What has changed in the order of a loan that waited, just before it starts. */
  fit?(bank: Bank, loan: Loan): Partial<LoanOrder>;
  /** Moves the whole principal out of `loanAccountId`. It goes to the main account when left out. */
  payOut?(bank: Bank, loan: Loan): void;
  /** After each decision, which `loan.status` tells. A silent one sends no event. */
  onDecided?(bank: Bank, loan: Loan, decision: { isSilent: boolean }): void;
  onInstalment?(bank: Bank, loan: Loan): void;
  onClosed?(bank: Bank, loan: Loan): void;
}

declare module '../../frame/domain.ts' {
  interface Domain {
    readonly loanKinds?: Partial<Record<LoanKind, LoanKindRules>>;
  }
}

export const rulesOf = (bank: Bank, { kind }: Loan): LoanKindRules[] =>
  bank.domains.flatMap(({ loanKinds }) => loanKinds?.[kind] ?? []);
