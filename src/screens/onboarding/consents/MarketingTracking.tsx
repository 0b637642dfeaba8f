import '#/auth/rebinding/texts';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { checkAndUpdateAdTracking } from '#/core/analytics/adTracking';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { setStepSkipped } from '#/domain/onboarding/onboardingSlice';
import { moveToNextStateWithoutSideEffects } from '#/domain/onboarding/stateMachine';
import { runStep } from '../flow/runStep';
import { useIsStepBusy } from '../flow/useIsStepBusy';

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
        label: t('common.cta.continue'),
        isLoading: isBusy,
        onPress: () => void dispatch(runStep([OnboardingStates.MARKETING_TRACKING], ask)),
      }}
    />
  );
}
