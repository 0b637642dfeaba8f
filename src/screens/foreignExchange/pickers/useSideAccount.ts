/*
 * Looks up the account with the given id, first as the investment account, then as the main
 * deposit account or one of its sub-accounts, and returns its name with its balance in one
 * currency.
 */
import './texts';
import { useDepositAccounts } from '#/screens/accounts/data/useDepositAccounts';
import { getBalance } from '#/screens/accounts/timeDeposits/opening/depositOrder';
import { useAccountName } from '#/screens/activity/detail/exchange/useAccountName';
import { useInvestmentBalances } from '#/screens/investments/account/useInvestmentBalances';
import type { Selection } from './Selection';

/** The name and the balance behind a side. The balance is missing while it is not known. */
export function useSideAccount({ id, currency }: Pick<Selection, 'id' | 'currency'>): {
  name: string;
  balance: number | undefined;
} {
  const { customer } = useDepositAccounts();
  const investments = useInvestmentBalances().data?.investmentBalance;
  const { name } = useAccountName(id, currency);

  if (investments?.tmAccountId === id) {
    // The balances are loaded here, so a currency without an entry counts as 0 and not as unknown.
    return { name, balance: investments.balances.find((cash) => cash.balanceCurrency === currency)?.buyingPower ?? 0 };
  }
  const goal = customer?.subAccounts.find((each) => each.id === id);
  const account = customer?.mainAccount.id === id ? customer.mainAccount : goal;
  // A goal's own name goes before the general one. No match, or accounts still loading, leaves the
  // balance undefined.
  return { name: goal?.name ?? name, balance: account && getBalance(account, currency) };
}
