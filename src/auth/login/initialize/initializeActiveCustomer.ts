import { runFeatureHooks } from '#/auth/session/featureHooks';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { getAlreadyShownTooltips } from '#/core/state/appActions';
import { setShowOnboardingSuccessScreen } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem } from '#/core/storage/storage';
import { setMainAccountCreated } from '#/domain/accounts/depositsSlice';
import { loadDepositPreferences } from '#/domain/accounts/storedPreferences';
import { GetCreditAccountMetadataDocument } from '#/domain/credit/credit.generated';
import {
  adjustLocaleAndPushNotificationPreference,
  checkIfLocaleOrPushNotificationChanged,
} from '#/domain/customer/pushPreferences';
import { parseCurrentOffboarding, setCurrentOffboarding } from '#/domain/offboarding/offboardingSlice';
import { loadBioLoginMethod } from '../biometrics';
import { followApplication } from './applicationEvents';
import { type ActiveCustomer, loadActiveCustomer, type requestActiveCustomer } from './loadActiveCustomer';
import { checkIfLoanOnboardingAndCreditPending, isLoanOnboardingSelector } from './loanOnboarding';

const logFailure = (debugMessage: string, squad: Squad) => (error: unknown) =>
  Logger.error(error, { debugMessage }, { squad, journey: Journey.LOGIN });

/** A storage that fails costs the customer's choices on this phone, never the login. */
const loadInitDataFromAsyncStorage = (): AppThunk<Promise<unknown>> => (dispatch) =>
  Promise.all([
    dispatch(loadDepositPreferences()),
    dispatch(loadBioLoginMethod()),
    dispatch(getAlreadyShownTooltips()),
  ]).catch(logFailure('The choices on this phone could not be read during login', Squad.CUSTOMER));

function warmUpCreditMetadataCache() {
  apolloClient
    .query({ query: GetCreditAccountMetadataDocument })
    .catch(logFailure('GetCreditAccountMetadataDocument failed during login', Squad.LENDING));
}

export const checkShowOnboardingSuccessScreen = (): AppThunk<Promise<void>> => async (dispatch) => {
  const isDue = await getItem(AsyncStorageKeys.SHOW_ONBOARDING_SUCCESS_SCREEN).catch(() => null);
  dispatch(setShowOnboardingSuccessScreen(isDue === true));
};

/** Tells the bank this phone's language and push token. The push switch is left to the home's prompt, which asks first. */
const syncPreferences =
  ({ preferences, pushNotification }: ActiveCustomer): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const hasChanged = await dispatch(
      checkIfLocaleOrPushNotificationChanged({
        localeFromBE: preferences.locale,
        pushEnabledFromBE: preferences.pushEnabled,
        pushNotificationChannelFromBE: pushNotification?.channel,
        pushNotificationTokenFromBE: pushNotification?.token,
      }),
    );
    if (hasChanged) await dispatch(adjustLocaleAndPushNotificationPreference({ skipUpdatePushEnabled: true }));
  };

export const initializeActiveCustomer =
  (request: ReturnType<typeof requestActiveCustomer>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The answer is used as soon as it is there: a logout in between would go unnoticed.
    const [customer] = await Promise.all([
      dispatch(loadActiveCustomer(request)),
      dispatch(loadInitDataFromAsyncStorage()),
    ]);
    dispatch(syncPreferences(customer)).catch(
      logFailure('Failed to update the preferences during login', Squad.CUSTOMER),
    );

    const offboarding = parseCurrentOffboarding(customer.offboardings);
    if (offboarding) dispatch(setCurrentOffboarding(offboarding));

    // Unknown while the accounts can’t be read, and nearly everybody has one.
    if (customer.mainAccount !== null) {
      dispatch(setMainAccountCreated(true));
      await dispatch(checkShowOnboardingSuccessScreen());
    } else {
      await dispatch(followApplication('subscribeToPostOnboardingEvents'));
    }

    await Promise.all([
      isLoanOnboardingSelector(getState()) &&
        dispatch(checkIfLoanOnboardingAndCreditPending()).catch(
          logFailure('The credit application could not be read during login', Squad.LENDING),
        ),
      dispatch(runFeatureHooks('onLogin')),
    ]);
    // No login waits for this, so it comes after all that the first screen waits for.
    warmUpCreditMetadataCache();
  };
