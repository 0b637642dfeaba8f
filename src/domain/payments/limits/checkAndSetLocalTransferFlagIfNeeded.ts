import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    HAS_SET_LOCAL_TRANSFER_LIMIT: true;
  }
}

/** Whether the customer has ever chosen a limit. One of 0 may be a choice, which only this phone remembers. */
export async function checkAndSetLocalTransferFlagIfNeeded(dailyLimit: number): Promise<boolean> {
  const key = AsyncStorageKeys.HAS_SET_LOCAL_TRANSFER_LIMIT;
  if (dailyLimit <= 0) return (await getItem(key).catch(() => null)) === true;
  await setItem(key, true);
  return true;
}
