import { AuthenticatorName, getAuthenticatorIdByName } from '#/auth/authenticator/constants';
import { DaonErrorCodes, IdentityXAdosServerErrors } from '#/auth/authenticator/DaonErrorCodes';
import { DaonService, daonEventEmitter } from '#/auth/authenticator/DaonService';
import { OAuthCommon } from '#/auth/identity/OAuthCommon';
import { AppError } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { toBase64, utf8ToBytes } from '#/platform/crypto/encoding';
import {
  breadcrumb,
  fetchSelfieUploadResult,
  fetchUploadFormData,
  initSelfieRegistration,
  SELFIE_FILE_NAME,
  submitCompletionConfirmation,
} from './registrationRequests';
import { GetSelfiesStatusDocument } from './selfieSetUp.generated';
import { uploadBase64DataViaFileUploadService } from './uploadBase64DataViaFileUploadService';

const { ADOS_FACE } = AuthenticatorName;

/** Runs while the SDK's registration waits, and always gives it an answer. */
async function haveCaptureVerified(capture: string, challengeId: string) {
  try {
    const { uploadId, uploadLink, formData } = await fetchUploadFormData(capture, challengeId);
    await uploadBase64DataViaFileUploadService(uploadLink, formData, toBase64(utf8ToBytes(capture)), SELFIE_FILE_NAME);
    const verdict = await fetchSelfieUploadResult(uploadId, challengeId);
    DaonService.verifyAdosData({
      challengeResponseData: verdict.fidoRegistrationResponse,
      challengeResponseCode: verdict.fidoResponseCode,
    });
  } catch (error) {
    const debugMessage = `Selfie registration process failed: ${error instanceof Error ? error.message : error}`;
    Logger.error(error, { debugMessage }, { squad: Squad.APS, journey: Journey.SELFIE_REGISTRATION });
    DaonService.verifyAdosDataFailed(IdentityXAdosServerErrors.UNKNOWN_ADOS_SERVER_ERROR);
  } finally {
    DaonService.closeIosSelfieRegistrationUI();
    await DaonService.enforceCameraClosure();
  }
}

export async function startAdosSelfieCapture(): Promise<void> {
  breadcrumb('Starting selfie setup journey');
  await DaonService.loadFaceConfiguration();
  const aaid = getAuthenticatorIdByName(ADOS_FACE);
  if (!aaid) throw new AppError(`Could not find fido aaid mapping for: ${ADOS_FACE}`);

  // The selfie that the customer has stays until the new one replaces it: they may cancel, or lose the connection.
  const { fidoRegistrationChallengeId: challengeId, fidoRegistrationRequest } = await initSelfieRegistration();
  try {
    await DaonService.initWithoutSilentPasscode();
    const response = await OAuthCommon.resolveADoSRegistrationChallenge(ADOS_FACE, fidoRegistrationRequest, (capture) =>
      haveCaptureVerified(capture, challengeId),
    );
    await submitCompletionConfirmation(response, challengeId).catch(async (error: unknown) => {
      // A key that the bank has not taken would fail every step-up that offered it.
      await DaonService.deregisterAuthenticator(aaid);
      throw error;
    });
  } finally {
    daonEventEmitter.releaseEventListener();
    await DaonService.init(true);
  }
}

export async function captureSelfieForAdos(onDone: () => void): Promise<void> {
  try {
    await startAdosSelfieCapture();
  } catch (error) {
    ErrorService.handleErrors(error, { [DaonErrorCodes.UserCancelAction]: null });
    return;
  }
  // This only freshens the cache: the selfie is set up whatever it answers.
  await apolloClient.query({ query: GetSelfiesStatusDocument, fetchPolicy: 'network-only' }).catch(() => {});
  onDone();
}
