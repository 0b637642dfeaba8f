import type { Tour } from '../Tour.ts';

export const tour: Tour = [
  { route: 'InvestmentsHub', within: 'InvestmentsStack', isFlagged: true },
  { route: 'InvestmentsHub', within: 'InvestmentsStack', name: 'empty', customer: 'frankie' },
  {
    route: 'InvestmentsHub',
    within: 'InvestmentsStack',
    name: 'funds',
    steps: [{ press: 'investments.hub.tab.funds' }],
  },
  {
    route: 'InvestmentsHub',
    within: 'InvestmentsStack',
    name: 'expert picks',
    steps: [{ press: 'investments.hub.tab.cioFunds' }],
  },
  { route: 'InvestmentsTierPricing' },
  { route: 'InvestmentsTierPricingInfo' },
  { route: 'InvestmentsStockDetail', params: { ric: '00005.HK' }, isFlagged: true },
  { route: 'StockTradingSignals', params: { ric: 'ORRL.O', chartType: 'ThreeMonths' } },
  { route: 'StockTradingSignalInfo' },
  { route: 'StockTradingSignalSplash', params: { startingSlide: 'WHAT' } },
];
