import { failIfSilent } from '#/core/device/unlessSilent';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { insist } from '#/platform/storage/insist';
import { keyValueStore } from '#/platform/storage/keyValueStore';
import type { AsyncStorageKeys } from './AsyncStorageKeys';

/** What a full phone refuses to store or to remove. It holds until the app closes, so that nobody is shut out. */
const unstored = new Map<AsyncStorageKeys, string | null>();

/** A storage that neither answers nor fails must hold up no login, logout or order. */
const ask = <Result>(call: () => Promise<Result>) => failIfSilent(insist(call), 5000);

async function keep(key: AsyncStorageKeys, text: string | null): Promise<void> {
  try {
    // Native storage answers a write with null, which is no reason to repeat it.
    await ask(async () => void (await (text === null ? keyValueStore.remove(key) : keyValueStore.set(key, text))));
    unstored.delete(key);
  } catch (error) {
    unstored.set(key, text);
    Logger.warn(error, { key }, { squad: Squad.FEAS, journey: Journey.SHARED });
  }
}

/** The value as it was stored; null when there is none or it can no longer be read as JSON. */
export async function getItem<Value = unknown>(key: AsyncStorageKeys): Promise<Value | null> {
  const stored = unstored.has(key) ? unstored.get(key) : await ask(() => keyValueStore.get(key));
  if (!stored) return null;
  try {
    return JSON.parse(stored);
  } catch {
    return null;
  }
}

export const setItem = (key: AsyncStorageKeys, value: unknown): Promise<void> =>
  keep(key, JSON.stringify(value ?? null));

export const removeItem = (key: AsyncStorageKeys): Promise<void> => keep(key, null);

export function clearAsyncStorage(): Promise<void> {
  unstored.clear();
  return ask(keyValueStore.clear);
}
