import './texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { StepTransition } from '#/components/flowController/StepTransition';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useIsWayBackHeld } from '#/core/navigation/wayBack';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { OrderedAlreadyPopup } from '#/domain/payments/errors/OrderedAlreadyPopup';
import { moveToPreviousStep } from '#/domain/payments/transfers/moveToNextStep';
import { PaymentSteps } from '#/domain/payments/transfers/PaymentSteps';
import { TransitionTypes } from '#/domain/payments/transfers/paymentFlow';
import { setData, setIsConfirming } from '#/domain/payments/transfers/paymentsSlice';
import { getAmountToSend } from '#/domain/payments/transfers/submission/paymentOrder';
import { UpiPaymentConfirmMenuModal } from '../../codes/unionPay/UpiPaymentConfirmMenuModal';
import { PaymentConfirmMenuModal } from '../confirmation/PaymentConfirmMenuModal';
import { useSubmitPayment } from '../submission/useSubmitPayment';
import type { PaymentStepProps } from './PaymentStepProps';
import { paymentStepScreens } from './paymentStepScreens';
import { getDirection, getTitleByPaymentActionTypeAndCurrentStep, stepsWithHeader } from './stepRules';
import { useCheckIdleError } from './useCheckIdleError';
import { useMoreMenuDomesticPaymentsFlows } from './useMoreMenuDomesticPaymentsFlows';

const leave = () => NavigationService.goBack();

/** Shows the current step under the flow's bar, and holds the confirmation and the submission. */
export function PaymentFlowComponent({ currentStep, ...stepProps }: PaymentStepProps & { currentStep: PaymentSteps }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { payment, isConfirming } = useTypedSelector((state) => state.payments);
  const { data, stepHistory } = payment;
  const { submission, shownData, onPressSubmitPayment, orderedAlready, errorPopup } = useSubmitPayment(
    stepProps.accounts,
  );
  const isWayBackHeld = useIsWayBackHeld();
  const isOver = currentStep === PaymentSteps.SUCCESS;
  const isSent = submission.isSubmitting || submission.page !== undefined;
  // Nothing is being paid yet, and whoever holds out their own code waits for somebody else.
  const isAtCode = currentStep === PaymentSteps.SET_QR_CODE;
  const idle = useCheckIdleError(useIsShown() && !isOver && !isSent && !isAtCode);

  function goBack() {
    if (isWayBackHeld()) return;
    if (isOver) return leave();
    if (currentStep === PaymentSteps.CHOOSE_LAISEE) dispatch(setData('selectedEvent', TransitionTypes.OK));
    dispatch(moveToPreviousStep());
  }

  const { moreMenuDomesticPaymentsFlowsModalManager: menu, moreMenuDomesticPaymentsFlowModal } =
    useMoreMenuDomesticPaymentsFlows(leave, 'payment.payment.quitTransfer', {
      backHandler: goBack,
      isDisabled: isSent,
    });

  const Step = paymentStepScreens[currentStep];
  const Confirmation = data.upiPaymentData ? UpiPaymentConfirmMenuModal : PaymentConfirmMenuModal;
  const title = getTitleByPaymentActionTypeAndCurrentStep(data.paymentActionType, currentStep, data.isTopupParticipant);

  return (
    <SubmissionFrame
      submission={submission}
      onLeave={leave}
      headline={<Amount fontSize="l" amount={getAmountToSend(shownData)} currencyLabel={shownData.currency} />}
      wording={{
        processing: { title: t('payment.processing.title'), description: t('payment.processing.description') },
      }}
    >
      <View style={styles.fill}>
        <FlowWrapper
          isTransparent
          hasHeader={stepsWithHeader.includes(currentStep)}
          leftComponent={{ icon: stepHistory.length > 0 ? 'chevronBack' : 'close', onPress: goBack }}
          centerComponent={title && t(title)}
          rightComponent={{ icon: 'moreHz', onPress: menu.show }}
        >
          <StepTransition step={currentStep} getDirection={getDirection}>
            <Step {...stepProps} />
          </StepTransition>
        </FlowWrapper>
        <Confirmation
          isVisible={isConfirming && !submission.page && !orderedAlready.question && !idle.isIdle}
          isLoading={submission.isSubmitting}
          data={shownData}
          banks={stepProps.banks}
          onConfirm={onPressSubmitPayment}
          onClose={() => dispatch(setIsConfirming(false))}
        />
      </View>
      {moreMenuDomesticPaymentsFlowModal}
      <OrderedAlreadyPopup {...orderedAlready} question={idle.isIdle ? undefined : orderedAlready.question} />
      {errorPopup}
      {idle.idleErrorModal}
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, overflow: 'hidden' } });
