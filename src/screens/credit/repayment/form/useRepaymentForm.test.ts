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
