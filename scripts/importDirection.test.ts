import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { test } from 'node:test';
import { ROOT } from './lib/paths.ts';

/** What the linter says of one file, under the project's rules. */
function lint(file: string, source: string): string {
  const folder = mkdtempSync(join(tmpdir(), 'kiv-lint-'));
  const { linter, overrides } = JSON.parse(readFileSync(join(ROOT, 'biome.json'), 'utf8'));
  writeFileSync(join(folder, 'biome.json'), JSON.stringify({ linter, overrides }));
  mkdirSync(dirname(join(folder, file)), { recursive: true });
  writeFileSync(join(folder, file), source);
  const biome = join(ROOT, 'node_modules/@biomejs/biome/bin/biome');
  const { stderr } = spawnSync(process.execPath, [biome, 'lint', file], { cwd: folder, encoding: 'utf8' });
  rmSync(folder, { recursive: true });
  return stderr;
}

for (const [file, source, advice] of [
  ['src/domain/cards/x.ts', "import '#/screens/cards/hub';", /domain\/ may only import from/],
  ['src/core/log/x.ts', "await import('#/auth/session/logoutCustomer');", /core\/ may only import from platform/],
  ['src/designKit/card/x.ts', "import '../../components/amount/Amount';", /through the alias/],
  ['bank/cards/x.ts', "import '../../src/core/config/config.ts';", /shares no code/],
  ['src/screens/cards/x.ts', "import '#/domain/cards/cardsSlice';", /^Checked 1 file/],
] as const) {
  test(`${file}: ${source}`, () => assert.match(lint(file, source), advice));
}
