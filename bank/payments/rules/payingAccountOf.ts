/*
 * Finds the account behind a payment and tags it with its GraphQL type, trying credit accounts
 * first and then goals.
 */
import { accountsOf, mainAccountOf } from '../../accounts/accounts.ts';
import { findCreditAccountAt } from '../../credit/creditAccounts.ts';
import type { Bank } from '../../frame/bank.ts';

export function payingAccountOf(bank: Bank, order: { customerId: string; fromAccountId: string }) {
  const { customerId, fromAccountId } = order;
  const credit = findCreditAccountAt(bank, customerId, fromAccountId);
  if (credit) return { ...credit, __typename: 'CreditAccount' } as const;
  const goal = accountsOf(bank, customerId, 'goal').find(({ id }) => id === fromAccountId);
  // The main account is the fallback for an id that matched neither, without comparing it.
  return goal
    ? ({ ...goal, __typename: 'SubAccount' } as const)
    : ({ ...mainAccountOf(bank, customerId), __typename: 'MainAccount' } as const);
}
