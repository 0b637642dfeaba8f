/*
 * Trades the session of a finished ForgeRock tree for OAuth tokens, and later renews or revokes
 * those tokens or ends the session. The exchange is a chain: a fresh verifier gives a challenge
 * for the authorize address, the session is sent there, the redirect brings back a code, and the
 * code goes to the token endpoint with the same verifier. Token calls send forms, while session
 * calls carry the session in a header and have no body.
 */
import { config } from '#/core/config/config';
import { AppError } from '#/core/errors/AppError';
import { Logger } from '#/core/log/Logger';
import { AUTHORIZATION_CODE_GRANT_TYPE, CLIENT_ID, ServiceName } from '../constants';
import { getCustomHeader, type HeaderRecord, jsonHeader, SSO_TOKEN_NAME, urlEncodeHeader } from '../headers';
import { asRecord } from '../json';
import { OAuthErrorCodes } from '../OAuthErrorCodes';
import { deriveCodeChallenge, generateCodeVerifier } from '../pkce';
import { encodeQueryParams, getAPIResponse, postAPIResponse } from '../requests';
import { readRefreshResponse, readTokenWithRefreshTokenResponse } from '../tokenReply';
import type { TokenRecord, TokenResponse } from '../types';
import { getAuthorizeUrl } from '../urls';

type ExchangeOptions = {
  /**
   * Accompanies the authorize call and falls back to the empty text. `requestIdB` accompanies the
   * token call and stays undefined when it is not given.
   */
  readonly requestIdA?: string;
  readonly requestIdB?: string;
  readonly customerId?: string | null;
};

export async function exchangeTokenIdForAuthorizationCode(
  authorizeUrl: string,
  tokenId: string,
  headers: HeaderRecord = {},
) {
  const { requestId } = headers;
  Logger.addBreadcrumb({ category: 'AUTH', message: 'Exchanging TokenId for authorization code', data: { requestId } });
  const { url } = await getAPIResponse(authorizeUrl, { ...headers, tokenId });
  // The address of the answer is compared with the one that was asked for. If they are equal, no
  // redirect took place and there is nothing to read a code from.
  if (url === authorizeUrl) {
    throw new AppError(OAuthErrorCodes.MissingRedirectUri, {
      debugMessage: 'No redirect URI in exchange tokenId for authorization code.',
    });
  }

  const { search, searchParams } = new URL(url);
  if (!search) throw new AppError(OAuthErrorCodes.NoAuthCode, { debugMessage: 'No code returned in response' });
  const code = searchParams.get('code');
  // An `error` parameter wins over a code: `?code=abc&error=denied` is refused, while
  // `?code=abc&state=1` gives `abc`.
  if (!code || searchParams.has('error')) {
    throw new AppError(OAuthErrorCodes.NoAuthCode, {
      debugMessage: `FR No Authorization code in the redirect uri. ${searchParams.get('error_description')}`,
    });
  }
  return code;
}

export async function exchangeAuthorizationCodeForAccessToken(
  code: string,
  codeVerifier: string,
  headers: HeaderRecord = {},
) {
  const { requestId } = headers;
  Logger.addBreadcrumb({
    category: 'AUTH',
    message: 'Exchanging authorization code for access token',
    data: { requestId },
  });
  // OAuth has the server compare `redirect_uri` with that of the authorize request and hash
  // `code_verifier` against the challenge, so both must belong to the exchange that produced
  // `code`.
  const form = encodeQueryParams({
    client_id: CLIENT_ID,
    grant_type: AUTHORIZATION_CODE_GRANT_TYPE,
    code,
    redirect_uri: config.authUrls.redirectUri,
    code_verifier: codeVerifier,
  });
  // The form header is spread last because `getCustomHeader` has already put a JSON content type
  // into `headers`, which would misdescribe the body.
  return readTokenWithRefreshTokenResponse(
    await postAPIResponse(config.authUrls.accessTokenUrl, form, { ...headers, ...urlEncodeHeader }),
  );
}

/** Turns the session of a finished tree into tokens, under a verifier that serves this once. */
export async function exchangeAccessToken(
  tokenId: string,
  serviceName: ServiceName,
  { requestIdA = '', requestIdB, customerId }: ExchangeOptions = {},
): Promise<TokenRecord> {
  const codeVerifier = generateCodeVerifier();
  const authorizeUrl = getAuthorizeUrl(serviceName, deriveCodeChallenge(codeVerifier));
  const code = await exchangeTokenIdForAuthorizationCode(authorizeUrl, tokenId, { customerId, requestId: requestIdA });
  // The token endpoint expects this journey's name, whichever tree has ended.
  const headers = getCustomHeader(ServiceName.Preregistration, { customerId, requestId: requestIdB });
  return exchangeAuthorizationCodeForAccessToken(code, codeVerifier, headers);
}

export async function onRefreshToken(refreshToken: string): Promise<TokenResponse> {
  // The renewal needs neither a code nor a verifier, since the refresh token itself is the grant.
  const form = encodeQueryParams({
    grant_type: 'refresh_token',
    refresh_token: refreshToken,
    client_id: CLIENT_ID,
    scope: 'read openid profile',
  });
  return readRefreshResponse(await postAPIResponse(config.authUrls.accessTokenUrl, form, urlEncodeHeader));
}

export async function revokeToken(token: string, kind: 'accessToken' | 'refreshToken'): Promise<void> {
  const form = encodeQueryParams({ token, client_id: CLIENT_ID });
  // `kind` appears in the error text but is not sent, so the server has to tell from the token
  // itself what it is revoking. Any status other than 200 counts as a failure, 204 included.
  const { status } = await postAPIResponse(`${config.authUrls.authorizeUrl}/token/revoke`, form, urlEncodeHeader);
  if (status !== 200) {
    throw new AppError(OAuthErrorCodes.Generic, { debugMessage: `Revoking the ${kind} failed with status ${status}` });
  }
}

const postToSessions = (action: 'validate' | 'logout', tokenId: string, headers: HeaderRecord) =>
  postAPIResponse(`${config.authUrls.authenticateUrl}/sessions?_action=${action}`, undefined, {
    ...headers,
    ...jsonHeader,
    [SSO_TOKEN_NAME]: tokenId,
  });

async function checkTokenValidity(tokenId: string, headers: HeaderRecord): Promise<boolean> {
  const { status, text } = await postToSessions('validate', tokenId, headers);
  // The body is parsed before the status is looked at, so a body that is not JSON rejects instead
  // of giving false. `valid` must be the boolean: the text "true" does not count.
  return asRecord(JSON.parse(text)).valid === true && status === 200;
}

/** Logs out of the tree's session, if it is still valid. */
export async function endSession(tokenId: string, headers: HeaderRecord): Promise<void> {
  // A session that is no longer valid ends here quietly, with one request instead of two.
  if (await checkTokenValidity(tokenId, headers)) await postToSessions('logout', tokenId, headers);
}
