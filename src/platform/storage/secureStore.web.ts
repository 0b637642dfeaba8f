import { indexedTable } from './browser/indexedTable';
import type { TextStore } from './types';

/** A value encrypted under a key of its own, which the browser uses for us but never hands out. */
interface Sealed {
  key: CryptoKey;
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const transact = indexedTable('kiv.secure', 'secrets');

export const secureStore: TextStore = {
  async get(name) {
    const sealed = await transact<Sealed | undefined>('readonly', (table) => table.get(name));
    if (!sealed) return null;
    return new TextDecoder().decode(
      await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, sealed.key, sealed.data),
    );
  },
  async set(name, value) {
    const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(value));
    await transact('readwrite', (table) => table.put({ key, iv, data } satisfies Sealed, name));
  },
  async remove(name) {
    await transact('readwrite', (table) => table.delete(name));
  },
};
