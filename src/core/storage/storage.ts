import { keyValueStore } from '#/platform/storage/keyValueStore';
import type { AsyncStorageKeys } from './AsyncStorageKeys';

/** The value as it was stored; null when there is none or it can no longer be read as JSON. */
export async function getItem<Value = unknown>(key: AsyncStorageKeys): Promise<Value | null> {
  const stored = await keyValueStore.get(key);
  if (stored === null) return null;
  try {
    return JSON.parse(stored);
  } catch {
    return null;
  }
}

export function setItem(key: AsyncStorageKeys, value: unknown): Promise<void> {
  return keyValueStore.set(key, JSON.stringify(value ?? null));
}

export function removeItem(key: AsyncStorageKeys): Promise<void> {
  return keyValueStore.remove(key);
}

export function clearAsyncStorage(): Promise<void> {
  return keyValueStore.clear();
}
