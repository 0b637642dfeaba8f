import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import { changedUnderOneVersion, FILE, printDocuments } from './lib/legalDocuments.ts';

test('the app’s copy of the legal documents is what the bank publishes', () => {
  assert.ok(readFileSync(FILE, 'utf8') === printDocuments(), 'It is stale: run "npm run documents".');
});

test('a legal document that says something else has another version', () => {
  const document = { version: '1.0', summary: 'Free.' };
  const changes = [{}, { summary: 'Not free.' }, { summary: 'Not free.', version: '1.1' }];
  assert.deepEqual(
    changes.map((change) =>
      changedUnderOneVersion({ en: { Insurance: document } }, { en: { Insurance: { ...document, ...change } } }),
    ),
    [[], ['Insurance'], []],
  );
});
