/*
 * Takes a customer from the news of their main account to a fully loaded app. The account event
 * leads to accountCreated, which waits for the settling time and then calls finishPostOnboarding;
 * that one loads the success screen, catches up on the work of a login and checks the routes. A
 * card event only fetches the numbers again. Two flags in the store keep either stage from running
 * twice, and the logout count tells work begun in an earlier login to stop.
 */
import { loadBioLoginMethod } from '#/auth/login/biometrics';
import { loadActiveCustomer } from '#/auth/login/initialize/loadActiveCustomer';
import { timeoutPromise } from '#/auth/login/timeoutPromise';
import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { runFeatureHooks } from '#/auth/session/featureHooks';
import type { ServerEventHandlers } from '#/core/events/ServerEvent';
import { Event } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { getAlreadyShownTooltips } from '#/core/state/appActions';
import {
  setShowOnboardingSuccessScreen,
  subscribeNotifications,
  unsubscribeNotifications,
} from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { setMainAccountCreated } from '#/domain/accounts/depositsSlice';
import { loadDepositPreferences } from '#/domain/accounts/storedPreferences';
import { setIsPreparingNewAccount, setWasFinishPostOnboardingCalled } from '#/domain/onboarding/onboardingSlice';
import { fetchAccountAndCardNumber } from './fetchAccountAndCardNumber';

/** The bank's other systems learn of a new account a little later than the app does. */
const ACCOUNT_SETTLING_TIME = 15_000;
const RETRY_WAIT = 5_000;

const LOG_TAG = { squad: Squad.CUSTOMER, journey: Journey.POST_ONBOARDING };

/**
 * The arrow function puts off reading accountCreated, a const defined further down, until an event
 * arrives.
 */
const accountsCreatedHandler = () => accountCreated();
/**
 * Without the wrapper the event itself would be passed on as isShown.
 */
const cardCreatedHandler = () => fetchAccountAndCardNumber();

/**
 * Subscribing and unsubscribing share this one object, so both refer to the same handler
 * functions.
 */
const postOnboardingEvents: ServerEventHandlers = {
  [Event.DepositMainAccountCreatedEvent]: [accountsCreatedHandler],
  [Event.PhysicalCardCreatedEvent]: [cardCreatedHandler],
};

export const subscribeToPostOnboardingEvents = (): AppThunk => (dispatch) => {
  dispatch(subscribeNotifications(postOnboardingEvents));
};

const unsubscribePostOnboardingEvents = (): AppThunk => (dispatch) => {
  dispatch(unsubscribeNotifications(postOnboardingEvents));
};

export const accountCreated = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // The flag is set below before anything is awaited, so a second report of the account ends here.
  if (getState().deposits.mainAccountCreated) return;
  Logger.info('Customer debit main account created', {}, LOG_TAG);
  dispatch(setIsPreparingNewAccount(true));
  dispatch(setMainAccountCreated(true));

  // Noted before the wait: if it is 2 here and 3 afterwards, the customer has logged out in
  // between and the rest is skipped.
  const { logoutCount } = getState().auth;
  await timeoutPromise(ACCOUNT_SETTLING_TIME);
  if (getState().auth.logoutCount === logoutCount) await dispatch(finishPostOnboarding());
};

/**
 * The order matters: the success screen is switched on only after the numbers are loaded and the
 * mark is in storage, and a failure in either leaves it off.
 */
const loadSuccessScreen = (): AppThunk<Promise<void>> => async (dispatch) => {
  await dispatch(fetchAccountAndCardNumber());
  await setItem(AsyncStorageKeys.SHOW_ONBOARDING_SUCCESS_SCREEN, true);
  dispatch(setShowOnboardingSuccessScreen(true));
};

/** What a login would have done, had the customer had an account by then. */
const initializeActiveCustomer = (): AppThunk<Promise<void>> => async (dispatch) => {
  // These run one after another, and a failure skips the rest and sends the caller into its next
  // round.
  await dispatch(loadActiveCustomer());
  await dispatch(loadBioLoginMethod());
  await dispatch(loadDepositPreferences());
  await dispatch(runFeatureHooks('onLogin'));
};

const finishPostOnboarding = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Checked and set without an await in between, so a second call cannot start a loop beside the
  // first.
  if (getState().onboarding.wasFinishPostOnboardingAlreadyCalled) return;
  Logger.info('Customer finished onboarding', {}, LOG_TAG);
  dispatch(setWasFinishPostOnboardingCalled(true));
  // The loop fetches the numbers itself, so a card event is no longer needed from here on.
  dispatch(unsubscribePostOnboardingEvents());

  // Nothing else would try again, so this does, for as long as the login lasts.
  const { logoutCount } = getState().auth;
  while (getState().auth.logoutCount === logoutCount) {
    // A failure at any step repeats the whole round, the success screen included, so each step has
    // to bear being run again.
    try {
      await dispatch(loadSuccessScreen());
      await dispatch(initializeActiveCustomer());
      await dispatch(getAlreadyShownTooltips());
      // Lowered only when everything is loaded, and before the routes are checked.
      dispatch(setIsPreparingNewAccount(false));
      return dispatch(checkAuthRoutes());
    } catch (error) {
      Logger.warn(error, { debugMessage: 'Failed to finish onboarding' }, LOG_TAG);
      await timeoutPromise(RETRY_WAIT);
    }
  }
};
