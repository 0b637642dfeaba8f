import type { Tour } from '../Tour.ts';

const isin = 'KVGLBMLTHA01';
const open = { route: 'MutualFundDetails', params: { isin } } as const;

const toReview = [
  { press: 'mutualFunds.product.details.buy' },
  { fill: 'mutualFunds.order.buy.amount', with: '1000' },
  { press: 'mutualFunds.order.review' },
] as const;

const agreeing = [
  { press: 'mutualFunds.order.tnc.checkbox' },
  { press: 'investments.order.confirmation.tnc.checkbox.drawer.cta.agree' },
] as const;

export const tour: Tour = [
  open,
  { route: 'MutualFundDetails', name: 'pays dividends', params: { isin: 'KVASIHYBHD01' } },
  { route: 'MutualFundDetails', name: 'has paused trading', params: { isin: 'KVCLNENGUA01' } },
  { route: 'MutualFundDetails', name: 'started today', params: { isin: 'KVSHTDURUA01' } },
  { ...open, name: 'breakdown', steps: [{ press: 'mutualFunds.product.details.tab.breakdown.title' }] },
  { ...open, name: 'profile', steps: [{ press: 'mutualFunds.product.details.tab.profile.title' }] },
  { ...open, steps: [{ press: 'mutualFunds.product.details.buy' }], reaches: 'MutualFundBuy' },
  { ...open, name: 'review', steps: [...toReview], reaches: 'MutualFundBuy' },
  {
    ...open,
    steps: [...toReview, ...agreeing, { press: 'mutualFunds.order.confirm.BUY' }],
    reaches: 'MutualFundBuySuccess',
  },
  { ...open, steps: [{ press: 'mutualFunds.product.details.sell' }], reaches: 'MutualFundSell' },
  {
    ...open,
    steps: [
      { press: 'mutualFunds.product.details.sell' },
      { press: 'mutualFunds.order.sell.all' },
      { press: 'mutualFunds.order.review' },
      ...agreeing,
      { press: 'mutualFunds.order.confirm.SELL' },
    ],
    reaches: 'MutualFundSellSuccess',
  },
  { route: 'MutualFundDocument', params: { isin, document: { type: 'KEY_FACTS' } } },
  { route: 'MutualFundInvestmentAgreement', params: { isin } },
];
