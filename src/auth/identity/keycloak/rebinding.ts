/*
 * Binds a customer's account to a new phone through one Keycloak journey. A first factor (passcode
 * or selfie) is followed by a second (selfie, SMS or video call), then the silent authenticator is
 * registered, which gives either tokens or one more step, such as a new passcode. Variants that
 * end in a later video call put the journey aside after the second factor and resume it
 * afterwards. Between calls the position lives in `Keycloak`, so each function relies on the one
 * before it.
 */
import { AuthenticatorName } from '#/auth/authenticator/constants';
import type { JourneyData } from '#/core/identity/JourneyData';
import { AcrValues, AuthenticatorChoice, AuthJourney, OtpAction, ResponseParamKey } from '../constants';
import { getOfferedFactors, isVideoCallRequired } from '../offeredFactors';
import { resolveRegistrationChallenge } from '../resolveChallenge';
import type {
  DeviceContext,
  FirstFactorResult,
  KeptSecondFactor,
  RebindingOptions,
  SdkResolver,
  SessionTokens,
  SilentRegistrationResult,
} from '../types';
import { Keycloak } from './Keycloak';
import { formatResponseForErrorHandling, readStepReply } from './replyRules';
import {
  breadcrumb,
  chooseFactor,
  notifyDaonSDKResult,
  postFormPart,
  postOtp,
  requestSmsOtp,
  requireChallenge,
  resolveAdosStep,
  startFreshJourney,
} from './steps';
import { getAccessToken } from './tokenRequests';

const NO_WEB_SESSION = '000000';
const SELFIE = { authenticator: AuthenticatorName.ADOS_FACE, isRegister: true };
/**
 * Lacks the passcode itself, which each use adds.
 */
const PASSCODE = { authenticator: AuthenticatorName.PASSCODE_SRP, isRegister: true };

export async function onRebindingInit(
  idNumber: string,
  { authRequestIdPrefix: _, ...context }: Partial<RebindingOptions>,
): Promise<FirstFactorResult> {
  breadcrumb('REBINDING', 'Rebinding Init');
  // The fixed web session id comes after the spread, so it replaces one that the caller may have
  // passed. `authRequestIdPrefix` has been taken out and is not sent.
  const fields = { ...context, webSessionId: NO_WEB_SESSION, hkid: idNumber };
  const step = readStepReply(await startFreshJourney(AcrValues.Acr1, AuthJourney.RebindingNewDevice, fields));
  // The step is returned whole, with the offered factors and the need for a video call read from
  // it, so the caller can pick a first factor without knowing the shape of the reply.
  return {
    ...step,
    firstFactorChoicesList: getOfferedFactors(step),
    isCSVideoRequired: isVideoCallRequired(step),
  };
}

export async function onRebindingPasscodeVerification(
  passcode: string,
  daonServerHandler: SdkResolver,
): Promise<JourneyData> {
  breadcrumb('REBINDING', 'Rebinding Passcode Verification');
  // The factor has to be chosen first, because the reply to that choice holds the challenge that
  // the SDK answers.
  const step = await chooseFactor(AuthenticatorChoice.ADoS);
  const { verdict, submit } = await resolveAdosStep(step, daonServerHandler, { ...PASSCODE, passcode });
  // The reply is read before the SDK is told, so a refusal that throws here leaves the SDK without
  // a verdict.
  const next = readStepReply(await submit());
  await notifyDaonSDKResult(verdict, 'Rebinding passcode');
  return next;
}

export async function onRebindingSelfieFirstFactor(daonServerHandler: SdkResolver): Promise<JourneyData> {
  breadcrumb('REBINDING', 'Rebinding Selfie First Factor');
  const { verdict, submit } = await resolveAdosStep(
    await chooseFactor(AuthenticatorChoice.ADoSFace),
    daonServerHandler,
    SELFIE,
  );
  // In this flow the SDK is told before the answer is submitted, so if it rejects, nothing is
  // posted. The passcode flow does it the other way round.
  await notifyDaonSDKResult(verdict, 'Rebinding selfie');
  return readStepReply(await submit());
}

/**
 * The selfie as second factor, shared by the variants with and without silent registration. The
 * SDK gets its own response back once the server has taken it, where the first factor passes on
 * the verdict.
 */
async function verifySelfie(daonServerHandler: SdkResolver): Promise<JourneyData> {
  const { sdkResponse, submit } = await resolveAdosStep(
    await chooseFactor(AuthenticatorChoice.ADoSFace),
    daonServerHandler,
    SELFIE,
  );
  const next = readStepReply(await submit());
  await notifyDaonSDKResult(sdkResponse, 'Rebinding selfie');
  return next;
}

export async function onRebindingSelfieVerification(daonServerHandler: SdkResolver) {
  breadcrumb('REBINDING', 'Rebinding Selfie Verification');
  // The selfie must be through first: the step in its reply carries the challenge for the silent
  // authenticator.
  return registerSilentAuthenticatorAndGetAccessToken(await verifySelfie(daonServerHandler), daonServerHandler);
}

export async function onRebindingSelfieVerificationWithoutSilentAuth(daonServerHandler: SdkResolver) {
  breadcrumb('REBINDING', 'Rebinding Selfie Verification skip silent auth');
  // Stops after the selfie. The silent authenticator is registered later, when the video call has
  // been confirmed.
  return keepForVideoCall(await verifySelfie(daonServerHandler));
}

export function onRebindingSmsOtpRequest() {
  breadcrumb('REBINDING', 'Rebinding SmsOtp Init');
  return requestSmsOtp();
}

export function onRebindingSmsOtpResend() {
  breadcrumb('REBINDING', 'Rebinding SmsOtp Resend');
  // The same request as the first one, marked as a resend.
  return requestSmsOtp(OtpAction.resend);
}

export async function onRebindingSmsOtpVerification(
  otp: string,
  otpResourceId: string | null | undefined,
  daonServerHandler: SdkResolver,
) {
  breadcrumb('REBINDING', 'Rebinding SmsOtp Verification');
  // The step that follows a correct OTP holds the challenge for the silent authenticator, so it is
  // passed on directly.
  return registerSilentAuthenticatorAndGetAccessToken(
    readStepReply(await postOtp(otp, otpResourceId)),
    daonServerHandler,
  );
}

export async function onRebindingSmsOtpVerificationWithoutSilentAuth(
  otp: string,
  otpResourceId: string | null | undefined,
) {
  breadcrumb('REBINDING', 'Rebinding SmsOtp Verification skip silent auth');
  return keepForVideoCall(readStepReply(await postOtp(otp, otpResourceId)));
}

/** The call needs a pre-registration token, and the journey that gets one replaces the cookies and the verifier. */
function keepForVideoCall(fidoResponse: JourneyData): KeptSecondFactor {
  // Called once the reply to the second factor has been read, so the position put aside is the one
  // after that factor. Suspending earlier would bring the journey back to a step that has already
  // been answered.
  Keycloak.suspend();
  return { fidoResponse, authRequestId: '' };
}

export async function onRebindingCSVideoVerification(
  otp: string,
  daonServerHandler: SdkResolver,
  { daonDeviceId }: DeviceContext,
) {
  breadcrumb('REBINDING', 'Rebinding CS video Verification');
  // The video call is chosen here as a factor of the journey under way, so nothing needs to be
  // resumed.
  await chooseFactor(AuthenticatorChoice.CsVideo);
  return registerSilentAuthenticatorAndGetAccessToken(
    readStepReply(await postOtp(otp, daonDeviceId)),
    daonServerHandler,
  );
}

export async function onRebindingCSVideoVerificationForElderlyDormantAccount(
  otp: string,
  daonServerHandler: SdkResolver,
  { daonDeviceId }: DeviceContext,
) {
  breadcrumb('REBINDING', 'Rebinding CS video Verification For Elderly Dormant');
  // Takes up the journey that `keepForVideoCall` put aside. It must precede the OTP, which would
  // otherwise go to whichever journey ran last. No factor is chosen, as the OTP answers the
  // suspended step itself.
  Keycloak.resume();
  return registerSilentAuthenticatorAndGetAccessToken(
    readStepReply(await postOtp(otp, daonDeviceId)),
    daonServerHandler,
  );
}

/**
 * The common end of the second factors. It answers the challenge in `step` with a new silent
 * registration and finds out whether the journey is over.
 */
async function registerSilentAuthenticatorAndGetAccessToken(
  step: JourneyData,
  daonServerHandler: SdkResolver,
): Promise<SilentRegistrationResult> {
  breadcrumb('REBINDING', 'Register silent authenticator and get access token');
  const sdkResponse = await resolveRegistrationChallenge(
    daonServerHandler,
    AuthenticatorName.SILENT,
    step,
    requireChallenge(step, true),
  );
  const response = await postFormPart(ResponseParamKey.registrationResponse, sdkResponse);
  // Decides between the two outcomes. If this gives a further step, the caller gets it as
  // `oAuthData` with a null token and has to go on; if it gives nothing, the same response is
  // exchanged for tokens.
  const oAuthData = formatResponseForErrorHandling(response);
  // Told before the tokens are fetched, so the SDK learns of the registration even if that
  // exchange fails.
  await notifyDaonSDKResult(sdkResponse, 'Silent authentication rebinding');
  return {
    token: oAuthData ? null : await getAccessToken(response),
    oAuthData,
    secondAuthenticatorChoicesOAuthData: null,
  };
}

export async function onRebindingSetNewPasscode(
  passcode: string,
  step: JourneyData,
  daonServerHandler: SdkResolver,
): Promise<SessionTokens> {
  breadcrumb('REBINDING', 'Rebinding set new passcode');
  // Works on the step it is given and chooses no factor, since setting the passcode is the answer
  // to that step.
  const { sdkResponse, submit } = await resolveAdosStep(step, daonServerHandler, { ...PASSCODE, passcode });
  const response = await submit();
  // The result is not used here. What counts is the order: a throw stops the flow before the SDK
  // is told of the new passcode and before tokens are fetched.
  formatResponseForErrorHandling(response);
  await notifyDaonSDKResult(sdkResponse, 'Rebinding new passcode');
  return getAccessToken(response);
}
