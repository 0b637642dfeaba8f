import { initApolloClient } from '#/core/graphql/apolloClient';
import { TokenRefreshLink } from '#/core/graphql/TokenRefreshLink';
import type { AppStore } from '#/core/state/types';
import { logoutCustomer } from './logoutCustomer';
import { refreshCustomerAccessToken } from './refreshCustomerAccessToken';
import { revokeAndClearStepUpTokens } from './revokeSession';

export function initApolloGraphqlService(store: AppStore) {
  const tokenRefreshLink = new TokenRefreshLink({ store, logoutCustomer, refreshCustomerAccessToken });
  initApolloClient({ store, tokenRefreshLink, revokeAndClearStepUpTokens });
}
