import { IAMService } from '#/auth/identity/IAMService';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import {
  resetRebindingOAuthData,
  setAuthRequestIdPrefix,
  setIsFullScreenLoading,
  setIsSessionExpiredVisible,
  setOAuthData,
} from '#/auth/rebinding/rebindingSlice';
import { deviceContextSelector } from '#/auth/session/deviceContextSelector';
import { waitForSafetySteps } from '#/auth/session/safetySteps';
import { config } from '#/core/config/config';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { TmxErrorCodes } from '#/core/deviceRisk/TmxErrorCodes';
import { AppError } from '#/core/errors/AppError';
import { Logger } from '#/core/log/Logger';
import type { AppDispatch, AppThunk } from '#/core/state/types';
import { uuid } from '#/platform/crypto/random';
import { RebindingAppErrorCodes } from '../RebindingAppErrors';

export const breadcrumb = (message: string, data?: Record<string, unknown>) =>
  Logger.addBreadcrumb({ category: 'REBINDING', message, data });

export const withFullScreenLoading =
  <Result>(step: AppThunk<Promise<Result>>): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    dispatch(setIsFullScreenLoading(true));
    try {
      return await dispatch(step);
    } finally {
      dispatch(setIsFullScreenLoading(false));
    }
  };

/** Error handlers for every step that continues a journey. */
export function onSessionExpired(dispatch: AppDispatch) {
  const showNotice = () => void dispatch(setIsSessionExpiredVisible(true));
  return {
    [OAuthErrorCodes.AuthenticationSessionExpired]: showNotice,
    [OAuthErrorCodes.VerificationSessionExpired]: showNotice,
  };
}

export function requireJourneyData<Data>(data: Data | null, debugMessage: string): Data {
  if (data === null) throw new AppError(OAuthErrorCodes.NoOAuthData, { debugMessage });
  return data;
}

type RebindingData = {
  idNumber: string;
  options: ReturnType<typeof deviceContextSelector> & { authRequestIdPrefix: string };
};

export const prepareAndValidateRebindingData = (): AppThunk<Promise<RebindingData>> => async (dispatch, getState) => {
  await dispatch(waitForSafetySteps());
  await dispatch(performTmxProfiling());
  dispatch(setAuthRequestIdPrefix(`${uuid()}-rebinding`));

  const device = deviceContextSelector(getState());
  const { idNumber, authRequestIdPrefix } = getState().rebinding;
  if (!device.tmxSessionId) throw new AppError(TmxErrorCodes.Generic, { debugMessage: 'No valid tmx session id' });
  if (!idNumber) {
    throw new AppError(RebindingAppErrorCodes.Generic, { debugMessage: 'No idNumber when preparing rebinding ' });
  }
  return { idNumber, options: { ...device, authRequestIdPrefix } };
};

/**
 * Every try of a first factor gets a journey of its own, since the last one may have moved on
 * without its reply arriving. The ForgeRock client sees to that by itself.
 */
export const prepareFirstFactor = (): AppThunk<Promise<RebindingData>> => async (dispatch) => {
  const data = await dispatch(prepareAndValidateRebindingData());
  dispatch(resetRebindingOAuthData());
  if (config.enableKeycloak) {
    dispatch(setOAuthData(await IAMService.onRebindingFetchFirstFactor(data.idNumber, data.options)));
  }
  return data;
};
