/*
 * Pins down the rules of useAmountProps through a table of cases. Each case changes a few fields
 * of one base record, a loyalty reward of 50 HKD from the account 'main', and names only the
 * result fields it cares about.
 */
import { AccountType, TransactionType } from '#/core/graphql/schema.generated';
import { renderHookWithApp } from '#testing/renderWithApp';
import type { UnifiedAmountProps } from './useAmountProps';
import { useAmountProps } from './useAmountProps';

const record = {
  account: null,
  fromAccount: { id: 'main' },
  amount: 50,
  transactionType: TransactionType.LoyaltyReward,
  currencyCode: 'HKD',
};
const onCredit = { account: { __typename: 'CreditAccount' } };

// The last two cases differ only in the number of accounts in the filter. With 'main' alone the
// money leaves the listed account and gives -50. With two accounts no single one is listed, so it
// stays 50.
test.each<[Partial<Parameters<typeof useAmountProps>[0]>, Partial<UnifiedAmountProps>]>([
  [
    { ...onCredit, currencyCode: 'ZEPHYR' },
    { amount: 50, forcedDecimalPlaces: 0, showAmountSign: 'plus' },
  ],
  [{ currencyCode: 'LUMEN_POINTS' }, { forcedDecimalPlaces: 0, showAmountSign: 'all' }],
  [
    { ...onCredit, accountType: AccountType.Casa },
    { amount: -50, showAmountSign: 'minus' },
  ],
  [
    { ...onCredit, accountType: AccountType.Credit },
    { amount: 50, isPositive: true },
  ],
  [{ ...onCredit, accountType: AccountType.Credit, transactionType: TransactionType.DebtReliefPlan }, { amount: -50 }],
  [{ filter: { accountIds: ['main'] } }, { amount: -50 }],
  [{ filter: { accountIds: ['main', 'goal'] } }, { amount: 50 }],
])('%j gives %j', async (changes, expected) => {
  // The changes are spread over the base record, so a case replaces whole fields.
  const { result } = await renderHookWithApp(() => useAmountProps({ ...record, ...changes }));
  expect(result.current).toMatchObject(expected);
});
