import { apolloClient } from '#/core/graphql/apolloClient';
import { InvestmentAccountStatus } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { AppThunk } from '#/core/state/types';
import {
  GetCustomerInvestmentAccountDocument,
  type GetCustomerInvestmentAccountQuery,
  GetInvestmentPermissionsDocument,
} from '#/domain/investments/investmentAccount.generated';
import { isActiveInvestmentAccountStatus } from '#/domain/investments/isActiveInvestmentAccountStatus';
import { setAcknowledgedSuccess } from '#/domain/investments/signupState';
import {
  type InvestmentPermissionBlock,
  setAccountId,
  setAccountStatus,
  setErrorMessage,
  setIsLoading,
  setPermissionBlocks,
  setUsTrading,
} from './investmentsSlice';
import { getAndSetSavedStates } from './savedStates';

const tag = { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_APPLICATION };

/** An application that the bank still looks at, or has turned down without the customer having taken note. */
export const shouldShowSubmittedOnboardingFormTracker = (
  status: InvestmentAccountStatus | null | undefined,
  hasAcknowledgedRejection: boolean,
): boolean =>
  status === InvestmentAccountStatus.Pending ||
  (status === InvestmentAccountStatus.Rejected && !hasAcknowledgedRejection);

const setInvestmentAccount =
  ({ investmentAccount: account }: GetCustomerInvestmentAccountQuery['customer']): AppThunk =>
  (dispatch) => {
    dispatch(setAccountId(account?.id ?? null));
    dispatch(setAccountStatus(account?.status ?? null));
    dispatch(setUsTrading(account?.usTrading ?? false));
    dispatch(setAcknowledgedSuccess(account?.acknowledgedOnboarding ?? true));
    dispatch(setErrorMessage(null));
  };

/** The home screen has read the account already, so a customer who has one need not wait for it again. */
export const adoptInvestmentAccountOfHome = (): AppThunk => (dispatch) => {
  const customer = apolloClient.readQuery({ query: GetCustomerInvestmentAccountDocument })?.customer;
  if (customer && isActiveInvestmentAccountStatus(customer.investmentAccount?.status))
    dispatch(setInvestmentAccount(customer));
};

/** After a change at the bank. A failure reaches the caller, and what is known of the account stays. */
export const refreshInvestmentAccount =
  (): AppThunk<Promise<GetCustomerInvestmentAccountQuery['customer']>> => async (dispatch) => {
    const { data } = await apolloClient.query({
      query: GetCustomerInvestmentAccountDocument,
      fetchPolicy: 'network-only',
    });
    if (!data) throw new Error('The answer holds no customer.');
    dispatch(setInvestmentAccount(data.customer));
    return data.customer;
  };

/** Never fails: an account that could not be read is logged and counts as none. */
export const getInvestmentAccount =
  (): AppThunk<Promise<GetCustomerInvestmentAccountQuery['customer'] | undefined>> => async (dispatch) => {
    try {
      return await dispatch(refreshInvestmentAccount());
    } catch (error) {
      dispatch(setAccountId(null));
      dispatch(setAccountStatus(null));
      dispatch(setUsTrading(false));
      dispatch(setErrorMessage(error instanceof Error ? error.message : String(error)));
      Logger.error(error, {}, tag);
      return undefined;
    }
  };

/**
 * After a failure the stored blocks stay as they were, and the answer is an empty list. A check that opens a
 * purchase must tell the two apart, and so asks the bank itself.
 */
export const getInvestmentPermissions =
  (): AppThunk<Promise<readonly InvestmentPermissionBlock[]>> => async (dispatch) => {
    try {
      const { data } = await apolloClient.query({
        query: GetInvestmentPermissionsDocument,
        variables: {},
        fetchPolicy: 'network-only',
      });
      if (!data) return [];
      const blocks = data.customer.investmentPermissionBlocks;
      dispatch(setPermissionBlocks(blocks));
      return blocks;
    } catch {
      return [];
    }
  };

/** Runs when the investments stack opens. */
export const initializeInvestmentsStack = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(setIsLoading(true));
  try {
    if (!getState().investments.accountId) dispatch(adoptInvestmentAccountOfHome());
    const { accountStatus, accountId } = getState().investments;
    if (!accountId || !isActiveInvestmentAccountStatus(accountStatus)) await dispatch(getInvestmentAccount());
    await dispatch(getAndSetSavedStates());
  } finally {
    dispatch(setIsLoading(false));
  }
};
