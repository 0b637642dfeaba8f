import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, posix } from 'node:path';
import { test } from 'node:test';
import { findFiles, ROOT } from './lib/paths.ts';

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
  ['src/screens/cards/x.ts', "import '#/screens/credit/routes';", /A feature imports no other feature/],
  ['src/screens/cards/x.ts', "import '#/domain/cards/cardsSlice';", /^Checked 1 file/],
] as const) {
  test(`${file}: ${source}`, () => assert.match(lint(file, source), advice));
}

/** A feature of `screens/` or a subject of `domain/`. */
const unitOf = (file: string) => file.match(/^src\/(?:screens|domain)\/[^/]+/)?.[0];

/** By unit, the others that it imports. */
function readUnits(): Map<string, Set<string>> {
  const units = new Map<string, Set<string>>();
  for (const file of findFiles('src/{screens,domain}/**/*.{ts,tsx}')) {
    const unit = unitOf(file);
    if (!unit || /\.test\./.test(file)) continue;
    const others = units.get(unit) ?? new Set();
    units.set(unit, others);
    const source = readFileSync(join(ROOT, file), 'utf8');
    for (const [, path = ''] of source.matchAll(/\b(?:from|import|require)\b\s*\(?\s*'([#.][^']+)'/g)) {
      const other = unitOf(path.startsWith('#') ? path.replace('#', 'src') : posix.join(posix.dirname(file), path));
      if (other && other !== unit) others.add(other);
    }
  }
  return units;
}

test('no feature reaches another, by whatever path', () => {
  const pairs = [...readUnits()].flatMap(([unit, others]) => [...others].map((other) => `${unit} -> ${other}`));
  assert.ok(pairs.length > 0);
  assert.deepEqual(
    pairs.filter((pair) => pair.includes('-> src/screens/')),
    [],
  );
});

test('no subjects of domain/ import each other, if need be over others', () => {
  const left = new Map([...readUnits()].filter(([unit]) => unit.startsWith('src/domain/')));
  // Whoever imports none of the rest stands in no circle.
  for (let isSmaller = true; isSmaller; ) {
    isSmaller = false;
    for (const [subject, others] of left) {
      if ([...others].some((other) => left.has(other))) continue;
      left.delete(subject);
      isSmaller = true;
    }
  }
  assert.deepEqual([...left.keys()], []);
});
