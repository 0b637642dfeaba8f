import { isGlobalFeatureFlagEnabled } from '#/core/flags/isGlobalFeatureFlagEnabled';
import { IdDocumentType } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { SwitchRoutes } from '#/core/navigation/routes';
import type { AppThunk, RootState } from '#/core/state/types';
import { setIsInConfirmation, setSignupHistory, setSignupState } from '#/domain/investments/signupState';
import {
  InvestmentsSignupState,
  investmentsSignupOrder,
  LAST_PAGE_ID_TO_SAVE,
  TransitionTypes,
} from '#/domain/investments/signupSteps';

const { LOADING_CUSTOMER_DATA, CHINESE_MAINLAND_DECLARATION, CONFIRMATION } = InvestmentsSignupState;

/** The application is filled in while the bank account is still being opened. */
export const isInWaitingMode = (state: RootState): boolean => {
  const { auth, app } = state;
  const isWaiting =
    auth.showMcvOnboardWaitingScreen || app.currentSwitchRoute === SwitchRoutes.OnboardingUnderReviewScreen;
  return isWaiting && isGlobalFeatureFlagEnabled(state, 'mcv_onboarding_invest');
};

/** Of an applicant, only the application says which card they hold. */
const holdsMainlandCard = (state: RootState): boolean =>
  state.customer.isCnidHolder || state.onboarding.idDocumentType === IdDocumentType.Cnid;

/** Only holders of a mainland identity card declare that they have no Hong Kong one. */
const isAsked = (state: RootState) => (page: InvestmentsSignupState) =>
  page !== CHINESE_MAINLAND_DECLARATION || holdsMainlandCard(state);

const orderOf = (state: RootState) =>
  investmentsSignupOrder
    .filter(isAsked(state))
    .filter((page) => page !== LOADING_CUSTOMER_DATA || isInWaitingMode(state));

/** The page after the current one. The last page is followed by itself. */
export const getNextPageId = (): AppThunk<InvestmentsSignupState | null> => (_, getState) => {
  const current = getState().investments.signup.currentState;
  if (!current) return null;
  // Once the account is there, the page that waited for it leads on all the same.
  if (current === LOADING_CUSTOMER_DATA) return CONFIRMATION;
  const order = orderOf(getState());
  return order[order.indexOf(current) + 1] ?? current;
};

export const resumeOnboarding =
  (pageId: string | null): AppThunk =>
  (dispatch, getState) => {
    const asked = investmentsSignupOrder.filter(isAsked(getState()));
    const saved = asked.find((page) => page === pageId);
    if (!saved) {
      Logger.info(
        'Invalid Investment Onboarding Page ID',
        { pageId },
        { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_APPLICATION },
      );
    }
    const target = saved ?? InvestmentsSignupState.INVESTMENT_BACKGROUND;
    const earlier = asked.slice(0, asked.indexOf(target)).filter((page) => page !== LOADING_CUSTOMER_DATA);
    dispatch(setSignupHistory(earlier));
    dispatch(setSignupState(target));
  };

const moveTo =
  (next: InvestmentsSignupState): AppThunk =>
  (dispatch, getState) => {
    const { currentState, stateHistory, isInConfirmation } = getState().investments.signup;
    if (!currentState || currentState === next) return;
    // An edit keeps the history of the confirmation that it was opened from, and nobody goes back to a page that waits.
    if (!isInConfirmation && currentState !== LOADING_CUSTOMER_DATA)
      dispatch(setSignupHistory([...stateHistory, currentState]));
    if (next === CONFIRMATION) dispatch(setIsInConfirmation(false));
    dispatch(setSignupState(next));
  };

export const continueToNextStateWithoutSideEffects = (): AppThunk => (dispatch) => {
  const next = dispatch(getNextPageId());
  if (next) dispatch(moveTo(next));
};

const TRANSITIONS: Record<TransitionTypes, InvestmentsSignupState> = {
  [TransitionTypes.LOADING_CUSTOMER_DATA]: LOADING_CUSTOMER_DATA,
};

export const setNextState =
  (transition: TransitionTypes): AppThunk =>
  (dispatch) =>
    dispatch(moveTo(TRANSITIONS[transition]));

/** Opens a page out of the confirmation, to which it leads back. */
export const editFromConfirmation =
  (page: InvestmentsSignupState): AppThunk =>
  (dispatch) => {
    dispatch(setIsInConfirmation(true));
    dispatch(setSignupState(page));
  };

export const returnToConfirmation = (): AppThunk => (dispatch) => {
  dispatch(setIsInConfirmation(false));
  dispatch(setSignupState(CONFIRMATION));
};

/** False when there is nothing to go back to. */
export const gotoPreviousPage = (): AppThunk<boolean> => (dispatch, getState) => {
  const { isInConfirmation, stateHistory } = getState().investments.signup;
  if (isInConfirmation) {
    dispatch(returnToConfirmation());
    return true;
  }
  const previous = stateHistory.at(-1);
  if (!previous) return false;
  dispatch(setSignupHistory(stateHistory.slice(0, -1)));
  dispatch(setSignupState(previous));
  return true;
};

/** Where the customer resumes, should they leave after the page that is being saved. */
export const getPageIdToSave = (): AppThunk<InvestmentsSignupState | null> => (dispatch, getState) =>
  getState().investments.signup.isInConfirmation ? LAST_PAGE_ID_TO_SAVE : dispatch(getNextPageId());
