import { readFeatureFlags } from '#/core/flags/readFeatureFlags';
import { apolloClient } from '#/core/graphql/apolloClient';
import { setCustomerFeatureFlags } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { STATUSES_FOR_LISTING } from '#/domain/accounts/accountRules';
import {
  GetActiveCustomerDuringLoginDocument,
  type GetActiveCustomerDuringLoginQuery,
} from '#/domain/customer/customer.generated';
import { initializeCustomer } from '#/domain/customer/initializeCustomer';
import { OPEN_OFFBOARDING } from '#/domain/offboarding/offboardingSlice';
import { askForLessIfNeeded } from './askForLess';

export type ActiveCustomer = GetActiveCustomerDuringLoginQuery['customer'];

const askForActiveCustomer = (withAccounts: boolean) =>
  apolloClient.query({
    query: GetActiveCustomerDuringLoginDocument,
    errorPolicy: 'none',
    variables: {
      offboardingFilter: OPEN_OFFBOARDING,
      subAccountsFilter: { statuses: STATUSES_FOR_LISTING },
      withAccounts,
    },
    fetchPolicy: 'network-only',
  });

/** Anybody may read their own profile, so it is asked for before the customer is known to be active. */
export function requestActiveCustomer() {
  const request = askForLessIfNeeded(askForActiveCustomer);
  // A failure concerns only whoever waits for the answer.
  request.catch(() => undefined);
  return request;
}

/** Reads the customer, raises their first mandatory task and stores their flags. */
export const loadActiveCustomer =
  (request = requestActiveCustomer()): AppThunk<Promise<ActiveCustomer>> =>
  async (dispatch) => {
    const { customer } = (await request).data;
    await dispatch(initializeCustomer(customer));
    dispatch(setCustomerFeatureFlags(readFeatureFlags(customer.featureFlags)));
    return customer;
  };
