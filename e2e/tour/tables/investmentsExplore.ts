/*
 * Lists stops for browsing and searching stocks and ETFs, mostly by varying the exchange country,
 * stock type or sector in the params. No stop here has steps, so what a screen shows depends on
 * its params and customer alone.
 */
import type { Tour } from '../Tour.ts';

/**
 * InvestmentsStockList is visited twice: with industrySector set it stands for one sector, and
 * without it for the whole market of that country.
 */
export const tour: Tour = [
  {
    route: 'InvestmentsExploreStockTypeScreen',
    name: 'Hong Kong stocks',
    isFlagged: true,
    params: {
      stockType: 'Stock',
      exchangeCountryCode: 'HK',
      filter: {
        marketCaps: ['ALL'],
        marketDirection: 'ANY',
        timeFrame: 'ANY',
        orderBy: 'MARKET_CAPITALIZATION',
        eventType: ['ANY'],
        eligibleForSipOnly: false,
      },
    },
  },
  { route: 'InvestmentsSearchStocks', isFlagged: true },
  {
    route: 'InvestmentsSearchResults',
    params: { exchangeCountryCode: 'US', stockType: 'Etf', themesStrategies: ['CR'] },
  },
  { route: 'InvestmentsIndustries', params: { exchangeCountryCode: 'HK' } },
  { route: 'InvestmentsIndustrySectorList', params: { exchangeCountryCode: 'US' } },
  { route: 'InvestmentsThemesStrategyList', params: { exchangeCountryCode: 'HK' } },
  {
    route: 'InvestmentsStockList',
    name: 'a sector',
    params: { exchangeCountryCode: 'HK', industrySector: 'FINANCIALS' },
  },
  { route: 'InvestmentsStockList', name: 'the market', params: { exchangeCountryCode: 'US' } },
  { route: 'InvestmentsCryptoETFHighlight' },
  { route: 'InvestmentsStockHoldings', customer: 'ada' },
];
