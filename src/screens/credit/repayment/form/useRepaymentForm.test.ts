import { act } from '@testing-library/react-native';
import type { AmountOption } from '#/domain/credit/repayment/RecurringRepaymentOptions';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useRepaymentForm } from './useRepaymentForm';
import type { RepaymentSources } from './WithRepaymentSources';

const owed = { amount: 3000 };
const balances = {
  pastDueBalance: { amount: 0 },
  remainingMinimumAmountDue: owed,
  remainingStatementBalance: owed,
  outstandingBalance: owed,
};
const sources = { account: { balances }, fromAccounts: [] } as unknown as RepaymentSources;

test.each<[string, AmountOption | undefined, string]>([
  ['the statement, when it is scheduled', 'STATEMENT_BALANCE', 'MONTHLY'],
  ['an amount of one’s own, when it is scheduled', 'A_SPECIFIC_AMOUNT', 'ONCE'],
  ['a new rule, whatever its amount', undefined, 'MONTHLY'],
])('%s', async (_name, amountOption, frequency) => {
  const { result } = await renderHookWithApp(() => useRepaymentForm(sources, { amountOption }));
  if (!amountOption) await act(() => result.current.onUpdateOption('A_SPECIFIC_AMOUNT'));
  expect(result.current.frequency).toBe(frequency);
});

test.each([
  [2999, true],
  [3000, false],
])('%s of 3,000 that are due at least would cost a late fee: %s', async (amount, isBelowMinimum) => {
  const { result } = await renderHookWithApp(() => useRepaymentForm(sources, { amountOption: 'A_SPECIFIC_AMOUNT' }));
  await act(() => result.current.onTypeAmount(amount));
  expect(result.current.isBelowMinimum).toBe(isBelowMinimum);
});
