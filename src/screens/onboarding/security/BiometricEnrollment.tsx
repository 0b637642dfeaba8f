/*
 * Offers biometric login as an onboarding step, to be enabled or skipped. Both buttons go through
 * reply, which dispatches one thunk with the choice and a tracking callback. That thunk tracks the
 * answer, turns the login on if wanted and moves the state machine on, or leaves the user here if
 * no login method came of it.
 */
import '#/auth/rebinding/texts';
import { DaonService } from '#/auth/authenticator/DaonService';
import { turnOnBiometricLogin } from '#/auth/biometrics/biometricActions';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { getBioLoginMethod } from '#/auth/login/biometrics';
import { Tagger } from '#/core/analytics/Tagger';
import { useTypedDispatch } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { moveToNextStateWithoutSideEffects } from '#/domain/onboarding/stateMachine';
import { runStep } from '../flow/runStep';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { useJourneyEvent } from '../flow/useJourneyEvent';

const answerBiometricOffer =
  (isWanted: boolean, t: TranslationFunction, track: (biometrics: string | null) => void): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      runStep([OnboardingStates.BIOMETRIC_ENROLLMENT], async () => {
        // Tracked before the login is turned on, so the choice to enable is recorded even if the
        // prompt is then closed. The device may be null.
        track(await DaonService.getPrimaryBiometricDevice());
        // Has to finish before the check below, which looks for the login method that this sets
        // up. Skipping passes that check without asking for a method.
        if (isWanted) await dispatch(turnOnBiometricLogin(t));
        // Whoever has closed the system's prompt is asked again.
        if (!isWanted || (await getBioLoginMethod())) dispatch(moveToNextStateWithoutSideEffects());
      }),
    );

export function BiometricEnrollment() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useIsStepBusy();
  const event = useJourneyEvent()('SET_UP_BIOMETRIC_ENROLLMENT');

  // The promise is deliberately dropped, as the buttons follow isBusy: one shows loading and the
  // other is disabled.
  const reply = (action: 'enable' | 'skip') =>
    void dispatch(
      answerBiometricOffer(action === 'enable', t, (biometrics) => Tagger.track(event, { action, biometrics })),
    );

  return (
    <ExplanationPage
      picture="biometrics"
      title={t('iam.deviceRebinding.biometric.title')}
      description={t('iam.deviceRebinding.biometric.description')}
      primaryBtn={{ label: t('iam.deviceRebinding.biometric.cta'), isLoading: isBusy, onPress: () => reply('enable') }}
      tertiaryBtn={{ label: t('common.skip'), isDisabled: isBusy, onPress: () => reply('skip') }}
    />
  );
}
