import { type Activity, activitiesOf } from '../../../bank/activities/activities.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

const find = ({ bank, customerId }: Setting, isMatch: (activity: Activity) => boolean) =>
  activitiesOf(bank, customerId).find(isMatch);

const detail = (name: string, isMatch: (activity: Activity) => boolean) =>
  ({
    route: 'ActivityDetail',
    name,
    params: (setting: Setting) => ({ activityId: find(setting, isMatch)?.id ?? '' }),
  }) as const;

const isInvesting =
  (kind: string, fields: Partial<Pick<Activity, 'status' | 'category'>> = {}) =>
  (activity: Activity) =>
    activity.__typename === kind &&
    Object.entries(fields).every(([name, value]) => value === activity[name as 'status']);

/** Long enough for a monthly plan to buy. */
const passMonth = ({ practice }: Setting) => practice.advanceClock({ days: 32 });

const toFilters = { press: 'transactions.filter.title' } as const;

export const tour: Tour = [
  { route: 'ActivitiesTabScreen', steps: [toFilters] },
  { route: 'ActivitiesTabScreen', name: 'amount', steps: [toFilters, { press: 'transactions.filter.amount.label' }] },
  { route: 'ActivitiesTabScreen', name: 'nothing found', customer: 'ben', params: { categories: ['Travel'] } },
  { ...detail('abroad', (activity) => 'foreignAmount' in activity), isFlagged: true },
  detail('laisee', (activity) => 'laisee' in activity),
  detail('request', (activity) => 'requestees' in activity),
  detail('exchange', (activity) => 'orderId' in activity),
  detail('stock order', isInvesting('ActivityInvestmentOrder', { status: 'EXECUTED' })),
  detail('open stock order', isInvesting('ActivityInvestmentOrder', { status: 'PARTIALLY_EXECUTED' })),
  detail('virtual asset order', isInvesting('ActivityInvestmentOrder', { category: 'InvestDigitalAssetTrading' })),
  detail('open fund order', isInvesting('ActivityMutualFundOrder', { status: 'OPEN_ORDER' })),
  detail('fund order', isInvesting('ActivityMutualFundOrder', { status: 'COMPLETED' })),
  detail('fund dividend', isInvesting('ActivityMutualFundDividend')),
  { ...detail('basket order', isInvesting('ActivityInvestmentBasketOrder')), prepare: passMonth },
  {
    ...detail(
      'core portfolio',
      isInvesting('ActivityMutualFundCorePortfolio', { category: 'InvestMutualFundTrading' }),
    ),
    customer: 'carmen',
  },
  detail('distribution', isInvesting('ActivityInvestmentCorporateAction')),
  detail('cash correction', isInvesting('ActivityInvestmentCashPatching')),
  detail('IPO application', isInvesting('ActivityInvestmentIpoSubscription')),
  detail('IPO refund', isInvesting('ActivityInvestmentIpoRefund')),
  {
    route: 'ActivitiesTabScreen',
    name: 'investments',
    params: { categories: ['InvestStockTrading', 'InvestCorporateAction', 'InvestMutualFundTrading'] },
  },
  {
    route: 'ActivityDetailByOriginalId',
    params: (setting) => ({ id: find(setting, (activity) => 'counterPartyBIC' in activity)?.originalId ?? '' }),
  },
  { route: 'AnalyticsHome' },
  { route: 'AnalyticsHome', name: 'months', steps: [{ press: /^(\w{3} \d{4}|\d{4}年\d+月)$/ }] },
  { route: 'CategoryDetailAnalyticsScreen', params: { category: 'Groceries' } },
  { route: 'CashFlowScreen', customer: 'carmen' },
  { route: 'CategoryEarningsScreen', params: { category: 'Interest' } },
];
