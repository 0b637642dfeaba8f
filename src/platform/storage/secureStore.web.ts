import type { TextStore } from './types';

/** A value encrypted under a key of its own, which the browser uses for us but never hands out. */
interface Sealed {
  key: CryptoKey;
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const TABLE = 'secrets';
let database: Promise<IDBDatabase> | undefined;

function openDatabase() {
  return new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('kiv.secure', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(TABLE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => {
      database = undefined;
      reject(request.error);
    };
  });
}

async function transact<Result>(mode: IDBTransactionMode, act: (table: IDBObjectStore) => IDBRequest<Result>) {
  database ??= openDatabase();
  const transaction = (await database).transaction(TABLE, mode);
  const request = act(transaction.objectStore(TABLE));
  return new Promise<Result>((resolve, reject) => {
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  });
}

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
