import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { checkMaintenanceAppVersions } from '#/core/appVersion/checkMaintenanceAppVersions';
import { readThemeChoice } from '#/core/colourScheme/themeChoice';
import { config } from '#/core/config/config';
import { setTheme } from '#/core/state/appActions';
import { setInitialisationFailReason } from '#/core/state/appSlice';
import { InitialisationFailReasons } from '#/core/state/InitialisationFailReasons';
import type { AppThunk } from '#/core/state/types';
import { initScreenMirroringDetection } from './screenProtection';

export const continueToApp = (): AppThunk => (dispatch) => {
  dispatch(setInitialisationFailReason(null));
  dispatch(checkAuthRoutes());
};

export const initializeAppTheme = (): AppThunk => (dispatch) => {
  if (config.enableDynamicTheme) dispatch(setTheme('system'));
  void readThemeChoice().then((choice) => choice && dispatch(setTheme(choice)));
};

/** Also runs after a biometric or permission prompt, in the middle of a login, and must be harmless then. */
export const backToActiveState = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(initScreenMirroringDetection());
  const { initialisationFailReason, isAppIncompatible } = getState().app;
  const isUnderMaintenance = initialisationFailReason === InitialisationFailReasons.Maintenance;
  if (isUnderMaintenance || isAppIncompatible) {
    // The check itself takes the update notice away, once the bank no longer asks for the update.
    const { showMaintenanceScreen } = await dispatch(checkMaintenanceAppVersions());
    if (isUnderMaintenance && !showMaintenanceScreen) dispatch(continueToApp());
  }
  dispatch(initializeAppTheme());
};
