import { config } from '#/core/config/config';
import { contentfulGraphqlClient } from '#/core/content/contentfulGraphqlClient';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import {
  setInitialisationFailReason,
  setIsAppIncompatible,
  setLastAccessCheckTime,
  setMaintenanceScreenProps,
} from '#/core/state/appSlice';
import { InitialisationFailReasons } from '#/core/state/InitialisationFailReasons';
import type { AppThunk } from '#/core/state/types';
import { GetMaintenanceAndAppVersionsDocument } from './appVersion.generated';
import { facadeMaintenanceAndAppVersionsResult } from './facadeMaintenanceAndAppVersionsResult';
import { checkAppVersionCompatible, showMaintenanceScreenCheck } from './versionRules';

type AccessCheck = { showForceUpdateScreen: boolean; showMaintenanceScreen: boolean };

/**
 * Asks whether this version may be used now. What bars the way goes into the app slice, from which the
 * root shows its screen, so the bar holds whether or not the next caller asks again.
 */
export const checkMaintenanceAppVersions = (): AppThunk<Promise<AccessCheck>> => async (dispatch, getState) => {
  const { data } = await contentfulGraphqlClient.query({
    query: GetMaintenanceAndAppVersionsDocument,
    variables: { locale: getState().app.locale },
    fetchPolicy: 'network-only',
  });
  const entry = facadeMaintenanceAndAppVersionsResult(data);
  if (!entry) {
    throw new AppError(FrontendErrorCodes.MissingRequiredData, { debugMessage: 'No usable maintenance entry' });
  }

  const { appVersionInfo, maintenance } = entry;
  const { title, description, canContinueToApp } = maintenance;
  const showMaintenanceScreen = showMaintenanceScreenCheck({ ...maintenance, appVersion: config.appVersion });
  const showForceUpdateScreen = !checkAppVersionCompatible({
    min: appVersionInfo.minimumVersion,
    latest: appVersionInfo.latestVersion,
  });

  dispatch(setMaintenanceScreenProps({ title, description, canContinueToApp }));
  dispatch(setIsAppIncompatible(showForceUpdateScreen));
  dispatch(setLastAccessCheckTime(new Date()));
  // A start that has failed has to be run again first, and then finds the maintenance by itself.
  if (showMaintenanceScreen && !canContinueToApp && !getState().app.initialisationFailReason) {
    dispatch(setInitialisationFailReason(InitialisationFailReasons.Maintenance));
  }
  return { showForceUpdateScreen, showMaintenanceScreen };
};
