import type { SupportedLanguages } from '#/core/texts/languages';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { KORVEL_BANK_CODE, KORVEL_BANK_NAME } from '#/domain/payments/payees/banks/bankCodes';
import { getLocalizedBankLabelWithCode } from '#/domain/payments/payees/banks/bankLabels';
import type { PaymentBank } from '#/domain/payments/payees/banks/paymentBanks';
import { getPayeeName } from '#/domain/payments/payees/model/payeeNames';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import { isKivPayee } from '#/domain/payments/transfers/rail/railGates';

/** The name that the receiving bank knows, with the customer's own for the payee. */
export const getShownPayeeName = (data: PaymentData): string =>
  getPayeeName({
    payee: data.payee,
    chosenBankCode: isKivPayee(data) ? KORVEL_BANK_CODE : data.payee.account?.bankCode,
    kivCustomerName: data.kivCustomerName,
    fpsCustomerName: data.fpsMerchantName ?? data.fpsCustomerName,
  });

/** For a customer of this bank whose default is another one. Who shows their code is paid where it says. */
export const canChooseBank = ({ kivCustomerName, fpsCustomerName, isBankInCode }: PaymentData): boolean =>
  Boolean(kivCustomerName && fpsCustomerName) && !isBankInCode;

/** A payer who has the choice sees what they chose. Else it goes without saying, as FPS does not tell which bank it is. */
export function getPayeeBankLabel(
  t: TranslationFunction,
  locale: SupportedLanguages,
  banks: readonly PaymentBank[],
  data: PaymentData,
): string | undefined {
  if (isKivPayee(data)) return KORVEL_BANK_NAME;
  const isKnown = data.isBankInCode || canChooseBank(data);
  const bankCode = isKnown ? data.chosenBankCode : data.payee.account?.bankCode;
  return bankCode ? getLocalizedBankLabelWithCode(bankCode, banks, locale, t) : undefined;
}
