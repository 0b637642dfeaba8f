import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { BankState } from './domain.ts';

/** Raise this when a domain changes the shape of records that it has already stored. */
const FORMAT = 1;

export interface StateFile {
  read(): BankState | null;
  write(state: BankState): void;
}

export function openStateFile(path: string, announce: (line: string) => void): StateFile {
  let written = '';

  function parse(text: string): BankState | null {
    try {
      const { format, state } = JSON.parse(text);
      return format === FORMAT && Array.isArray(state.seeded) ? state : null;
    } catch {
      return null;
    }
  }

  return {
    read() {
      if (!existsSync(path)) return null;
      const state = parse(readFileSync(path, 'utf8'));
      if (!state) {
        renameSync(path, `${path}.old`);
        announce(`Cannot use ${path}. It is kept as ${path}.old, and the bank starts afresh.`);
      }
      return state;
    },
    write(state) {
      const text = JSON.stringify({ format: FORMAT, state });
      if (text === written) return;
      mkdirSync(dirname(path), { recursive: true });
      // Renaming is atomic, so a crash leaves the old state or the new one, never half of each.
      writeFileSync(`${path}.new`, text, { mode: 0o600 });
      renameSync(`${path}.new`, path);
      written = text;
    },
  };
}
