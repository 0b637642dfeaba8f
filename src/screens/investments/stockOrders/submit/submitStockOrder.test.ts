import { InvestmentOrderDirection, InvestmentOrderType } from '#/core/graphql/schema.generated';
import { identify } from '#/core/submission/tellApart';
import { type StockOrder, submitStockOrder } from './submitStockOrder';

const order: StockOrder = {
  orderId: 'first preview',
  ric: '00005.HK',
  orderDirection: InvestmentOrderDirection.Buy,
  orderType: InvestmentOrderType.Limit,
  sharesQuantity: 400,
  priceLimit: 60,
  entered: { shares: 400 },
};

test.each<[string, boolean, Partial<StockOrder>]>([
  ['another preview at another price', true, { orderId: 'second preview', priceLimit: 61 }],
  ['another size', false, { entered: { shares: 800 } }],
  ['a sale', false, { orderDirection: InvestmentOrderDirection.Sell }],
  ['another company', false, { ric: '00016.HK' }],
])('%s: the same order is %s', (_, isSame, change) => {
  const [before, again] = [order, { ...order, ...change }].map((each) => identify(submitStockOrder.tellsApart, each));
  if (isSame) expect(again).toEqual(before);
  else expect(again).not.toEqual(before);
});
