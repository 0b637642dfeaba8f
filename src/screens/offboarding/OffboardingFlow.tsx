import './texts';
import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { isActiveCustomerSelector } from '#/core/state/authSelectors';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { getProgress, OffboardingStep, offboardingStepsWithBackButton } from '#/domain/offboarding/OffboardingStep';
import { goToPreviousOffboardingStep } from '#/domain/offboarding/stepActions';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';
import { OffboardingBlockCard } from './steps/OffboardingBlockCard';
import { OffboardingIneligibleCashback } from './steps/OffboardingIneligibleCashback';
import { OffboardingMissingOut } from './steps/OffboardingMissingOut';
import { OffboardingReasons } from './steps/OffboardingReasons';
import { OffboardingRequirements } from './steps/OffboardingRequirements';
import { StartOffboarding } from './steps/StartOffboarding';
import { SubmitOffboarding } from './steps/SubmitOffboarding';
import { type ClosingProps, useCloseAccount } from './useCloseAccount';

const STEPS: Record<OffboardingStep, ComponentType<ClosingProps>> = {
  START_OFFBOARDING: StartOffboarding,
  MISSING_OUT: OffboardingMissingOut,
  REASONS: OffboardingReasons,
  BLOCK_CARD: OffboardingBlockCard,
  REQUIREMENTS: OffboardingRequirements,
  INELIGIBLE_CASHBACK: OffboardingIneligibleCashback,
  SUBMIT_OFFBOARDING: SubmitOffboarding,
};

/** Their white cards lie on a grey page, bar included. */
const CHECKLIST_STEPS: readonly OffboardingStep[] = [OffboardingStep.REQUIREMENTS, OffboardingStep.SUBMIT_OFFBOARDING];

/** The bank has no record of the closure yet. */
const FIRST_STEPS: readonly OffboardingStep[] = [OffboardingStep.START_OFFBOARDING, OffboardingStep.MISSING_OUT];

/** The customer stays, by their word on this phone or on another. */
function useWelcomeBack() {
  const runInFront = useRunInFront();
  const isCancelled = useTypedSelector(
    (state) =>
      isActiveCustomerSelector(state) &&
      state.offboarding.currentOffboarding === null &&
      !FIRST_STEPS.includes(state.offboarding.currentState),
  );
  const welcomeBack = useEffectEvent(() =>
    runInFront(() => NavigationService.navigateWithParams(Routes.OffboardingWelcomeBack)),
  );
  useEffect(() => {
    if (isCancelled) welcomeBack();
  }, [isCancelled]);
}

export function OffboardingFlow() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { currentState, isLoadingApi } = useTypedSelector((state) => state.offboarding);
  const closing = useCloseAccount();
  useWelcomeBack();
  const isBusy = isLoadingApi || closing.submission.isSubmitting;
  const leave = useLeaveFlow();
  const Step = STEPS[currentState];

  const goBack = () => dispatch(goToPreviousOffboardingStep());
  useBackHandler({ backHandler: isBusy ? undefined : goBack });

  return (
    <SubmissionFrame submission={closing.submission} onLeave={leave}>
      <TopNavBar
        centerComponent={t('offboarding.title')}
        progress={getProgress(currentState)}
        headerBackgroundColor={CHECKLIST_STEPS.includes(currentState) ? Colors.Supporting.background : undefined}
        leftComponent={
          offboardingStepsWithBackButton.includes(currentState) && {
            icon: 'chevronBack',
            isDisabled: isBusy,
            onPress: goBack,
          }
        }
        rightComponent={{ icon: 'close', isDisabled: isBusy, onPress: leave }}
      />
      <Step closing={closing} />
      <DoubleTapShield key={currentState} />
      {closing.errorAlert}
    </SubmissionFrame>
  );
}
