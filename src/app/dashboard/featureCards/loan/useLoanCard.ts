import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { PersonalLoanApplicationStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTopupDashboardEnable } from '#/domain/credit/account/creditAccountHooks';
import { VERIFYING_LOAN } from '#/domain/credit/account/loanListInputs';
import { isCreditAccountOpen } from '#/domain/credit/account/useCreditAccount';
import { navigateToLocList } from '#/domain/credit/navigation/borrowingNavigation';
import { navigateToCashLoc } from '#/domain/credit/navigation/navigateToCashLoc';
import { CASH_AND_TOP_UP } from '#/domain/loans/application/eligibilityCodes';
import type { LoanOfferFragment } from '#/screens/loans/offer/latestOffer.generated';
import { openLoanOffer } from '#/screens/loans/offer/openLoanOffer';
import { useLoanOffers } from '#/screens/loans/offer/useLoanOffers';
import type { FeatureCardHookResult } from '../../wallet/FeatureCardHookResult';
import { getLoanCardDisplayEntry, LoanCardDisplayEntry } from './LoanCardDisplayEntry';
import { type LoanCardQuery, useLoanCardQuery } from './loanCard.generated';
import { mapCashLocEligibilitySummary } from './mapCashLocEligibilitySummary';

export type LoanCardData = {
  /** Nothing while it loads. */
  entry: LoanCardDisplayEntry | undefined;
  /** In HKD: what can be borrowed, or is applied for. */
  amount?: number;
  monthlyRepayment: number;
  loanOffer?: LoanOfferFragment;
  hasError: boolean;
  onRetry: () => void;
};

/** Without the bank's check the loan's own flow decides. */
const UNCHECKED = { cashLoanEligibility: { canApply: true } };

function summarise(data: LoanCardQuery, isTopupDashboardEnabled: boolean) {
  const { creditAccount, customer } = data;
  const mayBorrow = isCreditAccountOpen(creditAccount) && !creditAccount?.isDrp && data.locWhitelistedCustomer.cash;
  const { cashLoan, cashLoanTopup } = mapCashLocEligibilitySummary({
    ...data,
    loanEligibilityCheck: customer.getCustomerLoanEligibilityCheck ?? UNCHECKED,
  });
  const [verified] = data.listCustomerLoans.items;
  const personal = data.personalLoanApplications.find(
    ({ terms }) => terms.status !== PersonalLoanApplicationStatus.Draft,
  )?.terms;
  return {
    hasApplication: Boolean(verified ?? personal),
    applied: verified?.principalAmount ?? personal?.approvedPrincipalAmount ?? personal?.initialPrincipalAmount,
    canTopUp: isTopupDashboardEnabled && mayBorrow && cashLoanTopup.canApply,
    maxAdditionalFunds: cashLoanTopup.maxAdditionalFunds,
    canBorrow: mayBorrow && cashLoan.canApply,
    maxAmountToBorrow: cashLoan.maxAmountToBorrow,
    monthlyRepayment: highPrecisionSumValues([
      customer.loansOverview.totalInstallmentAmount,
      data.personalLoanCustomerBalanceSummary?.totalInstallmentAmount?.amount ?? 0,
    ]),
  };
}

const openHub = () => NavigationService.navigateWithParams(Routes.LoanHubHome);

/** Whoever can top up finds a separate cash loan beside it in the hub, which usually costs less. */
const OPENERS: Partial<Record<LoanCardDisplayEntry, () => void>> = {
  CashLoan: () => navigateToCashLoc({ entryPage: 'Dashboard', entryButton: 'Loan card' }),
  MonthlyInstalment: navigateToLocList,
};

/** For those who have a credit line, a loan or an application for one. */
export function useLoanCard(
  cards: { creditAccount: object | null } | undefined,
): FeatureCardHookResult<LoanCardData, LoanCardData> {
  const hasEligibilityCheck = useIsCustomerFeatureFlagEnabled('loan_eligibility_check');
  const { isTopupDashboardEnabled } = useTopupDashboardEnable();
  const variables = {
    hasEligibilityCheck,
    eligibility: CASH_AND_TOP_UP.input,
    verifying: VERIFYING_LOAN.input,
  };
  const { data, isLoading, hasError, refetch } = useQueryState(useLoanCardQuery({ variables }), (answer) =>
    summarise(answer, isTopupDashboardEnabled),
  );
  const { latestLoanOffer: loanOffer, isLoading: isOfferLoading } = useLoanOffers();

  const isFailed = hasError && !data;
  const entry =
    (isLoading && !data) || isOfferLoading
      ? undefined
      : getLoanCardDisplayEntry({
          ...(data ?? { hasApplication: false, canTopUp: false, canBorrow: false, monthlyRepayment: 0 }),
          hasError: isFailed,
          hasOffer: Boolean(loanOffer),
        });
  const amounts: Partial<Record<LoanCardDisplayEntry, number>> = {
    Topup: data?.maxAdditionalFunds,
    CashLoan: data?.maxAmountToBorrow,
    LoanApplication: data?.applied,
    LoanOffer: loanOffer?.principal,
  };
  const card: LoanCardData = {
    entry,
    amount: entry && amounts[entry],
    monthlyRepayment: data?.monthlyRepayment ?? 0,
    loanOffer,
    hasError: isFailed,
    onRetry: refetch,
  };
  const open = entry === LoanCardDisplayEntry.LoanOffer && loanOffer ? () => openLoanOffer(loanOffer) : undefined;

  return {
    show: Boolean(cards?.creditAccount) || Boolean(data?.hasApplication) || card.monthlyRepayment > 0,
    detailProps: card,
    taglineProps: card,
    onPress: open ?? (entry && OPENERS[entry]) ?? openHub,
  };
}
