/*
 * Checks which changes leave an exchange the same order under the rules in `orderFx.tellsApart`.
 * Each row changes some fields of one base order and compares the two identities.
 */
import { CurrencyCode, FxInputType, FxOrderOriginType } from '#/core/graphql/schema.generated';
import { identify as identifyOrder } from '#/core/submission/tellApart';
import { type ExchangeOrder, orderFx } from './orderFx';

const input: ExchangeOrder['input'] = {
  quoteId: 'first',
  sellCurrency: CurrencyCode.HKD,
  buyCurrency: CurrencyCode.USD,
  fromAccountId: 'main',
  toAccountId: 'main',
  inputType: FxInputType.Sell,
  sellAmount: 1000,
  buyAmount: 128.3,
  price: { rate: 7.794, fee: 0 },
};
const identify = (change: Partial<typeof input>) =>
  identifyOrder(orderFx.tellsApart, { origin: FxOrderOriginType.Exchange, input: { ...input, ...change } });

// In the first row the typed 1000 HKD stands and only the quote, its price and the resulting
// amount move, so the identities match. The third row keeps every figure but changes the typed
// side.
test.each<[string, boolean, Partial<typeof input>]>([
  ['a new quote that buys less', true, { quoteId: 'second', buyAmount: 128.1, price: { rate: 7.806, fee: 0 } }],
  ['another amount to sell', false, { sellAmount: 1001 }],
  ['the same figures, typed as what to buy', false, { inputType: FxInputType.Buy }],
  ['another currency', false, { buyCurrency: CurrencyCode.GBP }],
])('%s: the same order is %s', (_, isSame, change) => {
  const [before, again] = [identify({}), identify(change)];
  if (isSame) expect(again).toEqual(before);
  else expect(again).not.toEqual(before);
});
