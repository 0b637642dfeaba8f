import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStore } from './types';

export const keyValueStore: KeyValueStore = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: (key) => AsyncStorage.removeItem(key),
  // `clear` fails on iOS while nothing has ever been stored.
  clear: async () => AsyncStorage.multiRemove(await AsyncStorage.getAllKeys()),
};
