import { FxPricingMode } from '#/core/graphql/schema.generated';
import { getMaxDecimalPlacesFromRate } from '#/screens/foreignExchange/limitOrders/targetRate';
import { getSelectionCurrencies } from '../exchange/selectionCurrencies';
import { describeMarkupDiscount } from '../flow/markupDiscount';
import { getValidationInputValues } from '../order/getValidationInputValues';
import { keepWithinWorth } from './ExchangeAmounts';
import * as feePricing from './feePricing';
import * as markupPricing from './markupPricing';

const terms = { fee: 0.005, originalFee: 0.01, rate: 7.8, sellCurrency: 'HKD', buyCurrency: 'USD' };

test.each([
  [
    feePricing.computeBuyAmount({ ...terms, sellAmount: 1000 }),
    { feeAmount: 4.98, originalFeeAmount: 9.9, buyAmount: 127.57 },
  ],
  [
    feePricing.computeSellAmount({ ...terms, buyAmount: 127.57 }),
    { feeAmount: 4.98, originalFeeAmount: 9.95, sellAmount: 1000.03 },
  ],
  [
    feePricing.computeBuyAmount({ ...terms, rate: 0.05182, buyCurrency: 'JPY', sellAmount: 1000 }),
    { buyAmount: 19_201 },
  ],
  [markupPricing.computeBuyAmount({ ...terms, sellAmount: 1000 }), { feeAmount: 0, buyAmount: 128.21 }],
  [markupPricing.computeSellAmount({ ...terms, buyAmount: 127.57 }), { sellAmount: 995.05 }],
  [markupPricing.computeSellAmount({ ...terms, rate: 1.005, buyAmount: 1 }), { sellAmount: 1.01 }],
])('the other side of an exchange, case %#', (amounts, expected) => {
  expect(amounts).toMatchObject(expected);
});

test.each([
  [markupPricing.computeBuyAmount({ rate: 10.33, buyCurrency: 'GBP', sellAmount: 2.95 }), { buyAmount: 0.28 }],
  [markupPricing.computeSellAmount({ rate: 10.33, sellCurrency: 'HKD', buyAmount: 0.28 }), { sellAmount: 2.9 }],
  [markupPricing.computeBuyAmount({ rate: 10.35, buyCurrency: 'GBP', sellAmount: 1000 }), { buyAmount: 96.62 }],
])('a small amount buys no more than it is worth, case %#', (amounts, expected) => {
  const terms = { sellCurrency: 'HKD', buyCurrency: 'GBP', baseRate: 10.33 };
  expect(keepWithinWorth(amounts, terms)).toMatchObject(expected);
});

test('the price that goes to the bank names only the discounts that apply', () => {
  const values = {
    inputData: feePricing.computeBuyAmount({ ...terms, sellAmount: 1000 }),
    feeInfo: { fee: 0.005, originalFee: 0.01, hasFeeDiscount: true },
    markupInfo: { hasMarkupDiscount: true, markup: 0.001, baseMarkup: 0.002, promotionalOverriddenMarkup: 0.001 },
    markupRates: { rateFromMarkup: 7.81 },
    latestQuoteRate: 7.8,
  };
  expect(getValidationInputValues({ ...values, pricingMode: FxPricingMode.Fee })?.feeDiscount).toEqual({
    baseFee: 0.01,
    baseFeeAmount: 9.9,
    volumeBasedFeeRateDiscount: 0.005,
    volumeBasedFeeDiscountAmount: 4.92,
  });
  expect(getValidationInputValues({ ...values, pricingMode: FxPricingMode.Markup })).toEqual({
    rate: 7.81,
    markup: 0.001,
    markupOverride: { baseMarkup: 0.002, promotionalOverriddenMarkup: 0.001 },
  });
  expect(getValidationInputValues({ ...values, pricingMode: FxPricingMode.Markup, markupRates: {} })).toBeUndefined();
});

test.each([
  [{ markup: 0.001, volumeBasedMarkupDiscount: 0.002 }, 'volumeBased', '66'],
  [{ markup: 0, kivPlusMarkupDiscount: 0.001, promotionalOverriddenMarkup: 0 }, 'promotional', '100'],
  [{ promotionalMarkupDiscount: 0.001 }, undefined, undefined],
  [{ markup: 0.001, baseMarkup: 0, kivPlusMarkupDiscount: 0.001 }, undefined, undefined],
])('the discount for %j is %s', (info, reason, percent) => {
  const discount = describeMarkupDiscount({ hasMarkupDiscount: true, baseMarkup: 0.003, ...info });
  expect([discount?.reason, discount?.values.markupDiscountFloor]).toEqual([reason, percent]);
});

test.each([
  ['', '', 'USD', 'HKD'],
  ['HKD', '', 'HKD', 'USD'],
  ['', 'USD', 'HKD', 'USD'],
  ['JPY', 'USD', 'JPY', 'USD'],
  ['USD', 'USD', 'USD', 'HKD'],
])('asked to buy "%s" and sell "%s", the form buys %s for %s', (buy, sell, buyCurrency, sellCurrency) => {
  expect(getSelectionCurrencies(buy, sell)).toEqual({ buyCurrency, sellCurrency });
});

test('a target has no more figures than a rate on screen', () => {
  expect([undefined, 0.128, 7.8, 156.3, 123_456].map(getMaxDecimalPlacesFromRate)).toEqual([5, 5, 4, 2, 0]);
});
