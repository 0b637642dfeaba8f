/*
 * Turns a chosen passcode into a logged-in session as one onboarding step. The passcode is
 * registered by a create and an answer mutation with the authenticator working between them. After
 * that the skip flags of two later steps, the onboarding state, the customer id and the nickname
 * are written, and only then does the login run. The tokens held before the login are read at the
 * start and given up at the end. A rejection in one awaited stage of the step keeps the later
 * stages from running.
 */
import { DaonService } from '#/auth/authenticator/DaonService';
import { failedVerification, resolveAdosChallenge } from '#/auth/identity/resolveChallenge';
import { loginWithPasscode } from '#/auth/login/loginCustomer';
import { revokeSession } from '#/auth/session/revokeSession';
import { canRequestTracking } from '#/core/device/permissions';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { storeNicknameToStateAndAsyncStorage } from '#/domain/customer/nickname';
import { requireData } from '#/domain/onboarding/OnboardingErrors';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { setStepSkipped } from '#/domain/onboarding/onboardingSlice';
import { saveOnboardingStateInAsyncStorage } from '#/domain/onboarding/storedPosition';
import { runStep } from '../flow/runStep';
import { AnswerPasscodeRegistrationDocument, CreatePasscodeRegistrationDocument } from './passcode.generated';

async function registerPasscode(passcode: string): Promise<void> {
  const created = await apolloClient.mutate({ mutation: CreatePasscodeRegistrationDocument });
  const { fidoRegistrationChallengeId, fidoRegistrationRequest } = requireData(
    created,
    'Failed to create the passcode registration',
  ).createPasscodeRegistration;

  // Called from the verify callback and again with the final response. Both answer the same
  // challenge, whose id this closure keeps.
  async function send(fidoRegistrationResponse: string) {
    const answer = await apolloClient.mutate({
      mutation: AnswerPasscodeRegistrationDocument,
      variables: { input: { fidoRegistrationChallengeId, fidoRegistrationResponse } },
    });
    return requireData(answer, 'Failed to register the passcode').answerPasscodeRegistration;
  }

  const { sdkResponse } = await resolveAdosChallenge({
    resolver: DaonService.getAdosServerDataFromListener,
    oAuthData: { fidoRegistrationChallengeId },
    params: { challengeMessage: fidoRegistrationRequest, isRegister: true, passcode },
    // The verdict is reshaped into the fields the resolver reads. A rejected send is handed to
    // failedVerification, so that function settles what the resolver gets.
    verify: (sealedPasscode) =>
      send(sealedPasscode).then(
        (verdict) => ({
          challengeResponseData: verdict.fidoRegistrationResponse,
          challengeResponseCode: verdict.fidoResponseCode,
          authResponse: verdict,
        }),
        (failure: unknown) => failedVerification(failure),
      ),
    missingMessage: 'The authenticator did not register the passcode',
  });
  await send(sdkResponse);
}

/**
 * Registers the passcode and logs in with it, since the phone's own token will never reach the account. The login
 * finds the stored position and moves on from this step, as it does after a restart.
 */
export const submitPassword =
  (passcode: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    dispatch(
      runStep([OnboardingStates.SET_PASSWORD], async () => {
        // This snapshot must precede the login: state read afterwards could hold the new session,
        // and the revocation below would then end that one.
        const { auth, onboarding } = getState();
        await registerPasscode(passcode);

        // The flag is the negation of the lookup: no primary biometric device gives true, so the
        // step counts as skipped.
        dispatch(
          setStepSkipped(OnboardingStates.BIOMETRIC_ENROLLMENT, !(await DaonService.getPrimaryBiometricDevice())),
        );
        dispatch(setStepSkipped(OnboardingStates.MARKETING_TRACKING, !(await canRequestTracking())));
        // Saved after both flags are set, so the state it works from already has them.
        await dispatch(saveOnboardingStateInAsyncStorage());
        await setItem(AsyncStorageKeys.CUSTOMER_ID, auth.customerId);
        if (onboarding.contactDetails) {
          await dispatch(storeNicknameToStateAndAsyncStorage(onboarding.contactDetails.nickname));
        }

        await dispatch(loginWithPasscode(passcode));
        // Reached only once the login has succeeded, so a failed login leaves the earlier tokens
        // alone. It is not awaited, and the step ends without it.
        void revokeSession(
          { accessToken: auth.token, refreshToken: auth.refreshToken, tokenId: auth.tokenId },
          'Failed to revoke the tokens of the enrolment',
        );
      }),
    );
