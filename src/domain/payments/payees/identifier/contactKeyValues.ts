import './texts';
import '../model/texts';
import '../banks/texts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import type { SupportedLanguages } from '#/core/texts/languages';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { getLocalizedBankLabelWithCode } from '../banks/bankLabels';
import type { NamedBank } from '../banks/paymentBanks';
import type { PayeeIdentifier } from '../model/Payee';

export function getContactKeyValues(
  t: TranslationFunction,
  locale: SupportedLanguages,
  banks: readonly NamedBank[],
  payee: PayeeIdentifier & { name?: string },
): KeyValueItemType[] {
  const { name, fpsId, email, phoneNumber, account } = payee;
  return [
    { keyTitle: t('payment.payee.name'), value: name, multipleLines: true },
    { keyTitle: t('payment.payment.identifierType.fpsId'), value: fpsId },
    { keyTitle: t('payment.payment.identifierType.email'), value: email, multipleLines: true },
    {
      keyTitle: t('payment.payment.identifierType.phone'),
      value: phoneNumber && `${phoneNumber.countryCode} ${phoneNumber.number}`,
    },
    {
      keyTitle: t('payment.bankCodes.title'),
      value: account && getLocalizedBankLabelWithCode(account.bankCode, banks, locale, t),
      multipleLines: true,
    },
    { keyTitle: t('payment.payee.addNewBankAccountNumber.placeholder'), value: account?.accountNumber },
    { keyTitle: t('payment.payee.accountHolder'), value: account?.accountHolderName, multipleLines: true },
  ].filter(({ value }) => value);
}
