/*
 * Checks how the order input reacts when answers and prices arrive while an order is being
 * entered. Each test renders the input hook on real entry state and reads the result after each
 * step. Where the estimates matter, a test replaces the Apollo link to decide what is answered and
 * when. The link belongs to the shared apolloClient, so it stays in place until another test sets
 * its own.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { act, waitFor } from '@testing-library/react-native';
import { of } from 'rxjs';
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useEnteredOrder } from './useEnteredOrder';
import { useStockOrderMethodInput } from './useStockOrderMethodInput';

/**
 * Gives both hooks the same options and lets the input work on real entry state, so a setter
 * called in a test renders it again. The cast to never lets a test pass only the fields it needs.
 */
const useOrder = (options: { quotes: { lastTradePrice: number }; [name: string]: unknown }) =>
  useStockOrderMethodInput({ ...options, entry: useEnteredOrder({ orderTypeOptions: [], ...options }) } as never);

test('a late answer on what the cash buys replaces nothing that was entered since', async () => {
  let answer = () => {};
  apolloClient.setLink(
    new ApolloLink(
      ({ variables }) =>
        new Observable((observer) => {
          // Only enterShare asks with includesFees. Other estimates stay unanswered, so the one
          // answer that comes is the one the test releases.
          if (!variables.input.includesFees) return;
          answer = () => {
            observer.next({ data: { estimateOrderQuantity: { sharesQuantity: 9.9 } } });
            observer.complete();
          };
        }),
    ),
  );
  const options = {
    info: { ric: 'BRMB.O', supportFractionalTrading: true },
    quotes: { lastTradePrice: 400 },
    orderDirection: 'BUY',
    selectedOrderType: 'MARKET',
    selectedStockOrderMethod: 'SHARES',
    available: 4000,
  };
  const { result } = await renderHookWithApp(() => useOrder(options));
  for (const [typed, shares] of [
    [undefined, 9.9],
    [2, 2],
  ] as const) {
    // The first round leaves the choice alone and takes the 9.9 shares. The second types 2 before
    // the answer comes, and the 2 must remain.
    await act(async () => void result.current.enterShare(1));
    if (typed) await act(async () => result.current.setShares(typed));
    await act(async () => answer());
    expect(result.current.shares).toBe(shares);
  }
});

test('a part that is too small for a lot says so until something else is entered', async () => {
  const { result } = await renderHookWithApp(() =>
    useOrder({
      info: { ric: '00005.HK', lotSize: 400 },
      quotes: { lastTradePrice: 62 },
      orderDirection: 'SELL',
      selectedOrderType: 'MARKET',
      selectedStockOrderMethod: 'LOTS',
      available: 450,
    }),
  );
  const tooSmallAfter = async (enter: () => unknown) => {
    await act(async () => void enter());
    return result.current.isPartTooSmall;
  };
  expect(result.current.isPartTooSmall).toBe(false);
  // A quarter of 450 shares is 112.5, less than one lot of 400, so the choice comes to 0 shares.
  expect(await tooSmallAfter(() => result.current.enterShare(0.25))).toBe(true);
  expect(await tooSmallAfter(() => result.current.setShares(400))).toBe(false);
});

test('cash that buys nothing at one limit price may buy something at another', async () => {
  apolloClient.setLink(new ApolloLink(() => of({ data: { estimateOrderQuantity: { sharesQuantity: 0 } } })));
  const { result } = await renderHookWithApp(() =>
    useOrder({
      info: { ric: '00005.HK', lotSize: 400 },
      quotes: { lastTradePrice: 62 },
      orderDirection: 'BUY',
      selectedOrderType: 'LIMIT',
      selectedStockOrderMethod: 'LOTS',
      available: 24_000,
    }),
  );
  await act(async () => void result.current.enterShare(1));
  expect(result.current.isPartTooSmall).toBe(true);
  // At 62, 24,000 pays for 387 whole shares, short of a lot of 400. At 59 it pays for 406, so the
  // earlier zero no longer decides anything.
  await act(async () => result.current.setLimitPrice(59));
  expect(result.current.isPartTooSmall).toBe(false);
});

test('the cost of a market order follows the price on the screen', async () => {
  let price = 400;
  apolloClient.setLink(
    new ApolloLink(
      ({ variables }) =>
        new Observable((observer) => {
          const amount = price * variables.input.sharesQuantity;
          observer.next({ data: { estimateOrderCost: { totalEstimatedCost: { amount } } } });
          observer.complete();
        }),
    ),
  );
  const { result, rerender } = await renderHookWithApp(() =>
    useOrder({
      info: { ric: 'BRMB.O', supportFractionalTrading: true },
      quotes: { lastTradePrice: price },
      orderDirection: 'BUY',
      selectedOrderType: 'MARKET',
      selectedStockOrderMethod: 'SHARES',
      fixedQuantity: 2,
    }),
  );
  const costOf = () => result.current.estimate?.totalEstimatedCost.amount;
  await waitFor(() => expect(costOf()).toBe(800));
  price = 410;
  // The quantity stays at 2, so only the moved price can bring a new estimate: 2 × 400 is 800, and
  // 2 × 410 is 820.
  await act(async () => rerender({}));
  await waitFor(() => expect(costOf()).toBe(820));
});
