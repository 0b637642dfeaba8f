import '../model/texts';
import { KeyValueItems, type KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import type { NamedBank } from '../banks/paymentBanks';
import { convertIdentifierToString } from '../model/identifiers';
import type { PayeeIdentifier } from '../model/Payee';
import { getContactKeyValues } from './contactKeyValues';

type Props = { identifier: PayeeIdentifier; banks?: readonly NamedBank[]; moreRows?: readonly KeyValueItemType[] };

export function IdentifierKeyValueFields({ identifier, banks = [], moreRows = [] }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  const { phoneNumber, email, fpsId, account } = identifier;
  const phoneRow = phoneNumber
    ? [{ keyTitle: t('payment.payment.identifierType.phone'), value: convertIdentifierToString({ phoneNumber }) }]
    : [];

  return (
    <KeyValueItems
      keyValues={[...phoneRow, ...getContactKeyValues(t, locale, banks, { email, fpsId, account }), ...moreRows]}
    />
  );
}
