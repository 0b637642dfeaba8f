import { AppError } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { isCancellation } from '#/core/errors/errorHandler';
import { apolloClient } from '#/core/graphql/apolloClient';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { AppThunk, RootState } from '#/core/state/types';
import { isRefusal } from '#/core/submission/isRefusal';
import { GetCustomerDocument } from '#/domain/customer/customer.generated';
import {
  setErrorCode,
  setIsConfirmModalVisible,
  setIsLoadingApi,
  setIsSuccessModalVisible,
  setTaxForceUpdateCountryId,
} from '#/domain/customer/customerSlice';
import { CustomerAppErrorCodes, CustomerErrorCodes } from '#/domain/customer/profile/CustomerErrors';
import { refusedCountryOf } from '../refusedCountryOf';
import {
  CommitCustomerStagingProfileDocument,
  IsStagingProfileCommittedDocument,
  UpdateCustomerGreenCardStatusDocument,
} from './staging.generated';

function requireStagingProfileId({ customer }: RootState): string {
  if (customer.currentStagingProfile) return customer.currentStagingProfile.id;
  throw new AppError(CustomerAppErrorCodes.noStagingProfileInState, {
    debugMessage: 'Staging profile in the state is null while trying to commit it.',
  });
}

/** The change is in force by now, so a failure here is not the customer's concern. */
async function refreshCustomer() {
  try {
    await apolloClient.query({ query: GetCustomerDocument, fetchPolicy: 'network-only' });
  } catch (error) {
    // After a logout there is no screen left to report to.
    if (isCancellation(ErrorService.getErrorCode(error))) throw error;
    Logger.error(
      error,
      { debugMessage: 'Reading the customer after a profile change failed.' },
      { squad: Squad.CUSTOMER, journey: Journey.UPDATE_CUSTOMER_PERSONAL_DETAILS },
    );
  }
}

async function isCommitted(stagingProfileId: string): Promise<boolean> {
  const answer = await apolloClient
    .query({ query: IsStagingProfileCommittedDocument, variables: { stagingProfileId }, fetchPolicy: 'no-cache' })
    .catch(() => null);
  return answer?.data?.isStagingProfileCommitted === true;
}

export const commitStagingProfileMutation = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  const stagingProfileId = requireStagingProfileId(getState());
  try {
    const { data } = await apolloClient.mutate({
      mutation: CommitCustomerStagingProfileDocument,
      variables: { input: { stagingProfileId } },
    });
    if (!data) throw new AppError(GqlErrorCodes.UnknownError, { debugMessage: 'The commit returned no profile.' });
  } catch (error) {
    // Only the answer may have been lost.
    const isSettled = isRefusal(error) || isCancellation(ErrorService.getErrorCode(error));
    if (isSettled || !(await isCommitted(stagingProfileId))) throw error;
  }
  await refreshCustomer();
};

const commitAndShowSuccess = (): AppThunk<Promise<void>> => async (dispatch) => {
  await dispatch(commitStagingProfileMutation());
  dispatch(setIsConfirmModalVisible(false));
  dispatch(setIsSuccessModalVisible(true));
};

const askForTaxInfo =
  (error: AppError): AppThunk =>
  (dispatch) => {
    const country = refusedCountryOf(error);
    if (country) {
      dispatch(setTaxForceUpdateCountryId(country));
      NavigationService.navigateWithParams(Routes.EditTaxForceUpdateStack);
    }
    dispatch(setIsConfirmModalVisible(false));
  };

export const commitCurrentStagingProfile = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setIsLoadingApi(true));
  try {
    await dispatch(commitAndShowSuccess());
  } catch (error) {
    ErrorService.handleErrors<unknown>(error, {
      [CustomerErrorCodes.indiciaWithoutTaxInfo]: (refusal) => dispatch(askForTaxInfo(refusal)),
      [CustomerErrorCodes.usCitizenOrGreenCardHolderRequired]: ({ errorCode }) => dispatch(setErrorCode(errorCode)),
    });
  } finally {
    dispatch(setIsLoadingApi(false));
  }
};

export const updateUsCitizenAndCommitStagingProfile = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const stagingProfileId = requireStagingProfileId(getState());
  dispatch(setIsLoadingApi(true));
  try {
    await apolloClient.mutate({
      mutation: UpdateCustomerGreenCardStatusDocument,
      variables: { input: { stagingProfileId, usCitizenOrGreenCardHolder: true } },
      fetchPolicy: 'no-cache',
    });
    await dispatch(commitAndShowSuccess());
  } finally {
    dispatch(setIsLoadingApi(false));
  }
};
