import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { codeVersion } from './codeVersion.ts';
import type { BankState } from './domain.ts';

interface StateFile {
  read(): BankState | null;
  write(state: BankState): void;
}

export function openStateFile(path: string, announce: (line: string) => void): StateFile {
  const version = codeVersion();
  let written = '';

  function parse(text: string): BankState | null {
    try {
      const stored = JSON.parse(text);
      return stored.version === version ? stored.state : null;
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
        announce(
          `${path} is damaged, or the bank's code has changed since. It is kept as ${path}.old, and the bank starts afresh: phones must be bound again.`,
        );
      }
      return state;
    },
    write(state) {
      const text = JSON.stringify({ version, state });
      if (text === written) return;
      mkdirSync(dirname(path), { recursive: true });
      // Renaming is atomic, so a crash leaves the old state or the new one, never half of each.
      writeFileSync(`${path}.new`, text, { mode: 0o600 });
      renameSync(`${path}.new`, path);
      written = text;
    },
  };
}
