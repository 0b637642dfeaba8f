import type { Files } from './types';

/** In the browser files live in memory, until the page is closed. */
const stored = new Map<string, { blob: Blob; url: string }>();

const pathsAt = (path: string) => [...stored.keys()].filter((key) => key === path || key.startsWith(`${path}/`));

function read(path: string) {
  const file = stored.get(path);
  if (!file) throw new Error(`There is no file at ${path}`);
  return file;
}

function remove(path: string) {
  for (const key of pathsAt(path)) {
    URL.revokeObjectURL(read(key).url);
    stored.delete(key);
  }
}

export const files: Files = {
  cachesFolder: '/caches',
  documentsFolder: '/documents',
  addressOf: (path) => read(path).url,
  async write(path, bytes, type) {
    remove(path);
    const blob = new Blob([Uint8Array.from(bytes)], { type });
    const url = URL.createObjectURL(blob);
    stored.set(path, { blob, url });
    return url;
  },
  exists: async (path) => pathsAt(path).length > 0,
  remove: async (path) => remove(path),
  async move(from, to) {
    const file = read(from);
    stored.delete(from);
    stored.set(to, file);
  },
  async list(folder) {
    const names = new Set(pathsAt(folder).flatMap((path) => path.slice(folder.length + 1).split('/', 1)));
    return [...names].map((name) => ({ name, isFile: stored.has(`${folder}/${name}`) }));
  },
  appendToForm(form, field, { uri, name, type }) {
    form.append(field, new Blob([read(uri).blob], { type }), name);
  },
};
