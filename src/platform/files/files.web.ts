import { indexedTable } from '../storage/browser/indexedTable';
import type { Files } from './types';

const DOCUMENTS = '/documents';

type Kept = { path: string; bytes: ArrayBuffer; type: string };

/** In the browser files live in memory. Documents also have a copy that outlasts the page. */
const stored = new Map<string, { blob: Blob; url: string }>();
const transact = indexedTable('kiv.files', 'documents');
let restored: Promise<void> | undefined;

const isAt = (path: string, key: string) => key === path || key.startsWith(`${path}/`);
const pathsAt = (path: string) => [...stored.keys()].filter((key) => isAt(path, key));
const isKept = (path: string) => typeof indexedDB !== 'undefined' && isAt(DOCUMENTS, path);

function read(path: string) {
  const file = stored.get(path);
  if (!file) throw new Error(`There is no file at ${path}`);
  return file;
}

const hold = (path: string, blob: Blob) => stored.set(path, { blob, url: URL.createObjectURL(blob) });

async function restore() {
  const documents = await transact<Kept[]>('readonly', (table) => table.getAll());
  for (const { path, bytes, type } of documents) hold(path, new Blob([bytes], { type }));
}

async function reach(path: string) {
  if (!isKept(path)) return;
  restored ??= restore().catch((error: unknown) => {
    restored = undefined;
    throw error;
  });
  await restored;
}

async function remove(path: string) {
  await reach(path);
  for (const key of pathsAt(path)) {
    URL.revokeObjectURL(read(key).url);
    stored.delete(key);
  }
  if (!isKept(path)) return;
  // By range, so that what another tab has written goes too.
  await transact('readwrite', (table) => {
    table.delete(path);
    return table.delete(IDBKeyRange.bound(`${path}/`, `${path}/\uffff`));
  });
}

async function write(path: string, blob: Blob) {
  await remove(path);
  if (isKept(path)) {
    const kept: Kept = { path, bytes: await blob.arrayBuffer(), type: blob.type };
    await transact('readwrite', (table) => table.put(kept, path));
  }
  hold(path, blob);
  return read(path).url;
}

export const files: Files = {
  cachesFolder: '/caches',
  documentsFolder: DOCUMENTS,
  addressOf: (path) => read(path).url,
  write: (path, bytes, type) => write(path, new Blob([Uint8Array.from(bytes)], { type })),
  async exists(path) {
    await reach(path);
    return pathsAt(path).length > 0;
  },
  remove,
  async move(from, to) {
    await reach(from);
    if (from === to) return;
    await write(to, read(from).blob);
    await remove(from);
  },
  async list(folder) {
    await reach(folder);
    const names = new Set(pathsAt(folder).flatMap((path) => path.slice(folder.length + 1).split('/', 1)));
    return [...names].map((name) => ({ name, isFile: stored.has(`${folder}/${name}`) }));
  },
  appendToForm(form, field, { uri, name, type }) {
    form.append(field, new Blob([read(uri).blob], { type }), name);
  },
};
