/*
 * Posts to ForgeRock trees and sorts the replies by what the caller expects next.
 * `oAuthAuthenticate` sends the request, and two stricter variants insist on a further step or on
 * a session. The two ADoS verifications put the SDK's message into a step, send it through the
 * first of these variants and turn the outcome, good or bad, into a value that the caller can
 * inspect.
 */
import { AppError } from '#/core/errors/AppError';
import { ServiceName } from '../constants';
import { getCustomHeader, type HeaderRecord, jsonHeader } from '../headers';
import { asText, type JsonRecord } from '../json';
import { OAuthErrorCodes } from '../OAuthErrorCodes';
import { postAPIResponse } from '../requests';
import { type AdosVerification, failedVerification } from '../resolveChallenge';
import { formatAuthResponseHandler } from './replyRules';
import {
  getChallengeResponseCode,
  getChallengeResponseData,
  insertAuthResponseToChallengeData,
  insertValueForSingleCallbackData,
  isOAuthData,
  type TreeReply,
} from './treeReply';

const callFailed = (debugMessage: string) => new AppError(OAuthErrorCodes.AuthenticationCallFailed, { debugMessage });

/** Starts a tree, or answers its step, where either another step or the end may follow. */
export async function oAuthAuthenticate(
  url: string,
  answer?: TreeReply,
  headers: HeaderRecord = {},
): Promise<JsonRecord> {
  // Without an answer the body is undefined, which starts the tree. The caller's headers come last
  // and can replace the JSON content type.
  return formatAuthResponseHandler(
    await postAPIResponse(url, answer && JSON.stringify(answer), { ...jsonHeader, ...headers }),
  );
}

/** The same, where another step must follow. */
export async function authenticationRequestOAuthData(
  url: string,
  answer?: TreeReply,
  headers?: HeaderRecord,
): Promise<TreeReply> {
  const reply = await oAuthAuthenticate(url, answer, headers);
  // A `tokenId` means that the tree has ended. It is tested first, so that an early end gets its
  // own message and is not reported as a malformed step.
  if (reply.tokenId) throw callFailed('We are receiving SuccessfullyVerifiedData instead of OAuth data.');
  if (!isOAuthData(reply)) throw callFailed('Error making authenticationRequestOAuthData.');
  return reply;
}

/** The same, where the tree must end with a session. */
export async function authenticationRequestVerifiedOAuth(url: string, answer?: TreeReply, headers?: HeaderRecord) {
  // An empty `tokenId` counts as none. The other fields of the reply are dropped.
  const tokenId = asText((await oAuthAuthenticate(url, answer, headers)).tokenId);
  if (!tokenId) throw callFailed('Error making authenticationRequestVerifiedOAuth.');
  return { tokenId };
}

/**
 * Takes a function and not a promise, because filling in the step can throw before any request
 * exists. Called inside the `try`, such a throw becomes a failed verification too, as does a reply
 * without a response or a non-zero code.
 */
async function verifyInFlight(post: () => Promise<TreeReply>): Promise<AdosVerification<TreeReply>> {
  try {
    const authResponse = await post();
    return {
      challengeResponseData: getChallengeResponseData(authResponse),
      challengeResponseCode: getChallengeResponseCode(authResponse),
      authResponse,
    };
  } catch (failure) {
    return failedVerification(failure);
  }
}

/** Has the passcode login's tree verify what the SDK captured. Never rejects. */
export const verifyAdosAuthentication = (adosServerData: string, step: TreeReply, requestId: string, url: string) =>
  verifyInFlight(() =>
    authenticationRequestOAuthData(
      url,
      insertAuthResponseToChallengeData(step, adosServerData),
      getCustomHeader(ServiceName.FIDOAuthenticationV4, { requestId }),
    ),
  );

/** The same for every other tree. */
export const verifyAdosDeviceRebinding = (
  adosServerData: string,
  step: TreeReply,
  requestId: string | undefined,
  url: string,
) =>
  verifyInFlight(() =>
    authenticationRequestOAuthData(url, insertValueForSingleCallbackData(step, adosServerData), { requestId }),
  );
