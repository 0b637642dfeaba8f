/*
 * Pins how the helpers write, sum and round numbers, with many inputs where binary fractions or a
 * negative zero would show.
 */
import { Decimal } from 'decimal.js';
import { SupportedLanguages } from '#/core/texts/languages';
import { addCommas, formatDecimal } from './decimalText';
import { highPrecisionSumValues } from './highPrecisionSumValues';
import { formatMillions } from './largeNumber';
import { amountWithCurrency, formatCurrency } from './money';
import { floatToPercent, floatToPercentage, floatToPercentNumber, formatPercentage } from './percentages';
import { roundDownToThousands, roundToPrecision, roundToStep } from './rounding';

// The double nearest to 1.005 lies just below it, yet `Decimal` reads the number's short text and
// rounds the half away from zero, to 1.01. The large amount is passed as text because a double of
// that size cannot tell .93 from .94.
test.each([
  [1234567.891, 'HKD', '1,234,567.89'],
  [1.005, 'HKD', '1.01'],
  [-1.005, 'USD', '-1.01'],
  [-0.001, 'HKD', '0.00'],
  [999.995, 'HKD', '1,000.00'],
  [1e21, 'JPY', '1,000,000,000,000,000,000,000'],
  ['90071992547409.93', 'HKD', '90,071,992,547,409.93'],
  [13600.5, 'JPY', '13,601'],
  [Number.NaN, 'HKD', ''],
  ['n/a', 'HKD', ''],
  [null, 'HKD', ''],
])('formatCurrency writes %p %s as %p', (amount, currency, text) => {
  expect(formatCurrency(amount, currency)).toBe(text);
});

// Places given by the caller win over the currency's own: yen normally has none, but here keeps
// three.
test('a caller can fix the places and the rounding of an amount', () => {
  expect(formatCurrency(1.2399, 'JPY', Decimal.ROUND_DOWN, 3)).toBe('1.239');
  expect(amountWithCurrency(12000, 'HKD', 0)).toBe('12,000\u00a0HKD');
  expect(amountWithCurrency(undefined, 'HKD')).toBe('');
});

// Text is regrouped from scratch, so commas already there are not doubled. A number is first
// written out in full, without an exponent.
test.each([
  ['1234.56789', '1,234.56789'],
  ['-123456', '-123,456'],
  ['1,234,567', '1,234,567'],
  ['1200.', '1,200.'],
  [1e-7, '0.0000001'],
])('addCommas writes %p as %p', (value, text) => {
  expect(addCommas(value)).toBe(text);
});

test('formatDecimal keeps the places of a number unless told otherwise', () => {
  expect([formatDecimal(12000), formatDecimal(0.00025), formatDecimal(7.8, 4)]).toEqual([
    '12,000',
    '0.00025',
    '7.8000',
  ]);
});

// In floating point 0.07 times 100 is 7.000000000000001. Zero is a real figure and keeps its
// places, while infinity and null have none to show and give '--'.
test('percentages carry no floating-point dust', () => {
  expect(floatToPercentNumber(0.035)).toBe(3.5);
  expect([floatToPercent(0.07), floatToPercent(0.01125), floatToPercentage(0)]).toEqual(['7%', '1.125%', '0.00%']);
  expect([formatPercentage(-2.345), formatPercentage(1 / 0), floatToPercent(null)]).toEqual(['-2.35%', '--', '--']);
});

// `toEqual` tells 0 from -0, so the case of -0.001 fails if the sign survives the rounding.
test('sums and roundings are exact', () => {
  expect([highPrecisionSumValues([0.1, 0.2, '0.3']), highPrecisionSumValues([])]).toEqual([0.6, 0]);
  expect([roundToPrecision(8.345, 2), roundToPrecision(-0.001, 2)]).toEqual([8.35, 0]);
  expect([roundToStep(52500, 1000), roundToStep(0.26, 0.1, 'up'), roundDownToThousands(12999.99)]).toEqual([
    53000, 0.3, 12000,
  ]);
});

// 99,999 is 9.9999 of the unit 萬, which rounds to 10. 5,000 is below the smallest unit, so the
// Chinese figure stands alone, while in millions 0.005 rounds up to 0.01.
test.each([
  [32_760_000_000, '32,760', '327.6 億'],
  [38_750_000, '38.75', '3,875 萬'],
  [99_999, '0.1', '10 萬'],
  [5000, '0.01', '5,000'],
])('%d is written by the units of each language', (value, english, chinese) => {
  expect([SupportedLanguages.En, SupportedLanguages.ZhHant].map((locale) => formatMillions(locale, value))).toEqual([
    english,
    chinese,
  ]);
});
