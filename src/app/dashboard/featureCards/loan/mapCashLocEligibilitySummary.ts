/*
 * Combines the bank's eligibility answers with its limits into one summary for a cash loan and one
 * for a top-up. A loan is open when the bank allows it and its range leaves enough to borrow.
 * Missing answers count as a refusal, and missing limits give an amount of 0.
 */
import { canBorrow } from '#/domain/loans/application/loanLimits';
import { additionalFundsOf } from '#/screens/loans/topUp/topUpFigures';

type Range = { min: number; max: number };
type TopUpRange = { range: Range; remainingPrincipal: number };

type Eligibility = {
  canApply?: boolean | null;
  rejectionCodes?: readonly (string | null)[] | null;
  exceptionConditions?: readonly string[] | null;
};

type LoanFigures = {
  loanEligibilityCheck?: {
    cashLoanEligibility?: Eligibility | null;
    cashLoanTopupEligibility?: Eligibility | null;
  } | null;
  /** The bank's limits, with a credit boost in them. */
  cashLoanAmount?: Range | null;
  topupStaticRange?: TopUpRange | null;
};

/**
 * The maximum is passed on even when it is too small to borrow, so it says nothing about whether
 * the customer can apply.
 */
const mapAvailableCreditForCashLoan = (range: Range | null | undefined) => ({
  hasEnoughCreditToBorrow: canBorrow(range),
  maxAmountToBorrow: range?.max ?? 0,
});

const mapAvailableCreditForTopupLoan = (topUp: TopUpRange | null | undefined) => ({
  hasEnoughCreditToBorrow: canBorrow(topUp?.range),
  maxAdditionalFunds: topUp ? additionalFundsOf(topUp, topUp.range.max) : 0,
});

const reasonsOf = (eligibility: Eligibility | null | undefined) => ({
  rejectionCodes: eligibility?.rejectionCodes?.filter((code) => code !== null && code !== '') ?? [],
  exceptionConditions: eligibility?.exceptionConditions ?? [],
});

/** Who can top up a loan is not offered a second one beside it. */
export function mapCashLocEligibilitySummary({ loanEligibilityCheck, cashLoanAmount, topupStaticRange }: LoanFigures) {
  const cash = loanEligibilityCheck?.cashLoanEligibility;
  // The bank's answer on the top-up blocks the cash loan by itself, whatever the top-up's range.
  // If a top-up is allowed but reaches only 1,200 with a minimum of 5,000, both loans end up
  // closed.
  const topUp = loanEligibilityCheck?.cashLoanTopupEligibility;
  const forCash = mapAvailableCreditForCashLoan(cashLoanAmount);
  const forTopUp = mapAvailableCreditForTopupLoan(topupStaticRange);
  return {
    cashLoan: {
      canApply: !topUp?.canApply && Boolean(cash?.canApply) && forCash.hasEnoughCreditToBorrow,
      ...reasonsOf(cash),
      maxAmountToBorrow: forCash.maxAmountToBorrow,
    },
    cashLoanTopup: {
      canApply: Boolean(topUp?.canApply) && forTopUp.hasEnoughCreditToBorrow,
      ...reasonsOf(topUp),
      maxAdditionalFunds: forTopUp.maxAdditionalFunds,
    },
  };
}
