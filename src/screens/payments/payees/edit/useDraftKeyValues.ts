import '../texts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import type { NamedBank } from '#/domain/payments/payees/banks/paymentBanks';
import { getContactKeyValues } from '#/domain/payments/payees/identifier/contactKeyValues';
import type { PayeeDraft } from './usePayeeForm';

export function useDraftKeyValues(banks: readonly NamedBank[]) {
  const t = useTranslation();
  const locale = useLocale();
  return ({ name, identifier, currency, register }: PayeeDraft): KeyValueItemType[] => [
    ...getContactKeyValues(t, locale, banks, { name, ...identifier }),
    ...(identifier.account ? [{ keyTitle: t('payment.payee.currency'), value: currency }] : []),
    ...(register ? [{ keyTitle: t('payment.payee.registered'), value: t('common.cta.yes') }] : []),
  ];
}
