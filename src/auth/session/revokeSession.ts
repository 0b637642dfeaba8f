import { revokeSSOToken, revokeTokens } from '#/auth/identity/revocation';
import { config } from '#/core/config/config';
import { type AuthState, setStepUpTokens } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';

export type IssuedTokens = { accessToken: string | null; refreshToken?: string | null; tokenId?: string | null };

/** Never fails: the tokens are forgotten on this phone whatever the identity provider says. */
export async function revokeSession({ accessToken, refreshToken, tokenId }: IssuedTokens, debugMessage: string) {
  await revokeTokens(accessToken, refreshToken ?? null, debugMessage);
  if (tokenId && !config.enableKeycloak) await revokeSSOToken(tokenId);
}

/** On Keycloak a step-up shares the login's session, which revoking its refresh token would end. */
export const revokeStepUpTokens = ({ stepUpAccessToken, stepUpRefreshToken }: AuthState) =>
  revokeTokens(stepUpAccessToken, config.enableKeycloak ? null : stepUpRefreshToken, 'Failed to revoke Step up tokens');

/** Forgets the tokens first, so that nothing uses them, or loses newer ones, while the revocation runs. */
export const revokeAndClearStepUpTokens = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { auth } = getState();
  dispatch(setStepUpTokens(null, null, null));
  await revokeStepUpTokens(auth);
};
