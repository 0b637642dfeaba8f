/*
 * Checks the rules for amounts and units at their limits, the estimate of a purchase, and the
 * moment at which an input field shows its error. The rules are called as plain functions, while
 * the field needs a rendered hook and fake timers.
 */
import { act } from '@testing-library/react-native';
import { passTime } from '#testing/passTime';
import { renderHookWithApp } from '#testing/renderWithApp';
import { estimatePurchase, findAmountError } from './buy/amountRules';
import { findQuantityError } from './sell/quantityRules';
import { useTradeInputField } from './useTradeInputField';

const limits = { minimumAmount: 100, maximumAmount: 1000 };

test.each([
  [undefined, null],
  [99.99, 'UnderMinAmount'],
  [100, null],
  [1000, null],
  [1000.01, 'OverMaxAmount'],
])('an investment of %p is %p', (amount, error) => {
  expect(findAmountError(amount, limits)).toBe(error);
});

test('the fee is part of the amount, and units are never promised in excess', () => {
  // The fee is 1234.56 × 0.008 = 9.87648, rounded to 9.88. The remaining 1224.68 ÷ 18.5217 gives
  // 66.12136, which is cut to 66.1213 where rounding would give 66.1214.
  expect(estimatePurchase(1234.56, 0.008, 18.5217)).toEqual({ fee: 9.88, units: 66.1213 });
  expect(estimatePurchase(1000, 0.004, undefined)).toEqual({ fee: 4, units: undefined });
});

test.each([
  [0.9, 20, 'minSellable'],
  [20, 20, null],
  [20.0001, 20, 'maxSellable'],
  // What is less than the smallest sale can still be sold as a whole.
  [0.5, 0.5, null],
  [0.4, 0.5, 'minSellable'],
])('a sale of %p units of %p is %p', (units, tradableUnits, error) => {
  expect(findQuantityError(units, { minimumUnits: 1, tradableUnits })).toBe(error);
});

test('a field speaks up after it is left, not while it is typed in', async () => {
  jest.useFakeTimers();
  const validate = (value: number) => (value < 5 ? 'tooLittle' : null);
  const { result, rerender } = await renderHookWithApp(
    ({ value }: { value: number }) => useTradeInputField(value, validate),
    {
      initialProps: { value: 9 },
    },
  );
  await act(async () => result.current.onFocus());
  await rerender({ value: 1 });
  // A full second with a wrong value and the field still in focus must not bring up the error.
  // After leaving it, 50 milliseconds are enough.
  await passTime(1000);
  expect(result.current.errorType).toBeNull();

  await act(async () => result.current.onBlur());
  await passTime(50);
  expect(result.current.errorType).toBe('tooLittle');
});
