/*
 * Lists stops for a mutual fund's details, orders, documents, search and holdings. Most order
 * stops start at one fund's details and press their way into buying or selling, whereas the
 * success screens are opened directly with a ready-made order.
 */
import type { Tour } from '../Tour.ts';

const isin = 'KVGLBMLTHA01';
/**
 * Spread into the stops that start from this fund; each adds its own steps, and a name or
 * `reaches` where needed.
 */
const open = { route: 'MutualFundDetails', params: { isin } } as const;

/**
 * These steps depend on their order: buy opens the form, the amount goes into it, and review comes
 * last. The stop spreads them into a new array, as `as const` makes this one a readonly tuple.
 */
const toReview = [
  { press: 'mutualFunds.product.details.buy' },
  { fill: 'mutualFunds.order.buy.amount', with: '1000' },
  { press: 'mutualFunds.order.review' },
] as const;

/**
 * Holds what both success screens need. Buying adds amount 1000; selling adds units 120.5 and
 * estimatedAmount 2231.86.
 */
const order = {
  isin,
  fundName: 'Orsano Global Multi-Asset Fund',
  shareClass: 'HKD · Accumulating',
  currency: 'HKD',
  orderSchedule: {
    placementTime: '2027-04-09T06:30:00.000Z',
    executionDate: '2027-04-09T13:00:00.000Z',
    settlementDate: '2027-04-13T04:00:00.000Z',
  },
} as const;

export const tour: Tour = [
  open,
  { route: 'MutualFundDetails', name: 'pays dividends', params: { isin: 'KVASIHYBHD01' } },
  { route: 'MutualFundDetails', name: 'has paused trading', params: { isin: 'KVCLNENGUA01' } },
  { route: 'MutualFundDetails', name: 'started today', params: { isin: 'KVSHTDURUA01' } },
  { ...open, name: 'breakdown', steps: [{ press: 'mutualFunds.product.details.tab.breakdown.title' }] },
  { ...open, name: 'profile', steps: [{ press: 'mutualFunds.product.details.tab.profile.title' }], isFlagged: true },
  { ...open, steps: [{ press: 'mutualFunds.product.details.buy' }], reaches: 'MutualFundBuy' },
  { ...open, name: 'review', steps: [...toReview], reaches: 'MutualFundBuy' },
  { route: 'MutualFundBuySuccess', params: { ...order, amount: 1000 } },
  { ...open, steps: [{ press: 'mutualFunds.product.details.sell' }], reaches: 'MutualFundSell' },
  { route: 'MutualFundSellSuccess', params: { ...order, units: 120.5, estimatedAmount: 2231.86 } },
  { route: 'MutualFundDocument', params: { isin, document: { type: 'KEY_FACTS' } } },
  {
    route: 'MutualFundInvestmentAgreement',
    steps: [{ press: /Fund investment agreement|基金投資協議/ }],
  },
  { route: 'MutualFundSearchResults', params: undefined },
  { route: 'MutualFundSearchResults', name: 'filter', steps: [{ press: 'mutualFunds.filter.title' }] },
  { route: 'MutualFundHoldings' },
];
