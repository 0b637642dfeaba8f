/*
 * Tours virtual assets from the details page through buying and selling to onboarding, disclosure
 * and income updates. The screens are opened directly by params, and only the stop over the limit
 * plays steps.
 */
import type { Tour } from '../Tour.ts';

/**
 * The buy, sell and disclosure screens take the asset as `symbol`; the details and trading
 * experience screens take the same value as `ric`.
 */
const bitcoin = { symbol: 'BTCUSD.DA' } as const;
/**
 * The success screen gets its rows ready-made, so its stop need not place an order first.
 */
const rows = [
  { keyTitle: 'Instruction', value: 'Buy' },
  { keyTitle: 'Total with fees', value: '1,015.00 USD' },
];

export const tour: Tour = [
  { route: 'InvestmentsVADetailsScreen', params: { ric: 'BTCUSD.DA' } },
  { route: 'InvestmentsVADetailsScreen', name: 'too risky, without a text', params: { ric: 'TARNUSD.DA' } },
  { route: 'InvestmentsVABuyScreen', params: bitcoin },
  { route: 'InvestmentsVABuyScreen', name: 'a plan', params: { ...bitcoin, defaultIsRecurring: true } },
  {
    route: 'InvestmentsVABuyScreen',
    name: 'over the limit',
    params: bitcoin,
    steps: [
      { fill: /Amount in USD|金額（USD）|USD/, with: '50000' },
      { press: 'investments.va.exposureLimitExplanationDrawer.hint.button' },
    ],
  },
  { route: 'InvestmentsVASellScreen', params: bitcoin },
  {
    route: 'InvestmentsVAOrderSuccessScreen',
    params: { kind: 'buy', isLimitOrder: false, keyValueItems: rows },
  },
  { route: 'InvestmentsVAOnboardScreen' },
  { route: 'InvestmentsVATradingExperienceScreen', params: { ric: 'BTCUSD.DA', defaultIsRecurring: false } },
  { route: 'InvestmentVATradeDisclosureScreen', params: { ...bitcoin, defaultIsRecurring: false } },
  { route: 'InvestmentsVAIncomeUpdateScreen', params: {} },
  { route: 'InvestmentsVAIncomeUpdateSuccessScreen', params: {} },
];
