import { apolloClient } from '#/core/graphql/apolloClient';
import type { AppThunk } from '#/core/state/types';
import { MarketingPreferencesDocument } from './mobileUpdates.generated';
import { updateCustomerMarketingPreferences } from './updateCustomerMarketingPreferences';

/** All channels are sent with the change, so an old answer would bring back a consent that was withdrawn elsewhere. */
export const allowMarketingCalls = (): AppThunk<Promise<void>> => async (dispatch) => {
  const { data } = await apolloClient.query({ query: MarketingPreferencesDocument, fetchPolicy: 'network-only' });
  if (!data) throw new Error('The marketing consents are missing');
  const { __typename, ...consents } = data.customer.preferences.marketingConsents;
  await dispatch(updateCustomerMarketingPreferences({ marketingConsents: { ...consents, phoneCalls: true } }));
};
