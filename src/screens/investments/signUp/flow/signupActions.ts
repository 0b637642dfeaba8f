import { alertCustomer } from '#/core/errors/alertCustomer';
import { isGlobalFeatureFlagEnabled } from '#/core/flags/isGlobalFeatureFlagEnabled';
import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { startInFront } from '#/core/navigation/startInFront';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { removeItem, setItem } from '#/core/storage/storage';
import { GetCustomerInvestmentAccountDocument } from '#/domain/investments/investmentAccount.generated';
import {
  resetSignupState,
  setAcknowledgedSuccess,
  setCheckboxTnC,
  setCheckboxW8Ben,
  setIsContinueOnboardingForm,
  setOnboardingFormId,
  setOptInUsTrading,
  setShouldShowTravelRecordUploadFlow,
  setSignupIsLoading,
} from '#/domain/investments/signupState';
import { rereadIfOutdated } from '#/domain/onboarding/rereadIfOutdated';
import { getInvestmentAccount, refreshInvestmentAccount } from '../../state/accountState';
import { getAndSetSavedStates } from '../../state/savedStates';
import { getShouldShowTravelRecordUploadFlow } from '../travelRecord/getShouldShowTravelRecordUploadFlow';
import type { DevicePosition } from './getDevicePosition';
import { isInWaitingMode, resumeOnboarding } from './movement';
import {
  AcknowledgeInvestmentAccountOnboardingDocument,
  InitInvestmentOnboardingFormDocument,
  SetInvestmentTermsAndConditionsVersionDocument,
} from './signup.generated';

/** Begins the application, or goes on where the customer left it. */
export const initializeOnboarding =
  (position?: DevicePosition | Promise<DevicePosition | undefined>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().investments.signup.isLoading) return;
    dispatch(setSignupIsLoading(true));
    try {
      const isGpsMocked = (await position)?.mocked;
      const { data } = await apolloClient.mutate({
        mutation: InitInvestmentOnboardingFormDocument,
        variables: { input: { isGpsMocked } },
      });
      const form = data?.initInvestmentOnboardingForm;
      if (!form) return;

      if (isGlobalFeatureFlagEnabled(getState(), 'mcv_onboarding_invest') && getState().customer.isCnidHolder)
        dispatch(setShouldShowTravelRecordUploadFlow(await dispatch(getShouldShowTravelRecordUploadFlow(form))));

      await setItem(AsyncStorageKeys.INVESTMENTS_CONTINUE_ONBOARDING_FORM, true);
      dispatch(setIsContinueOnboardingForm(true));
      dispatch(resumeOnboarding(form.lastSubmittedPageId || null));
      dispatch(setOnboardingFormId(form.id));
      dispatch(setOptInUsTrading(form.usTrading ?? true));
    } finally {
      dispatch(setSignupIsLoading(false));
    }
  };

/** The answers were changed elsewhere, and the declaration was made for them as they stood. */
export const reviewAgain = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setCheckboxW8Ben(false));
  await dispatch(initializeOnboarding());
};

/** A version that could not be saved has not been agreed to. */
export const setTermsAndConditionsVersion =
  (termsAndConditionVersion: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setSignupIsLoading(true));
    try {
      await apolloClient
        .mutate({
          mutation: SetInvestmentTermsAndConditionsVersionDocument,
          variables: { input: { termsAndConditionVersion } },
        })
        .catch(rereadIfOutdated);
    } catch (error) {
      dispatch(setCheckboxTnC(false));
      alertCustomer(error);
    } finally {
      dispatch(setSignupIsLoading(false));
    }
  };

/** The form stays at the bank, and the customer can go on with it. */
export const exitSignupFlow = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { auth, app } = getState();
  const runInFront = startInFront();
  dispatch(resetSignupState());
  // The way back to the form rests on what is stored.
  await dispatch(getAndSetSavedStates());

  runInFront(() => {
    if (auth.showMcvOnboardWaitingScreen) return NavigationService.goBack();
    if (app.currentSwitchRoute === SwitchRoutes.OnboardingUnderReviewScreen) return NavigationService.popToTop();
    NavigationService.popTo(Routes.InvestmentsStack);
  });
};

/** Nobody has answered to the signature, so the form may be an application by now. */
export const leaveUnansweredForm = (): AppThunk<Promise<void>> => async (dispatch) => {
  await dispatch(exitSignupFlow());
  // The next visit asks again.
  await dispatch(refreshInvestmentAccount()).catch(() => {});
  await dispatch(getAndSetSavedStates());
};

/**
 * The bank has no form to go on with: it became an account on another phone, or over a lost answer. From now on its
 * progress shows.
 */
export const exitWithoutForm = (): AppThunk<Promise<void>> => async (dispatch) => {
  await removeItem(AsyncStorageKeys.INVESTMENTS_CONTINUE_ONBOARDING_FORM);
  await dispatch(exitSignupFlow());
  await dispatch(getInvestmentAccount());
};

/** After the account was opened. */
export const finishSignupFlow = (): AppThunk => (dispatch, getState) => {
  void apolloClient
    .mutate({
      mutation: AcknowledgeInvestmentAccountOnboardingDocument,
      errorPolicy: 'ignore',
      refetchQueries: [GetCustomerInvestmentAccountDocument],
      awaitRefetchQueries: true,
    })
    // The bank is told again by the next visit.
    .catch(() => {});
  dispatch(resetSignupState());
  dispatch(setAcknowledgedSuccess(true));
  // Below the form there may still be the page that waited for the bank account.
  if (isInWaitingMode(getState())) return NavigationService.popToTop();
  NavigationService.popTo(Routes.InvestmentsStack, { screen: Routes.InvestmentsHub });
};
