/*
 * Holds the exchanges that the rebinding, step-up and passcode journeys share. A passcode or
 * selfie step is run through the SDK and checked by the server, which gives an answer that is not
 * yet posted. A registration goes further: that answer is posted, the SDK learns the outcome, and
 * a confirmation is handed back for the caller to post. The OTP helpers pair a step with its
 * resend rate.
 */
import type { SdkParams } from '#/auth/authenticator/DaonService';
import type { JourneyData } from '#/core/identity/JourneyData';
import { AUTH_TREE_CONFIRM_RESULT, OtpAction } from '../constants';
import type { HeaderRecord } from '../headers';
import { OAuthCommon } from '../OAuthCommon';
import { resolveAdosChallenge } from '../resolveChallenge';
import type { OtpStepResult, SdkResolver } from '../types';
import {
  extractDaonResponse,
  extractOtpResendRateInSeconds,
  getChallengeRequestData,
  insertValueForSingleCallbackData,
  requireTreeReply,
  setValuesForFields,
  type TreeReply,
} from './treeReply';
import { authenticationRequestOAuthData, verifyAdosDeviceRebinding } from './treeRequests';

export const MISSING_ADOS_RESULT = 'resolvedSdkChallenge or authResponse cannot be null in ADoS login';
export const MISSING_NEW_PASSCODE_RESULT =
  'resolvedSdkChallenge or oAuthDataFromFRServer cannot be null in Forgot passcode set new passcode';

type AdosStep = {
  readonly url: string;
  readonly step: TreeReply;
  readonly resolver: SdkResolver;
  readonly params: Omit<SdkParams, 'challengeMessage'>;
  readonly verificationId?: string;
  readonly missingMessage?: string;
};

/** Runs the SDK for a passcode or selfie step. Gives the server's reply to the capture, answered and ready to post. */
export async function answerAdosStep({
  url,
  step,
  resolver,
  params,
  verificationId,
  missingMessage,
}: AdosStep): Promise<TreeReply> {
  const { sdkResponse, verifiedReply } = await resolveAdosChallenge({
    resolver,
    oAuthData: step,
    params: { ...params, challengeMessage: getChallengeRequestData(step) },
    // The check is tied to the step that began the challenge, and a journey without a verification
    // id passes undefined.
    verify: (adosServerData) => verifyAdosDeviceRebinding(adosServerData, step, verificationId, url),
    missingMessage: missingMessage ?? MISSING_ADOS_RESULT,
  });
  // The response goes into the server's verified reply, because that is the step the tree now
  // waits on. The caller must still post it.
  return insertValueForSingleCallbackData(verifiedReply, sdkResponse);
}

/** Posts a registration and tells the SDK how it went. Gives the confirmation, ready to post. */
export async function submitRegistration(url: string, answer: TreeReply, headers: HeaderRecord): Promise<TreeReply> {
  const result = await authenticationRequestOAuthData(url, answer, headers);
  // The SDK is told before the confirmation is built. If this throws, the caller gets nothing to
  // post, and the tree is not told that the registration was taken in.
  await OAuthCommon.notifySDKResult(extractDaonResponse(result));
  return insertValueForSingleCallbackData(result, AUTH_TREE_CONFIRM_RESULT);
}

export const toOtpStepResult = (response: TreeReply): OtpStepResult => ({
  response,
  resendRateInSeconds: extractOtpResendRateInSeconds(response),
});

export async function resendOtp(url: string, otpStep: JourneyData, headers?: HeaderRecord): Promise<OtpStepResult> {
  // A resend is an answer to the OTP step with an empty code. Its reply comes back in the same
  // shape as the first request's, with a newly read resend rate.
  const answer = setValuesForFields(requireTreeReply(otpStep), { otpCode: '', action: OtpAction.resend });
  return toOtpStepResult(await authenticationRequestOAuthData(url, answer, headers));
}
