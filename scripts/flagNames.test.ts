import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import { customerFlags, globalFlags } from '../bank/base/flags.ts';
import { startTestBank } from '../bank/testing/startTestBank.ts';
import { findFiles, ROOT } from './lib/paths.ts';

test('the bank sends every flag that the app asks for, since a missing one is off for good', async (t) => {
  const { bank } = await startTestBank(t);
  const sent = { ...globalFlags(bank), ...customerFlags(bank, '') };
  const asked = findFiles('src/**/*.{ts,tsx}').flatMap((file) =>
    [...readFileSync(join(ROOT, file), 'utf8').matchAll(/interface CustomerFlagNames \{([^}]*)\}/g)].flatMap(
      ([, names = '']) => [...names.matchAll(/^\s*(\w+): true;/gm)].map(([, name = '']) => name),
    ),
  );
  assert.ok(asked.length > 50);
  assert.deepEqual(
    asked.filter((name) => !(name in sent)),
    [],
  );
});
