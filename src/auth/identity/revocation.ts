import { config } from '#/core/config/config';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { LoggerTypes } from '#/core/log/LoggerTypes';
import { endSession, revokeToken } from './forgeRock/tokenRequests';
import type { HeaderRecord } from './headers';
import { onRevokeToken } from './keycloak/tokenRequests';
import { isTokenAboutToExpire, isTokenExpired } from './tokens';

/** Never fails. A token that is about to run out anyway is left to do so. */
export async function revokeTokens(
  accessToken: string | null | undefined,
  refreshToken: string | null | undefined,
  debugMessage: string,
): Promise<void> {
  // Keycloak has ended the whole session by then.
  if (config.enableKeycloak && refreshToken && isTokenExpired(refreshToken)) return;

  const revoke = config.enableKeycloak ? onRevokeToken : revokeToken;
  try {
    if (accessToken && !isTokenAboutToExpire(accessToken)) await revoke(accessToken, 'accessToken');
    if (refreshToken && !isTokenAboutToExpire(refreshToken)) await revoke(refreshToken, 'refreshToken');
  } catch (error) {
    Logger.error(error, { debugMessage }, { squad: Squad.APS, journey: Journey.REVOKE_TOKENS }, [LoggerTypes.Datadog]);
  }
}

/** Never fails: a session that cannot be ended runs out by itself. */
export async function revokeSSOToken(tokenId: string, headers: HeaderRecord = {}): Promise<void> {
  await endSession(tokenId, headers).catch(() => {});
}
