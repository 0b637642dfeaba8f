import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import { FILE, printDocuments } from './lib/legalDocuments.ts';

test('the app’s copy of the legal documents is what the bank publishes', () => {
  assert.ok(readFileSync(FILE, 'utf8') === printDocuments(), 'It is stale: run "npm run documents".');
});
