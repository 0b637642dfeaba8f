import type { Tour } from '../Tour.ts';

const order = (ric: string, tradeDirection: 'BUY' | 'SELL') => ({ ric, tradeDirection });

export const tour: Tour = [
  { route: 'InvestmentsTradeScreen', name: 'buy in Hong Kong', params: order('00066.HK', 'BUY') },
  { route: 'InvestmentsTradeScreen', name: 'buy in the US', params: order('BRMB.O', 'BUY') },
  { route: 'InvestmentsTradeScreen', name: 'sell an odd lot', params: order('00005.HK', 'SELL') },
  { route: 'InvestmentsTradeScreen', name: 'sell in the US', params: order('BRMB.O', 'SELL') },
  { route: 'InvestmentsStockRecurringOrderScreen', params: { ric: 'BRMB.O' } },
  {
    route: 'InvestmentsStockRecurringOrderSuccess',
    params: { keyValues: [{ keyTitle: 'Amount', value: '100.00 USD' }], isEditMode: false },
  },
  {
    route: 'InvestmentsTradeScreen',
    name: 'confirm and place',
    params: order('FRNW.P', 'BUY'),
    steps: [
      { press: 'investments.order.autosuggestions.amount.25percent' },
      { press: 'investments.order.review' },
      { press: 'common.confirm' },
      { see: 'investments.order.success.title' },
    ],
  },
];
