import '#/domain/remit/gate/texts';
import '#/domain/payments/texts';
import '#/domain/payments/transfers/entry/texts';
import '../../transfer/texts';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { IconInitials } from '#/components/initials/IconInitials';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { Card } from '#/designKit/card/Card';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { getCurrencyBalance } from '#/domain/accounts/data/accountBalances';
import { type TransactionLimits, useTransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import { convertIdentifierToString } from '#/domain/payments/payees/model/identifiers';
import { getPayeeName } from '#/domain/payments/payees/model/payeeNames';
import { buyCurrency } from '#/domain/payments/transfers/entry/useEnterPaymentFlowValidation';
import { FpsStatusPopup } from '#/domain/payments/transfers/rail/FpsStatusPopup';
import { checkFpsStatus } from '#/domain/payments/transfers/rail/railGates';
import { ScheduleCard } from '#/domain/payments/transfers/schedule/ScheduleCard';
import type { Schedule } from '#/domain/payments/transfers/schedule/schedule';
import {
  FPS_PAYMENT_MAX_DESCRIPTION_LENGTH,
  getDescriptionError,
} from '#/domain/payments/transfers/usePaymentDescriptionTextErrors';
import { selectCrossBorder, setData, setIsConfirming } from '#/domain/remit/crossBorder/crossBorderSlice';
import type { CrossBorderStepProps } from './CrossBorderStepProps';
import { SuspiciousInformationDrawer, SuspiciousInsightsBox, SuspiciousModal } from './suspiciousWarnings';
import { useValidateInputAmount } from './useValidateInputAmount';

export function InputPaymentDetails(props: CrossBorderStepProps) {
  const { transactionLimits, isLoading, refetch } = useTransactionLimits();
  if (transactionLimits) return <PaymentForm {...props} limits={transactionLimits} refetchLimits={refetch} />;
  return isLoading ? <FullscreenLoadingWheel /> : <FullscreenError refetch={refetch} />;
}

function PaymentForm({
  accounts: { mainAccount },
  banks,
  fpsStatusColor,
  limits,
  refetchLimits,
}: CrossBorderStepProps & { limits: TransactionLimits; refetchLimits: () => void }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { data, isConfirming } = useTypedSelector(selectCrossBorder);
  const { payee, amount, currency, description, isSuspicious } = data;
  const [isWarningShown, setIsWarningShown] = useState(isSuspicious);
  const information = useIsVisible();
  const railPopup = useIsVisible();
  const { errorMessage: limitError, navigateToRaiseDailyLimit } = useValidateInputAmount(data, limits, refetchLimits);
  const balance = getCurrencyBalance(currency, mainAccount.currencyBalances)?.balance ?? 0;
  const isShort = !data.dateToTransfer && (amount ?? 0) > balance;
  const descriptionError = getDescriptionError(t, true, { paymentIsInternal: false, description });
  const name = getPayeeName(data);

  function review() {
    Keyboard.dismiss();
    if (checkFpsStatus(fpsStatusColor, data)) dispatch(setIsConfirming(true));
    else railPopup.show();
  }

  function setSchedule({ dateToTransfer, frequency, recurringEndCondition }: Schedule) {
    dispatch(setData('dateToTransfer', dateToTransfer));
    dispatch(setData('frequency', frequency));
    dispatch(setData('recurringEndCondition', recurringEndCondition));
  }

  const raiseLimitBtn: ButtonRecord | undefined = navigateToRaiseDailyLimit && {
    label: t('remit.limit.raise'),
    onPress: navigateToRaiseDailyLimit,
  };

  function getButton(): ButtonRecord {
    // Nobody is urged on towards a payee who may be a fraud.
    if (raiseLimitBtn && !isSuspicious) return raiseLimitBtn;
    if (isShort && !limitError)
      return { label: t('payment.insufficientBalance.FX_ACCOUNTS.cta'), onPress: () => buyCurrency(currency) };
    return {
      label: t('payment.inputDetails.review'),
      isDisabled: !amount || Boolean(limitError || descriptionError),
      onPress: review,
    };
  }

  return (
    <StepTemplate
      primaryBtn={getButton()}
      secondaryBtn={isSuspicious && raiseLimitBtn ? { ...raiseLimitBtn, type: 'tertiary' } : undefined}
    >
      <Card disableShadow>
        <View style={styles.payee}>
          <IconInitials name={payee.name || name} />
          <View style={styles.names}>
            <Text type="H4MediumBlack">{name}</Text>
            <Text type="Label2LightGrey700">{convertIdentifierToString(payee, { withoutBankCode: true })}</Text>
          </View>
        </View>
      </Card>
      <SuspiciousInsightsBox isVisible={isSuspicious} onPress={information.show} />
      <HeadlineAmountInput
        label={t('payment.inputDetails.amount')}
        currency={currency}
        value={amount}
        onChange={(value) => dispatch(setData('amount', value))}
        helperText={t('remit.input.balance', { balance: amountWithCurrency(balance, currency) })}
        errorMessage={limitError ?? (isShort ? t('remit.input.error.balance') : undefined)}
      />
      <FieldGroup>
        <TextInput
          title={t('payment.inputDetails.description')}
          value={description}
          onChangeText={(text) => dispatch(setData('description', text))}
          errorMessage={descriptionError}
          maxLength={FPS_PAYMENT_MAX_DESCRIPTION_LENGTH}
          returnKeyType="done"
        />
      </FieldGroup>
      <ScheduleCard value={data} onChange={setSchedule} isConfirming={isConfirming} />
      <SuspiciousModal
        isVisible={isWarningShown}
        onCancelPress={() => setIsWarningShown(false)}
        payee={payee}
        shownPayeeName={name}
        banks={banks}
      />
      <SuspiciousInformationDrawer isVisible={information.isVisible} hide={information.hide} />
      <FpsStatusPopup isVisible={railPopup.isVisible} fpsStatusColor={fpsStatusColor} onCancel={railPopup.hide} />
    </StepTemplate>
  );
}

const styles = StyleSheet.create({
  payee: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  names: { flex: 1 },
});
