/*
 * Checks the arithmetic behind the step buttons of an order form: price steps, rounding, share
 * quantities, limits far from the market and the items of a change request. The Hong Kong cases
 * share small spread tables in which the price step depends on the band that the price falls in.
 * US cases need no table.
 */
import {
  InvestmentCurrency,
  InvestmentEtfType,
  InvestmentExchangeCountryCode,
  InvestmentOrderDirection,
} from '#/core/graphql/schema.generated';
import {
  getHasReachedAggressiveSpreadPrice,
  getHasReachedMaxSpreadPrice,
  getIntervalToRound,
  getLimitPriceSpreadInterval,
  getNearestPrice,
  getOrderChangeItemsInput,
  getPartOfShares,
  getRoundLotsShareInterval,
  getSignedIntervals,
} from './orderSteps';

/**
 * The previousInterval is the step of the band below; it applies when stepping down from the lower
 * edge.
 */
const band = (from: number, to: number, interval: number, previousInterval: number) =>
  ({ __typename: 'SpreadBand', from, to, interval, previousInterval }) as const;

/**
 * An ordinary stock, a fund and a currency fund each have a table, with different steps at the
 * same price, so a wrong choice of table shows in the result.
 */
const spreadTables = {
  hkOrdinaryStock: [band(0.01, 0.25, 0.001, 0), band(0.25, 0.5, 0.005, 0.001), band(0.5, 10, 0.01, 0.005)],
  hkEtf: [band(0.01, 10, 0.002, 0)],
  hkFixedIncomeCurrencyEtf: [band(0.01, 10, 0.05, 0)],
};
const { Hk, Us } = InvestmentExchangeCountryCode;
const { Buy, Sell } = InvestmentOrderDirection;

// From the edge at 0.25 a press goes up by the band's own 0.005 but down by 0.001, the step of the
// band below. From 0.252 it goes to the neighbouring steps 0.255 and 0.25. Above the last band
// that band's step goes on.
test.each([
  ['a band’s lower edge', 0.25, undefined, 0.005, 0.001],
  ['between two steps', 0.252, undefined, 0.003, 0.002],
  ['below the first band', 0.005, undefined, 0.001, 0],
  ['above the last band', 12, undefined, 0.01, 0.01],
  ['a fund', 0.252, {}, 0.002, 0.002],
  ['a currency fund', 0.35, { etfType: InvestmentEtfType.FixedIncomeAndCurrencyEtf }, 0.05, 0.05],
])('from %s a press reaches the next price', (_, price, etfData, up, down) => {
  const step = getLimitPriceSpreadInterval({ price, etfData, spreadTables, exchangeCountryCode: Hk });
  expect(step.intervalIncrement).toBe(up);
  // A 0 in the row turns this check off, as for the price below the first band.
  if (down) expect(step.intervalDecrement).toBe(down);
});

// The dollar itself already belongs to the coarser step.
test('US prices step by a cent, and more finely below a dollar', () => {
  const step = (price: number) => getLimitPriceSpreadInterval({ price, exchangeCountryCode: Us }).intervalDecrement;
  expect([step(0.9999), step(1)]).toEqual([0.0001, 0.01]);
});

test('without spread tables nothing steps and nothing is rounded', () => {
  expect(getLimitPriceSpreadInterval({ price: 5 })).toEqual({ intervalIncrement: 0, intervalDecrement: 0 });
  expect(getIntervalToRound({ price: 5 })).toBeUndefined();
});

// From 0.49 to 0.52 the path crosses a band: 0.495, 0.5, 0.51, 0.52. The count stops at 24 either
// way, both for 1, which is 400 steps below 5, and for 5.005, which steps of 0.01 from 5 never
// hit.
test.each([
  [0.25, 0.248, -2],
  [9, 9, 0],
  [0.49, 0.52, 4],
  [5, 5.005, 24],
  [5, 1, -24],
])('from %d to %d are %d steps', (price, limit, steps) => {
  expect(getSignedIntervals({ price, spreadTables }, limit)).toBe(steps);
});

// The result is the signed difference to the nearest step, not the rounded price: 5.005 goes to 5
// and 5.006 to 5.01. A price on a step gives 0, whereas missing tables give undefined.
test('a price halfway rounds down', () => {
  expect(getIntervalToRound({ price: 5.005, spreadTables })).toBe(-0.005);
  expect(getIntervalToRound({ price: 5.006, spreadTables })).toBe(0.004);
  expect(getIntervalToRound({ price: 5.01, spreadTables })).toBe(0);
});

// Undefined means that the price can stand as it is, so a result is at once the sign that a
// correction is needed.
test.each([
  ['a US price of tenths of a cent', Us, 25.126, 25.13],
  ['a US price of whole cents', Us, 25.13, undefined],
  ['a US price below a dollar', Us, 0.1234, undefined],
  ['a Hong Kong price between two steps', Hk, 0.252, 0.25],
  ['a Hong Kong price on a step', Hk, 0.255, undefined],
])('%s', (_, exchangeCountryCode, price, nearest) => {
  expect(getNearestPrice({ exchangeCountryCode, price, spreadTables })).toBe(nearest);
});

// Rounding goes down: half of 1000 is 500, which holds one lot of 400; half of 7 gives 3; and
// 3.12505 is cut to 3.125.
test.each([
  ['whole lots', { shares: 1000, lotSize: 400, isWhole: true }, 400],
  ['whole shares', { shares: 7, isWhole: true }, 3],
  ['fractions of shares', { shares: 6.2501, isWhole: false }, 3.125],
])('half of what there is, in %s', (_, part, half) => {
  expect(getPartOfShares({ ...part, fraction: 0.5 }).toNumber()).toBe(half);
});

// An uneven quantity first goes to the nearest full lot on either side, so 250 reaches 300 or 200.
// Without a quantity the step is a whole lot, and without a lot size it is one share.
test.each([
  [250, 100, 50, 50],
  [300, 100, 100, 100],
  [undefined, 100, 100, 100],
  [7, undefined, 1, 1],
])('%p shares in lots of %p step by %d and %d', (quantity, lotSize, intervalIncrement, intervalDecrement) => {
  expect(getRoundLotsShareInterval(quantity, lotSize)).toEqual({ intervalIncrement, intervalDecrement });
});

// A buy is measured against the ask and is aggressive from 10 steps up; a sell is measured against
// the bid, from 10 steps down, so its 30 steps from the ask do not count. The outer limit runs the
// other way: −24 for a buy, 24 for a sell. That is also where getSignedIntervals stops counting.
test('limits far from the market are told apart by side', () => {
  const aggressive = (orderDirection: InvestmentOrderDirection, askPriceIntervals: number, bidPriceIntervals = 0) =>
    getHasReachedAggressiveSpreadPrice({ orderDirection, askPriceIntervals, bidPriceIntervals });
  expect([aggressive(Buy, 9), aggressive(Buy, 10), aggressive(Sell, 30, -9), aggressive(Sell, 0, -10)]).toEqual([
    false,
    true,
    false,
    true,
  ]);
  const isTooFar = (orderDirection: InvestmentOrderDirection, priceIntervals: number) =>
    getHasReachedMaxSpreadPrice({ orderDirection, priceIntervals });
  expect([isTooFar(Buy, -23), isTooFar(Buy, -24), isTooFar(Buy, 24), isTooFar(Sell, 24)]).toEqual([
    false,
    true,
    false,
    true,
  ]);
});

// A quantity of 0 means no change and yields no item, as does a missing price. A reduction keeps
// its minus sign, so the value is the difference and not the new total.
test('a change names only what changes', () => {
  const items = getOrderChangeItemsInput({ price: 12.5, sharesQuantity: 0, currency: InvestmentCurrency.Hkd });
  expect(items.map(({ changeValue }) => changeValue)).toEqual(['12.5 HKD']);
  const fewer = getOrderChangeItemsInput({ sharesQuantity: -200, currency: InvestmentCurrency.Hkd });
  expect(fewer.map(({ changeValue }) => changeValue)).toEqual(['-200']);
});
