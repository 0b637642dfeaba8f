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

/** Money for a later day may still come into an account, but not into a credit line. */
export function getShouldAccountBeDisabled(
  account: SourceAccount,
  isCreditAllowed: boolean,
  currency: PaymentCurrency = PaymentCurrency.Hkd,
  isLater = false,
): boolean {
  if (account.status !== AccountStatus.AccountStatusOpen) return true;
  if (isCreditAccount(account)) return !isCreditAllowed || getUnionAccountBalance(account, currency) <= 0;
  return !isLater && getUnionAccountBalance(account, currency) <= 0;
}

type Listing = { includesCredit: boolean; isCreditDefault: boolean };

/** In the order in which they are offered. Accounts that are not open are left out. */
export function getSourceAccounts(accounts: PaymentAccounts, listing: Listing): SourceAccount[] {
  const { creditAccount } = accounts;
  const deposits = getSortedAccounts(accounts).filter(({ status }) => status === AccountStatus.AccountStatusOpen);
  if (!listing.includesCredit || !creditAccount || !isCreditAccountOpen(creditAccount)) return deposits;
  return listing.isCreditDefault ? [creditAccount, ...deposits] : [...deposits, creditAccount];
}
