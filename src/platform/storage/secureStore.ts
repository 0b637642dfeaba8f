import { deleteItemAsync, getItemAsync, setItemAsync, WHEN_UNLOCKED_THIS_DEVICE_ONLY } from 'expo-secure-store';
import type { TextStore } from './types';

const options = { keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/** The keychain or key store. Keys are made of letters, digits, ".", "-" and "_". */
export const secureStore: TextStore = {
  get: (key) => getItemAsync(key, options),
  set: (key, value) => setItemAsync(key, value, options),
  remove: (key) => deleteItemAsync(key, options),
};
