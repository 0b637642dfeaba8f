import { ErrorService } from '#/core/errors/ErrorService';
import { apolloClient, invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { removeItem } from '#/core/storage/storage';
import { settleDeed } from '#/core/submission/repeatIfUnanswered';
import { InvestmentGqlErrorCodes } from '../../InvestmentErrors';
import { getInvestmentAccount } from '../../state/accountState';
import { setAccountStatus } from '../../state/investmentsSlice';
import {
  gotoNextOffboardingStateWithHistory,
  popOffboardingStepHistory,
  resetOffboardingState,
  setIsAccountOffboardSubmitted,
  setOffboardingIsLoading,
  setOffboardingStep,
} from '../../state/offboardingState';
import {
  InvestmentsOffboardingFlow,
  InvestmentsOffboardingState,
  investmentsHistoryIgnoreList,
  TransitionTypes,
} from '../../state/offboardingSteps';
import { DeleteInvestmentAccountDocument, GetInvestmentOffboardingChecklistDocument } from '../account.generated';

export const setOffboardingNextState =
  (type: TransitionTypes): AppThunk =>
  (dispatch, getState) => {
    const { currentStep } = getState().investments.offboarding;
    const next = InvestmentsOffboardingFlow[currentStep]?.on[type];
    if (!next) return;
    dispatch(
      investmentsHistoryIgnoreList.includes(currentStep)
        ? setOffboardingStep(next)
        : gotoNextOffboardingStateWithHistory(next, currentStep),
    );
  };

export const continueOffboardingToNextStateWithoutSideEffects = (): AppThunk => (dispatch) =>
  dispatch(setOffboardingNextState(TransitionTypes.OK));

/** Leaves the account open. */
export const quitOffboarding = (): AppThunk => (dispatch) => {
  NavigationService.goBack();
  dispatch(resetOffboardingState());
};

/** The account stays marked as closed, which is what the investments then open on. */
export const finishOffboardingNavigateToMain = (): AppThunk => (dispatch) => {
  NavigationService.popTo(Routes.Dashboard);
  dispatch(resetOffboardingState());
  dispatch(setIsAccountOffboardSubmitted(true));
};

export const gotoPreviousStepOffboarding = (): AppThunk => (dispatch, getState) => {
  const { currentStep, stepHistory, isLoading } = getState().investments.offboarding;
  // The answer that is on its way leads on from this step.
  if (isLoading) return;
  const previous = stepHistory.at(-1);
  if (!previous || currentStep === InvestmentsOffboardingState.VALIDATION_FAILURE) {
    dispatch(quitOffboarding());
    return;
  }
  dispatch(popOffboardingStepHistory());
  dispatch(setOffboardingStep(previous));
};

const whileLoading =
  (work: AppThunk<Promise<void>>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().investments.offboarding.isLoading) return;
    dispatch(setOffboardingIsLoading(true));
    try {
      await dispatch(work);
    } finally {
      dispatch(setOffboardingIsLoading(false));
    }
  };

/** Fills the cache, too, from which the page of what is left takes its list. */
async function readIsReady(): Promise<boolean> {
  const { data } = await apolloClient.query({
    query: GetInvestmentOffboardingChecklistDocument,
    fetchPolicy: 'network-only',
  });
  return data?.investmentOffboardingChecklist.isReadyForOffboarding === true;
}

export const offboardingValidation = () =>
  whileLoading(async (dispatch) => {
    const isReady = await readIsReady();
    dispatch(setOffboardingNextState(isReady ? TransitionTypes.OK : TransitionTypes.VALIDATION_FAILURE));
  });

/** False when something has come into the account since it was checked. */
async function deleteAccount(): Promise<boolean> {
  try {
    await settleDeed(async () => {
      const { data } = await apolloClient.mutate({ mutation: DeleteInvestmentAccountDocument });
      if (!data) throw new Error('The bank did not say whether the account is closed.');
    });
    return true;
  } catch (error) {
    if (ErrorService.getErrorCode(error) === InvestmentGqlErrorCodes.accountNotEmpty) return false;
    throw error;
  }
}

/** Closing a closed account changes nothing, so the customer may confirm again after a lost answer. */
export const confirmOffboarding = () =>
  whileLoading(async (dispatch) => {
    if (!(await deleteAccount())) {
      await readIsReady();
      dispatch(setOffboardingNextState(TransitionTypes.VALIDATION_FAILURE));
      return;
    }
    dispatch(setIsAccountOffboardSubmitted(true));
    const customer = await dispatch(getInvestmentAccount());
    dispatch(setAccountStatus(customer?.investmentAccount?.status ?? null));
    dispatch(setOffboardingNextState(TransitionTypes.OK));

    for (const key of [
      AsyncStorageKeys.INVESTMENTS_POST_ONBOARD_HINT_CLOSED,
      AsyncStorageKeys.INVESTMENTS_LAST_REVIEWED_DOCUMENT_VERSION,
    ])
      void removeItem(key);
    invalidateCacheAndRefetchQueries(['getInvestmentOnboardingForm', 'investmentBalanceV2']);
  });
