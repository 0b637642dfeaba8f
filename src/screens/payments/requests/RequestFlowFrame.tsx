/*
 * Wraps the steps of a request flow in a progress bar, a title, a menu and the submission pages.
 * The current step comes from the payments slice, and its place in `stepOrder` gives the progress.
 * That number decides whether the header shows and whether going back returns a step or leaves the
 * screen. The bar's back button and the menu's back handler share one function, so both follow the
 * same rules.
 */
import '#/domain/payments/texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useIsWayBackHeld } from '#/core/navigation/wayBack';
import { getProgress } from '#/core/state/flow/getProgress';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { SubmissionState } from '#/core/submission/useSubmission';
import { Colors } from '#/designKit/colors/Colors';
import { moveToPreviousStep } from '#/domain/payments/transfers/moveToNextStep';
import { getFlowState } from '#/domain/payments/transfers/paymentsSlice';
import { useStepFocus } from '#/platform/accessibility/useStepFocus';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';
import { useMoreMenuDomesticPaymentsFlows } from '../transfer/flow/useMoreMenuDomesticPaymentsFlows';

const leave = () => NavigationService.goBack();

type Props = {
  /**
   * `stepOrder` must end with the result step, since progress 1 is what marks the flow as over.
   * `sum` is spread into the amount that heads the submission pages.
   */
  title: string;
  stepOrder: readonly string[];
  submission: SubmissionState;
  sum: { amount: number; currencyLabel: string };
  children: ReactNode;
};

/** The bar and the ways back of both request flows. From the last step, back leaves. */
export function RequestFlowFrame({ title, stepOrder, submission, sum, children }: Props) {
  const dispatch = useTypedDispatch();
  const flow = useTypedSelector((state) => getFlowState(state.payments));
  const step = useStepFocus(String(flow?.currentStep));
  // Returned as a function, so `goBack` asks at the moment of the tap and not at the last render.
  const isWayBackHeld = useIsWayBackHeld();
  const progress = getProgress(flow?.currentStep, stepOrder);
  // On the last step the header is hidden, and back leaves instead of reopening a step that is
  // already done. The double tap shield is keyed by `progress`, so it is mounted afresh whenever
  // the progress changes.
  const isOver = progress === 1;

  // Runs for the chevron and the cross alike; the icon depends on whether there is step history,
  // the action on `isOver`.
  function goBack() {
    if (isWayBackHeld()) return;
    if (isOver) leave();
    else dispatch(moveToPreviousStep());
  }

  // Disabled during a submission and while one of its pages is up, so the flow can't be quit or
  // stepped back from the menu in the middle of sending.
  const { moreMenuDomesticPaymentsFlowsModalManager: menu, moreMenuDomesticPaymentsFlowModal } =
    useMoreMenuDomesticPaymentsFlows(leave, 'payment.request.quit', {
      backHandler: goBack,
      isDisabled: submission.isSubmitting || submission.page !== undefined,
    });

  return (
    <SubmissionFrame submission={submission} onLeave={leave} headline={<Amount fontSize="l" {...sum} />}>
      <View style={styles.page}>
        <FlowWrapper
          isTransparent
          hasHeader={!isOver}
          progress={progress}
          leftComponent={{ icon: flow?.stepHistory.length ? 'chevronBack' : 'close', onPress: goBack }}
          centerComponent={title}
          rightComponent={{ icon: 'moreHz', onPress: menu.show }}
        >
          <View ref={step} style={styles.step}>
            {children}
          </View>
          <DoubleTapShield key={progress} />
        </FlowWrapper>
      </View>
      {moreMenuDomesticPaymentsFlowModal}
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  step: { flex: 1 },
});
