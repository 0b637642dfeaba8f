/*
 * Gathers the explore screens under their route names. It imports them all statically, so whoever
 * loads this module loads every one of them; `routes.ts` therefore reaches it through a dynamic
 * import, and a static import from elsewhere would undo that.
 */
import { InvestmentsCryptoETFHighlightScreen } from './cryptoEtfs/InvestmentsCryptoETFHighlightScreen';
import { InvestmentsExploreStockTypeScreen } from './listing/InvestmentsExploreStockTypeScreen';
import { InvestmentsStockListScreen } from './ranking/InvestmentsStockListScreen';
import { InvestmentsSearchResultsScreen } from './searchScreen/InvestmentsSearchResultsScreen';
import { InvestmentsSearchStocksScreen } from './searchScreen/InvestmentsSearchStocksScreen';
import { InvestmentsIndustriesScreen } from './sectors/InvestmentsIndustriesScreen';
import { InvestmentsIndustrySectorListScreen } from './sectors/InvestmentsIndustrySectorListScreen';
import { InvestmentsThemesStrategyListScreen } from './sectors/InvestmentsThemesStrategyListScreen';

/**
 * The keys are route names, not component names. They mostly lack the "Screen" ending, but
 * `InvestmentsExploreStockTypeScreen` has it in the route as well, hence the shorthand.
 */
export const screens = {
  InvestmentsExploreStockTypeScreen,
  InvestmentsSearchStocks: InvestmentsSearchStocksScreen,
  InvestmentsSearchResults: InvestmentsSearchResultsScreen,
  InvestmentsIndustries: InvestmentsIndustriesScreen,
  InvestmentsIndustrySectorList: InvestmentsIndustrySectorListScreen,
  InvestmentsThemesStrategyList: InvestmentsThemesStrategyListScreen,
  InvestmentsStockList: InvestmentsStockListScreen,
  InvestmentsCryptoETFHighlight: InvestmentsCryptoETFHighlightScreen,
};
