import dayjs from 'dayjs';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { hasScreenLock } from '#/platform/device/hasScreenLock';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    LAST_SET_PASSCODE_REMINDER_TIMESTAMP: true;
  }
}

const DAYS_BETWEEN_REMINDERS = 3;

export const putOffPasscodeReminder = () =>
  setItem(AsyncStorageKeys.LAST_SET_PASSCODE_REMINDER_TIMESTAMP, dayjs().unix());

/** Due on a phone without a screen lock, unless the customer has put it off lately. */
export async function shouldShowSetPasscodeReminder(): Promise<boolean> {
  if (await hasScreenLock()) return false;
  const putOffAt = await getItem<number>(AsyncStorageKeys.LAST_SET_PASSCODE_REMINDER_TIMESTAMP);
  return putOffAt === null || dayjs().diff(dayjs.unix(putOffAt), 'day') >= DAYS_BETWEEN_REMINDERS;
}
