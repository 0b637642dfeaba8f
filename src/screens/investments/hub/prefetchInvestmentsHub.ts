import { apolloClient } from '#/core/graphql/apolloClient';
import { preloadScreens } from '#/core/navigation/routeTable';
import { InvestmentBalancesDocument } from '#/domain/investments/investmentBalances.generated';
import {
  InvestmentPortfolioLatestValueDocument,
  PortfolioSummaryDocument,
} from '#/domain/investments/portfolio.generated';
import { InvestmentAccountTierProgressDocument } from '../feeTiers/feeTiers.generated';

/** The hub's own queries join these while they are on their way. */
export function prefetchInvestmentsHub() {
  void preloadScreens('InvestmentsHub');
  const documents = [
    InvestmentBalancesDocument,
    PortfolioSummaryDocument,
    InvestmentPortfolioLatestValueDocument,
    InvestmentAccountTierProgressDocument,
  ];
  for (const query of documents) apolloClient.query({ query, fetchPolicy: 'network-only' }).catch(() => undefined);
}
