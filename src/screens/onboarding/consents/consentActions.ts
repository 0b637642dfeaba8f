/*
 * Holds the thunks behind the consent steps: personal data, push notifications and reverse
 * marketing. Those that talk to the bank or the device run inside runStep, which is given the
 * state they belong to. The consents are recorded first, and the flow moves on only after that.
 * The reverse marketing version waits in the onboarding store and is cleared once it has been
 * dealt with.
 */
import { enablePushNotification } from '#/core/device/enablePushNotification';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { AppThunk } from '#/core/state/types';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import {
  PushNotificationSettingsUpdate,
  updateCustomerPushNotificationsPreference,
} from '#/domain/customer/pushPreferences';
import { requireData } from '#/domain/onboarding/OnboardingErrors';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { setReverseMarketingConsentVersion } from '#/domain/onboarding/onboardingSlice';
import { rereadIfOutdated } from '#/domain/onboarding/rereadIfOutdated';
import { moveToNextStateWithoutSideEffects } from '#/domain/onboarding/stateMachine';
import { runStep } from '../flow/runStep';
import {
  SetOnboardingAcceptedPiplVersionDocument,
  SetOnboardingAcceptedReverseConsentVersionDocument,
} from './consents.generated';

const { PERSONAL_DATA_CONSENT, ENABLE_PUSH_NOTIFICATIONS, REVERSE_MARKETING_CONSENT } = OnboardingStates;

export const setPiplVersion =
  (piplVersion: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      runStep([PERSONAL_DATA_CONSENT], async () => {
        const answer = await apolloClient.mutate({
          mutation: SetOnboardingAcceptedPiplVersionDocument,
          variables: { input: { piplVersion } },
        });
        // Checked before the move, so that the flow doesn't leave the step on an answer that lacks
        // its data.
        requireData(answer, 'Failed to record the personal data consent');
        dispatch(moveToNextStateWithoutSideEffects());
      }),
    );

/** Whether notifications are on. No answer while the applicant decides in the system's settings. */
export const enablePushNotificationsV2 =
  (t: TranslationFunction): AppThunk<Promise<boolean | undefined>> =>
  (dispatch) =>
    dispatch(
      runStep([ENABLE_PUSH_NOTIFICATIONS], async () => {
        // Asking and saving are separate: the bank's preference is updated only when notifications
        // are on. This thunk doesn't dispatch the move to the next state itself; its caller gets
        // the result and decides.
        const { isEnabled, hasOpenedSettings } = await enablePushNotification(t);
        if (isEnabled) {
          await dispatch(updateCustomerPushNotificationsPreference(PushNotificationSettingsUpdate.ENABLE_PUSH));
        }
        // Opened settings outweigh isEnabled, because the applicant's decision there isn't known
        // yet. Callers must tell undefined from false, which is a plain refusal.
        return hasOpenedSettings ? undefined : isEnabled;
      }),
    );

/** Without a version the consent is taken back. */
export const saveDocumentVersion =
  (reverseConsentVersion: string | null): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      runStep([REVERSE_MARKETING_CONSENT], async () => {
        try {
          const answer = await apolloClient.mutate({
            mutation: SetOnboardingAcceptedReverseConsentVersionDocument,
            variables: { input: { reverseConsentVersion } },
          });
          requireData(answer, 'Failed to record the reverse marketing consent');
          dispatch(moveToNextStateWithoutSideEffects());
        } catch (error) {
          rereadIfOutdated(error);
        } finally {
          // Runs after success and failure alike, so no agreed version is left behind in the
          // store. After a failure the consent screen shows the recorded version again, unless the
          // applicant has taken it back.
          dispatch(setReverseMarketingConsentVersion(null));
        }
      }),
    );

/** Goes on with the reverse marketing consent as the bank has it. */
export const goToNextState = (): AppThunk => (dispatch, getState) => {
  // This thunk doesn't go through runStep, so it checks for itself that the step is still current
  // and no call is running. A second press after the move finds another state and does nothing.
  const { currentState, isLoadingApi } = getState().onboarding;
  if (currentState !== REVERSE_MARKETING_CONSENT || isLoadingApi) return;
  dispatch(moveToNextStateWithoutSideEffects());
  dispatch(setReverseMarketingConsentVersion(null));
};
