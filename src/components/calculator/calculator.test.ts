/*
 * Tests the sums, whole sequences of key presses, and the median and remainder helpers, all
 * without drawing a component.
 */
import { calculation, fixWithinRange } from './arithmetic';
import { BUTTON_SPEC } from './buttonSpec';
import { formulaOf, getResult, pressKey, writeFormula } from './formula';
import { medianValue, positiveModulo } from './math';

// 2.01 × 0.5 is exactly 1.005, a half that has to round up to 1.01. `^` is not an operator, so it
// gives 0.
test.each([
  ['1,200', '+', '300', 0, 1500],
  ['0.1', '+', '0.2', 2, 0.3],
  ['10', '/', '3', 2, 3.33],
  ['10', '/', '0', 2, 0],
  ['2.01', '*', '0.5', 2, 1.01],
  ['2', '^', '3', 2, 0],
])('%s %s %s', (left, operator, right, places, result) => {
  expect(calculation(left, right, operator, places)).toBe(result);
});

test('an amount is kept within its range', () => {
  expect(['1,000,000,000', '-1', '12,000'].map(fixWithinRange)).toEqual(['999999999', '0', '12,000']);
});

/**
 * Each character presses the key with that value. The delete key has none, so `<` stands for it.
 */
const press = (keys: string, places: number, amount?: number) =>
  Array.from(keys)
    .flatMap((mark) => BUTTON_SPEC.flat().filter(({ value = '<' }) => value === mark))
    .reduce((current, key) => pressKey(current, key, places), formulaOf(amount, places));

// In `100-300+<7` the plus makes a subtotal of -200. Delete then removes the plus and raises the
// subtotal to 0, which is written as empty text, so 7 starts afresh. In the last row the tenth 9
// is refused for passing the maximum, and the product is cut back to it.
test.each([
  ['1200+', 2, '1,200 +', 1200],
  ['1200*.', 2, '1,200 × 0.', 0],
  ['2+3*4', 2, '5 × 4', 20],
  ['8+-/2', 2, '8 ÷ 2', 4],
  ['100-300', 2, '100 - 300', 0],
  ['100-300+500', 2, '-200 + 500', 300],
  ['100-300+<7', 2, '', 7],
  ['12+3<<<', 2, '', 1],
  ['001..2345', 2, '', 1.23],
  ['1.5', 0, '', 15],
  ['9999999999*9', 2, '999,999,999 × 9', 999999999],
])('the keys %s', (keys, places, text, result) => {
  const formula = press(keys, places);
  expect([writeFormula(formula), getResult(formula, places)]).toEqual([text, result]);
});

test('digits replace the amount that was there, other keys go on with it', () => {
  // Delete and the operators end the replacing: `<5` turns 12 into 1 and then 15, while `+<5`
  // returns to 12 and then makes 125.
  const results = ['300', '.5', '+3', '<5', '+<5'].map((keys) => getResult(press(keys, 2, 12), 2));
  expect(results).toEqual([300, 0.5, 15, 15, 125]);
  // Without decimals the point does nothing.
  expect(getResult(press('.', 0, 12), 0)).toBe(12);
});

test('medians sort by number and leave their list alone', () => {
  // Sorting a frozen list in place would throw. Sorted as text it would run 10, 100, 9 and give
  // 100.
  const values = Object.freeze([10, 9, 100]);
  expect([medianValue(values), medianValue([4, 1, 3, 2]), medianValue([]), positiveModulo(-7, 3)]).toEqual([
    10, 2.5, 0, 2,
  ]);
});
