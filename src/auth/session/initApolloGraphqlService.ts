import { initApolloClient } from '#/core/graphql/apolloClient';
import { TokenRefreshLink } from '#/core/graphql/TokenRefreshLink';
import type { AppStore, AppThunk } from '#/core/state/types';
import { logoutCustomer } from './logoutCustomer';
import { revokeAndClearStepUpTokens } from './revokeSession';

// The identity-provider clients stay out of the start. By the first renewal a login has loaded them.
const refreshCustomerAccessToken =
  (refreshToken: string): AppThunk<Promise<void>> =>
  async (dispatch) =>
    dispatch((await import('./refreshCustomerAccessToken')).refreshCustomerAccessToken(refreshToken));

export function initApolloGraphqlService(store: AppStore) {
  const tokenRefreshLink = new TokenRefreshLink({ store, logoutCustomer, refreshCustomerAccessToken });
  initApolloClient({ store, tokenRefreshLink, revokeAndClearStepUpTokens });
}
