import { checkMaintenanceAppVersions } from '#/core/appVersion/checkMaintenanceAppVersions';
import { fetchAndCacheEntries } from '#/core/content/fetchAndCacheEntries';
import { Logger } from '#/core/log/Logger';
import { checkLastInitializeTime } from '#/core/state/appActions';
import type { AppThunk } from '#/core/state/types';

/** The check itself puts up the maintenance or update screen. It runs at most every two minutes. */
export const checkIsLoginBlockedByMaintenanceOrForceUpgrade =
  (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
    if (!dispatch(checkLastInitializeTime())) return false;
    Logger.addBreadcrumb({ category: 'LOGIN', message: 'Check if login is blocked by maintenance or force upgrade' });

    void dispatch(fetchAndCacheEntries());
    const { showForceUpdateScreen, showMaintenanceScreen } = await dispatch(checkMaintenanceAppVersions());
    return showForceUpdateScreen || (showMaintenanceScreen && !getState().app.maintenanceScreenProps.canContinueToApp);
  };
