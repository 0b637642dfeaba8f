/*
 * Pins down the rules by which investment texts, prices, fees, permissions and plans are worked
 * out, mostly as tables of input and expected result. Nearly all of it calls plain functions. The
 * last group replaces two methods of the shared Apollo client with spies, so no request leaves the
 * test.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import {
  CurrencyCode,
  InvestmentExchangeCountryCode,
  InvestmentOrderSide,
  InvestmentRuleFrequency,
  InvestmentRuleProductType,
  InvestmentPermissionBlockReason as Reason,
} from '#/core/graphql/schema.generated';
import { formatStockPriceAmount } from '#/domain/investments/instruments/markets';
import { getInvestmentPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import {
  getDecimalPlacesFromInterval,
  getTotalCostWithFeesFromUnconfirmedOrder,
  OrderDirection,
} from '#/domain/investments/orders/orders';
import { fromVaToFiat, injectSlashToTicker } from '#/domain/investments/virtualAssets/symbols';
import { getDeltaText } from './DeltaPrice';
import { handleBuyPermissionBlocks } from './permissions/blockedReasons';
import { createInvestmentRule } from './rules/investmentRules';

const { Hk, Us } = InvestmentExchangeCountryCode;

// The suffix is put in capitals, OQ becomes US, and DA is dropped altogether. A missing RIC gives
// an empty title and does not throw.
test.each([
  ['00700.HK', '00700.HK'],
  ['00700.hk', '00700.HK'],
  ['KELP.OQ', 'KELP.US'],
  ['BTCUSD.DA', 'BTCUSD'],
  [undefined, ''],
])('the RIC %p is titled "%s"', (ric, title) => {
  expect(formatStockTitle(ric)).toBe(title);
});

test('a ticker with an exchange that is not known stays a ticker', () => {
  expect([formatStockTitle('00005', Hk), formatStockTitle('AB.N', undefined), formatStockTitle('', Us)]).toEqual([
    '00005.HK',
    'AB.N',
    '',
  ]);
});

// A US stock price gets at least four decimals, even for a whole 10, and 1e-7 shows that the count
// stops at five. The Hong Kong stock price stops at three, although 10.12345 has five.
test.each([
  [Us, 10, true, 4],
  [Us, 10.1234, true, 4],
  [undefined, 10.12345, true, 5],
  [Us, 1e-7, true, 5],
  [Hk, 10.12345, true, 3],
  [Hk, 1, false, 2],
  [Us, 0.9999, false, 4],
])('on %p, a price of %p (a stock: %p) has %p decimals', (exchange, price, isStock, places) => {
  expect(getInvestmentPriceSupportedDecimalPlaces(exchange, price, isStock)).toBe(places);
});

// 0.123 times 1000.5 is 123.0615, and the expected 123.07 shows that the value is rounded up, not
// to the nearest cent. A quantity of 0 has no value at all. An interval of 10 gives -1 decimals,
// which stands for rounding to tens. The change of -0.001 percent shows as 0.00 without a minus.
test('prices and values are written and rounded exactly', () => {
  expect(formatStockPriceAmount({ amount: 12.5 })).toBe('12.5000');
  expect(formatStockPriceAmount({ exchangeCountryCode: Hk, amount: 1234.5 })).toBe('1,234.500');
  expect([fromVaToFiat(0.123, 1000.5, 2), fromVaToFiat(0, 1000.5, 2)]).toEqual([123.07, undefined]);
  expect([0.01, 0.005, 5, 10, undefined].map(getDecimalPlacesFromInterval)).toEqual([2, 3, 0, -1, 0]);
  expect([getDeltaText({ delta: 1234.5, deltaPercentage: -0.001 }), getDeltaText({ deltaPercentage: 2 })]).toEqual([
    '+1,234.50 (0.00%)',
    '+2.00%',
  ]);
});

// The slash goes where the asset ends or begins. A ticker that does not contain the asset, or an
// empty asset, leaves the text as it is.
test.each([
  ['BTCUSD', 'BTC', 'BTC/USD'],
  ['USDBTC', 'BTC', 'USD/BTC'],
  ['ETHUSD', 'BTC', 'ETHUSD'],
  ['ETHUSD', '', 'ETHUSD'],
])('%s with the asset "%s" is %s', (ticker, asset, pair) => {
  expect(injectSlashToTicker(ticker, asset)).toBe(pair);
});

// 1000.1 plus 12.2 is 1012.3 and 1000.1 minus 12.2 is 987.9. The comparison is exact, so a
// remainder from binary fractions would fail it.
test('a buyer pays the fees, and a seller gets less by them', () => {
  const order = { estimatedCost: { amount: 1000.1 }, estimatedFees: { totalAmount: { amount: 12.2 } } };
  const total = (orderDirection: OrderDirection) =>
    getTotalCostWithFeesFromUnconfirmedOrder({ ...order, orderDirection });
  expect([total(OrderDirection.Buy), total(OrderDirection.Sell)]).toEqual([1012.3, 987.9]);
});

const onboarding = { reason: Reason.NoActivePermission, divertsTo: 'ONBOARDING' };
/**
 * Has no divertsTo, unlike the other two: there is no screen to send this customer to.
 */
const senior = { reason: 'AGE_GTE_65_NOT_ONBOARDED' };
const email = { reason: Reason.UnverifiedEmail, divertsTo: 'EMAIL_VERIFICATION' };

// The ages 64 and 65 stand on both sides of the limit. Below it a missing account blocks buying
// only; from 65 on it blocks selling too. An age that is not known is treated like one below the
// limit. The address abroad wins over the schooling although it comes second in the list, so the
// order of the input does not decide.
test.each([
  ['without an account at 64', [Reason.NoActivePermission], 64, onboarding, undefined],
  ['without an account at 65', [Reason.NoActivePermission], 65, senior, senior],
  // The account comes first: verifying the address would not let them buy.
  ['without either', [Reason.UnverifiedEmail, Reason.NoActivePermission], undefined, onboarding, email],
  [
    'abroad, with little schooling',
    [Reason.CustomerEducationLevelPrimaryOrBelow, Reason.CustomerHasNonHkResidentialAddress],
    30,
    { reason: Reason.CustomerHasNonHkResidentialAddress, divertsTo: 'POP_UP_ALERT' },
    undefined,
  ],
  [
    'with another reason',
    [Reason.CustomerEducationLevelPrimaryOrBelow],
    30,
    { reason: Reason.CustomerEducationLevelPrimaryOrBelow },
    undefined,
  ],
  ['with no reason', [], 30, undefined, undefined],
])('a customer %s', (_, reasons, age, buyBlockedReason, sellBlockedReason) => {
  const result = handleBuyPermissionBlocks(reasons, age, { hasError: false });
  expect(result).toEqual({ buyBlockedReason, sellBlockedReason, hasError: false });
});

describe('a plan', () => {
  const plan = {
    requestId: 'r1',
    productType: InvestmentRuleProductType.SecuritiesUs,
    productCode: 'KELP.OQ',
    frequency: InvestmentRuleFrequency.Monthly,
    orderSide: InvestmentOrderSide.Buy,
    currency: CurrencyCode.USD,
    tmAccountId: 'cash',
    amount: 50,
  };
  // Set up once for the group, so both tests share this spy and its record of calls.
  const mutate = jest.spyOn(apolloClient, 'mutate').mockResolvedValue({ data: {} });

  test('that exists is a success, also when the lists cannot be read again', async () => {
    // Throws at once instead of returning a rejected promise, so the code under test has to catch
    // both the call and its result.
    jest.spyOn(apolloClient, 'refetchQueries').mockImplementation(() => {
      throw new Error('offline');
    });
    await expect(createInvestmentRule(plan)).resolves.toEqual({ data: {} });
  });

  test('without an amount is not sent', async () => {
    // The test before has already used the spy. This forgets its calls but keeps the answer, so
    // that the check below counts this test alone.
    mutate.mockClear();
    // An amount of 0 is treated as missing, and the error has to come before anything is sent.
    await expect(createInvestmentRule({ ...plan, amount: 0 })).rejects.toMatchObject({
      errorCode: 'ERR_APP_MISSING_REQUIRED_DATA',
    });
    expect(mutate).not.toHaveBeenCalled();
  });
});
