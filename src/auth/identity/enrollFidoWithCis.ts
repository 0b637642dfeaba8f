/*
 * Registers a biometric credential in three exchanges: the server issues a challenge, the Daon SDK
 * answers it, and the server judges that answer. The verdict then goes back to the SDK before the
 * device is asked which biometric it uses. The challenge id from the first mutation ties the
 * second to it, so the steps cannot be reordered.
 */
import { BiometricType } from '#/auth/authenticator/constants';
import { DaonService } from '#/auth/authenticator/DaonService';
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { type BiometricLoginMethod, LoginMethod } from './constants';
import { CompleteFidoRegistrationDocument, CreateFidoRegistrationDocument } from './fidoEnrolment.generated';
import { OAuthCommon, resolveFidoDaonChallenge } from './OAuthCommon';
import { OAuthErrorCodes } from './OAuthErrorCodes';

const missing = (debugMessage: string) => new AppError(OAuthErrorCodes.MissingData, { debugMessage });

/** Enrols the phone's face or fingerprint for the logged-in customer, and says which it was. */
export async function enrollFidoWithCis(): Promise<BiometricLoginMethod> {
  const created = await apolloClient.mutate({ mutation: CreateFidoRegistrationDocument });
  if (!created.data) throw missing('Failed to create FIDO registration');
  const { fidoRegistrationChallengeId, fidoRegistrationRequest } = created.data.createFidoRegistration;

  const fidoRegistrationResponse = await resolveFidoDaonChallenge(fidoRegistrationRequest);
  // The repeat wraps the completing mutation alone, so another attempt sends the same challenge id
  // and SDK answer without running the SDK step again.
  const completed = await repeatIfUnanswered(() =>
    apolloClient.mutate({
      mutation: CompleteFidoRegistrationDocument,
      variables: { input: { fidoRegistrationChallengeId, fidoRegistrationResponse } },
    }),
  );
  if (!completed.data) throw missing('Failed to complete FIDO registration');

  const verdict = completed.data.completeFidoRegistration;
  await OAuthCommon.notifySDKResult({
    fidoRegistrationResponse: verdict.fidoRegistrationResponse,
    fidoRegistrationResponseCode: verdict.fidoResponseCode,
  });
  // Only FaceID gives FACE; any other value is reported as TOUCH.
  return (await DaonService.getPrimaryBiometricDevice()) === BiometricType.FaceID
    ? LoginMethod.FACE
    : LoginMethod.TOUCH;
}
