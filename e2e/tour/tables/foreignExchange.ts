import { limitOrdersOf } from '../../../bank/fx/limitOrders/limitOrders.ts';
import type { Tour } from '../Tour.ts';

const within = 'ForeignExchangeStack';
const review = { press: 'accounts.fx.exchange.review' } as const;
const confirm = { press: 'common.cta.confirm' } as const;
const sell = { fill: 'accounts.fx.exchange.sell', with: '123456.78' } as const;

export const tour: Tour = [
  { route: 'ForeignExchangeInputs', within, isFlagged: true },
  { route: 'ForeignExchangeStack', name: 'review', steps: [sell, review] },
  {
    route: 'ForeignExchangeStack',
    name: 'done',
    steps: [sell, review, confirm],
    reaches: 'ForeignExchangeConfirmation',
  },
  { route: 'ForeignExchangeFail', within },
  { route: 'ForeignExchangeCurrencies', within },
  {
    route: 'ForeignExchangeCurrencies',
    within,
    name: 'onwards',
    steps: [{ press: 'common.cta.next' }],
    reaches: 'ForeignExchangeInput',
  },
  {
    route: 'ForeignExchangeInputs',
    within,
    name: 'order placed',
    isAlone: true,
    params: { exchangeType: 2 },
    steps: [sell, { fill: /1 USD/, with: '7.75' }, review, confirm],
    reaches: 'ForeignExchangeTargetPriceConfirmation',
  },
  {
    route: 'ForeignExchangeStack',
    name: 'with a fee',
    prepare: ({ practice }) => practice.scenario('ada', 'flag:fx_pricing_v2'),
    params: {
      screen: 'ForeignExchangeInputs',
      params: { initBuySelection: { currency: 'JPY', defaultAmount: 2_500_000 } },
    },
  },
  {
    route: 'ForeignExchangeStack',
    name: 'target price',
    params: { screen: 'ForeignExchangeInputs', params: { exchangeType: 2 } },
  },
  {
    route: 'ForeignExchangeStack',
    name: 'maintenance',
    prepare: ({ practice }) => practice.scenario('ada', 'flag:fx_maintenance'),
  },
  { route: 'ForeignExchangeLimitOrderList' },
  { route: 'ForeignExchangeLimitOrderList', name: 'empty', customer: 'ben' },
  {
    route: 'ForeignExchangeLimitOrderDetail',
    params: ({ bank, customerId }) => ({ id: limitOrdersOf(bank, customerId)[0]?.id ?? '' }),
  },
];
