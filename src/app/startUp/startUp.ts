import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { initApolloGraphqlService } from '#/auth/session/initApolloGraphqlService';
import { holdSessionsUntil } from '#/auth/session/safetySteps';
import { initMoengage, startAnalytics } from '#/core/analytics/startAnalytics';
import { checkMaintenanceAppVersions } from '#/core/appVersion/checkMaintenanceAppVersions';
import { getDeviceIpAddress } from '#/core/appVersion/getDeviceIpAddress';
import { config } from '#/core/config/config';
import { fetchAndCacheEntries, initializeEntries } from '#/core/content/fetchAndCacheEntries';
import { untilInFront } from '#/core/device/untilInFront';
import { GQLNetworkError } from '#/core/errors/GQLError';
import { getFeatures } from '#/core/features/registry';
import { updateGlobalFeatureFlags } from '#/core/flags/updateGlobalFeatureFlags';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Logger } from '#/core/log/Logger';
import { navigationRef } from '#/core/navigation/NavigationService';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { getAlreadyShownTooltips } from '#/core/state/appActions';
import {
  setAdditionalDeviceInfo,
  setAppLocale,
  setInitialisationFailReason,
  setIpAddress,
  setIsAppInitialized,
  setIsSplashScreenVisible,
} from '#/core/state/appSlice';
import { InitialisationFailReasons } from '#/core/state/InitialisationFailReasons';
import type { AppDispatch, AppStore, AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem } from '#/core/storage/storage';
import { isSupportedLanguage, SupportedLanguages } from '#/core/texts/languages';
import { getDeviceFacts } from '#/platform/device/getDeviceFacts';
import { IS_IOS } from '#/platform/device/operatingSystem';
import { afterPaint } from '#/platform/frame/afterPaint';
import { KorvelSharedLibrary } from '#/platform/sharedLibrary/KorvelSharedLibrary';
import { initAntiMalwareScan } from './initAntiMalwareScan';
import { initializeAuth } from './initializeAuth';
import { logStartUpFailure } from './logStartUpFailure';
import { initializeAppTheme } from './resume';
import { initScreenMirroringDetection, ScreenProtectorService } from './screenProtection';

const START_UP_TIMEOUT = 20_000;

/** How much longer the first screen waits for what it is better with, but can do without. */
const GRACE_TIME = 1500;

/** How much longer a login waits for the flags and the phone's address. What comes later still counts. */
const LOGIN_GRACE_TIME = 8000;

/** Resolves with nothing when the time runs out first. */
function within<Result>(milliseconds: number, work: Promise<Result>): Promise<Result | undefined> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => resolve(undefined), milliseconds);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/** Runs a step whose failure must not keep the customer out. */
async function attempt(dispatch: AppDispatch, step: AppThunk<unknown> | Promise<AppThunk<unknown>>): Promise<void> {
  try {
    await dispatch(await step);
  } catch (error) {
    logStartUpFailure(error);
  }
}

function reasonFor(error: unknown): InitialisationFailReasons {
  if (!(error instanceof GQLNetworkError)) return InitialisationFailReasons.Generic;
  if (error.isTimeout) return InitialisationFailReasons.Timeout;
  // With a status the bank was reached, and the customer's connection is not to blame.
  return error.statusCode ? InitialisationFailReasons.Generic : InitialisationFailReasons.ConnectionError;
}

/** Until the customer has chosen a language, the app speaks the phone's. */
const initializeLocaleAndDevice = (): AppThunk<Promise<void>> => async (dispatch) => {
  const facts = getDeviceFacts();
  const stored = await getItem(AsyncStorageKeys.USER_LOCALE).catch(() => null);
  const phoneLanguage = facts.deviceLocalization.startsWith('zh') ? SupportedLanguages.ZhHant : SupportedLanguages.En;
  const locale = isSupportedLanguage(stored) ? stored : phoneLanguage;

  dispatch(setAppLocale(locale));
  dispatch(setAdditionalDeviceInfo({ ...facts, appVersion: config.appVersion, locale }));
  KorvelSharedLibrary.setLocale(locale);
};

async function preloadFirstStack(): Promise<void> {
  const customerId = await getItem(AsyncStorageKeys.CUSTOMER_ID);
  if (!customerId) return preloadScreens(SwitchRoutes.Welcome);
  await preloadScreens(SwitchRoutes.LoginStack, Routes.LoginScreen, Routes.PreLoginMarketingScreen);
}

const readIpAddress = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setIpAddress(await getDeviceIpAddress()));
};

/** Resolves with whether the maintenance screen is due. */
const prepareFirstScreen = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  await dispatch(initializeLocaleAndDevice());
  dispatch(initializeAppTheme());

  // None of these needs another, so they all set out together. The authenticator has the longest way.
  const auth = dispatch(initializeAuth());
  const hasCachedStrings = dispatch(initializeEntries());
  const access = dispatch(checkMaintenanceAppVersions());
  const flags = dispatch(updateGlobalFeatureFlags(apolloClient));
  const renewStrings = () => dispatch(fetchAndCacheEntries());
  const firstStrings = hasCachedStrings ? undefined : renewStrings();
  const firstStack = preloadFirstStack();
  const features = getFeatures().map(({ onStartUp }) => {
    const stepAfterAuth = onStartUp && Promise.all([onStartUp(), auth]).then(([step]) => step);
    return stepAfterAuth && attempt(dispatch, stepAfterAuth);
  });

  const [{ showMaintenanceScreen }] = await Promise.all([access, auth, firstStack]);
  await within(GRACE_TIME, Promise.all([flags, firstStrings, ...features]));

  // The first screen waits for none of the rest. Capture is blocked at once, until the flags say otherwise.
  void attempt(dispatch, initScreenMirroringDetection());
  if (!getState().app.isAdjustInitialized) void attempt(dispatch, startAnalytics());
  void attempt(dispatch, ScreenProtectorService.initScreenProtector());
  void flags.then(() => [initMoengage(), initScreenMirroringDetection()].map((step) => attempt(dispatch, step)));
  const painted = afterPaint();
  void painted.then(() => attempt(dispatch, getAlreadyShownTooltips()));
  const ipAddress = painted.then(() => attempt(dispatch, readIpAddress()));
  // The strings say which apps are harmless, so the scan gives their renewal a chance.
  const strings = firstStrings ?? within(GRACE_TIME, painted.then(renewStrings));
  const scan = strings.then(() => attempt(dispatch, initAntiMalwareScan()));
  const answers = within(LOGIN_GRACE_TIME, Promise.all([flags, ipAddress]));
  holdSessionsUntil(Promise.all([answers, scan]), initAntiMalwareScan());
  return showMaintenanceScreen;
};

/** Brings the app to its first screen, or to the page that says why not. Never fails, and may be run again. */
export const startUp = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const isUnderMaintenance = await within(START_UP_TIMEOUT, dispatch(prepareFirstScreen()));
    if (isUnderMaintenance === undefined) {
      logStartUpFailure('Start-up did not finish in time');
      dispatch(setInitialisationFailReason(InitialisationFailReasons.Timeout));
    } else {
      dispatch(checkAuthRoutes());
      dispatch(setInitialisationFailReason(isUnderMaintenance ? InitialisationFailReasons.Maintenance : null));
      dispatch(setIsAppInitialized(true));
    }
  } catch (error) {
    logStartUpFailure(error);
    dispatch(setInitialisationFailReason(reasonFor(error)));
  }
  dispatch(setIsSplashScreenVisible(false));
};

/** A phone without a customer has nothing to guard, so its welcome screen does not wait for the bank. */
const greetNewPhone = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (await getItem(AsyncStorageKeys.CUSTOMER_ID)) return;
  await Promise.all([dispatch(initializeLocaleAndDevice()), preloadScreens(SwitchRoutes.Welcome)]);
  dispatch(initializeEntries());
  dispatch(setIsSplashScreenVisible(false));
  await within(GRACE_TIME, new Promise((resolve) => navigationRef.addListener('ready', resolve)));
  await afterPaint();
};

/** Runs once, when the process starts. */
export async function launch(store: AppStore): Promise<void> {
  Logger.init();
  // iOS also starts the app by itself, even before the phone is first unlocked. To a locked keychain all keys look lost.
  if (IS_IOS) await untilInFront();
  await attempt(store.dispatch, greetNewPhone());
  initApolloGraphqlService(store);
  await store.dispatch(startUp());
}
