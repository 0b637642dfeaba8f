import { Journey, Logger, Squad } from '#/core/log/Logger';
import { keyValueStore } from '#/platform/storage/keyValueStore';
import type { AsyncStorageKeys } from './AsyncStorageKeys';

/** What a full phone refuses to store or to remove. It holds until the app closes, so that nobody is shut out. */
const unstored = new Map<AsyncStorageKeys, string | null>();

async function keep(key: AsyncStorageKeys, text: string | null): Promise<void> {
  const write = () => (text === null ? keyValueStore.remove(key) : keyValueStore.set(key, text));
  try {
    // A busy phone may refuse once, and what isn't noted of an order could be paid twice.
    await write().catch(write);
    unstored.delete(key);
  } catch (error) {
    unstored.set(key, text);
    Logger.warn(error, { key }, { squad: Squad.FEAS, journey: Journey.SHARED });
  }
}

/** The value as it was stored; null when there is none or it can no longer be read as JSON. */
export async function getItem<Value = unknown>(key: AsyncStorageKeys): Promise<Value | null> {
  const stored = unstored.has(key) ? unstored.get(key) : await keyValueStore.get(key);
  if (!stored) return null;
  try {
    return JSON.parse(stored);
  } catch {
    return null;
  }
}

/** For notes of orders: a busy phone may refuse to read once, and what isn't read then could be paid twice. */
export const getItemWithRetry = async <Value>(key: AsyncStorageKeys): Promise<Value | null> => {
  const read = () => getItem<Value>(key);
  return read().catch(read);
};

export const setItem = (key: AsyncStorageKeys, value: unknown): Promise<void> =>
  keep(key, JSON.stringify(value ?? null));

export const removeItem = (key: AsyncStorageKeys): Promise<void> => keep(key, null);

export function clearAsyncStorage(): Promise<void> {
  unstored.clear();
  return keyValueStore.clear();
}
