import { prepareAndSetPreregistrationToken } from '#/auth/session/prepareAndSetPreregistrationToken';
import { getTmxSessionIdByTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { TmxErrorCodes } from '#/core/deviceRisk/TmxErrorCodes';
import { AppError } from '#/core/errors/AppError';
import type { AppThunk } from '#/core/state/types';
import { setIsLoadingApi } from '#/domain/service/videoCall/videoCallSlice';

/** Before a login, a call's own requests travel with this token. */
export const fetchPreregistrationToken = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setIsLoadingApi(true));
  try {
    const tmxSessionId = await dispatch(getTmxSessionIdByTmxProfiling());
    if (!tmxSessionId) throw new AppError(TmxErrorCodes.Generic, { debugMessage: 'No valid tmx session id' });
    await dispatch(prepareAndSetPreregistrationToken(tmxSessionId));
  } finally {
    dispatch(setIsLoadingApi(false));
  }
};
