import { operationCanceled } from '#/core/graphql/links/operationControl';
import type { AppThunk } from '#/core/state/types';
import { type IssuedTokens, revokeSession } from './revokeSession';

/**
 * Runs a journey that may end in tokens. When a logout has come in between, the tokens are revoked
 * and the action fails as cancelled, which shows no alert.
 */
export const unlessLoggedOut =
  <Result>(
    journey: () => Promise<Result>,
    tokensOf: (result: Result) => IssuedTokens | null,
  ): AppThunk<Promise<Result>> =>
  async (_, getState) => {
    const { logoutCount } = getState().auth;
    const result = await journey();
    if (getState().auth.logoutCount === logoutCount) return result;

    const tokens = tokensOf(result);
    if (tokens) await revokeSession(tokens, 'Failed to revoke tokens that arrived after a logout');
    throw operationCanceled('Logged out while authenticating');
  };
