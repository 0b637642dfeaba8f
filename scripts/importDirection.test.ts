/*
 * Checks the rules on which file may import which, first on made-up import lines, then on the real
 * sources of domain/. The first tests send each line through importsOf and findMisdirection and
 * match the advice that comes back. The last reads the subjects from disk into a map and takes out
 * of it whatever cannot be part of a circle, so a name that is left fails the test.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import { findMisdirection, importsOf, unitOf } from './lib/importDirection.ts';
import { findFiles, ROOT } from './lib/paths.ts';

for (const [file, source, advice] of [
  ['src/domain/cards/x.ts', "import '#/screens/cards/hub';", /domain\/ may only import from/],
  ['src/core/log/x.ts', "await import('#/auth/session/logoutCustomer');", /core\/ may only import from platform\./],
  ['src/core/log/x.ts', "import { passTime } from '#testing/passTime';", /may only import/],
  ['src/designKit/card/x.ts', "import '../../core/log/Logger';", /through the alias/],
  ['bank/cards/x.ts', "import '../../src/core/config/config.ts';", /shares no code/],
  ['src/screens/cards/x.ts', "import '#/screens/credit/routes';", /A feature imports no other feature/],
  ['src/screens/cards/hub/x.ts', "import '../../credit/routes';", /A feature imports no other feature/],
  ['src/screens/cards/hub/x.ts', "import '../routes';\nimport '#/domain/cards/cardsSlice';", undefined],
] as const) {
  test(`${file}: ${source}`, () => {
    const [problem] = importsOf(file, source).flatMap((each) => findMisdirection(file, each) ?? []);
    if (advice) assert.match(problem ?? '', advice);
    else assert.equal(problem, undefined);
  });
}

/** By subject, the others that it imports. */
function readSubjects(): Map<string, Set<string>> {
  const subjects = new Map<string, Set<string>>();
  for (const file of findFiles('src/domain/**/*.{ts,tsx}')) {
    const subject = unitOf(file);
    // Tests may import across subjects without making a circle in the app, so they are left out.
    if (!subject || /\.test\./.test(file)) continue;
    const others = subjects.get(subject) ?? new Set();
    subjects.set(subject, others);
    for (const { target } of importsOf(file, readFileSync(join(ROOT, file), 'utf8'))) {
      const other = unitOf(target);
      // An import within the subject must not count: the subject would then wait for itself below
      // and never leave the map.
      if (other && other !== subject) others.add(other);
    }
  }
  return subjects;
}

test('no subjects of domain/ import each other, if need be over others', () => {
  const left = readSubjects();
  // Whoever imports none of the rest stands in no circle.
  for (let isSmaller = true; isSmaller; ) {
    isSmaller = false;
    for (const [subject, others] of left) {
      // Others that have already left no longer count. If a imports b and b imports nothing, b
      // goes in the first round and a by the second; if they import each other, neither goes and
      // the loop ends.
      if ([...others].some((other) => left.has(other))) continue;
      left.delete(subject);
      isSmaller = true;
    }
  }
  assert.deepEqual([...left.keys()], []);
});
