import { useEffect } from 'react';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { setReminderVisibility, setSeenInSession } from '#/domain/credit/remindersSlice';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    CREDIT_SHOW_LIMIT_UNCHANGED_REMINDER: true;
  }
}

export const ReminderKeys = {
  CREDIT_SHOW_LIMIT_UNCHANGED_REMINDER: AsyncStorageKeys.CREDIT_SHOW_LIMIT_UNCHANGED_REMINDER,
} as const;
type ReminderKeys = (typeof ReminderKeys)[keyof typeof ReminderKeys];

type Tally = { subject: string; count: number };

const SESSIONS = 3;

const countSession =
  (key: ReminderKeys, subject: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().reminders.seenInSession[key]) return;
    dispatch(setSeenInSession(key));
    const tally = await getItem<Tally>(key);
    const count = (tally?.subject === subject ? tally.count : 0) + 1;
    dispatch(setReminderVisibility(key, count <= SESSIONS));
    await setItem(key, { subject, count });
  };

const warn = (error: unknown) => Logger.warn(error, {}, { squad: Squad.LENDING, journey: Journey.SHARED });

/** Shows a reminder about `subject` in the first three sessions that come across it, or until it is dismissed. */
export function useCountReminder(key: ReminderKeys, subject: string | undefined) {
  const dispatch = useTypedDispatch();
  const isVisible = useTypedSelector(({ reminders }) => Boolean(subject && reminders.visibleReminders[key]));

  useEffect(() => {
    if (subject) dispatch(countSession(key, subject)).catch(warn);
  }, [key, subject, dispatch]);

  function dismiss() {
    dispatch(setReminderVisibility(key, false));
    void setItem(key, { subject, count: SESSIONS });
  }

  return { isVisible, dismiss };
}
