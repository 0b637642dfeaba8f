/*
 * Names the account a payment comes from: a credit account gets one fixed translated label, and
 * any other account the name that getAccountName finds.
 */
import '#/screens/accounts/pickers/texts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { getAccountName } from '#/screens/accounts/data/getAccountName';
import type { SourceAccount } from '#/store/payments/PaymentData';
import { isCreditAccount } from './sourceAccounts';

export const getSourceAccountName = (t: TranslationFunction, account: SourceAccount): string =>
  isCreditAccount(account) ? t('accounts.accountItem.credit') : getAccountName(t, account);
