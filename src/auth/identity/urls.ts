import { config } from '#/core/config/config';
import { AppError } from '#/core/errors/AppError';
import {
  AcrTreeName,
  type AcrValues,
  type AuthJourney,
  CLIENT_ID,
  CLIENT_ID_KEYCLOAK,
  noSessionAcrTrees,
  type ServiceName,
} from './constants';
import { KorvelAuthJourneyHeader } from './headers';
import { deriveCodeChallenge } from './pkce';
import { encodeQueryParams } from './requests';

export const FRConfig = {
  get authUrl() {
    return `${config.authUrls.authenticateUrl}/authenticate`;
  },
  get authorizePath() {
    return `${config.authUrls.authorizeUrl}/authorize`;
  },
};

const TREE_OF_SERVICE = new Map<string, AcrTreeName>(
  Object.entries({
    SilentAuthenticationV4: AcrTreeName.acr0,
    SilentEnrollmentV4: AcrTreeName.acr0,
    FIDOAuthenticationV4: AcrTreeName.acr1,
    SSOADoSAuthenticationV3: AcrTreeName.acr1,
    DeviceRebindingV7: AcrTreeName.acr1,
    Acr2Authentication: AcrTreeName.acr2,
    Preregistration: AcrTreeName.preregistration,
    ResetPassword: AcrTreeName.resetPassword,
  } satisfies Record<ServiceName, AcrTreeName>),
);

const clientParams = (clientId: string, redirectUri: string) => ({
  client_id: clientId,
  redirect_uri: redirectUri,
  response_type: 'code',
  state: config.oauthState,
  scope: 'read profile openid',
});

export const getAcrTreeName = (serviceName: string): AcrTreeName | undefined => TREE_OF_SERVICE.get(serviceName);

export const getAuthenticateUrlByTree = (tree: AcrTreeName): string =>
  `${FRConfig.authUrl}?${encodeQueryParams({
    authIndexValue: tree,
    authIndexType: 'service',
    ...clientParams(CLIENT_ID, config.authUrls.redirectUri),
    noSession: noSessionAcrTrees.includes(tree) ? 'true' : undefined,
  })}`;

export const getAuthorizeUrlByTree = (tree: AcrTreeName, codeChallenge: string): string =>
  `${FRConfig.authorizePath}?${encodeQueryParams({
    service: tree,
    ...clientParams(CLIENT_ID, config.authUrls.redirectUri),
    code_challenge: codeChallenge,
    code_challenge_method: 'S256',
  })}`;

/** An unknown service falls back to the given tree. The empty name is a mistake, and never does. */
function requireTree(serviceName: string | undefined, fallbackTree?: AcrTreeName): AcrTreeName {
  const tree = serviceName === '' ? undefined : (getAcrTreeName(serviceName ?? '') ?? fallbackTree);
  if (!tree) throw new AppError('acrTreeName undefined');
  return tree;
}

export const getAuthenticateUrl = (serviceName: string | undefined, fallbackTree?: AcrTreeName): string =>
  getAuthenticateUrlByTree(requireTree(serviceName, fallbackTree));

export const getAuthorizeUrl = (serviceName: ServiceName, codeChallenge: string): string =>
  getAuthorizeUrlByTree(requireTree(serviceName), codeChallenge);

export const getKeycloakAuthUrl = (
  startUrl: string,
  codeVerifier = '',
  acrValue?: AcrValues,
  journey?: AuthJourney,
): string =>
  `${startUrl}?${encodeQueryParams({
    ...clientParams(CLIENT_ID_KEYCLOAK, config.keycloakAuthUrls.redirectUri),
    acr_values: acrValue,
    [KorvelAuthJourneyHeader]: journey,
    code_challenge: codeVerifier ? deriveCodeChallenge(codeVerifier) : undefined,
    code_challenge_method: 'S256',
  })}`;
