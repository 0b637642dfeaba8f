/*
 * Leads a customer who has forgotten the passcode through a Keycloak journey to a new one. The
 * first call opens the journey, proves the phone and puts the journey aside; the video call takes
 * it up again and confirms it with an OTP; the last call has the SDK answer the step it is given.
 * `Keycloak` holds the position between the calls, so they must run in this order.
 */
import { AuthenticatorName } from '#/auth/authenticator/constants';
import { config } from '#/core/config/config';
import type { JourneyData } from '#/core/identity/JourneyData';
import type { SdkResult } from '#/platform/authenticator/types';
import { AuthenticatorChoice, AuthJourney } from '../constants';
import { getKeycloakHeader } from '../headers';
import { getOfferedFactors } from '../offeredFactors';
import { getAPIResponse } from '../requests';
import type { CustomerData, ForgotPasscodeVideoOptions, SdkResolver } from '../types';
import { Keycloak } from './Keycloak';
import { formatResponseForErrorHandling, readStepReply } from './replyRules';
import { actionUrl, breadcrumb, newJourneyUrl, postOtp, postSilentResponse, resolveAdosStep } from './steps';

export async function onForgotPasscodeInit(
  { customerId, ...context }: CustomerData,
  silentResult: SdkResult,
): Promise<JourneyData> {
  breadcrumb('FORGOT_PASSCODE', 'Forgot Passcode Init');
  const headers = getKeycloakHeader(AuthJourney.ForgotPasscode, { ...context, username: customerId });
  const url = newJourneyUrl(config.keycloakAuthUrls.forgotPasscodeUrl);
  // `Keycloak.answer` rejects if another journey has started during the wait, so a late reply
  // cannot disturb that one.
  readStepReply(await Keycloak.answer(getAPIResponse(url, headers)));
  const step = readStepReply(await postSilentResponse(silentResult));
  // The video call needs a pre-registration token, and the journey that gets one replaces the cookies.
  Keycloak.suspend();
  // This client has no selfie step for a forgotten passcode.
  const chooseAuthenticationFactor = getOfferedFactors(step).filter(
    (factor) => factor !== AuthenticatorChoice.ADoSFace,
  );
  return { ...step, chooseAuthenticationFactor };
}

export async function onForgotPasscodeCSVideoVerification(
  otp: string,
  options: ForgotPasscodeVideoOptions,
): Promise<JourneyData> {
  breadcrumb('FORGOT_PASSCODE', 'Forgot Passcode CSVideo Init');
  // Must come before the action address is read: the journey for the pre-registration token has
  // its own address, verifier and cookies, and this brings back the ones put aside.
  Keycloak.resume();
  const headers = getKeycloakHeader(AuthJourney.ForgotPasscode, {
    ...options,
    chooseAuthenticationFactor: AuthenticatorChoice.CsVideo,
  });
  // The choice of factor travels in the headers of this request. The OTP is posted afterwards, as
  // the answer to the video factor.
  readStepReply(await Keycloak.answer(getAPIResponse(actionUrl(), headers)));
  return readStepReply(await postOtp(otp, options.daonDeviceId));
}

export async function onForgotPasscodeSetNewPasscode(
  passcode: string,
  step: JourneyData,
  daonServerHandler: SdkResolver,
): Promise<void> {
  breadcrumb('FORGOT_PASSCODE', 'Forgot Passcode Start Set New Passcode');
  const { submit } = await resolveAdosStep(step, daonServerHandler, {
    authenticator: AuthenticatorName.PASSCODE_SRP,
    passcode,
  });
  // The reply is checked before the success breadcrumb, so a throw here leaves no trace of a
  // success.
  formatResponseForErrorHandling(await submit(getKeycloakHeader(AuthJourney.ForgotPasscode)));
  breadcrumb('FORGOT_PASSCODE', 'Forgot Passcode Set New Passcode Success');
}
