/** The one table of a browser database, opened on first use. Each call is a transaction, and a change ends when it is stored. */
export function indexedTable(databaseName: string, tableName: string) {
  let database: Promise<IDBDatabase> | undefined;

  const open = () =>
    new Promise<IDBDatabase>((resolve, reject) => {
      const request = indexedDB.open(databaseName, 1);
      request.onupgradeneeded = () => request.result.createObjectStore(tableName);
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });

  async function begin(mode: IDBTransactionMode) {
    database ??= open();
    return (await database).transaction(tableName, mode);
  }

  return async <Result>(mode: IDBTransactionMode, act: (table: IDBObjectStore) => IDBRequest<Result>) => {
    // The browser itself closes it when site data is cleared, and some do in the background, not always with an event.
    const transaction = await begin(mode).catch(() => {
      database = undefined;
      return begin(mode);
    });
    const request = act(transaction.objectStore(tableName));
    return new Promise<Result>((resolve, reject) => {
      const end = () => resolve(request.result);
      if (mode === 'readonly') request.onsuccess = end;
      else transaction.oncomplete = end;
      transaction.onabort = () => reject(transaction.error);
    });
  };
}
