/*
 * Trades proofs from the authenticator SDK for tokens, at login, pre-registration and first
 * enrolment. A login first proves the phone in the silent tree, which gives one session, and then
 * the customer by biometric or passcode, which gives a second. The second is exchanged for tokens
 * while the first is ended, so the phone's session id travels in the options up to the last step.
 * A passcode login can be opened ahead, with its silent proof and first step done before the
 * passcode is known.
 */
import type { AuthenticatorName } from '#/auth/authenticator/constants';
import { AppError } from '#/core/errors/AppError';
import type { SdkResult } from '#/platform/authenticator/types';
import { isBiometricLoginMethod, type LoginMethod, PRE_REGISTRATION_CID, ServiceName } from '../constants';
import { getCustomHeader } from '../headers';
import { asText } from '../json';
import { OAuthErrorCodes } from '../OAuthErrorCodes';
import { resolveAdosChallenge, resolveRegistrationChallenge } from '../resolveChallenge';
import { assertAuthenticatorResult } from '../sdkResults';
import type {
  EnrolmentInput,
  LoginOptions,
  LoginResult,
  SdkLoginResults,
  SdkResolver,
  SessionTokens,
  TokenRecord,
} from '../types';
import { getAuthenticateUrl } from '../urls';
import { MISSING_ADOS_RESULT, submitRegistration } from './steps';
import { endSession, exchangeAccessToken } from './tokenRequests';
import {
  getChallengeRequestData,
  insertAuthResponseToChallengeData,
  insertValueForSingleCallbackData,
  requireTreeReply,
  setValuesForFields,
  type TreeReply,
} from './treeReply';
import {
  authenticationRequestOAuthData,
  authenticationRequestVerifiedOAuth,
  oAuthAuthenticate,
  verifyAdosAuthentication,
} from './treeRequests';

/** `tokenId` is the session in which the phone has proved itself. */
type CustomerStepOptions = LoginOptions & { readonly tokenId: string | undefined };

/**
 * Biometric login uses both SDK answers, the silent one and the FIDO one. Passcode login uses the
 * silent one, and not even that when an opened login is handed in.
 */
export async function onLogin(
  loginMethod: LoginMethod,
  { daonSilentResponse, daonFidoResponse, openedLogin }: SdkLoginResults,
  resolver: SdkResolver,
  passcode: string | undefined,
  options: LoginOptions,
): Promise<LoginResult> {
  if (isBiometricLoginMethod(loginMethod)) {
    const tokenId = await onLoginSilentAuthentication(options, daonSilentResponse);
    return getLoginBiometricAccessToken({ ...options, tokenId }, daonFidoResponse);
  }
  // The step and tokenId of an opened login belong together, because the step was requested with
  // that session in its headers. Taking them from two different openings would break the pair.
  const { step, tokenId } = openedLogin ?? (await openPasscodeLogin(daonSilentResponse, options));
  return getLoginPasscodeAccessToken(passcode, resolver, requireTreeReply(step), { ...options, tokenId });
}

/** Proves the phone, and starts the tree that asks for the passcode. */
export async function openPasscodeLogin(silentResult: SdkResult, options: LoginOptions) {
  // Checked before the silent proof, so a missing or empty web session id stops the login before a
  // phone session has been opened.
  if (!options.webSessionId) {
    throw new AppError(OAuthErrorCodes.Generic, { debugMessage: 'WebSessionId cannot be null in SSO V3' });
  }
  const tokenId = await onLoginSilentAuthentication(options, silentResult);
  const step = await authenticationRequestOAuthData(
    getAuthenticateUrl(ServiceName.SSOADoSAuthenticationV3),
    undefined,
    getCustomHeader(ServiceName.SSOADoSAuthenticationV3, {
      ...options,
      tokenId,
      requestId: `${options.authRequestIdPrefix}-auth-step-2a`,
    }),
  );
  return { step, tokenId };
}

/**
 * Fetches the silent step, then posts the SDK's ready-made answer to it. With the prefix "abc" the
 * two requests are "abc-auth-step-1a" and "abc-auth-step-1b"; the later login steps count on from
 * 2a.
 */
async function onLoginSilentAuthentication(
  { customerId, daonDeviceId, authRequestIdPrefix }: LoginOptions,
  silentResult: SdkResult,
) {
  const url = getAuthenticateUrl(ServiceName.SilentAuthenticationV4);
  const headers = (suffix: string) =>
    getCustomHeader(ServiceName.SilentAuthenticationV4, {
      requestId: authRequestIdPrefix + suffix,
      customerId: customerId ?? '',
      daonDeviceId,
      authRequestIdPrefix,
    });
  const step = await authenticationRequestOAuthData(url, undefined, headers('-auth-step-1a'));
  const answer = setValuesForFields(step, { singleShotFidoResponse: silentResult.response });
  return asText((await oAuthAuthenticate(url, answer, headers('-auth-step-1b'))).tokenId);
}

async function getLoginBiometricAccessToken(options: CustomerStepOptions, fidoResult: SdkResult | null | undefined) {
  // A null or undefined FIDO result has to stop here, before the tree is opened, because nothing
  // could answer its first step.
  const { response } = assertAuthenticatorResult(fidoResult, 'Authentication', 'FIDO');
  // The prefix is split off because each request gets a finished requestId instead. The phone's
  // tokenId stays among the fields and so reaches the headers of both requests.
  const { authRequestIdPrefix, ...fields } = options;
  const { tmxSessionId, ipAddress } = fields;
  const webSessionId = fields.webSessionId ?? '';
  const url = getAuthenticateUrl(ServiceName.FIDOAuthenticationV4);
  const headers = (suffix: string) =>
    getCustomHeader(ServiceName.FIDOAuthenticationV4, {
      ...fields,
      webSessionId,
      requestId: authRequestIdPrefix + suffix,
    });

  const step = await authenticationRequestOAuthData(url, undefined, headers('-auth-step-2a'));
  const answer = setValuesForFields(step, { singleShotFidoResponse: response, webSessionId, tmxSessionId, ipAddress });
  const { tokenId } = await authenticationRequestVerifiedOAuth(url, answer, headers('-auth-step-2b'));
  return finishLogin(tokenId, options);
}

async function getLoginPasscodeAccessToken(
  passcode: string | undefined,
  resolver: SdkResolver,
  step: TreeReply,
  options: CustomerStepOptions,
) {
  // An empty passcode is refused like an undefined one, before the SDK is started.
  if (!passcode) {
    throw new AppError(OAuthErrorCodes.Generic, {
      debugMessage: 'Should not call getAcrOneResultWithPasscodeV3 without a passcode',
    });
  }
  const prefix = options.authRequestIdPrefix;
  const url = getAuthenticateUrl(ServiceName.SSOADoSAuthenticationV3);
  const headers = getCustomHeader(ServiceName.SSOADoSAuthenticationV3, options);

  // The server checks the SDK's data through verify while the challenge is being resolved. The
  // final SDK response is then written into the server's verified reply, not into the step that
  // began the challenge, and that reply is what gets posted.
  const { sdkResponse, verifiedReply } = await resolveAdosChallenge({
    resolver,
    oAuthData: step,
    params: { challengeMessage: getChallengeRequestData(step), passcode },
    verify: (adosServerData) => verifyAdosAuthentication(adosServerData, step, `${prefix}-verify-ados`, url),
    missingMessage: MISSING_ADOS_RESULT,
  });
  const answer = insertAuthResponseToChallengeData(verifiedReply, sdkResponse);
  const { tokenId } = await authenticationRequestVerifiedOAuth(url, answer, headers);
  return finishLogin(tokenId, options);
}

/** With a session of the customer's own, the phone's has done its work and ends while the tokens are fetched. */
async function finishLogin(tokenId: string, options: CustomerStepOptions): Promise<LoginResult> {
  const { authRequestIdPrefix, customerId } = options;
  // Both calls start at once, and Promise.all rejects as soon as either fails; only the tokens are
  // kept from the results. The tokenId argument is the customer's session and options.tokenId the
  // phone's, so swapping them would end the session the customer has just gained.
  const [authResponseWithToken] = await Promise.all([
    exchangeAccessToken(tokenId, ServiceName.FIDOAuthenticationV4, {
      requestIdA: `${authRequestIdPrefix}-auth-step-3a`,
      requestIdB: `${authRequestIdPrefix}-auth-step-3b`,
      customerId: customerId ?? '',
    }),
    // A failure fails the login: the silent session must not stay open beside the customer's.
    revokeSilentAuthenticationToken(options.tokenId, options),
  ]);
  return { authResponseWithToken, tokenId };
}

/**
 * Ends the phone's session, not the customer's. A missing session id or customer id is passed on
 * as an empty string.
 */
export const revokeSilentAuthenticationToken = (
  tokenId: string | undefined,
  { customerId, authRequestIdPrefix }: LoginOptions,
) => endSession(tokenId ?? '', { customerId: customerId ?? '', requestId: `${authRequestIdPrefix}-auth-step-4` });

export async function onPreregistration(tmxSessionId: string): Promise<TokenRecord> {
  const url = getAuthenticateUrl(ServiceName.Preregistration);
  const first = await oAuthAuthenticate(url);
  // The tree may give a session on the first call, and then the form is skipped. Otherwise the
  // first reply has to be a step, which is answered with the fixed pre-registration customer id.
  let tokenId = asText(first.tokenId);
  if (!tokenId) {
    const answer = setValuesForFields(requireTreeReply(first), { customerId: PRE_REGISTRATION_CID, tmxSessionId });
    ({ tokenId } = await authenticationRequestVerifiedOAuth(url, answer));
  }
  return exchangeAccessToken(tokenId, ServiceName.Preregistration);
}

export async function onOnboardingSilentAuthentication(
  input: EnrolmentInput,
  authenticator: AuthenticatorName,
  resolver: SdkResolver,
): Promise<SessionTokens> {
  const url = getAuthenticateUrl(ServiceName.SilentEnrollmentV4);
  const headers = getCustomHeader(ServiceName.SilentEnrollmentV4, input);
  const first = await authenticationRequestOAuthData(url, undefined, headers);
  const step = await authenticationRequestOAuthData(url, setValuesForFields(first, input), headers);

  // Two replies are used here: the first one goes in as the tree data, while the challenge is read
  // from the second. The response belongs to the second step and is inserted there.
  const response = await resolveRegistrationChallenge(resolver, authenticator, first, getChallengeRequestData(step));
  const confirmation = await submitRegistration(url, insertValueForSingleCallbackData(step, response), headers);
  const { tokenId } = await authenticationRequestVerifiedOAuth(url, confirmation, headers);
  // The tokenId comes last so that the verified session wins over a field of that name among the
  // tokens.
  return { ...(await exchangeAccessToken(tokenId, ServiceName.SilentEnrollmentV4)), tokenId };
}
