import '#/domain/payments/texts';
import '../fees/texts';
import './texts';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextInput } from '#/designKit/textInput/TextInput';
import type { MerchantFieldName, PaymentData } from '#/domain/payments/transfers/PaymentData';
import { paymentDataSelector, setData } from '#/domain/payments/transfers/paymentsSlice';

const MAX_LENGTH = 35;

const FIELDS: Partial<Record<PaymentData['selectedEvent'], MerchantFieldName>> = {
  QR_MERCHANT_PAYMENT: 'merchantReference',
  APP_TO_APP_MERCHANT_PAYMENT: 'merchantReference',
  APP_TO_APP_TOPUP_PAYMENT: 'merchantReference',
  WEB_TO_APP_TOPUP_PAYMENT: 'merchantReference',
  QR_BILL_PAYMENT: 'billNumber',
  CUSTOMER_INITIATED_MERCHANT_PAYMENT: 'billNumber',
  APP_TO_APP_BILL_PAYMENT: 'billNumber',
};

function getMerchantFields({ isMerchantParticipant, selectedEvent, codeAsksFor = [] }: PaymentData) {
  const usual = FIELDS[selectedEvent];
  return isMerchantParticipant ? [...new Set(usual ? [usual, ...codeAsksFor] : codeAsksFor)] : [];
}

function lacks(data: PaymentData, field: MerchantFieldName): boolean {
  const isNeeded = data.codeAsksFor?.includes(field) || (field === 'billNumber' && data.isBillNumberValidationEnabled);
  return Boolean(isNeeded) && !data[field]?.trim();
}

export const lacksMerchantField = (data: PaymentData): boolean =>
  getMerchantFields(data).some((field) => lacks(data, field));

/** The merchant's own reference is fixed, and so is whatever a code has filled in. */
const isEditable = ({ isFromQRCode, hasBillNumberInCode, codeAsksFor }: PaymentData, field: MerchantFieldName) =>
  codeAsksFor?.includes(field) || (field === 'billNumber' && !(isFromQRCode && hasBillNumberInCode));

export function MerchantFields() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const data = useTypedSelector(paymentDataSelector);

  return getMerchantFields(data).map((field) => (
    <TextInput
      key={field}
      title={t(`payment.inputDetails.${field}.title`)}
      value={data[field] ?? ''}
      // A number that is pasted may come with line breaks.
      onChangeText={(text) => dispatch(setData(field, text.replace(/\p{Cc}+/gu, ' ')))}
      isEditable={isEditable(data, field)}
      helperText={lacks(data, field) ? t(`payment.inputDetails.${field}.needed`) : undefined}
      maxLength={MAX_LENGTH}
      autoCorrect={false}
      multiline
      numberOfLines={2}
      returnKeyType="done"
      submitBehavior="blurAndSubmit"
    />
  ));
}
