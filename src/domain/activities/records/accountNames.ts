/*
 * Finds the name to show for the account behind an activity. The account's __typename picks the
 * wording, and the currency matters for main and sub accounts and for the investment balance. An
 * account of another type, or none at all, gives undefined, which callers have to handle.
 */
import './texts';
import { AccountStatus, CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useCurrencyCode } from '#/domain/accounts/data/currencyTexts';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { useGetTimeDepositProductLabel } from '#/domain/deposits/useTimeDepositProductLabel';
import type { AccountNameFragment } from './kinds.generated';

type SomeAccount = { __typename: string; status?: string } | null | undefined;

export const isCreditAccount = (account: SomeAccount) => account?.__typename === 'CreditAccount';

/**
 * The status is compared for sub accounts alone; a main account or a missing one gives false
 * whatever its status.
 */
export const isClosedSubAccount = (account: SomeAccount) =>
  account?.__typename === 'SubAccount' && account.status === AccountStatus.AccountStatusClose;

export type ActivityAccount = AccountNameFragment | null | undefined;

export function useDepositAccountName(currencyCode: string, account: ActivityAccount): string | undefined {
  // All three hooks run before the first return, because React needs the same hooks in the same
  // order on each render.
  const t = useTranslation();
  const getProductLabel = useGetTimeDepositProductLabel();
  const displayCode = useCurrencyCode(currencyCode);
  if (isCreditAccount(account)) return t('transactions.accountName.credit');

  switch (account?.__typename) {
    case 'MainAccount':
    case 'SubAccount':
      // Hong Kong dollars pass no currency to the name, while another currency passes its display
      // code.
      return getAccountName(t, account, currencyCode === CurrencyCode.HKD ? undefined : displayCode);
    case 'TimeDepositAccount':
      return t('accounts.timeDeposit.name', { product: getProductLabel(account) ?? '' });
    case 'ZuzuvOvuvAccount':
      return t('transactions.accountName.locked');
    case 'BonusInterestAccount':
      return t('transactions.accountName.bonusInterest');
    default:
      return undefined;
  }
}

export function useInvestmentOrAccountName(currencyCode: string, account: ActivityAccount): string | undefined {
  const t = useTranslation();
  // Called even for an investment balance, to keep the order of hooks. That type falls to the
  // default case there, and its name is made below instead.
  const name = useDepositAccountName(currencyCode, account);
  return account?.__typename === 'ActivityInvestmentBalance'
    ? t('investments.accountCard.item.title', { currency: currencyCode })
    : name;
}
