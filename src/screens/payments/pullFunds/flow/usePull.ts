import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import type { DepositAccount, DepositCustomer } from '#/domain/accounts/data/useDepositAccounts';
import { FUNDS_PULL_FX_CURRENCIES } from '#/domain/payments/pulls/pullCurrencies';
import type { LinkedBanks } from '../banks/useLinkedBanks';
import { selectPullFunds } from './pullFundsSlice';
import { usePullFundsKeyValues } from './usePullFundsKeyValues';

export const holds = ({ currencyBalances }: DepositAccount, currency: string) =>
  currencyBalances.some(({ currencyCode }) => currencyCode === currency);

/** The pull as it stands: a currency or an account that does not fit the rest gives way to the usual one. */
export function usePull({ banks, customer }: Pick<LinkedBanks, 'banks'> & { customer: DepositCustomer }) {
  const { data } = useTypedSelector(selectPullFunds);
  const bank = banks.find(({ bankCode }) => bankCode === data.identifier.account.bankCode);
  const currencies = Object.values(PaymentCurrency).filter(
    (code) =>
      code === PaymentCurrency.Hkd ||
      (FUNDS_PULL_FX_CURRENCIES.includes(code) &&
        holds(customer.mainAccount, code) &&
        bank?.supportedCurrencies.includes(code)),
  );
  currencies.sort((a, b) => Number(b === PaymentCurrency.Hkd) - Number(a === PaymentCurrency.Hkd));
  const currency = currencies.includes(data.currency) ? data.currency : PaymentCurrency.Hkd;
  const accounts: DepositAccount[] = [customer.mainAccount, ...customer.subAccounts].filter(
    (account) => account.status === customer.mainAccount.status && holds(account, currency),
  );
  const toAccount = accounts.find(({ id }) => id === data.toAccount?.id) ?? customer.mainAccount;
  const pull = { ...data, currency, toAccount, banks };
  const keyValues = usePullFundsKeyValues(pull);

  return { pull, bank, currencies, accounts, keyValues };
}
