/*
 * Fetches the customer's investment account past the cache and copies four facts of it into the
 * store. All dispatches come after the answer has been checked, so a failed query or an empty
 * answer changes nothing.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import type { AppThunk } from '#/core/state/types';
import { GetCustomerInvestmentAccountDocument } from '#/domain/investments/investmentAccount.generated';
import { setAcknowledgedSuccess } from '#/domain/investments/signupState';
import { setAccountId, setAccountStatus, setUsTrading } from './investmentsSlice';

/** After a change at the bank. A failure reaches the caller, and what is known of the account stays. */
export const refreshInvestmentAccount = (): AppThunk<Promise<void>> => async (dispatch) => {
  const { data } = await apolloClient.query({
    query: GetCustomerInvestmentAccountDocument,
    fetchPolicy: 'network-only',
  });
  if (!data) throw new Error('The answer holds no customer.');
  const account = data.customer.investmentAccount;
  // A customer without an account clears the id and status, turns US trading off, and counts the
  // success page as acknowledged.
  dispatch(setAccountId(account?.id ?? null));
  dispatch(setAccountStatus(account?.status ?? null));
  dispatch(setUsTrading(account?.usTrading ?? false));
  dispatch(setAcknowledgedSuccess(account?.acknowledgedOnboarding ?? true));
};
