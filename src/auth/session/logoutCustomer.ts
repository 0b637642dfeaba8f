import { Keycloak } from '#/auth/identity/keycloak/Keycloak';
import { updateGlobalFeatureFlags } from '#/core/flags/updateGlobalFeatureFlags';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { resetStateAfterLogout } from '#/core/state/actionHelpers';
import { resetCustomerAppState } from '#/core/state/appSlice';
import { setAutomaticBioLogin, setCustomerId } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem } from '#/core/storage/storage';
import { loadStoredNickname } from '#/domain/customer/nickname';
import { cookieStore } from '#/platform/http/cookieStore';
import { checkAuthRoutes } from './checkAuthRoutes';
import { runFeatureHooks } from './featureHooks';
import { revokeSession, revokeStepUpTokens } from './revokeSession';

const logFailure = (error: unknown) =>
  Logger.error(error, { debugMessage: 'A step of the logout failed' }, { squad: Squad.APS, journey: Journey.LOGOUT });

async function readBoundCustomerId(fallback: string | null): Promise<string | null> {
  try {
    return (await getItem<string>(AsyncStorageKeys.CUSTOMER_ID)) || null;
  } catch (error) {
    logFailure(error);
    return fallback;
  }
}

/**
 * Ends the session and never fails. The phone stays bound unless `forgetCustomerId` is set;
 * without `runExtraReset` the top-level stack stays as the caller has set it.
 */
export const logoutCustomer =
  (runExtraReset = true, forgetCustomerId = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const customerId = forgetCustomerId ? null : await readBoundCustomerId(getState().auth.customerId);

    // Nothing is awaited between reading the tokens and the reset, or a refresh could slip in unrevoked.
    const { auth } = getState();
    dispatch(resetStateAfterLogout());
    dispatch(setCustomerId(customerId));
    // Another tab may have linked the browser to somebody else, whose passcode is asked for next.
    if (customerId !== auth.customerId) dispatch(loadStoredNickname()).catch(logFailure);
    dispatch(setAutomaticBioLogin(false));
    dispatch(resetCustomerAppState());
    cookieStore.clearAll();
    Keycloak.reset();
    if (runExtraReset) dispatch(checkAuthRoutes());

    async function emptyGraphqlClient() {
      apolloClient.stop();
      await apolloClient.clearStore();
      void dispatch(updateGlobalFeatureFlags(apolloClient));
    }

    await Promise.all([
      emptyGraphqlClient().catch(logFailure),
      dispatch(runFeatureHooks('onLogout')).catch(logFailure),
      revokeStepUpTokens(auth),
      revokeSession(
        { accessToken: auth.token, refreshToken: auth.refreshToken, tokenId: auth.tokenId },
        'Failed to revoke tokens on logout',
      ),
    ]);
  };
