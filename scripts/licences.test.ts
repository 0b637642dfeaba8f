import assert from 'node:assert/strict';
import { test } from 'node:test';
import { describeLicences } from './lib/licences.ts';

test('a package that brings two licences is listed with both', () => {
  const [figtree] = describeLicences(['@expo-google-fonts/figtree']);
  assert.match(figtree?.text ?? '', /MIT License/);
  assert.match(figtree?.text ?? '', /Figtree Project Authors.*SIL OPEN FONT LICENSE/s);
});
