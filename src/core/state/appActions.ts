/*
 * Holds the thunks for app state that need more than a plain setter: a clock, the system's colour
 * scheme, storage, the icon module or analytics. They gather or check a value first, and then
 * dispatch an action of appSlice. setTheme and setAppIcon share their names with slice actions,
 * and dispatching the slice's own ones skips the checks made here.
 */
import { Appearance } from 'react-native';
import { switchRouteTagging } from '#/core/analytics/switchRouteTagging';
import { Tagger } from '#/core/analytics/Tagger';
import { Theme } from '#/core/colourScheme/Theme';
import { alertCustomer } from '#/core/errors/alertCustomer';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { SwitchRoutes } from '#/core/navigation/routes';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem } from '#/core/storage/storage';
import { RNAppIcons } from '#/platform/appIcons/RNAppIcons';
import * as appSlice from './appSlice';
import { TooltipKey } from './TooltipKey';
import type { AppThunk } from './types';

/** In milliseconds. */
export const TIME_TO_RESEND_VERIFICATION_CODE = 90_000;

const ACCESS_CHECK_INTERVAL = 120_000;

export const showSnackbar =
  (snackbar: Omit<appSlice.SnackbarProps, 'isVisible'>): AppThunk =>
  (dispatch) => {
    // The setter replaces the whole object, so a button of the previous snackbar does not linger.
    dispatch(appSlice.setSnackbarProps({ ...snackbar, isVisible: true }));
  };

/** Whether the last maintenance and version check is old enough for another. */
export const checkLastInitializeTime = (): AppThunk<boolean> => (_dispatch, getState) => {
  // Only reads the time. The interval starts again when setLastAccessCheckTime is dispatched.
  const { lastAccessCheckTime } = getState().app;
  // Null means no check yet, so one is due. After a check, 119,999 ms gives false and 120,000 ms
  // gives true.
  return lastAccessCheckTime === null || Date.now() - lastAccessCheckTime.getTime() >= ACCESS_CHECK_INTERVAL;
};

export const setTheme =
  (theme: Theme | 'system'): AppThunk =>
  (dispatch, getState) => {
    // Read once per call, so a later change in the system's setting needs another dispatch.
    // Anything but 'dark', null included, counts as light.
    const systemTheme = Appearance.getColorScheme() === 'dark' ? Theme.dark : Theme.light;
    const chosen = theme === 'system' ? systemTheme : theme;
    // Object.hasOwn looks at the keys of Theme, so an unknown string at run time is dropped, and
    // so is the theme already in use.
    if (Object.hasOwn(Theme, chosen) && chosen !== getState().app.theme) dispatch(appSlice.setTheme(chosen));
  };

type AppIconChoice = { iconName: string; setInScreen?: string; shouldLogEvent?: boolean };

export const setAppIcon =
  ({ iconName, setInScreen, shouldLogEvent = true }: AppIconChoice): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Stands outside the try, so a failure here rejects to the caller without a log entry or an
    // alert.
    if (!(await RNAppIcons.isSupported())) return;
    try {
      await RNAppIcons.setAppIcon(iconName);
      // Comes after the await, so the state never names an icon that the platform refused.
      dispatch(appSlice.setAppIcon(iconName));
      // Silences the breadcrumb only. A failure is still logged and shown.
      if (!shouldLogEvent) return;
      Logger.addBreadcrumb({
        category: 'APP_ICON_CHANGE',
        message: `User set app icon ${iconName}${setInScreen ? ` in ${setInScreen}` : ''}`,
        data: setInScreen ? { iconName, setInScreen } : { iconName },
      });
    } catch (error) {
      const tag = { squad: Squad.CUSTOMER, journey: Journey.SET_APP_ICON };
      Logger.error(error, { debugMessage: 'Failed to set new app icon' }, tag);
      alertCustomer(error);
    }
  };

export const setCurrentSwitchRouteWithAnalytics =
  (switchRoute: SwitchRoutes): AppThunk =>
  (dispatch) => {
    dispatch(appSlice.setCurrentSwitchRoute(switchRoute));
    Tagger.track(switchRouteTagging, { stack: switchRoute });
  };

export const getAlreadyShownTooltips = (): AppThunk<Promise<void>> => async (dispatch) => {
  const stored = await getItem(AsyncStorageKeys.TOOLTIPS_SHOWN);
  // Starts from the known keys, so stored values outside TooltipKey fall away. If nothing usable
  // was stored the result is an empty list, which tells "loaded, none shown" from the initial
  // null.
  const shown = Object.values(TooltipKey).filter((key) => Array.isArray(stored) && stored.includes(key));
  dispatch(appSlice.setAlreadyShownTooltips(shown));
};
