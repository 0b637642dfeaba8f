import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { config } from '#/core/config/config';
import { AppError } from '#/core/errors/AppError';
import { Logger } from '#/core/log/Logger';
import type { HttpResponse } from '#/platform/http/types';
import { AUTHORIZATION_CODE_GRANT_TYPE, CLIENT_ID_KEYCLOAK } from '../constants';
import { urlEncodeHeader } from '../headers';
import { OAuthErrorCodes } from '../OAuthErrorCodes';
import { encodeQueryParams, postAPIResponse } from '../requests';
import { readRefreshResponse, readTokenWithRefreshTokenResponse } from '../tokenReply';
import type { SessionTokens, TokenResponse } from '../types';
import { Keycloak } from './Keycloak';
import { formatResponseForErrorHandling } from './replyRules';

const postForm = (url: string, fields: Readonly<Record<string, string>>) =>
  postAPIResponse(url, encodeQueryParams({ ...fields, client_id: CLIENT_ID_KEYCLOAK }), urlEncodeHeader);

/** Exchanges the code of a journey's closing redirect. */
export async function getAccessToken(lastResponse: HttpResponse): Promise<SessionTokens> {
  formatResponseForErrorHandling(lastResponse);
  const code = new URL(lastResponse.url).searchParams.get('code');
  if (!code)
    throw new AppError(OAuthErrorCodes.NoAuthCode, { debugMessage: 'KC No Authorization code in the redirect uri' });

  const { accessTokenUrl, redirectUri } = config.keycloakAuthUrls;
  const response = await postForm(accessTokenUrl, {
    grant_type: AUTHORIZATION_CODE_GRANT_TYPE,
    code,
    redirect_uri: redirectUri,
    code_verifier: Keycloak.getCodeVerifier(),
  });
  const tokens = readTokenWithRefreshTokenResponse(response);
  Logger.addBreadcrumb({ category: 'AUTH', message: '[Keycloak] Get access token success' });
  return { ...tokens, tokenId: '' };
}

export async function onRefreshToken(refreshToken: string): Promise<TokenResponse> {
  const { accessTokenUrl, redirectUri } = config.keycloakAuthUrls;
  return readRefreshResponse(
    await postForm(accessTokenUrl, {
      grant_type: 'refresh_token',
      refresh_token: refreshToken,
      redirect_uri: redirectUri,
    }),
  );
}

export async function onRevokeToken(token: string, kind: 'accessToken' | 'refreshToken'): Promise<void> {
  Logger.addBreadcrumb({ category: 'AUTH', message: `[Keycloak] Logout - Revoke Token (${kind})` });
  const response = await postForm(config.keycloakAuthUrls.logoutUrl, { token });
  if (response.status !== 200) {
    throw new AppError(DaonErrorCodes.Generic, {
      debugMessage: `Keycloak revoke ${kind} failed`,
      additionalData: { response },
    });
  }
}
