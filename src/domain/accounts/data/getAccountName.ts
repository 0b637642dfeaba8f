import '../pickers/texts';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import './texts';

export type NamedAccount = { __typename: 'MainAccount' | 'CreditAccount' } | { __typename: 'SubAccount'; name: string };

/** A goal goes by the name that the customer gave it, a foreign balance of the main account by its currency. */
export function getAccountName(t: TranslationFunction, account: NamedAccount, currency?: string): string {
  if (account.__typename === 'SubAccount') return account.name;
  if (account.__typename === 'CreditAccount') return t('accounts.accountItem.credit');
  return currency && currency !== CurrencyCode.HKD
    ? t('accounts.accountName.mainInCurrency', { currency })
    : t('accounts.accountName.main');
}
