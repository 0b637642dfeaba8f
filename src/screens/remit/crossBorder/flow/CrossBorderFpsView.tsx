import './texts';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { Directions } from '#/components/flowController/Directions';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { StepTransition } from '#/components/flowController/StepTransition';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useIsWayBackHeld } from '#/core/navigation/wayBack';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { OrderedAlreadyPopup } from '#/domain/payments/errors/OrderedAlreadyPopup';
import { CrossBorderSteps, stepsWithHeader, transitionOrder } from '#/domain/remit/crossBorder/CrossBorderSteps';
import {
  type CrossBorderType,
  goBack,
  selectCrossBorder,
  setIsConfirming,
} from '#/domain/remit/crossBorder/crossBorderSlice';
import { ChoosePayeeBank, ChoosePayeePhone } from './ChoosePayee';
import { CrossBorderConfirmMenuModal } from './CrossBorderConfirmMenuModal';
import type { CrossBorderStepProps } from './CrossBorderStepProps';
import { InputPaymentDetails } from './InputPaymentDetails';
import { PaymentSuccess } from './PaymentSuccess';
import { useExecuteCrossBorderPayment } from './useExecuteCrossBorderPayment';

const STEPS: Partial<Record<CrossBorderSteps, ComponentType<CrossBorderStepProps>>> = {
  CHOOSE_PAYEE_BANK: ChoosePayeeBank,
  CHOOSE_PAYEE_PHONE: ChoosePayeePhone,
  INPUT_DETAILS: InputPaymentDetails,
  SUCCESS: PaymentSuccess,
};

const TITLES = {
  BANK: 'payment.crossBorder.title.bank',
  PHONE: 'payment.crossBorder.title.phone',
  ALIPAY: 'payment.crossBorder.title.alipay',
} as const;
const getFlowTitle = (crossBorderType: CrossBorderType) => TITLES[crossBorderType];

const getDirection = (from: CrossBorderSteps, to: CrossBorderSteps) =>
  transitionOrder.indexOf(from) < transitionOrder.indexOf(to) ? Directions.LEFT : Directions.RIGHT;

const leave = () => NavigationService.goBack();

/** Shows the current step under the flow's bar, and holds the confirmation and the submission. */
export function CrossBorderFpsView({
  currentStep,
  ...stepProps
}: CrossBorderStepProps & { currentStep: CrossBorderSteps }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { data, stepHistory, isConfirming } = useTypedSelector(selectCrossBorder);
  const { submission, submitPayment, errorPopup, orderedAlready } = useExecuteCrossBorderPayment(
    stepProps.accounts.mainAccount.id,
  );
  const isWayBackHeld = useIsWayBackHeld();
  const Step = STEPS[currentStep];

  function stepBack() {
    if (isWayBackHeld()) return;
    if (currentStep === CrossBorderSteps.SUCCESS) leave();
    else dispatch(goBack());
  }
  useBackHandler({ backHandler: stepBack, isDisabled: submission.isSubmitting || submission.page !== undefined });

  return (
    <SubmissionFrame
      submission={submission}
      onLeave={leave}
      headline={<Amount fontSize="l" amount={data.amount} currencyLabel={data.currency} />}
    >
      <View style={styles.fill}>
        <FlowWrapper
          isTransparent
          hasHeader={stepsWithHeader.includes(currentStep)}
          leftComponent={{ icon: stepHistory.length > 0 ? 'chevronBack' : 'close', onPress: stepBack }}
          centerComponent={t(getFlowTitle(data.crossBorderType))}
        >
          <StepTransition step={currentStep} getDirection={getDirection}>
            {Step && <Step {...stepProps} />}
          </StepTransition>
        </FlowWrapper>
        <CrossBorderConfirmMenuModal
          isVisible={isConfirming && !submission.page}
          isLoading={submission.isSubmitting}
          data={data}
          banks={stepProps.banks}
          onConfirm={submitPayment}
          onClose={() => dispatch(setIsConfirming(false))}
        />
      </View>
      {errorPopup}
      <OrderedAlreadyPopup {...orderedAlready} />
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden', backgroundColor: Colors.Supporting.background },
});
