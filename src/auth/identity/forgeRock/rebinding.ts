/*
 * Binds a customer to a phone through the DeviceRebindingV7 tree. The id card number brings the
 * first factors, and a passcode, selfie or video code answers one; a selfie or SMS code can serve
 * as the second. A silent key is then registered, and if the tree grants a session it is exchanged
 * for tokens; setting a new passcode also ends in tokens. The caller holds the replies between
 * calls and hands them back as the next step. Request ids grow from the caller's prefix by a
 * suffix for the stage.
 */
import { AuthenticatorName } from '#/auth/authenticator/constants';
import type { JourneyData } from '#/core/identity/JourneyData';
import { AuthenticatorChoice, ServiceName } from '../constants';
import { getCustomHeader } from '../headers';
import { asText } from '../json';
import { getOfferedFactors, isVideoCallRequired } from '../offeredFactors';
import { resolveRegistrationChallenge } from '../resolveChallenge';
import type {
  KeptSecondFactor,
  NewPasscodeOptions,
  OtpStepResult,
  RebindingOptions,
  SdkResolver,
  SessionTokens,
  SilentRegistrationResult,
} from '../types';
import { getAuthenticateUrl } from '../urls';
import { answerAdosStep, MISSING_NEW_PASSCODE_RESULT, resendOtp, submitRegistration, toOtpStepResult } from './steps';
import { exchangeAccessToken } from './tokenRequests';
import {
  getChallengeRequestData,
  indexOfChoice,
  insertValueForSingleCallbackData,
  requireTreeReply,
  setValuesForFields,
  type TreeReply,
} from './treeReply';
import { authenticationRequestOAuthData, authenticationRequestVerifiedOAuth, oAuthAuthenticate } from './treeRequests';

const treeUrl = () => getAuthenticateUrl(ServiceName.DeviceRebindingV7);

/**
 * Requests after the opening one carry just a request id in their headers; the app version and
 * device id go out when the tree is opened.
 */
const post = (answer: TreeReply, requestId: string) => authenticationRequestOAuthData(treeUrl(), answer, { requestId });

function chooseRebindingAuthenticator(choiceStep: JourneyData, factor: AuthenticatorChoice, requestId: string) {
  const step = requireTreeReply(choiceStep);
  return post(insertValueForSingleCallbackData(step, String(indexOfChoice(step, factor))), requestId);
}

/**
 * Opens the tree and answers its id form. With the prefix "abc" the requests are
 * "abc-first-factor-check-1" and "abc-first-factor-check-2". The reply is returned beside the
 * lists read from it, because a later choice has to be inserted into that reply.
 */
export async function onRebindingFetchFirstFactor(idCardNumber: string, options: RebindingOptions) {
  const { authRequestIdPrefix, appVersion, daonDeviceId, webSessionId, tmxSessionId, ipAddress } = options;
  const requestId = `${authRequestIdPrefix}-first-factor-check`;
  const headers = getCustomHeader(ServiceName.DeviceRebindingV7, {
    requestId: `${requestId}-1`,
    appVersion,
    daonDeviceId,
  });
  const first = await authenticationRequestOAuthData(treeUrl(), undefined, headers);

  const answer = setValuesForFields(first, { idCardNumber, webSessionId, tmxSessionId, ipAddress });
  const authChoicesCallback = await post(answer, `${requestId}-2`);
  return {
    authChoicesCallback,
    firstFactorChoicesList: getOfferedFactors(authChoicesCallback),
    isCSVideoRequired: isVideoCallRequired(authChoicesCallback),
  };
}

/** Every first factor starts the tree anew. */
async function chooseFirstFactor(
  idNumber: string,
  options: RebindingOptions,
  factor: AuthenticatorChoice,
  requestId: string,
) {
  // Two requests run before the choice itself, and the choice is made in this fresh reply, so a
  // reply the caller fetched earlier plays no part.
  const { authChoicesCallback } = await onRebindingFetchFirstFactor(idNumber, options);
  return chooseRebindingAuthenticator(authChoicesCallback, factor, requestId);
}

/**
 * The passcode goes through the SDK as a registration, which needs four ids after the tree is
 * opened: -1 chooses the factor, -2 checks the SDK's data, -3 posts the registration and -4 posts
 * the confirmation. The result is the tree's next step, not tokens.
 */
export async function onRebindingValidateHKIDAndPasscode(
  idNumber: string,
  passcode: string,
  resolver: SdkResolver,
  options: RebindingOptions,
): Promise<JourneyData> {
  const base = `${options.authRequestIdPrefix}-id-number-pwd`;
  const step = await chooseFirstFactor(idNumber, options, AuthenticatorChoice.ADoS, `${base}-1`);
  const params = { authenticator: AuthenticatorName.PASSCODE_SRP, isRegister: true, passcode };
  const answer = await answerAdosStep({ url: treeUrl(), step, resolver, params, verificationId: `${base}-2` });
  return post(await submitRegistration(treeUrl(), answer, { requestId: `${base}-3` }), `${base}-4`);
}

/**
 * Serves the selfie as first and as second factor, with the base keeping their ids apart. For the
 * prefix "abc" the first factor uses "abc-selfie-2-a" to "-c", and the second
 * "abc-second-auth-1b-a" to "-c".
 */
async function verifySelfie(step: TreeReply, base: string, resolver: SdkResolver): Promise<TreeReply> {
  const params = { authenticator: AuthenticatorName.ADOS_FACE, isRegister: true };
  const answer = await answerAdosStep({ url: treeUrl(), step, resolver, params, verificationId: `${base}-a` });
  return post(await submitRegistration(treeUrl(), answer, { requestId: `${base}-b` }), `${base}-c`);
}

export async function onRebindingSelfieFirstFactor(
  idNumber: string,
  resolver: SdkResolver,
  options: RebindingOptions,
): Promise<JourneyData> {
  const base = `${options.authRequestIdPrefix}-selfie`;
  const step = await chooseFirstFactor(idNumber, options, AuthenticatorChoice.ADoSFace, `${base}-1`);
  return verifySelfie(step, `${base}-2`, resolver);
}

export async function onRebindingCSVideoVerification(
  idNumber: string,
  otpCode: string,
  resolver: SdkResolver,
  options: RebindingOptions,
) {
  const step = await chooseFirstFactor(
    idNumber,
    options,
    AuthenticatorChoice.CsVideo,
    `${options.authRequestIdPrefix}-video-1`,
  );
  return answerVideoStep(step, otpCode, resolver, options);
}

/**
 * Takes a step at which the video factor is already chosen. Its ids start at -2 because -1 was
 * spent on that choice in onRebindingCSVideoVerification. The device id goes along as the code's
 * resource id, and a silent registration follows at once.
 */
async function answerVideoStep(step: JourneyData, otpCode: string, resolver: SdkResolver, options: RebindingOptions) {
  const base = `${options.authRequestIdPrefix}-video`;
  const answer = setValuesForFields(requireTreeReply(step), { otpCode, otpResourceId: options.daonDeviceId });
  return registerSilentAuthenticator(await post(answer, `${base}-2`), base, resolver);
}

/**
 * For a caller that already holds the video step: no id number is needed and the tree is not
 * restarted.
 */
export const onRebindingCSVideoVerificationForElderlyDormantAccount = answerVideoStep;

/**
 * Stops once the selfie is confirmed. It gives back the tree's reply and the id base, the two
 * values that registerSilentAuthenticator would need to go on from there.
 */
export async function onRebindingSelfieVerificationWithoutSilentAuth(
  choiceStep: JourneyData,
  prefix: string,
  resolver: SdkResolver,
): Promise<KeptSecondFactor> {
  const authRequestId = `${prefix}-second-auth`;
  const step = await chooseRebindingAuthenticator(choiceStep, AuthenticatorChoice.ADoSFace, `${authRequestId}-1a`);
  return { fidoResponse: await verifySelfie(step, `${authRequestId}-1b`, resolver), authRequestId };
}

export async function onRebindingSelfieVerification(choiceStep: JourneyData, prefix: string, resolver: SdkResolver) {
  const { fidoResponse, authRequestId } = await onRebindingSelfieVerificationWithoutSilentAuth(
    choiceStep,
    prefix,
    resolver,
  );
  return registerSilentAuthenticator(fidoResponse, authRequestId, resolver);
}

/**
 * The caller must keep the returned response, since both a resend and the check of the code answer
 * an OTP step handed in.
 */
export async function onRebindingSmsOtpRequest(choiceStep: JourneyData, requestId: string): Promise<OtpStepResult> {
  return toOtpStepResult(await chooseRebindingAuthenticator(choiceStep, AuthenticatorChoice.SmsOtp, requestId));
}

export const onRebindingSmsOtpResend = (otpStep: JourneyData, prefix: string) =>
  resendOtp(treeUrl(), otpStep, { requestId: `${prefix}-sms` });

export async function onRebindingSmsOtpVerificationWithoutSilentAuth(
  otpStep: JourneyData,
  otp: string,
  prefix: string,
): Promise<KeptSecondFactor> {
  const authRequestId = `${prefix}-sms-second-auth`;
  const answer = insertValueForSingleCallbackData(requireTreeReply(otpStep), otp);
  return { fidoResponse: await post(answer, `${authRequestId}-1`), authRequestId };
}

export async function onRebindingSmsOtpVerification(
  otpStep: JourneyData,
  otp: string,
  prefix: string,
  resolver: SdkResolver,
) {
  const { fidoResponse, authRequestId } = await onRebindingSmsOtpVerificationWithoutSilentAuth(otpStep, otp, prefix);
  return registerSilentAuthenticator(fidoResponse, authRequestId, resolver);
}

/**
 * Makes the phone's silent key, the last stage after a video code or a second factor. The reply
 * must already be the step with the silent challenge: unlike enrolment at onboarding, one reply
 * supplies both the tree data and the challenge. In the result either token or oAuthData is
 * filled, and the other is null.
 */
async function registerSilentAuthenticator(
  reply: JourneyData,
  base: string,
  resolver: SdkResolver,
): Promise<SilentRegistrationResult> {
  const step = requireTreeReply(reply);
  const response = await resolveRegistrationChallenge(
    resolver,
    AuthenticatorName.SILENT,
    step,
    getChallengeRequestData(step),
  );
  const answer = insertValueForSingleCallbackData(step, response);
  const confirmation = await submitRegistration(treeUrl(), answer, { requestId: `${base}-silent-reg-1` });
  const next = await oAuthAuthenticate(treeUrl(), confirmation, { requestId: `${base}-silent-reg-2` });

  const tokenId = asText(next.tokenId);
  // No session means that the tree has another step, so its reply goes to the caller in place of
  // tokens. A reply that is neither a session nor a step is left to requireTreeReply.
  if (!tokenId) return { token: null, oAuthData: requireTreeReply(next), secondAuthenticatorChoicesOAuthData: null };
  const tokens = await exchangeAccessToken(tokenId, ServiceName.DeviceRebindingV7);
  return { token: { ...tokens, tokenId }, oAuthData: null, secondAuthenticatorChoicesOAuthData: null };
}

export async function onRebindingSetNewPasscode(
  passcode: string,
  passcodeStep: JourneyData,
  resolver: SdkResolver,
  { authRequestIdPrefix, customerId }: NewPasscodeOptions,
): Promise<SessionTokens> {
  const base = `${authRequestIdPrefix}-step`;
  const answer = await answerAdosStep({
    url: treeUrl(),
    step: requireTreeReply(passcodeStep),
    resolver,
    params: { authenticator: AuthenticatorName.PASSCODE_SRP, isRegister: true, passcode },
    verificationId: `${base}-1`,
    missingMessage: MISSING_NEW_PASSCODE_RESULT,
  });
  const confirmation = await submitRegistration(treeUrl(), answer, { requestId: `${base}-2` });
  // A session is expected at this point, with no branch for a further step. For the prefix "abc"
  // the ids run from "abc-step-1" to "abc-step-3", then "abc-step-4a" and "abc-step-4b" for the
  // token exchange.
  const { tokenId } = await authenticationRequestVerifiedOAuth(treeUrl(), confirmation, { requestId: `${base}-3` });
  const tokens = await exchangeAccessToken(tokenId, ServiceName.DeviceRebindingV7, {
    requestIdA: `${base}-4a`,
    requestIdB: `${base}-4b`,
    customerId: customerId ?? '',
  });
  return { ...tokens, tokenId };
}
