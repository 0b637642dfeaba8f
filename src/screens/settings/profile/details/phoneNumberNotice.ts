/*
 * Decides whether the notice about a changed phone number is shown, and formats the time of that
 * change. The date lives in the app state, with a copy in storage that is read once when the hook
 * mounts. A restored date enters the state, which runs the check in the second effect again.
 */
import { useEffect, useState } from 'react';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { setPhoneNumberUpdatedDate } from '#/core/state/appSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, removeItem } from '#/core/storage/storage';

/**
 * Two hours in milliseconds, 7,200,000. A change at 10:00 is recent until just before 12:00; at
 * 12:00 sharp the strict comparison already fails.
 */
const NOTICE_TIME = 2 * 60 * 60 * 1000;

/** False also for a text that is no date. */
const isRecent = (date: string) => Date.now() < new Date(date).getTime() + NOTICE_TIME;

/** Brings the notice back after a restart. */
export const checkPhoneNumberUpdatedDate = (): AppThunk<Promise<void>> => async (dispatch) => {
  const stored = await getItem<string>(AsyncStorageKeys.PHONE_NUMBER_UPDATED_DATE);
  if (!stored) return;
  // An unreadable date fails `isRecent` and is removed, so `toISOString`, which throws on an
  // invalid date, is not reached with one.
  if (isRecent(stored)) dispatch(setPhoneNumberUpdatedDate(new Date(stored).toISOString()));
  else await removeItem(AsyncStorageKeys.PHONE_NUMBER_UPDATED_DATE);
};

export const checkIfShowPhoneNumberUpdatedToolbox =
  (updatedDate: string | null): AppThunk<boolean> =>
  (dispatch) => {
    if (!updatedDate) return false;
    if (isRecent(updatedDate)) return true;
    // An expired date is cleared from the state, so later checks stop at the null test above.
    dispatch(setPhoneNumberUpdatedDate(null));
    return false;
  };

/** The time of a recent change of the phone number, as the customer reads it. */
export function useRecentPhoneNumberChange(): string | undefined {
  const dispatch = useTypedDispatch();
  const dates = useDayjsi18n();
  const updatedDate = useTypedSelector((state) => state.app.phoneNumberUpdatedDate);
  const [isShown, setIsShown] = useState(false);

  useEffectOnce(() => dispatch(checkPhoneNumberUpdatedDate()).catch(() => {}));
  // The thunk returns its answer synchronously, so it can go straight into the local state.
  useEffect(() => setIsShown(dispatch(checkIfShowPhoneNumberUpdatedToolbox(updatedDate))), [dispatch, updatedDate]);

  return isShown && updatedDate ? dates.getLocalisedFormat('timeDayMonth', updatedDate) : undefined;
}
