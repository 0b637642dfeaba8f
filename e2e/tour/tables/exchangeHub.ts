import type { Tour } from '../Tour.ts';

const pair = { buyCurrency: 'JPY', sellCurrency: 'HKD' } as const;
const target = { ...pair, priceAlertType: 'DAY_CHANGE' } as const;
const alerts = 'ForeignExchangePriceAlertStack';
const recurring = {
  route: 'ForeignExchangeInputs',
  within: 'ForeignExchangeStack',
  params: { exchangeType: 1 },
} as const;

export const tour: Tour = [
  { route: 'ForeignExchangeHubV2', isFlagged: true },
  { route: 'ForeignExchangeHub', customer: 'carmen', isFlagged: true },
  { route: 'ForeignExchangeAccounts' },
  { route: 'FcyCustomization' },
  {
    route: 'ForeignExchangeRateDetail',
    params: { initBuyCurrency: 'JPY', initSellCurrency: 'HKD', showExchangeButton: true },
  },
  { route: 'SavedRatesCustomization' },
  recurring,
  {
    ...recurring,
    steps: [
      { fill: 'accounts.fx.exchange.buy', with: '200' },
      { press: 'accounts.fx.exchange.review' },
      { press: 'common.cta.confirm' },
    ],
    reaches: 'ForeignExchangeRecurringConfirmation',
  },
  { route: 'ForeignExchangeRecurringOrderList', customer: 'carmen' },
  { route: 'ForeignExchangeRecurringOrderDetail', params: { id: 'monthly-usd' } },
  {
    route: 'ForeignExchangeRecurringOrderDetail',
    params: { id: 'monthly-usd' },
    steps: [{ press: /1,557\.60/ }],
    reaches: 'ForeignExchangeRecurringExecutionDetail',
  },
  { route: 'ForeignExchangePriceAlerts' },
  { route: 'ForeignExchangePriceAlertTriggers', steps: [{ press: 'common.cta.edit' }] },
  { route: 'ForeignExchangePriceAlertCurrency', within: alerts },
  { route: 'ForeignExchangePriceAlertTarget', within: alerts, params: target },
  {
    route: 'ForeignExchangePriceAlertTarget',
    name: 'a rate',
    within: alerts,
    params: { ...pair, priceAlertType: 'PRICE_MOVEMENT' },
  },
  { route: 'ForeignExchangePriceAlertType', within: alerts, params: target },
  {
    route: 'ForeignExchangePriceAlertConfirmation',
    within: alerts,
    params: { ...pair, priceAlertType: 'PRICE_MOVEMENT', expirationType: 'ONCE', targetRate: 0.05, decimalPlaces: 5 },
  },
];
