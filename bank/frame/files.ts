import { existsSync, renameSync, rmSync } from 'node:fs';
import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

/** What customers have sent to be read again. It lies beside the state, which every order would otherwise carry. */
export interface Files {
  read(id: string): Promise<Buffer | undefined>;
  /** On the disk when it is done, so that the state may tell of it. */
  write(id: string, bytes: Uint8Array): Promise<void>;
  remove(id: string): void;
  clear(): void;
  /** With a state that the bank can’t read any more. */
  setAside(): void;
}

function keepInMemory(): Files {
  const kept = new Map<string, Buffer>();
  return {
    read: async (id) => kept.get(id),
    write: async (id, bytes) => void kept.set(id, Buffer.from(bytes)),
    remove: (id) => void kept.delete(id),
    clear: () => kept.clear(),
    setAside: () => kept.clear(),
  };
}

export function openFiles(folder?: string): Files {
  if (!folder) return keepInMemory();
  const clear = (path = folder) => rmSync(path, { recursive: true, force: true });
  return {
    read: (id) => readFile(join(folder, id)).catch(() => undefined),
    async write(id, bytes) {
      const path = join(folder, id);
      await mkdir(folder, { recursive: true });
      try {
        await writeFile(path, bytes, { mode: 0o600, flush: true });
      } catch (error) {
        // Half a file would only keep a full disk full.
        await rm(path, { force: true });
        throw error;
      }
    },
    remove: (id) => rmSync(join(folder, id), { force: true }),
    clear: () => clear(),
    setAside() {
      if (!existsSync(folder)) return;
      clear(`${folder}.old`);
      renameSync(folder, `${folder}.old`);
    },
  };
}
