import './texts';
import { SupportedLanguages } from '#/core/texts/languages';
import { nameWithAddition } from '#/core/texts/nameWithAddition';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { DEFAULT_BANK as DEFAULT_MAINLAND_BANK } from '../../rules/bankDefaults/crossBorder';
import { DEFAULT_BANK } from '../../rules/bankDefaults/domestic';
import { KORVEL_BANK } from './bankCodes';
import type { NamedBank } from './paymentBanks';

type BankCode = string | null | undefined;

const DEFAULT_BANKS = [DEFAULT_BANK, DEFAULT_MAINLAND_BANK];

const findDefaultBank = (bankCode: BankCode) => DEFAULT_BANKS.find(({ key }) => key === bankCode);

export const getLocalizedBankName = ({ bankName, bankNameTC }: NamedBank, locale: SupportedLanguages) =>
  (locale === SupportedLanguages.ZhHant && bankNameTC) || bankName;

/** With its name in the customer's language. Our own is known without a list. */
export function getBankFromCode(
  bankCode: BankCode,
  banks: readonly NamedBank[],
  locale: SupportedLanguages,
  t: TranslationFunction,
) {
  const defaultBank = findDefaultBank(bankCode);
  if (defaultBank) return { bankCode: defaultBank.key, bankName: t(defaultBank.infoText) };
  const bank = [...banks, KORVEL_BANK].find((entry) => entry.bankCode === bankCode);
  return bank && { bankCode: bank.bankCode, bankName: getLocalizedBankName(bank, locale) };
}

/** "Harbour Bank (801)"; the code alone for a bank that is not in the list. */
export function getLocalizedBankLabelWithCode(
  bankCode: BankCode,
  banks: readonly NamedBank[],
  locale: SupportedLanguages,
  t: TranslationFunction,
): string {
  const bank = getBankFromCode(bankCode, banks, locale, t);
  if (!bank) return bankCode ?? '';
  return findDefaultBank(bankCode) ? bank.bankName : nameWithAddition(locale, bank.bankName, bank.bankCode);
}
