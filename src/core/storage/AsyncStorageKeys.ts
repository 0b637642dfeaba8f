/**
 * What survives a restart. A wipe clears all of it; tokens and secrets never belong here.
 * A feature adds its keys to this interface from the file that stores them.
 */
export interface StorageKeys {
  CUSTOMER_ID: true;
  WEB_SESSION_COUNT: true;
  USER_LOCALE: true;
  TOOLTIPS_SHOWN: true;
}

export type AsyncStorageKeys = keyof StorageKeys;

/** `AsyncStorageKeys.NICKNAME` is "NICKNAME", for exactly the keys that are declared. */
export const AsyncStorageKeys = new Proxy({}, { get: (_, key) => key }) as { readonly [Key in AsyncStorageKeys]: Key };
