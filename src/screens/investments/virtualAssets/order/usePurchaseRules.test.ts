/*
 * Checks that a limit price too far from the market holds back a limit order only. In the third
 * case the selector still reports the excess, but the order goes at the market's price, so it may
 * proceed.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderHookWithApp } from '#testing/renderWithApp';
import { InputMode } from './constants';
import { usePurchaseRules } from './usePurchaseRules';

test.each([
  ['near the market', { isLimit: true, hasExceedRange: false }, true],
  ['far off the market', { isLimit: true, hasExceedRange: true }, false],
  ['of an earlier choice, in an order at the market’s price', { isLimit: false, hasExceedRange: true }, true],
])('a limit %s may go to the review: %s', async (_, { isLimit, hasExceedRange }, isAllowed) => {
  // Requests get no answer, so the result rests on the form below and on values that are still
  // unknown.
  apolloClient.setLink(new ApolloLink(() => new Observable(() => {})));
  const size = { vaAmount: 0.01, fiatAmount: 300 };
  const form = {
    ...{ asset: { ric: 'BTC', baseAsset: 'BTC' }, amount: 300, picker: { days: [] }, isPlan: false },
    order: { mode: { inputMode: InputMode.FIAT }, size, price: 30_000, isLimit, selector: { hasExceedRange } },
  };
  const { result } = await renderHookWithApp(() => usePurchaseRules(form as never, { minOrderValue: 10 } as never));
  expect(result.current.isAllowed).toBe(isAllowed);
});
