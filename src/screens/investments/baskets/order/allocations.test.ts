/*
 * Pins down the arithmetic of sharing out an order and the rules for which holdings may take part.
 * The functions are pure apart from the logged warnings, so most tests compare plain values. The
 * minimum check is a hook and runs through `renderHook`, which lets one test change its props
 * between renders.
 */
import { renderHook } from '@testing-library/react-native';
import { InvestmentCurrency } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import {
  calculateAllocatedAmount,
  calculateEstimatedSharesValue,
  getAllocatedPercentage,
  getValidAllocatedAssets,
  parseBasketAllocatedAssets,
  splitAsInBasket,
  splitEqually,
  type TemplateHolding,
  useAllocatedAssetAmountCheck,
} from './allocations';

/**
 * The weight defaults to 0, as it is for assets that come fresh from a template.
 */
const asset = (ric: string, allocationPercentage = 0) => ({ ric, price: 20, allocationPercentage });

test('only complete holdings in US dollars can be ordered, and the others are reported', () => {
  const warn = jest.spyOn(Logger, 'warn').mockImplementation(() => {});
  const usd = InvestmentCurrency.Usd;
  // An empty `ric` counts as missing, just as null would.
  const noRic = { ric: '', price: '5', allocationPercentage: 10, currency: usd };
  const noWeight = { ric: 'B.O', price: '5', allocationPercentage: 0, currency: InvestmentCurrency.Hkd };
  const inHkd = { ric: '00836.HK', price: '5', allocationPercentage: 10, currency: InvestmentCurrency.Hkd };

  // The weight of 60 comes back as 0, because a template's weight only admits an asset. `FREE.O`
  // stays in: its price is the text '0', which is not empty, and only the number made from it is
  // 0.
  expect(
    getValidAllocatedAssets([
      { ric: 'A.O', price: '188.74', allocationPercentage: 60, currency: usd },
      noRic,
      noWeight,
      inHkd,
      { ric: 'FREE.O', price: '0', allocationPercentage: 10, currency: usd },
    ]),
  ).toEqual([
    { ric: 'A.O', price: 188.74, allocationPercentage: 0 },
    { ric: 'FREE.O', price: 0, allocationPercentage: 0 },
  ]);
  // `noWeight` fails on two counts but is reported once, as incomplete, because completeness is
  // checked before currency. The first argument of each call is the message, which is skipped
  // here.
  expect(warn.mock.calls.map(([, data]) => data)).toEqual([
    { holdings: [noRic, noWeight] },
    { holdings: [inHkd], expectedCurrency: usd },
  ]);
});

test('a saved basket takes today’s prices, and nothing without them', () => {
  const saved = [
    { ric: 'A.O', percentage: 60 },
    { ric: 'GONE.O', percentage: 40 },
  ];
  // No price list at all means the prices have not come yet, which differs from a list that lacks
  // one stock.
  expect(parseBasketAllocatedAssets(saved, undefined)).toEqual([]);
  // The later of two prices for `A.O` wins, as a Map keeps the last value set for a key. `GONE.O`
  // has no price, yet it keeps its 40 per cent at price 0.
  expect(
    parseBasketAllocatedAssets(saved, [
      { ric: 'A.O', price: '1' },
      { ric: 'A.O', price: '2.5' },
    ]),
  ).toEqual([
    { ric: 'A.O', price: 2.5, allocationPercentage: 60 },
    { ric: 'GONE.O', price: 0, allocationPercentage: 40 },
  ]);
});

test.each([1, 3, 4, 6, 7])('equal shares of %d assets add up to exactly 100', (count) => {
  // Three assets get 33 each by rounding down, and the 1 left over goes to the first: 34, 33, 33.
  // Seven get 14 each, and the 2 left over make the first two 15.
  const shares = splitEqually(Array.from({ length: count }, (_, index) => asset(`${index}.O`)));
  expect(getAllocatedPercentage(shares)).toBe(100);
});

test('a split as in the basket leaves nothing over where some of its stocks are left out', () => {
  const template = [
    ['A.O', 30],
    ['B.O', 25],
    ['C.O', 20],
    ['D.O', 25],
  ].map(([ric, allocationPercentage]) => ({ ric, allocationPercentage })) as TemplateHolding[];
  const split = (...rics: string[]) =>
    splitAsInBasket(
      rics.map((ric) => asset(ric)),
      template,
    ).map(({ allocationPercentage }) => allocationPercentage);
  expect(split('A.O', 'B.O', 'C.O', 'D.O')).toEqual([30, 25, 20, 25]);
  // The weights left are 30, 25 and 20, together 75. Rounded down they give 40, 33 and 26, which
  // is 99, so 1 is left over. `GONE.O` stands first but has no weight in the template, so `A.O`
  // takes it and gets 41.
  expect(split('GONE.O', 'A.O', 'B.O', 'C.O')).toEqual([0, 41, 33, 26]);
});

test('an asset needs ten dollars once the customer has begun', async () => {
  // With a total of 100, one per cent is one dollar: 10 just reaches the minimum, 9.99 falls
  // short, and `C.O` has nothing.
  const order = { allocatedAssets: [asset('A.O', 10), asset('B.O', 9.99), asset('C.O')], totalOrderAmount: 100 };
  const { result, rerender } = await renderHook(useAllocatedAssetAmountCheck, {
    initialProps: { ...order, hasUserInteracted: false },
  });
  expect(result.current.hasAnyAssetBelowMinimum).toBe(false);
  await rerender({ ...order, hasUserInteracted: true });
  expect(result.current).toEqual({
    assetsBelowMinimum: { 'A.O': false, 'B.O': true, 'C.O': true },
    hasAnyAssetBelowMinimum: true,
  });
});

test('amounts and shares are not rounded, and a price that is missing buys nothing', () => {
  expect(calculateAllocatedAmount(100.1, 7)).toBe(7.007);
  expect(calculateEstimatedSharesValue(10, 4)).toBe(2.5);
  // NaN is not greater than 0, so it takes the same way out as a price of 0 and no Infinity or NaN
  // reaches the screen.
  expect([0, Number.NaN].map((price) => calculateEstimatedSharesValue(10, price))).toEqual([0, 0]);
});
