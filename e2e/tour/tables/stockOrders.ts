/*
 * Tours stock trading: buying, selling, changing an open order, and recurring orders. Most trade
 * stops differ only in the stock and direction they are given, while the order to be changed is
 * looked up in the bank. Review and placement share one step list, used in part or in full.
 */
import { ordersOf } from '../../../bank/trading/orders/orders.ts';
import type { Tour } from '../Tour.ts';

const order = (ric: string, tradeDirection: 'BUY' | 'SELL') => ({ ric, tradeDirection });

/**
 * The review stop takes the first two entries by position and so ends before confirming; the
 * placed stop plays all three. A step inserted at the front would change what the review stop
 * does.
 */
const place = [
  { press: 'investments.order.autosuggestions.amount.25percent' },
  { press: 'investments.order.review' },
  { press: 'common.cta.confirm' },
] as const;

export const tour: Tour = [
  { route: 'InvestmentsTradeScreen', name: 'buy in Hong Kong', params: order('00066.HK', 'BUY') },
  { route: 'InvestmentsTradeScreen', name: 'buy in the US', params: order('BRMB.O', 'BUY') },
  { route: 'InvestmentsTradeScreen', name: 'sell an odd lot', params: order('00005.HK', 'SELL') },
  { route: 'InvestmentsTradeScreen', name: 'sell in the US', params: order('BRMB.O', 'SELL') },
  {
    route: 'InvestmentsTradeScreen',
    name: 'change',
    // Copies the customer's first confirmed order into the edit params, with quantity and limit
    // turned into numbers. The customer needs such an order: without one the ids are empty and
    // `Number(undefined)` gives NaN. The direction is fixed to BUY, not read from the order.
    params({ bank, customerId }) {
      const open = ordersOf(bank, customerId).find(({ status }) => status === 'CONFIRMED');
      return {
        ...order(open?.ric ?? '', 'BUY'),
        editModeParams: {
          orderId: open?.id ?? '',
          unexecutedQuantity: Number(open?.quantity),
          priceLimit: Number(open?.limit),
          orderTerm: open?.term,
          expiryDate: open?.expiryDate,
        },
      };
    },
  },
  { route: 'InvestmentsStockRecurringOrderScreen', params: { ric: 'BRMB.O' } },
  {
    route: 'InvestmentsStockRecurringOrderScreen',
    name: 'change',
    params: { ric: 'FRNU.P', ruleId: 'plan-ada-FRNU.P' },
  },
  {
    route: 'InvestmentsStockRecurringOrderSuccess',
    params: { keyValues: [{ keyTitle: 'USD', value: '100.00 USD' }], isEditMode: false },
  },
  {
    route: 'InvestmentsTradeScreen',
    name: 'review',
    params: order('FRNW.P', 'BUY'),
    steps: [place[0], place[1], { see: 'investments.order.confirmation.hint.quantity' }],
  },
  {
    route: 'InvestmentsTradeScreen',
    name: 'plan',
    params: order('FRNW.P', 'BUY'),
    steps: [
      { press: 'investments.order.recurringOrderBanner.title' },
      { see: 'investments.stockRecurringOrder.review' },
    ],
  },
  {
    route: 'InvestmentsTradeScreen',
    name: 'placed',
    isFlagged: true,
    params: order('FRNW.P', 'BUY'),
    steps: [...place, { see: 'investments.order.success.title' }],
  },
];
