import './texts';
import type { ComponentType } from 'react';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { getProgress, OffboardingStep, offboardingStepsWithBackButton } from '#/domain/offboarding/OffboardingStep';
import { goToPreviousOffboardingStep } from '#/domain/offboarding/stepActions';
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

export function OffboardingFlow() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { currentState, isLoadingApi } = useTypedSelector((state) => state.offboarding);
  const closing = useCloseAccount();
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
      {closing.errorAlert}
    </SubmissionFrame>
  );
}
