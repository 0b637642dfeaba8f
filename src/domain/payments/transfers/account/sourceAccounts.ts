import { AccountStatus, PaymentCurrency } from '#/core/graphql/schema.generated';
import { getCurrencyBalance } from '#/domain/accounts/data/accountBalances';
import { getSortedAccounts } from '#/domain/accounts/data/getSortedAccounts';
import type { DepositCustomer } from '#/domain/accounts/data/useDepositAccounts';
import { type CreditAccount, isCreditAccountOpen } from '#/domain/credit/account/useCreditAccount';
import type { SourceAccount } from '../PaymentData';

export type PaymentAccounts = Pick<DepositCustomer, 'mainAccount' | 'subAccounts'> & {
  creditAccount: CreditAccount | null;
};

export const isCreditAccount = (account: SourceAccount | undefined): account is CreditAccount =>
  account?.__typename === 'CreditAccount';

/** What the account can pay in this currency. Credit is in Hong Kong dollars only. */
export function getUnionAccountBalance(account: SourceAccount, currency: PaymentCurrency): number {
  if (!isCreditAccount(account)) return getCurrencyBalance(currency, account.currencyBalances)?.balance ?? 0;
  return currency === PaymentCurrency.Hkd ? account.balances.availableBalance.amount : 0;
}

export function getShouldAccountBeDisabled(
  account: SourceAccount,
  isCreditAllowed: boolean,
  currency: PaymentCurrency = PaymentCurrency.Hkd,
): boolean {
  if (account.status !== AccountStatus.AccountStatusOpen) return true;
  return (isCreditAccount(account) && !isCreditAllowed) || getUnionAccountBalance(account, currency) <= 0;
}

type Listing = { includesCredit: boolean; isCreditDefault: boolean };

/** In the order in which they are offered. Accounts that are not open are left out. */
export function getSourceAccounts(accounts: PaymentAccounts, listing: Listing): SourceAccount[] {
  const { creditAccount } = accounts;
  const deposits = getSortedAccounts(accounts).filter(({ status }) => status === AccountStatus.AccountStatusOpen);
  if (!listing.includesCredit || !creditAccount || !isCreditAccountOpen(creditAccount)) return deposits;
  return listing.isCreditDefault ? [creditAccount, ...deposits] : [...deposits, creditAccount];
}
