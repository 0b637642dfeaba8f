import type { PersonalLoanStatus } from '../../frame/schema.generated.ts';
import type { ScheduledInstalment } from '../pricing/schedule.ts';
import { referenceNumberOf } from './agreement.ts';
import { mayRepayEarly } from './earlyRepayment.ts';
import { KINDS_ON_LINE, PERSONAL_KINDS } from './kinds.ts';
import {
  chargedInstalmentsOf,
  type Loan,
  outstandingPrincipalOf,
  overdueAmountOf,
  paidInstalmentsOf,
} from './loans.ts';
import { explainRejection } from './notifications.ts';

declare module './loans.ts' {
  interface LoanOrder {
    /** The loans that a top-up pays off. */
    replacedLoans?: { id: string; name: string; outstandingPrincipal: string }[];
  }
}

const currency = 'HKD' as const;

export const toLoanInstalment = (instalment: ScheduledInstalment & { dueAt: string; isCharged?: boolean }) => ({
  isCharged: false,
  ...instalment,
  paymentDate: instalment.dueAt,
  currency,
});

/** A loan on the credit line as `LoanDetailsResponse`. */
export const toLoanDetails = (loan: Loan) => ({
  __typename: 'LoanDetailsResponse' as const,
  id: loan.id,
  referenceNumber: referenceNumberOf(loan),
  name: loan.name,
  principalAmount: loan.principal,
  outstandingPrincipal: () => outstandingPrincipalOf(loan),
  type: KINDS_ON_LINE[loan.kind]?.type ?? 'CASH',
  hasPaymentHolidays: loan.kind === 'PAYMENT_HOLIDAYS',
  creationDate: loan.createdAt,
  paidOutAt: loan.startedAt,
  merchantLogo: loan.merchantLogo,
  transactionCategory: loan.category ?? 'Others',
  currency,
  statusV2: loan.status,
  pricing: loan.pricing,
  monthlyRepaymentAmount: loan.pricing.monthlyRepaymentAmount,
  tenor: loan.pricing.tenor,
  installmentsCharged: chargedInstalmentsOf(loan).length,
  instalments: () => loan.instalments.map(toLoanInstalment),
  firstInstalmentDate: loan.instalments[0]?.dueAt,
  closureTimestamp: loan.closedAt,
  cashLoanTopupApplicationId: loan.kind === 'TOP_UP' ? loan.id : null,
  replacedLoans: (loan.replacedLoans ?? []).map((replaced) => ({ ...replaced, currency })),
  rejectionReason: loan.rejectionReason && {
    code: loan.rejectionReason,
    ficoSoftReject: loan.rejectionReason === 'FICO_SOFT_REJECT',
  },
  rejectionNote: explainRejection(loan),
  isEligibleForEarlyRepayment: mayRepayEarly(loan),
  earlyRepayment: loan.earlyRepayment,
});

export const personalStatusOf = ({ status }: Loan): PersonalLoanStatus =>
  status === 'ACTIVE' || status === 'PENDING_CLOSURE' || status === 'CLOSED' ? status : 'PENDING_ACTIVE';

export const toPersonalLoanAccount = (loan: Loan) => ({
  __typename: 'PersonalLoanAccountResponse' as const,
  id: loan.id,
  principal: loan.principal,
  type: PERSONAL_KINDS[loan.kind] ?? 'INSTALMENT_LOAN',
  createdAt: loan.createdAt,
  currency,
  status: personalStatusOf(loan),
  monthlyRepaymentAmount: loan.pricing.monthlyRepaymentAmount,
  tenor: loan.pricing.tenor,
  // One that its account couldn't pay hasn't been charged there.
  instalments: { numOfInstalmentsCharged: paidInstalmentsOf(loan).length },
  overdueAmount: overdueAmountOf(loan),
  closedAt: loan.closedAt,
});
