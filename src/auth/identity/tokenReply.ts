import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import type { HttpResponse } from '#/platform/http/types';
import { asInteger, asText, parseRecord } from './json';
import { OAuthErrorCodes } from './OAuthErrorCodes';
import type { TokenRecord, TokenResponse } from './types';

const invalid = (debugMessage: string) => new AppError(OAuthErrorCodes.NoAccessToken, { debugMessage });

/** The reply to a refresh, which need not renew the refresh token or the id token. */
function readTokenResponse({ status, text }: HttpResponse): TokenResponse {
  const body = parseRecord(text) ?? {};
  const accessToken = asText(body.access_token);
  const expiresIn = asInteger(body.expires_in);
  if (!accessToken || !expiresIn) throw invalid(`No access token in the reply (${asText(body.error) ?? status})`);
  return {
    accessToken,
    expiresIn,
    tokenType: asText(body.token_type) ?? 'Bearer',
    idToken: asText(body.id_token),
    refreshToken: asText(body.refresh_token),
  };
}

/**
 * Only an OAuth error, which comes with one of two statuses, is the provider's word on a refresh token. A gateway's page
 * or error, or half a reply, says nothing.
 */
export function readRefreshResponse(response: HttpResponse): TokenResponse {
  const { access_token, error } = parseRecord(response.text) ?? {};
  const isRefused = error && (response.status === 400 || response.status === 401);
  if (access_token || isRefused) return readTokenResponse(response);
  throw new AppError(FrontendErrorCodes.RequestNetworkError, {
    debugMessage: `No answer of the identity provider (${response.status})`,
  });
}

/** The reply to an authorization code. */
export function readTokenWithRefreshTokenResponse(response: HttpResponse): TokenRecord {
  const { idToken, refreshToken, ...rest } = readTokenResponse(response);
  if (!idToken || !refreshToken) throw invalid('No id token or no refresh token in the reply');
  return { ...rest, idToken, refreshToken };
}
