import { File, Paths } from 'expo-file-system';
import type { FastStore } from './types';

function read(file: File): Map<string, string> {
  try {
    return new Map(file.exists ? JSON.parse(file.textSync()) : []);
  } catch {
    // A file cut short by a crash starts over.
    return new Map();
  }
}

/** A small named store that answers at once. Create one per name; a wipe of the customer leaves it alone. */
export function createFastStore(name: string): FastStore {
  const file = new File(Paths.document, `${name}.store.json`);
  const values = read(file);
  const save = () => file.writeSync(JSON.stringify([...values]));

  return {
    get: (key) => values.get(key) ?? null,
    set(key, value) {
      values.set(key, value);
      save();
    },
    remove(key) {
      if (values.delete(key)) save();
    },
    clear() {
      values.clear();
      save();
    },
  };
}
