import type { DateLocaliser } from '#/components/calendar/createDateLocaliser';
import { floatToPercentage } from '#/components/numbers/percentages';
import '../transfer/confirmation/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import type { SupportedLanguages } from '#/core/texts/languages';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import type { BillPayeeFragment } from '#/domain/bills/billRecords.generated';
import {
  type EPSCOMerchantBill,
  getBillDescriptionLabel,
  getBillTypeDescription,
  getEpscoTranslation,
} from '#/domain/bills/merchants/merchantTerms';
import { ConfirmationKeyTitles, presentRows } from '#/domain/payments/transfers/confirmation/confirmationRows';
import { getWhenRows } from '../transfer/confirmation/paymentRows';
import { type ChargedBill, getCreditFee } from './flow/amountChecks';
import type { BillPaymentData } from './flow/billPaymentSlice';

export const getBillRows = (
  t: TranslationFunction,
  locale: SupportedLanguages,
  bill: EPSCOMerchantBill | null | undefined,
  billNumber: string,
) =>
  presentRows([
    bill?.typeCode && {
      keyTitle: t(ConfirmationKeyTitles.BILL_TYPE),
      value: getBillTypeDescription(locale, bill),
      multipleLines: true,
    },
    { keyTitle: getBillDescriptionLabel(locale, bill ?? undefined, t), value: billNumber, multipleLines: true },
  ]);

/** Nothing for a payment that is free. */
export function getBillFeeRow(t: TranslationFunction, payment: ChargedBill, currency: string) {
  const fee = getCreditFee(payment);
  return (
    fee > 0 && {
      keyTitle: t('payment.transferFields.fee', {
        chargeRate: floatToPercentage(payment.bill?.creditFeeRate ?? 0),
      }),
      value: amountWithCurrency(fee, currency),
    }
  );
}

export function getBillPaymentKeyValues(
  t: TranslationFunction,
  locale: SupportedLanguages,
  dates: DateLocaliser,
  data: BillPaymentData,
  billPayee?: Pick<BillPayeeFragment, 'nickname'>,
) {
  const { merchant, bill, fromAccount, amount, currency } = data;
  const merchantName = getEpscoTranslation(locale, merchant?.merchantName);
  return presentRows([
    merchant && {
      keyTitle: t(ConfirmationKeyTitles.TO),
      value: billPayee?.nickname ?? merchantName,
      multipleLines: true,
    },
    merchant && billPayee && { keyTitle: t(ConfirmationKeyTitles.MERCHANT), value: merchantName, multipleLines: true },
    ...(merchant ? getBillRows(t, locale, bill, data.toBillNumber) : []),
    fromAccount && { keyTitle: t(ConfirmationKeyTitles.FROM), value: getAccountName(t, fromAccount) },
    amount ? { keyTitle: t(ConfirmationKeyTitles.AMOUNT), value: amountWithCurrency(amount, currency) } : undefined,
    getBillFeeRow(t, data, currency),
    ...getWhenRows(t, dates, data),
  ]);
}

export const getBillPayeeKeyValues = (
  t: TranslationFunction,
  locale: SupportedLanguages,
  { nickname, merchant, bill, billAccount }: Pick<BillPayeeFragment, 'nickname' | 'merchant' | 'bill' | 'billAccount'>,
) => [
  { keyTitle: t(ConfirmationKeyTitles.NAME), value: nickname, multipleLines: true },
  {
    keyTitle: t(ConfirmationKeyTitles.MERCHANT),
    value: getEpscoTranslation(locale, merchant.merchantName),
    multipleLines: true,
  },
  ...getBillRows(t, locale, bill, billAccount),
];
