/*
 * Turns a code that has been read, and what the bank prepared for it, into the partial data a
 * transfer starts from. For FPS the look-up supplies the payee's facts and the code supplies
 * address, currency, amount and references. The UnionPay variant keeps the raw text beside the
 * prepared data, for the payment itself.
 */
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import type { SavedPayee } from '#/domain/payments/payees/model/contacts';
import { type PreparedPayment, toPayeeFacts } from '#/domain/payments/transfers/entry/usePreparePayment';
import type { PaymentData, UpiPaymentData } from '#/domain/payments/transfers/PaymentData';
import { getSelectedEvent, TransitionTypes } from '#/domain/payments/transfers/paymentFlow';
import type { FpsCode } from './format/readPaymentCode';

/** The name in a code is anybody's to write, so the payee is shown as the bank's look-up names them. */
export function toFpsPaymentData(
  code: FpsCode,
  prepared: PreparedPayment,
  isAppToApp: boolean,
  saved?: SavedPayee,
): Partial<PaymentData> {
  const { isMerchantParticipant: isMerchant, isTopupParticipant, isBillNumberValidationEnabled } = prepared;
  // A bill number counts when the code gives one, when it asks the payer for one, or when the
  // look-up demands its validation. It makes the payment a bill only for a merchant.
  const hasBill = code.billNumber !== undefined || code.asksFor.includes('billNumber') || isBillNumberValidationEnabled;
  const isBill = isMerchant && hasBill;
  // The look-up's facts are spread early, so a key written after them wins. An amount in the code
  // locks the field; without one isEditable is true.
  return {
    isFromQRCode: true,
    isBankInCode: code.bankCode !== undefined,
    ...toPayeeFacts(prepared),
    paymentActionType: isAppToApp ? 'APPTOAPP' : 'QRCODE',
    payee: { id: saved?.id, name: saved?.name ?? '', currency: code.currency, ...code.identifier },
    currency: code.currency,
    amount: code.amount,
    // Anybody can write one into their code.
    merchantFee: isMerchant ? code.merchantFee : undefined,
    isEditable: code.amount === undefined,
    qrCodeTimeoutDate: code.expiresAt,
    billNumber: code.billNumber,
    hasBillNumberInCode: code.billNumber !== undefined,
    merchantReference: code.merchantReference,
    codeAsksFor: code.asksFor,
    selectedEvent: getSelectedEvent(isAppToApp, isTopupParticipant, isBill, isMerchant) ?? TransitionTypes.OK,
  };
}

export const toUpiPaymentData = (qrInfo: string, prepared: Omit<UpiPaymentData, 'qrInfo'>): Partial<PaymentData> => ({
  isFromQRCode: true,
  paymentActionType: 'UPIPAYMENT',
  payee: { name: '', currency: PaymentCurrency.Hkd },
  upiPaymentData: { ...prepared, qrInfo },
  fpsMerchantName: prepared.merchantInfo.merchantName,
  isMerchantParticipant: true,
});
