import assert from 'node:assert/strict';
import { test } from 'node:test';
import { printedDay, printedMoney } from './printed.ts';

test('money has separators, its own decimals and its currency', () => {
  const cases = [
    ['1234567.5', 'HKD', '1,234,567.50 HKD'],
    ['-1000', 'USD', '-1,000.00 USD'],
    ['1250000', 'JPY', '1,250,000 JPY'],
    ['0', 'JPY', '0 JPY'],
  ] as const;
  for (const [amount, unit, expected] of cases) assert.equal(printedMoney(amount, unit), expected);
});

test('a day is written as itself, wherever the machine stands', () => {
  assert.deepEqual(printedDay('2027-01-01'), { en: '1 January 2027', zh: '2027年1月1日' });
});
