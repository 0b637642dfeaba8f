import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    USER_VIEW_DISCOVER_DATE: true;
  }
}

/** Remembers when the customer last looked at Discover. */
export const setViewDate = (date = new Date()): Promise<void> =>
  setItem(AsyncStorageKeys.USER_VIEW_DISCOVER_DATE, date.toISOString());
