import type { SdkParams } from '#/auth/authenticator/DaonService';
import { config } from '#/core/config/config';
import { AppError } from '#/core/errors/AppError';
import type { JourneyData } from '#/core/identity/JourneyData';
import type { BreadcrumbCategory } from '#/core/log/LogBackEnd';
import { Logger } from '#/core/log/Logger';
import { RNDaon } from '#/platform/authenticator/RNDaon';
import type { SdkResult } from '#/platform/authenticator/types';
import { cookieStore } from '#/platform/http/cookieStore';
import type { HttpResponse } from '#/platform/http/types';
import {
  type AcrValues,
  AuthenticatorChoice,
  type AuthJourney,
  DAON_SUCCESS_RESPONSE_CODE,
  type OtpAction,
  ResponseParamKey,
} from '../constants';
import { getKeycloakHeader, type HeaderRecord, multipartHeader } from '../headers';
import { asInteger, asText } from '../json';
import { OAuthErrorCodes } from '../OAuthErrorCodes';
import { getAPIResponse, getFormDataBody, postAPIResponse } from '../requests';
import { failedVerification, resolveAdosChallenge } from '../resolveChallenge';
import type { OtpStepResult, SdkResolver } from '../types';
import { getKeycloakAuthUrl } from '../urls';
import { Keycloak } from './Keycloak';
import { formatAuthResponseAsJson, getAuthStatusCodeFromResponse, readStepReply, type StepReply } from './replyRules';

export const breadcrumb = (category: BreadcrumbCategory, message: string) =>
  Logger.addBreadcrumb({ category, message: `[Keycloak] ${message}` });

/** A start address under a new verifier, which discards the journey that was under way. */
export function newJourneyUrl(startUrl: string, acrValue?: AcrValues, journey?: AuthJourney): string {
  Keycloak.cleanCodeVerifier();
  return getKeycloakAuthUrl(startUrl, Keycloak.getCodeVerifier(), acrValue, journey);
}

/** Starts a journey that must know nothing of an earlier session. */
export function startFreshJourney(
  acrValue: AcrValues,
  journey: AuthJourney,
  fields: HeaderRecord,
): Promise<HttpResponse> {
  const url = newJourneyUrl(config.keycloakAuthUrls.authenticateUrl, acrValue, journey);
  cookieStore.clearAll();
  return Keycloak.answer(getAPIResponse(url, getKeycloakHeader(journey, fields)));
}

export const actionUrl = () => config.keycloakAuthUrls.baseUrl + Keycloak.actionUrl;

/** The fields of a step travel as headers. */
export const postFields = (fields: HeaderRecord) => Keycloak.answer(postAPIResponse(actionUrl(), undefined, fields));

export const postFormPart = (key: string, value: string, headers: HeaderRecord = multipartHeader) =>
  Keycloak.answer(postAPIResponse(actionUrl(), getFormDataBody({ [key]: value }), headers));

export const postSilentResponse = ({ response }: SdkResult) => postFormPart('device-authentication-response', response);

export const postOtp = (otpCode: string, otpResourceId: string | null | undefined) =>
  postFields({ otpCode, otpResourceId: otpResourceId ?? '' });

export const chooseFactor = async (factor: AuthenticatorChoice) =>
  readStepReply(await postFields({ chooseAuthenticationFactor: factor }));

export async function requestSmsOtp(action?: typeof OtpAction.resend): Promise<OtpStepResult> {
  const response = readStepReply(await postFields({ chooseAuthenticationFactor: AuthenticatorChoice.SmsOtp, action }));
  return { response, resendRateInSeconds: asInteger(response.otpResendRateInSeconds) };
}

/** A registration takes the request of its own kind, where a step holds several FIDO messages. */
export function requireChallenge(step: JourneyData, isRegister = false): string {
  const challenge = (isRegister && asText(step[ResponseParamKey.registrationRequest])) || asText(step.fidoResponseData);
  if (!challenge) throw new AppError(OAuthErrorCodes.MissingData, { debugMessage: 'The step holds no FIDO request' });
  return challenge;
}

/** The code may stand beside the server's FIDO answer or inside it. */
const verdictCodeOf = ({ fidoResponseCode, fidoResponseData }: StepReply) =>
  fidoResponseCode || (fidoResponseData ? (getAuthStatusCodeFromResponse(JSON.parse(fidoResponseData)) ?? 0) : 0);

/** Runs the SDK for a passcode or selfie step. `submit` then posts the SDK's closing message. */
export async function resolveAdosStep(
  step: JourneyData,
  daonServerHandler: SdkResolver,
  params: Omit<SdkParams, 'challengeMessage'>,
) {
  const formKey = params.isRegister
    ? ResponseParamKey.registrationResponse
    : ResponseParamKey.passcodeAuthenticationResponse;
  const { sdkResponse, verdict } = await resolveAdosChallenge<StepReply>({
    resolver: daonServerHandler,
    oAuthData: step,
    params: { ...params, challengeMessage: requireChallenge(step, params.isRegister) },
    async verify(adosServerData) {
      try {
        const reply = formatAuthResponseAsJson(await postFormPart(formKey, adosServerData));
        return {
          challengeResponseData: reply.fidoResponseData,
          challengeResponseCode: verdictCodeOf(reply),
          authResponse: reply,
        };
      } catch (failure) {
        return failedVerification(failure);
      }
    },
    missingMessage: 'resolvedSdkChallenge cannot be null in ADoS login',
  });
  return { sdkResponse, verdict, submit: (headers?: HeaderRecord) => postFormPart(formKey, sdkResponse, headers) };
}

/** Tells the SDK that the server has taken its registration. */
export async function notifyDaonSDKResult(registrationResponse: string, step: string): Promise<void> {
  try {
    await RNDaon.notifySDKResult(registrationResponse, DAON_SUCCESS_RESPONSE_CODE);
  } catch {
    throw new AppError(`DAON ERROR: ${step} daon confirmation failed`);
  }
}
