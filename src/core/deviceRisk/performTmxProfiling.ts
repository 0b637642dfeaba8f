import { setTmxSessionId } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { type ProfilingOptions, ThreatMetrixService } from '#/platform/deviceRisk/ThreatMetrixService';

/** The fresh session id, or the stored one when the run gave none. */
export const getTmxSessionIdByTmxProfiling =
  (options: ProfilingOptions = {}): AppThunk<Promise<string>> =>
  async (dispatch, getState) => {
    const sessionId = await ThreatMetrixService.checkAppSafety(options);
    if (!sessionId) return getState().auth.tmxSessionId ?? '';
    dispatch(setTmxSessionId(sessionId));
    return sessionId;
  };

export const performTmxProfiling =
  (options: ProfilingOptions = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(getTmxSessionIdByTmxProfiling(options));
  };
