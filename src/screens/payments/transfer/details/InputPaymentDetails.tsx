import '#/domain/payments/texts';
import '../../laisee/texts';
import './texts';
import { Keyboard } from 'react-native';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { StepNote } from '#/components/flowController/StepNote';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { amountWithCurrency } from '#/components/numbers/money';
import { SpokenValue } from '#/components/spokenValue/SpokenValue';
import { withPlainPunctuation } from '#/components/strings/characters';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { TextInput } from '#/designKit/textInput/TextInput';
import { isCreditAccount } from '#/domain/payments/transfers/account/sourceAccounts';
import { moveToNextStep } from '#/domain/payments/transfers/moveToNextStep';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import { TransitionTypes } from '#/domain/payments/transfers/paymentFlow';
import { setData, setDataBatch, setIsConfirming } from '#/domain/payments/transfers/paymentsSlice';
import { FpsStatusPopup } from '#/domain/payments/transfers/rail/FpsStatusPopup';
import { checkFpsStatus, isKivPayee } from '#/domain/payments/transfers/rail/railGates';
import { ScheduleCard } from '#/domain/payments/transfers/schedule/ScheduleCard';
import { getAmountToSend, getMerchantFee } from '#/domain/payments/transfers/submission/paymentOrder';
import { FPS_PAYMENT_MAX_DESCRIPTION_LENGTH } from '#/domain/payments/transfers/usePaymentDescriptionTextErrors';
import { LaiseeToggle } from '../../laisee/choose/LaiseeToggle';
import { isMeantAsLaisee } from '../../laisee/laiseeRules';
import { CurrencyChoice } from '../account/CurrencyChoice';
import { SourceAccountCard } from '../account/SourceAccountCard';
import { CreditFeeNote } from '../fees/CreditFeeNote';
import type { PaymentStepProps } from '../flow/PaymentStepProps';
import { useCheckBankReceiptMode } from '../rail/useCheckBankReceiptMode';
import { AntiAttritionBanner } from '../retention/AntiAttritionBanner';
import { MerchantFields } from './MerchantFields';
import { PayeeCard } from './PayeeCard';
import { RtgsPayeeInsightsBox } from './RtgsPayeeInsightsBox';
import { trackInputTransferDetails, trackTypedBillNumber } from './trackInputTransferDetails';
import { usePayeeBankChoice } from './usePayeeBankChoice';
import { usePaymentForm } from './usePaymentForm';

function getPayeeType(data: PaymentData): string {
  if (data.isMerchantParticipant) return 'Merchant';
  return isKivPayee(data) ? 'Kiv customer' : 'Other bank';
}

export function InputPaymentDetails({ accounts, banks, limits, fpsStatusColor, entryPoint }: PaymentStepProps) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isConfirming = useTypedSelector(({ payments }) => payments.isConfirming);
  const railPopup = useIsVisible();
  const form = usePaymentForm({ accounts, limits });
  const { data, fee, isRtgs, source, rtgsFee, amountCheck } = form;
  const { currency, payee } = data;
  const { renderReceiptModeInsights } = useCheckBankReceiptMode({
    bankCode: payee.account?.bankCode,
    currency,
    isRealTime: isKivPayee(data) || data.isRealTime,
  });
  const { bankChoice, isChanging } = usePayeeBankChoice();
  const isLaisee = isMeantAsLaisee(data);
  const merchantFee = getMerchantFee(data);
  const merchantFeeText =
    merchantFee > 0
      ? t('payment.inputDetails.merchantFee', {
          fee: amountWithCurrency(merchantFee, currency),
          total: amountWithCurrency(getAmountToSend(data), currency),
        })
      : undefined;
  // A merchant who is waiting for the payment cannot be paid another day.
  const canSchedule = !data.isFromQRCode && !data.isApp2App && !isLaisee;

  useEffectOnce(() => trackInputTransferDetails(data, entryPoint, getPayeeType(data)));

  const reviewBtn = {
    label: t(isLaisee ? 'payment.sendLaisee.choose' : 'payment.inputDetails.review'),
    isDisabled: !form.isValid || isChanging,
    onPress: review,
  };
  const { primaryButton: raiseLimitBtn } = amountCheck;

  function review() {
    Keyboard.dismiss();
    if (!isRtgs && !checkFpsStatus(fpsStatusColor, data)) return railPopup.show();
    trackTypedBillNumber(data);
    if (!isLaisee) return void dispatch(setIsConfirming(true));
    dispatch(setData('selectedEvent', TransitionTypes.CHOOSE_LAISEE));
    dispatch(moveToNextStep(TransitionTypes.CHOOSE_LAISEE));
  }

  return (
    <StepTemplate
      // Nobody is urged on towards a payee who may be a fraud.
      primaryBtn={data.isSuspicious ? reviewBtn : (raiseLimitBtn ?? reviewBtn)}
      secondaryBtn={data.isSuspicious && raiseLimitBtn ? { ...raiseLimitBtn, type: 'tertiary' } : undefined}
    >
      <PayeeCard banks={banks} />
      {bankChoice}
      {isRtgs && <RtgsPayeeInsightsBox currency={currency} />}
      <CurrencyChoice accounts={accounts} />
      <HeadlineAmountInput
        label={t('payment.inputDetails.amount')}
        currency={currency}
        value={data.amount}
        isDisabled={!data.isEditable}
        onChange={(amount) => dispatch(setDataBatch({ amount }))}
        helperText={amountCheck.helperText}
        errorMessage={amountCheck.errorMessage}
      />
      {isRtgs && (
        <Text type="Label1MediumBlack" textAlign="center" aria-live="polite">
          {/* Its line is there before the bank has answered, so that nothing below moves. */}
          {fee ? t('payment.inputDetails.fee', { fee: amountWithCurrency(fee, currency) }) : ' '}
        </Text>
      )}
      {merchantFeeText && (
        <Text type="Label1MediumBlack" textAlign="center">
          {merchantFeeText}
        </Text>
      )}
      <SpokenValue>{merchantFeeText}</SpokenValue>
      <StepNote
        isVisible={rtgsFee.hasFailed}
        type="yellow"
        description={t('payment.inputDetails.feeFailed')}
        primaryBtn={{ label: t('common.tryAgain'), onPress: rtgsFee.retry }}
      />
      <SourceAccountCard {...source} />
      {isCreditAccount(source.selected) && <CreditFeeNote data={data} />}
      {!isLaisee && (
        <FieldGroup>
          <MerchantFields />
          <TextInput
            title={t('payment.inputDetails.description')}
            value={data.description}
            onChangeText={(text) => dispatch(setData('description', isRtgs ? withPlainPunctuation(text) : text))}
            errorMessage={form.descriptionError}
            maxLength={FPS_PAYMENT_MAX_DESCRIPTION_LENGTH}
            returnKeyType="done"
          />
        </FieldGroup>
      )}
      {canSchedule && (
        <ScheduleCard
          value={data}
          onChange={(schedule) => dispatch(setDataBatch(schedule))}
          isConfirming={isConfirming}
        />
      )}
      <LaiseeToggle />
      {!data.dateToTransfer && !isRtgs && renderReceiptModeInsights()}
      <AntiAttritionBanner data={data} />
      <FpsStatusPopup isVisible={railPopup.isVisible} fpsStatusColor={fpsStatusColor} onCancel={railPopup.hide} />
    </StepTemplate>
  );
}
