/*
 * Signs customers in through Keycloak, from the token of an unknown visitor to a full login. Each
 * flow starts a fresh journey, answers its steps one after the other and hands the last reply to
 * `getAccessToken`. Both login methods first prove the phone with the silent result and then
 * differ in the second proof. Since `Keycloak` holds a single position, the posts of a flow depend
 * on their order, and no other journey may start in between.
 */
import { AuthenticatorName } from '#/auth/authenticator/constants';
import { config } from '#/core/config/config';
import { AppError } from '#/core/errors/AppError';
import type { SdkResult } from '#/platform/authenticator/types';
import { cookieStore } from '#/platform/http/cookieStore';
import {
  AcrValues,
  AUTH_TREE_CONFIRM_RESULT,
  AuthJourney,
  isBiometricLoginMethod,
  type LoginMethod,
  PRE_REGISTRATION_CID,
  ResponseParamKey,
} from '../constants';
import { getKeycloakHeader, TmxSessionIdHeader } from '../headers';
import { asText } from '../json';
import { OAuthErrorCodes } from '../OAuthErrorCodes';
import { getAPIResponse } from '../requests';
import { resolveRegistrationChallenge } from '../resolveChallenge';
import { assertAuthenticatorResult } from '../sdkResults';
import type {
  DeviceContext,
  EnrolmentInput,
  LoginOptions,
  LoginResult,
  SdkLoginResults,
  SdkResolver,
  SessionTokens,
  TokenRecord,
} from '../types';
import { Keycloak } from './Keycloak';
import { readStepReply } from './replyRules';
import {
  breadcrumb,
  newJourneyUrl,
  notifyDaonSDKResult,
  postFields,
  postFormPart,
  postSilentResponse,
  requireChallenge,
  resolveAdosStep,
  startFreshJourney,
} from './steps';
import { getAccessToken } from './tokenRequests';

export async function onPreregistration(tmxSessionId: string, customerId?: string): Promise<TokenRecord> {
  breadcrumb('AUTH', 'Pre-registration init');
  const url = newJourneyUrl(config.keycloakAuthUrls.authenticateUrl, AcrValues.PreAcr0);
  // Clears what earlier journeys left, so that this request does not continue one of them. A
  // journey that must survive has to be suspended beforehand, because `Keycloak.suspend` keeps a
  // copy of its cookies.
  cookieStore.clearAll();
  // A missing or empty `customerId` falls back to the shared pre-registration name.
  return getAccessToken(
    await Keycloak.answer(
      getAPIResponse(url, { username: customerId || PRE_REGISTRATION_CID, [TmxSessionIdHeader]: tmxSessionId }),
    ),
  );
}

export async function onSilentEnrollment(
  { customerId, ...context }: EnrolmentInput,
  daonServerHandler: SdkResolver,
): Promise<SessionTokens> {
  // Stops before the current journey is replaced or the SDK is asked for anything.
  if (!customerId) throw new AppError('Error: Silent Enrollment missing cid');
  breadcrumb('AUTH', 'Silent Enrollment init');
  // Used twice: to start the journey, and in the headers whose fields are repeated in both later
  // posts.
  const fields = { ...context, username: customerId };
  const headers = getKeycloakHeader(AuthJourney.SilentEnrollment, fields);
  const step = readStepReply(await startFreshJourney(AcrValues.Acr0, AuthJourney.SilentEnrollment, fields));

  // The SDK answers the challenge of the first step, and its response is what the next post
  // registers.
  const response = await resolveRegistrationChallenge(
    daonServerHandler,
    AuthenticatorName.SILENT,
    step,
    requireChallenge(step),
  );
  const result = readStepReply(
    await postFields({ ...headers, [ResponseParamKey.deviceRegistrationResponse]: response }),
  );
  // The confirmation below answers a further step. Without an `actionUri` there is none to send it
  // to.
  if (!result.actionUri)
    throw new AppError(OAuthErrorCodes.MissingData, { debugMessage: 'No step follows the silent enrollment' });
  // The SDK hears the server's verdict before the enrolment is confirmed, so if it rejects, no
  // confirmation is sent and no tokens are fetched. A missing verdict is passed on as the empty
  // text.
  await notifyDaonSDKResult(asText(result.fidoRegistrationResponse) ?? '', 'Silent enrollment');
  return getAccessToken(await postFields({ ...headers, confirmation: AUTH_TREE_CONFIRM_RESULT.toLowerCase() }));
}

/** Nothing uses it yet. */
export async function onSilentAuthentication({
  daonSilentResponse,
  ...fields
}: DeviceContext & { readonly username: string; readonly daonSilentResponse: SdkResult }): Promise<SessionTokens> {
  if (!fields.username) throw new AppError('Error: Silent Authentication missing cid');
  breadcrumb('AUTH', 'Silent Authentication init');
  readStepReply(await startFreshJourney(AcrValues.Acr0, AuthJourney.SilentAuthentication, fields));
  // The reply to the silent result already ends this journey, so no confirmation follows as it
  // does in the enrolment.
  return getAccessToken(await postSilentResponse(daonSilentResponse));
}

export async function onLogin(
  loginMethod: LoginMethod,
  sdkResults: SdkLoginResults,
  daonServerHandler: SdkResolver,
  passcode: string | undefined,
  options: LoginOptions,
): Promise<LoginResult> {
  // `passcode` and `daonServerHandler` matter to the passcode branch alone. The session's
  // `tokenId` is split off, so that it is returned beside the tokens and not among them.
  const { tokenId, ...authResponseWithToken } = isBiometricLoginMethod(loginMethod)
    ? await getLoginBiometricAccessToken(sdkResults, options)
    : await getLoginPasscodeAccessToken(passcode, sdkResults, options, daonServerHandler);
  return { authResponseWithToken, tokenId };
}

/** Gives the step in which the customer, after the phone, has to prove who they are. */
async function proveDevice(
  journey: AuthJourney,
  silentResult: SdkResult,
  { customerId, authRequestIdPrefix: _, ...context }: LoginOptions,
) {
  // `customerId` goes out as `username`, and `authRequestIdPrefix` is taken out of the options so
  // that it is not sent along.
  readStepReply(await startFreshJourney(AcrValues.Acr1, journey, { ...context, username: customerId }));
  return readStepReply(await postSilentResponse(silentResult));
}

async function getLoginBiometricAccessToken(
  { daonSilentResponse, daonFidoResponse }: SdkLoginResults,
  options: LoginOptions,
) {
  // Comes before the journey starts, so a FIDO result that is refused costs no request and leaves
  // the current journey alone.
  const { response } = assertAuthenticatorResult(daonFidoResponse, 'Authentication', 'FIDO');
  breadcrumb('AUTH', 'Biometric login init');
  await proveDevice(AuthJourney.FIDOAuthentication, daonSilentResponse, options);
  return getAccessToken(await postFormPart('biometric-authentication-response', response));
}

/** Proves the phone, in the journey that then asks for the passcode. */
export async function openPasscodeLogin(silentResult: SdkResult, options: LoginOptions) {
  breadcrumb('AUTH', 'Passcode login init');
  // The caller can keep this result and hand it back as `openedLogin` once the passcode has been
  // typed.
  return { step: await proveDevice(AuthJourney.PasscodeAuthentication, silentResult, options) };
}

async function getLoginPasscodeAccessToken(
  passcode: string | undefined,
  { daonSilentResponse, openedLogin }: SdkLoginResults,
  options: LoginOptions,
  daonServerHandler: SdkResolver,
) {
  // Tested before a journey is opened. An empty passcode is refused like a missing one.
  if (!passcode) {
    throw new AppError(OAuthErrorCodes.Generic, {
      debugMessage: 'Should not call getLoginPasscodeAccessToken without a passcode',
    });
  }
  // A login that is already open is continued and its silent result is not posted again. Its step
  // belongs to the journey that `Keycloak` holds, so it is of use as long as no other journey has
  // replaced that one.
  const { step } = openedLogin ?? (await openPasscodeLogin(daonSilentResponse, options));
  const { submit } = await resolveAdosStep(step, daonServerHandler, {
    authenticator: AuthenticatorName.PASSCODE_SRP,
    passcode,
  });
  // `submit` posts the SDK's answer to the passcode step, and its reply leads straight to the
  // tokens.
  return getAccessToken(await submit());
}
