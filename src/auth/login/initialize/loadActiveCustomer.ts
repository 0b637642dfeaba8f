import { readFeatureFlags } from '#/core/flags/readFeatureFlags';
import { apolloClient } from '#/core/graphql/apolloClient';
import { operationCanceled } from '#/core/graphql/links/operationControl';
import { OffboardingStatus, OffboardingType } from '#/core/graphql/schema.generated';
import { setCustomerFeatureFlags } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { STATUSES_FOR_LISTING } from '#/domain/accounts/accountRules';
import {
  GetActiveCustomerDuringLoginDocument,
  type GetActiveCustomerDuringLoginQuery,
} from '#/domain/customer/customer.generated';
import { initializeCustomer } from '#/domain/customer/initializeCustomer';
import { getIsPCLOEnrolledDuringLogin } from '#/domain/rewards/kivPicks/getIsPCLOEnrolledDuringLogin';

export type ActiveCustomer = GetActiveCustomerDuringLoginQuery['customer'];

/** Reads the customer, raises their first mandatory task and stores their flags. */
export const loadActiveCustomer = (): AppThunk<Promise<ActiveCustomer>> => async (dispatch, getState) => {
  const { logoutCount } = getState().auth;
  const { data } = await apolloClient.query({
    query: GetActiveCustomerDuringLoginDocument,
    errorPolicy: 'none',
    variables: {
      offboardingFilter: {
        statuses: [OffboardingStatus.Created, OffboardingStatus.Creating],
        initiationType: OffboardingType.Voluntary,
      },
      subAccountsFilter: { statuses: STATUSES_FOR_LISTING },
    },
    fetchPolicy: 'network-only',
  });

  const featureFlags = readFeatureFlags(data.customer.featureFlags);
  const isPCLOEnrolled = await getIsPCLOEnrolledDuringLogin(featureFlags);
  // That check swallows every failure, also the one that says that the login has ended.
  if (getState().auth.logoutCount !== logoutCount) throw operationCanceled('Logged out while the customer was read');

  await dispatch(initializeCustomer({ ...data.customer, isPCLOEnrolled }));
  dispatch(setCustomerFeatureFlags(featureFlags));
  return data.customer;
};
