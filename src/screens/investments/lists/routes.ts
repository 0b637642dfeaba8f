/*
 * Registers the stock holdings screen as a route whose module is imported on demand, and types its
 * optional sort key parameter.
 */
import { routesOf } from '#/core/navigation/routesOf';
import type { StockSortKey } from './holdings/useStockSorting';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    InvestmentsStockHoldings: { sortKey?: StockSortKey } | undefined;
  }
}

export const listRoutes = routesOf(
  async () => ({ InvestmentsStockHoldings: (await import('./holdings/StockHoldingScreen')).StockHoldingScreen }),
  { InvestmentsStockHoldings: {} },
);
