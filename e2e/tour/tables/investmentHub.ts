import type { Tour } from '../Tour.ts';

export const tour: Tour = [
  { route: 'InvestmentsHub', within: 'InvestmentsStack', customer: 'ada' },
  { route: 'InvestmentsHub', within: 'InvestmentsStack', name: 'empty', customer: 'frankie' },
  {
    route: 'InvestmentsHub',
    within: 'InvestmentsStack',
    name: 'funds',
    customer: 'ada',
    steps: [{ press: 'investments.hub.tab.funds' }],
  },
  {
    route: 'InvestmentsHub',
    within: 'InvestmentsStack',
    name: 'expert picks',
    customer: 'ada',
    steps: [{ press: 'investments.hub.tab.cioFunds' }],
  },
  { route: 'InvestmentsTierPricing', customer: 'ada' },
  { route: 'InvestmentsTierPricingInfo', customer: 'ada' },
  { route: 'InvestmentsStockDetail', customer: 'ada', params: { ric: '00005.HK' } },
  { route: 'StockTradingSignals', customer: 'ada', params: { ric: 'ORRL.O', chartType: 'ThreeMonths' } },
  { route: 'StockTradingSignalInfo', customer: 'ada' },
  { route: 'StockTradingSignalSplash', customer: 'ada', params: { startingSlide: 'WHAT' } },
];
