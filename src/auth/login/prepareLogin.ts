import { contentfulGraphqlClient } from '#/core/content/contentfulGraphqlClient';
import { setPreLoginMarketingScreenData, setShowPreLoginMarketingScreen } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem } from '#/core/storage/storage';
import { loadStoredNickname } from '#/domain/customer/nickname';
import { GetPreLoginMarketingScreenDocument } from './landing/landing.generated';

async function fetchLanding() {
  if (!(await getItem(AsyncStorageKeys.CUSTOMER_ID))) return null;
  const { data } = await contentfulGraphqlClient.query({
    query: GetPreLoginMarketingScreenDocument,
    errorPolicy: 'none',
    fetchPolicy: 'no-cache',
  });
  return data.preLoginMarketingScreen;
}

/** At start-up on a bound phone: whom to greet, and whether a landing comes before the passcode. */
export function prepareLogin(): AppThunk<Promise<void>> {
  // The landing is the same for everybody, so it is asked for while the authenticator still checks the phone.
  const request = fetchLanding();
  request.catch(() => undefined);

  return async (dispatch, getState) => {
    if (getState().auth.customerId === null) return;
    await dispatch(loadStoredNickname());

    const landing = await request;
    dispatch(setPreLoginMarketingScreenData(landing));
    dispatch(setShowPreLoginMarketingScreen(landing !== null));
  };
}
