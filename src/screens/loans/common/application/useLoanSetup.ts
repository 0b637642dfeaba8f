/*
 * Gathers what a cash loan or top-up application starts from and decides whether the customer may
 * go on. Limits and eligibility load together, and the boost figures follow once the limits give a
 * credit account id. The results are merged into one setup, from which the first obstacle is
 * derived. Callers get the combined query state beside the setup, the obstacle and any rejection
 * codes.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { SecuredDebtStatus } from '#/core/graphql/schema.generated';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import {
  type LoanEligibilityFragment,
  type LoanLimitsQuery,
  type LoanRangeFragment,
  useGetCustomerLoanEligibilityCheckQuery,
  useLoanLimitsQuery,
} from '#/domain/loans/application/application.generated';
import {
  CASH_AND_TOP_UP,
  ExceptionConditions,
  LoanEligibilityRejectionCode,
} from '#/domain/loans/application/eligibilityCodes';
import { canBorrow, productTypeOf, rangeOf } from '#/domain/loans/application/loanLimits';
import type { TenorLimit } from '#/domain/loans/application/minTenor';
import {
  useCreditBoostForProductQuery,
  useGetLoanAboveLineByAccountIdQuery,
} from '#/domain/loans/boost/boost.generated';
import type { CreditBoostFigures } from '#/domain/loans/boost/creditBoostRules';
import type { LoanErrorReason } from '#/domain/loans/loanErrorReasons';
import { LoanType } from '#/domain/loans/loanTypes';

/**
 * Merges the flag's name into the shared interface, so that the flag hook accepts it below.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    lending_credit_boost_by_product: true;
  }
}

/** All that an application for a cash loan or a top-up starts from. */
export type LoanSetup = {
  loanType: LoanType;
  creditAccountId: string;
  range: LoanRangeFragment;
  loanAmounts: readonly TenorLimit[];
  /**
   * Taken from the limits for either loan type, so it is also present on a cash loan.
   */
  topUp: LoanLimitsQuery['topupStaticRange'];
  /**
   * Undefined while the figures load and when the boost flag is off, so a setup can exist before
   * its boost does.
   */
  boost: CreditBoostFigures | undefined;
  needsDebts: boolean;
  needsEmployment: boolean;
};

const fetchPolicy = 'no-cache';

/**
 * Both queries are called on each render, as hooks must be, and skip picks at most one to run.
 * Neither runs until the account id is known and the boost flag is on.
 */
function useBoostFigures(loanType: LoanType, id = '') {
  const isEnabled = useIsCustomerFeatureFlagEnabled('lending_kiv_credit_boost_v2') && id !== '';
  const isByProduct = useIsCustomerFeatureFlagEnabled('lending_credit_boost_by_product');
  const variables = { id, productType: productTypeOf(loanType) };
  const ofLine = useQueryState(
    useGetLoanAboveLineByAccountIdQuery({ variables, fetchPolicy, skip: !isEnabled || isByProduct }),
    (data): CreditBoostFigures | undefined => data.getLoanAboveLineByAccountId,
  );
  // Reshapes the by-product answer into the same figures as the other query. The status fields
  // come from the credit account and, being written after the spread, win over fields of the same
  // name in the amounts.
  const ofProduct = useQueryState(
    useCreditBoostForProductQuery({ variables, fetchPolicy, skip: !isEnabled || !isByProduct }),
    ({ creditAccount, getLoanAboveLineByAccountId: amounts }): CreditBoostFigures | undefined => {
      if (!creditAccount) return undefined;
      const { eligible, status, maximumTenorForMaximumExposure } = creditAccount.loanAboveLineDetails;
      return { ...amounts, eligible, status, maxTenorForBoost: maximumTenorForMaximumExposure };
    },
  );
  return isByProduct ? ofProduct : ofLine;
}

/**
 * The order decides which reason the customer sees: an application under review comes before too
 * many loans, and both before plain ineligibility. While eligibility or limits are missing it
 * answers CASH_LOAN_INELIGIBILE, so the result means something only once the queries have loaded.
 */
function obstacleOf(
  eligibility: LoanEligibilityFragment | null | undefined,
  setup: LoanSetup | undefined,
): LoanErrorReason | undefined {
  if (eligibility?.rejectionCodes.includes(LoanEligibilityRejectionCode.PENDING_CASH_LOAN_UNDER_REVIEW)) {
    return 'CASH_LOAN_EXISTING_APPLICATION';
  }
  if (eligibility?.rejectionCodes.includes(LoanEligibilityRejectionCode.TOO_MANY_LOANS)) return 'TOO_MANY_LOANS';
  if (!eligibility?.canApply || !setup) return 'CASH_LOAN_INELIGIBILE';
  // A range too small to borrow from is no obstacle while debts must be declared, because the new
  // declaration may change it.
  return setup.needsDebts || canBorrow(setup.range) ? undefined : 'NOT_ENOUGH_MONEY_TO_BORROW';
}

/** Read past the cache: the customer decides on these figures, and a refresh elsewhere must not end the flow. */
export function useLoanSetup(loanType: LoanType) {
  const variables = { productType: productTypeOf(loanType) };
  const limits = useQueryState(useLoanLimitsQuery({ variables, fetchPolicy }), (data) => data);
  const eligibility = useQueryState(
    useGetCustomerLoanEligibilityCheckQuery({ variables: CASH_AND_TOP_UP, fetchPolicy }),
    ({ customer: { getCustomerLoanEligibilityCheck: check } }) =>
      loanType === LoanType.TOP_UP ? check.cashLoanTopupEligibility : check.cashLoanEligibility,
  );
  const creditAccountId = limits.data?.creditAccount?.id;
  const boost = useBoostFigures(loanType, creditAccountId);

  const range = rangeOf(limits.data, loanType);
  const conditions = eligibility.data?.exceptionConditions ?? [];
  // Needs the limits, a range for this loan type and an account id. Debts are asked for when the
  // most that can be repaid over the longest tenor is below the smallest loan: 100 a month over 24
  // months gives 2,400, which is less than a minimum of 5,000.
  const setup: LoanSetup | undefined =
    limits.data && range && creditAccountId
      ? {
          loanType,
          creditAccountId,
          range,
          loanAmounts: limits.data.cashLoanMaxLoanAmountForTenors.loanAmounts,
          topUp: limits.data.topupStaticRange,
          boost: boost.data,
          // Debts that leave too little for the smallest loan may be declared anew.
          needsDebts:
            limits.data.securedDebtStatus !== SecuredDebtStatus.Valid ||
            range.maxMonthlyRepayment * range.maxTenor < range.min,
          needsEmployment: Object.values(ExceptionConditions).some((condition) => conditions.includes(condition)),
        }
      : undefined;

  const obstacle = obstacleOf(eligibility.data, setup);
  // The codes are handed on only for the general obstacle, since the other reasons already say
  // what is wrong.
  const reasons = obstacle === 'CASH_LOAN_INELIGIBILE' ? eligibility.data?.rejectionCodes : undefined;
  return { ...combineQueries(limits, eligibility, boost), setup, obstacle, reasons };
}
