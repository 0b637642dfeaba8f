import { getExchangeOfferRates, getNewFundsInUsd } from '#/domain/fx/exchange/useForeignExchangeTimeDepositProducts';
import { bonusTier, milesTerms, tieredProduct } from '#/screens/accounts/timeDeposits/testProducts';
import { getCashTotalRewardAmount, getZephyrPhaseRewardAmount } from './campaignRewards';
import { getUpToTiers, sortProducts, sortTimeDepositNewFundTiers } from './catalogue';
import { getTimeDepositEarning } from './earning';
import { getTimeDepositInterestRate } from './interestRate';

const tiers = [bonusTier(0, 1000, 0.01), bonusTier(1000, 0, 0.015)];
const product = tieredProduct({ baseRate: 0.02, bonusRate: 0.005, newFundBonusRateTiers: tiers });

afterEach(() => jest.useRealTimers());

test.each([
  [1500, undefined, 0.04],
  [1500, 1000, 0.04],
  [1500, 999.99, 0.035],
  [1500, 1500, 0.04],
  [1500, 1500.01, 0.025],
  [1500, 0, 0.035],
  [500, undefined, 0.035],
  [500, 600, 0.025],
  [0, undefined, 0.035],
])('with new funds of %s, an amount of %s earns the rate %s', (newFunds, amount, rate) => {
  expect(getTimeDepositInterestRate(product, newFunds, amount).totalInterestRate).toBe(rate);
});

test.each([
  [0.035, 10000, 91, 365, 87.26],
  [0.035, 10000, 91, 360, 88.47],
  [0.04, 12345.67, 30, 365, 40.58],
  [0.035, 1, 7, 365, 0],
  [0.035, 0, 7, 365, 0],
  // Only a daily interest that is rounded up makes the year's whole 350.
  [0.035, 10000, 365, 365, 350],
])('%s on %s for %s days of %s is %s', (baseRate, amount, tenor, daysInYear, interest) => {
  const byDays = tieredProduct({ baseRate }, { tenor, tenorUnit: 'DAY' });
  expect(getTimeDepositEarning({ amount, product: byDays, daysInYear })?.earnedInterest).toBe(interest);
});

test.each([
  ['2028-01-30T16:30:00Z', 1, '2028-02-28T16:00:00.000Z', 29],
  ['2027-01-31T15:59:00Z', 1, '2027-02-27T16:00:00.000Z', 28],
  ['2027-03-01T02:00:00Z', 1, '2027-03-31T16:00:00.000Z', 31],
  ['2027-06-01T02:00:00Z', 12, '2028-05-31T16:00:00.000Z', 366],
])('opened at %s for %s months, a deposit matures at %s after %s Hong Kong days', (now, tenor, maturityDate, days) => {
  jest.useFakeTimers({ now: new Date(now) });
  const oneADay = tieredProduct({ baseRate: 0.0365 }, { tenor });
  expect(getTimeDepositEarning({ amount: 10000, product: oneADay })).toMatchObject({
    maturityDate,
    earnedInterest: days,
    amountWithInterest: 10000 + days,
  });
});

test('a miles reward earns its own rate and still reports the cash rate', () => {
  const ask = (zephyrReward: typeof product.zephyrReward) =>
    getTimeDepositEarning({
      amount: 10000,
      product: { ...product, tenor: 7, tenorUnit: 'DAY', zephyrReward },
      rewardTypes: 'zephyr',
    });
  expect(ask(null)).toMatchObject({ earnedInterest: 0, totalInterestRate: 0.025 });
  expect(ask(milesTerms(1, 0.0365))).toMatchObject({ earnedInterest: 7, totalInterestRate: 0.025 });
});

test('products and their tiers are put in order without touching the cached lists', () => {
  const backwards = [...tiers].reverse();
  Object.freeze(backwards);
  const sorted = sortProducts([
    tieredProduct({ newFundBonusRateTiers: [bonusTier(0, 1000, 0.002)] }, { tenor: 12 }),
    tieredProduct({ newFundBonusRateTiers: backwards }, { tenor: 3 }),
    tieredProduct({}, { tenor: 14, tenorUnit: 'DAY' }),
  ]);
  expect(sorted.map(({ tenor }) => tenor)).toEqual([14, 3, 12]);
  expect(getTimeDepositInterestRate(sorted[1], 5000).newFundBonusInterestRate).toBe(0.015);
  expect(getUpToTiers(sorted).map(({ upToRate }) => upToRate)).toEqual([0.01, 0.015]);
});

test('tiers without an upper boundary sort last, and one of 0 first', () => {
  const sorted = sortTimeDepositNewFundTiers([bonusTier(0, null, 1), bonusTier(0, 500, 2), bonusTier(0, 0, 3)]);
  expect(sorted.map(({ rate }) => rate)).toEqual([3, 2, 1]);
});

test.each([
  // Five thousand Hong Kong dollars don't make the smallest deposit in US dollars.
  [{ HKD: 5000 }, 641.02, [0.03, 0.025]],
  [{ HKD: 5000, USD: 500 }, 1141.02, [0.04, 0.03]],
])('new funds of %j are %s US dollars', (held, inUsd, rates) => {
  const newFunds = Object.fromEntries(
    Object.entries(held).map(([unit, newFundsAmount]) => [unit, { newFundsAmount, referenceBalanceAmount: 0 }]),
  );
  expect(getNewFundsInUsd(newFunds, 7.8)).toBe(inUsd);
  const rows = getExchangeOfferRates([tieredProduct({ baseRate: 0.03 }), product], inUsd);
  expect(rows.map(({ totalInterestRate }) => totalInterestRate)).toEqual(rates);
});

test.each([
  [1500, [0.04, 0.03]],
  [1000, [0.04, 0.03]],
  // The smallest deposit is of 1,000.
  [999.99, [0.03, 0.025]],
  [0, [0.03, 0.025]],
])('with new funds of %s US dollars the exchange offer names the rates %j, best first', (newFunds, rates) => {
  const rows = getExchangeOfferRates([tieredProduct({ baseRate: 0.03 }), product], newFunds);
  expect(rows.map(({ totalInterestRate }) => totalInterestRate)).toEqual(rates);
  expect(rows.map(({ timeDepositEarning }) => timeDepositEarning)).toEqual([undefined, undefined]);
});

test('campaign miles are rounded down before they are multiplied, and cash is exact', () => {
  expect(getZephyrPhaseRewardAmount(12345.67, 0.5, 2)).toBe(12344);
  expect(getCashTotalRewardAmount(1000, 1.1).toFixed()).toBe('100');
});
