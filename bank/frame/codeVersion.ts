import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const BANK = join(import.meta.dirname, '..');

/** None of these shapes a record. */
const NOT_ABOUT_STATE = /^(practice|testing)[\\/]|(\.test|\.generated|[\\/]texts)\.ts$/;

/** Differs whenever the code that writes the state does, so that nobody has to remember to raise a number. */
export function codeVersion(): string {
  const files = readdirSync(BANK, { recursive: true, encoding: 'utf8' });
  const hash = createHash('sha256');
  for (const file of files.filter((name) => name.endsWith('.ts') && !NOT_ABOUT_STATE.test(name)).sort()) {
    hash.update(readFileSync(join(BANK, file)));
  }
  return hash.digest('hex');
}
