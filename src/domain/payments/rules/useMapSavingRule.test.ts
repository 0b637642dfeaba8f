/*
 * Checks when a saving rule counts as short of money, including when the balance cannot be found.
 */
import { lacksMoney } from './useMapSavingRule';

/**
 * Against a rule of 500, one balance matches exactly and the other is 0.01 short.
 */
const accounts = [
  { id: 'main', currencyBalances: [{ currencyCode: 'HKD', balance: 500 }] },
  { id: 'goal', currencyBalances: [{ currencyCode: 'HKD', balance: 499.99 }] },
];

test.each([
  ['a cent is missing', 'goal', 'HKD', true],
  ['the balance is just enough', 'main', 'HKD', false],
  ['the account holds no such currency', 'goal', 'USD', false],
  ['the account is not known', 'other', 'HKD', false],
])('a rule of 500 when %s', (_, fromAccountId, currency, isMarked) => {
  expect(lacksMoney({ fromAccountId, currency, amount: 500 }, accounts)).toBe(isMarked);
});
