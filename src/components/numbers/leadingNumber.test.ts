/*
 * Checks that separators are ignored and that text without a leading number gives undefined, not
 * zero.
 */
import { leadingNumber } from './leadingNumber';

test.each([
  ['50,000 HKD', 50_000],
  ['1000000.5', 1_000_000.5],
  ['HKD 50,000', undefined],
  [' ', undefined],
])('the text "%s" begins with %s', (text, expected) => {
  expect(leadingNumber(text)).toBe(expected);
});
