import { unlessSilent } from '#/core/device/unlessSilent';
import { setTmxSessionId } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { type ProfilingOptions, ThreatMetrixService } from '#/platform/deviceRisk/ThreatMetrixService';

const PATIENCE = 10_000;

/** The fresh session id, or the stored one when the run gave none in time. */
export const getTmxSessionIdByTmxProfiling =
  (options: ProfilingOptions = {}): AppThunk<Promise<string>> =>
  async (dispatch, getState) => {
    // Without an answer the order goes out all the same: the bank weighs the risk by what it has.
    const sessionId = await unlessSilent(ThreatMetrixService.checkAppSafety(options), PATIENCE);
    if (!sessionId) return getState().auth.tmxSessionId ?? '';
    dispatch(setTmxSessionId(sessionId));
    return sessionId;
  };

export const performTmxProfiling =
  (options: ProfilingOptions = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(getTmxSessionIdByTmxProfiling(options));
  };
