import '#/domain/payments/texts';
import '../fees/texts';
import './texts';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextInput } from '#/designKit/textInput/TextInput';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import { paymentDataSelector, setData } from '#/domain/payments/transfers/paymentsSlice';

const MAX_LENGTH = 35;

const FIELDS: Partial<Record<PaymentData['selectedEvent'], 'merchantReference' | 'billNumber'>> = {
  QR_MERCHANT_PAYMENT: 'merchantReference',
  APP_TO_APP_MERCHANT_PAYMENT: 'merchantReference',
  APP_TO_APP_TOPUP_PAYMENT: 'merchantReference',
  WEB_TO_APP_TOPUP_PAYMENT: 'merchantReference',
  QR_BILL_PAYMENT: 'billNumber',
  CUSTOMER_INITIATED_MERCHANT_PAYMENT: 'billNumber',
  APP_TO_APP_BILL_PAYMENT: 'billNumber',
};

const getMerchantField = (data: PaymentData) => (data.isMerchantParticipant ? FIELDS[data.selectedEvent] : undefined);

export const lacksBillNumber = (data: PaymentData): boolean =>
  getMerchantField(data) === 'billNumber' && Boolean(data.isBillNumberValidationEnabled) && !data.billNumber?.trim();

/** The reference is the merchant's own, and so is whatever a code has filled in. */
export function MerchantField() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const data = useTypedSelector(paymentDataSelector);
  const field = getMerchantField(data);
  if (!field) return null;

  return (
    <TextInput
      title={t(`payment.inputDetails.${field}.title`)}
      value={data[field] ?? ''}
      onChangeText={(text) => dispatch(setData('billNumber', text))}
      isEditable={field === 'billNumber' && !(data.isFromQRCode && data.hasBillNumberInCode)}
      helperText={lacksBillNumber(data) ? t('payment.inputDetails.billNumber.needed') : undefined}
      maxLength={MAX_LENGTH}
      multiline
      numberOfLines={2}
      returnKeyType="done"
      submitBehavior="blurAndSubmit"
      allowFontScaling={false}
    />
  );
}
