import './texts';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { getBalance } from '#/domain/deposits/opening/depositOrder';
import { useInvestmentBalances } from '#/domain/investments/useInvestmentBalances';
import { useAccountName } from '../activity/useAccountName';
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
    // What a sale has brought can be exchanged once the market has paid it.
    const cash = investments.balances.find(({ balanceCurrency }) => balanceCurrency === currency);
    return { name, balance: cash?.transferableOut ?? 0 };
  }
  const goal = customer?.subAccounts.find((each) => each.id === id);
  const account = customer?.mainAccount.id === id ? customer.mainAccount : goal;
  return { name: goal?.name ?? name, balance: account && getBalance(account, currency) };
}
