import { goToInvestments } from '#/app/dashboard/holdings/accountActions';
import type { FeatureCardHookResult } from '#/app/dashboard/wallet/FeatureCardHookResult';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { InvestmentAccountStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { useDisplayAmount } from '#/domain/accounts/data/useDisplayAmount';
import { useDashboardQuery } from '#/domain/customer/overview/dashboard.generated';
import { isActiveInvestmentAccountStatus } from '#/domain/investments/isActiveInvestmentAccountStatus';
import { usePortfolioSummaryQuery } from '#/domain/investments/portfolio.generated';
import './texts';

export type InvestCardData = {
  /** Whether there is an account that can trade. */
  hasAccount: boolean;
  /** The bank has not decided yet. */
  hasApplied?: boolean;
  isLoading: boolean;
  hasError: boolean;
  onRetry: () => void;
  /** Holdings and cash in HKD: the home's row of investments. */
  value?: number;
  /** Of the holdings, since they were bought. */
  profitLoss?: number;
  profitLossPercentage?: number;
};

/** The stars themselves, not bold text. */
const HIDDEN_IN_MARKDOWN = HIDDEN_AMOUNT.replaceAll('*', '\\*');

export function useInvestCard(): FeatureCardHookResult<InvestCardData, { tagline: string }> {
  const t = useTranslation();
  const { data: customer, ...home } = useQueryState(useDashboardQuery(), (answer) => answer.customer);
  const status = customer?.investmentAccount?.status;
  const hasAccount = isActiveInvestmentAccountStatus(status);
  const hasApplied = status === InvestmentAccountStatus.Pending;
  const { data, ...portfolio } = useQueryState(
    usePortfolioSummaryQuery({ skip: !hasAccount }),
    ({ portfolioSummary }) => portfolioSummary,
  );
  // Who has an account is known from the home's data alone. Without them nobody is offered one.
  const { isLoading, hasError, refetch } = customer ? portfolio : home;
  const value = customer && highPrecisionSumValues([customer.assets, -customer.balance]);
  const shownValue = useDisplayAmount(value, HIDDEN_IN_MARKDOWN);

  return {
    show: true,
    detailProps: {
      hasAccount,
      hasApplied,
      isLoading,
      hasError: hasError && !data,
      onRetry: refetch,
      value,
      profitLoss: data?.unrealizedPnl,
      profitLossPercentage: data?.unrealizedPnlPercentage,
    },
    taglineProps: { tagline: getTagline() },
    onPress: goToInvestments,
  };

  function getTagline() {
    if (!customer) return '';
    if (hasAccount) return `**${shownValue}** HKD`;
    return t(hasApplied ? 'investments.dashboard.invest.applied' : 'investments.dashboard.invest.start');
  }
}
