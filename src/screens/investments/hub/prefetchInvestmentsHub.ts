import { prefetch } from '#/core/graphql/prefetch';
import { preloadScreens } from '#/core/navigation/routeTable';
import { InvestmentBalancesDocument } from '#/domain/investments/investmentBalances.generated';
import {
  InvestmentPortfolioLatestValueDocument,
  PortfolioSummaryDocument,
} from '#/domain/investments/portfolio.generated';
import { InvestmentAccountTierProgressDocument } from '../feeTiers/feeTiers.generated';

export function prefetchInvestmentsHub() {
  void preloadScreens('InvestmentsHub');
  askForInvestments();
}

export function askForInvestments() {
  prefetch(
    { query: InvestmentBalancesDocument },
    { query: PortfolioSummaryDocument },
    { query: InvestmentPortfolioLatestValueDocument },
    { query: InvestmentAccountTierProgressDocument },
  );
}
