import assert from 'node:assert/strict';
import { test } from 'node:test';
import licences from '../src/assets/licences.json' with { type: 'json' };
import { describeLicences } from './lib/licences.ts';

test('a package that brings two licences is listed with both', () => {
  const [figtree] = describeLicences(['@expo-google-fonts/figtree']);
  assert.match(figtree?.text ?? '', /MIT License/);
  assert.match(figtree?.text ?? '', /Figtree Project Authors.*SIL OPEN FONT LICENSE/s);
});

test('every package of the app is listed with a licence that names its holder', () => {
  const names = licences.flatMap(({ packages }) => packages);
  assert.deepEqual(describeLicences(names), licences);
  for (const { packages, text } of licences) assert.match(text, /copyright.{20}/is, packages.join());
});
