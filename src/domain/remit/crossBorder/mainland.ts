import { PaymentCurrency } from '#/core/graphql/schema.generated';
import type { NamedBank, PaymentBank } from '#/domain/payments/payees/banks/paymentBanks';
import type { Payee } from '#/domain/payments/payees/model/Payee';
import { SUPPORT_CURRENCIES } from '#/domain/payments/rules/bankDefaults/crossBorder';

export const MAINLAND_DIAL_CODE = '+86';

/** Renminbi also goes to banks in Hong Kong: the mobile number or the bank tells them apart. */
export const isMainlandPayee = ({ currency, phoneNumber, account }: Payee, mainlandBanks: readonly NamedBank[]) =>
  currency === PaymentCurrency.Cny &&
  (phoneNumber?.countryCode === MAINLAND_DIAL_CODE ||
    mainlandBanks.some(({ bankCode }) => bankCode === account?.bankCode));

export const facadeCrossBorderBankToMixedBank = (banks: readonly NamedBank[]): PaymentBank[] =>
  banks.map((bank) => ({ ...bank, supportedCurrencies: SUPPORT_CURRENCIES }));
