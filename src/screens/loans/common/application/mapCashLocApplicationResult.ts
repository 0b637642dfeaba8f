/*
 * Reduces the bank's loan status to the few results that the cash loan flow tells apart, and
 * decides when a rejection becomes a counter-offer.
 */
import { LoanStatusV2 } from '#/core/graphql/schema.generated';
import { LocApplicationStatus } from '#/domain/credit/locApplication';

export const LoanApplicationStatus = {
  APPROVED: 'APPROVED',
  VERIFY: 'VERIFY',
  PENDING: 'PENDING',
  REJECTED: 'REJECTED',
  LOAN_OFFER: 'LOAN_OFFER',
} as const;
export type LoanApplicationStatus = (typeof LoanApplicationStatus)[keyof typeof LoanApplicationStatus];

/**
 * The offer id is set for LOAN_OFFER alone, so its presence is enough to recognise a
 * counter-offer.
 */
export type LoanApplicationResult = { status: LoanApplicationStatus; loanId: string; loanOfferId?: string };

type Loan = {
  id: string;
  statusV2: LoanStatusV2;
  cashLoanTopupApplicationId?: string | null;
  rejectionReason?: { ficoSoftReject: boolean } | null;
};

/**
 * Top-ups are excluded, even after a soft rejection.
 */
export const mayGetCounterOffer = (loan: Loan) =>
  !loan.cashLoanTopupApplicationId && Boolean(loan.rejectionReason?.ficoSoftReject);

export function mapCashLocApplicationResult(
  loan: Loan,
  offer?: { id: string; originationLoanId?: string | null },
): LoanApplicationResult {
  const loanId = loan.id;
  switch (loan.statusV2) {
    case LoanStatusV2.Active:
      return { status: LoanApplicationStatus.APPROVED, loanId };
    case LoanStatusV2.Verify:
      return { status: LoanApplicationStatus.VERIFY, loanId };
    case LoanStatusV2.Rejected:
      // The offer must stem from this very loan: one whose origin is loan A leaves the rejection
      // of loan B a plain one.
      return mayGetCounterOffer(loan) && offer?.originationLoanId === loanId
        ? { status: LoanApplicationStatus.LOAN_OFFER, loanId, loanOfferId: offer.id }
        : { status: LoanApplicationStatus.REJECTED, loanId };
    // Every other status counts as pending, closed ones too, so callers must sort out finished
    // loans beforehand.
    default:
      return { status: LoanApplicationStatus.PENDING, loanId };
  }
}

/** Nothing uses it yet. */
export const isLocApplicationStatusSubmitted = (status: LocApplicationStatus | null | undefined) =>
  status === LocApplicationStatus.SUBMITTED || status === LocApplicationStatus.CREDIT_REFER;
