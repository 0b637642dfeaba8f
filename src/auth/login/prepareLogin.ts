import { contentfulGraphqlClient } from '#/core/content/contentfulGraphqlClient';
import { setPreLoginMarketingScreenData, setShowPreLoginMarketingScreen } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { loadStoredNickname } from '#/store/customer/nickname';
import { GetPreLoginMarketingScreenDocument } from './landing/landing.generated';

/** At start-up on a bound phone: whom to greet, and whether a landing comes before the passcode. */
export const prepareLogin = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().auth.customerId === null) return;
  await dispatch(loadStoredNickname());

  const { data } = await contentfulGraphqlClient.query({
    query: GetPreLoginMarketingScreenDocument,
    errorPolicy: 'none',
  });
  dispatch(setPreLoginMarketingScreenData(data.preLoginMarketingScreen));
  dispatch(setShowPreLoginMarketingScreen(data.preLoginMarketingScreen !== null));
};
