import { AuthenticatorName } from '#/auth/authenticator/constants';
import { config } from '#/core/config/config';
import type { JourneyData } from '#/core/identity/JourneyData';
import type { SdkResult } from '#/platform/authenticator/types';
import { AcrValues, AuthenticatorChoice, AuthJourney, OtpAction } from '../constants';
import { getKeycloakHeader, type HeaderRecord } from '../headers';
import { getAPIResponse } from '../requests';
import { assertAuthenticatorResult } from '../sdkResults';
import type { SdkResolver, TokenRecord } from '../types';
import { Keycloak } from './Keycloak';
import { readStepReply } from './replyRules';
import {
  breadcrumb,
  chooseFactor,
  newJourneyUrl,
  postOtp,
  postSilentResponse,
  requestSmsOtp,
  resolveAdosStep,
} from './steps';
import { getAccessToken } from './tokenRequests';

/** The phone has to prove itself only when the login's cookie is gone. */
export async function onStepUpInit(fields: HeaderRecord, daonSilentResponse?: SdkResult): Promise<JourneyData> {
  breadcrumb('STEP_UP', 'Stepup Init');
  const url = newJourneyUrl(config.keycloakAuthUrls.authenticateUrl, AcrValues.Acr2, AuthJourney.StepUp);
  const step = readStepReply(
    await Keycloak.answer(getAPIResponse(url, getKeycloakHeader(AuthJourney.StepUp, { ...fields, prompt: 'login' }))),
  );
  if (String(step.requesting).includes('chooseAuthenticationFactor')) return step;
  return readStepReply(
    await postSilentResponse(assertAuthenticatorResult(daonSilentResponse, 'Authentication', 'SILENT')),
  );
}

export function onStepUpSmsOtpRequest() {
  breadcrumb('STEP_UP', 'Stepup SmsOtp Init');
  return requestSmsOtp();
}

export function onStepUpSmsOtpResend() {
  breadcrumb('STEP_UP', 'Stepup SmsOtp Resend');
  return requestSmsOtp(OtpAction.resend);
}

export async function onStepUpSmsOtpVerification(otp: string, otpResourceId: string): Promise<TokenRecord> {
  breadcrumb('STEP_UP', 'Stepup SmsOtp Verification');
  return getAccessToken(await postOtp(otp, otpResourceId));
}

export async function onStepUpCSVideoVerification(otp: string, otpResourceId = ''): Promise<TokenRecord> {
  breadcrumb('STEP_UP', 'Stepup CS video Verification');
  await chooseFactor(AuthenticatorChoice.CsVideo);
  return getAccessToken(await postOtp(otp, otpResourceId));
}

export async function onStepUpSelfieVerification(daonServerHandler: SdkResolver): Promise<TokenRecord> {
  breadcrumb('STEP_UP', 'Stepup Selfie Verification');
  const step = await chooseFactor(AuthenticatorChoice.ADoSFace);
  const { submit } = await resolveAdosStep(step, daonServerHandler, { authenticator: AuthenticatorName.ADOS_FACE });
  return getAccessToken(await submit());
}
