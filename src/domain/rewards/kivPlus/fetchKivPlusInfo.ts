import { apolloClient } from '#/core/graphql/apolloClient';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { setEnableKivPlusDarkMode } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { KivPlusInfoDocument } from './kivPlus.generated';
import { setHasError, setIsLoading, setKivPlusInfo } from './kivPlusSlice';
import { hasChosenDarkLook } from './kivPlusTheme';

/** Never rejects. The dark look belongs to members, so it comes and goes with the plan. */
export const fetchKivPlusInfo = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { logoutCount } = getState().auth;
  const isStale = () => getState().auth.logoutCount !== logoutCount;

  dispatch(setIsLoading(true));
  try {
    const [{ data }, isDark] = await Promise.all([
      apolloClient.query({ query: KivPlusInfoDocument, fetchPolicy: 'network-only', errorPolicy: 'none' }),
      dispatch(hasChosenDarkLook()),
    ]);
    if (isStale()) return;
    const plan = data?.kivPlusInfo;
    dispatch(
      setKivPlusInfo(
        plan?.planType,
        plan?.expectedEndedAt,
        plan?.awardOrigin,
        plan?.previousPlanType,
        plan?.metalCardApplicationDate,
      ),
    );
    dispatch(setHasError(false));
    dispatch(setEnableKivPlusDarkMode(isDark && getState().kivPlus.hasKivPlus));
  } catch (error) {
    if (isStale()) return;
    dispatch(setHasError(true));
    Logger.warn(error, {}, { squad: Squad.FEAS, journey: Journey.SHARED });
  }
  dispatch(setIsLoading(false));
};

/** Keeps the login waiting only for those whose home screen would otherwise change its look before their eyes. */
export const loadKivPlusInfoAtLogin = (): AppThunk<Promise<void>> => async (dispatch) => {
  const loading = dispatch(fetchKivPlusInfo());
  if (await dispatch(hasChosenDarkLook())) await loading;
};
