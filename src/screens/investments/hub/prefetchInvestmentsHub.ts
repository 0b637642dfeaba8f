import { apolloClient } from '#/core/graphql/apolloClient';
import { prefetch } from '#/core/graphql/prefetch';
import { preloadScreens } from '#/core/navigation/routeTable';
import { GetCustomerInvestmentAccountDocument } from '#/domain/investments/investmentAccount.generated';
import { InvestmentBalancesDocument } from '#/domain/investments/investmentBalances.generated';
import {
  InvestmentPortfolioLatestValueDocument,
  PortfolioSummaryDocument,
} from '#/domain/investments/portfolio.generated';
import { GetInvestmentAccountAdditionalDocumentsDocument } from '../documents/documents.generated';
import { InvestmentAccountTierProgressDocument } from '../feeTiers/feeTiers.generated';

const readAccountOfHome = () =>
  apolloClient.readQuery({ query: GetCustomerInvestmentAccountDocument })?.customer.investmentAccount;

export function prefetchInvestmentsHub() {
  // Whoever has no account sees how to open one, and would wait for the hub's many files first.
  if (readAccountOfHome() === null) return void preloadScreens('InvestmentsSignupIntro');
  void preloadScreens('InvestmentsHub');
  askForInvestments();
}

export function askForInvestments() {
  const accountId = readAccountOfHome()?.id;
  prefetch(
    { query: InvestmentBalancesDocument },
    { query: PortfolioSummaryDocument },
    { query: InvestmentPortfolioLatestValueDocument },
    { query: InvestmentAccountTierProgressDocument },
    // A document that the bank asks for is told of above the figures, and comes with them.
    ...(accountId
      ? [{ query: GetInvestmentAccountAdditionalDocumentsDocument, variables: { input: { accountId } } }]
      : []),
  );
}
