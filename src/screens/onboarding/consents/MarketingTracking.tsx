import '#/auth/rebinding/texts';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { OnboardingStates } from '#/store/onboarding/OnboardingStates';
import { checkAndUpdateAdTracking } from '#/core/analytics/adTracking';
import { moveToNextStateWithoutSideEffects } from '#/store/onboarding/stateMachine';
import { runStep } from '#/store/onboarding/runStep';
import { setStepSkipped } from '#/store/onboarding/onboardingSlice';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { useTranslation } from '#/core/texts/useTranslation';
import { useTypedDispatch } from '#/core/state/hooks';


export function MarketingTracking() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useIsStepBusy();

  async function ask() {
    await dispatch(checkAndUpdateAdTracking());
    dispatch(setStepSkipped(OnboardingStates.MARKETING_TRACKING, true));
    dispatch(moveToNextStateWithoutSideEffects());
  }

  return (
    <ExplanationPage
      picture="promotions"
      title={t('iam.deviceRebinding.tracking.title')}
      description={t('iam.deviceRebinding.tracking.description')}
      primaryBtn={{
        label: t('common.continue'),
        isLoading: isBusy,
        onPress: () => void dispatch(runStep([OnboardingStates.MARKETING_TRACKING], ask)),
      }}
    />
  );
}
