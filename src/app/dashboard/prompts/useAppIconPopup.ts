import { useEffect } from 'react';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { setShouldShowAppIconOverlay } from '#/domain/customer/customerSlice';
import { RNAppIcons } from '#/platform/appIcons/RNAppIcons';
import { useLoginRecord } from '../splash/useLoginRecord';

const LOGINS_BEFORE = 10;

const hasFirstIcon = async () => (await RNAppIcons.isSupported()) && (await RNAppIcons.getAppIcon()) === 'Default';

const decide =
  (loginCount: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isDue = loginCount > LOGINS_BEFORE && (await hasFirstIcon());
    dispatch(setShouldShowAppIconOverlay(isDue));
  };

/** Tells somebody who uses the app often, and has kept its first icon, that there are others. */
export function useAppIconPopup() {
  const dispatch = useTypedDispatch();
  const { loginCount, isLoading } = useLoginRecord();
  const shouldShow = useTypedSelector((state) => state.customer.shouldShowAppIconOverlay);

  useEffect(() => {
    if (isLoading) return;
    dispatch(decide(loginCount)).catch((error: unknown) => {
      Logger.warn(error, {}, { squad: Squad.CUSTOMER, journey: Journey.SET_APP_ICON });
      dispatch(setShouldShowAppIconOverlay(false));
    });
  }, [isLoading, loginCount, dispatch]);

  return { shouldShowOverlay: shouldShow === true, isLoading: shouldShow === null };
}
