import { createFastStore } from './fastStore';
import type { KeyValueStore } from './types';

const store = createFastStore('app');

export const keyValueStore: KeyValueStore = {
  get: async (key) => store.get(key),
  set: async (key, value) => store.set(key, value),
  remove: async (key) => store.remove(key),
  clear: async () => store.clear(),
};
