/*
 * Declares the explore area's routes twice over: as types, merged into the app's `RouteParams`,
 * and as a table for `routesOf`. A new screen needs its params here, an entry in the table and its
 * component in `screens`, under one and the same name.
 */
import type {
  InvestmentEtfThemesStrategy,
  InvestmentExchangeCountryCode,
  InvestmentIndustrySector,
  InvestmentTopStocksRankType,
} from '#/core/graphql/schema.generated';
import { routesOf } from '#/core/navigation/routesOf';
import type { EtfFilterState, StockFilterState } from './filters/filterStates';
import type { InvestmentSearchStockType } from './searchStockType';

type Market = { exchangeCountryCode: InvestmentExchangeCountryCode };

/**
 * `stockType` decides which list comes along, so checking it narrows the params to industry
 * sectors or to themes.
 */
export type SearchResultsParams = Market &
  (
    | { stockType: typeof InvestmentSearchStockType.Stock; industrySectors: readonly InvestmentIndustrySector[] }
    | { stockType: typeof InvestmentSearchStockType.Etf; themesStrategies: readonly InvestmentEtfThemesStrategy[] }
  );

declare module '#/core/navigation/routes' {
  interface RouteParams {
    /**
     * Here `stockType` fixes the kind of filter, so a stock listing cannot be given an ETF filter.
     */
    InvestmentsExploreStockTypeScreen: Market &
      (
        | { stockType: typeof InvestmentSearchStockType.Stock; filter: StockFilterState }
        | { stockType: typeof InvestmentSearchStockType.Etf; filter: EtfFilterState }
      );
    InvestmentsSearchStocks: undefined;
    InvestmentsSearchResults: SearchResultsParams;
    InvestmentsIndustries: Market;
    InvestmentsIndustrySectorList: Market;
    InvestmentsThemesStrategyList: Market;
    /**
     * Both extras are optional: without a sector the screen ranks the whole market, and without a
     * measure it starts with the percentage gain.
     */
    InvestmentsStockList: Market & {
      rankType?: InvestmentTopStocksRankType;
      industrySector?: InvestmentIndustrySector;
    };
    /**
     * Can be opened without params, so its screen must cope with a missing market.
     */
    InvestmentsCryptoETFHighlight: Partial<Market> | undefined;
  }
}

/**
 * The import sits inside a function, so the screens' code is not loaded with this table but when
 * that function is called.
 */
export const exploreRoutes = routesOf(async () => (await import('./screens')).screens, {
  InvestmentsExploreStockTypeScreen: {},
  InvestmentsSearchStocks: {},
  InvestmentsSearchResults: {},
  InvestmentsIndustries: {},
  InvestmentsIndustrySectorList: {},
  InvestmentsThemesStrategyList: {},
  InvestmentsStockList: {},
  InvestmentsCryptoETFHighlight: {},
});
