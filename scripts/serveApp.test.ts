import assert from 'node:assert/strict';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { replaceBuild } from './lib/builds.ts';
import { serveBuild } from './lib/serveApp.ts';

test('a page that is open when a new version comes still gets its scripts, and a reload the new one', async (t) => {
  const parent = mkdtempSync(join(tmpdir(), 'kiv-build-'));
  t.after(() => rmSync(parent, { recursive: true }));
  const served = join(parent, 'web');
  const server = createServer(serveBuild(served).serveApp).listen(0);
  t.after(() => server.close());
  const get = async (path: string) => {
    const response = await fetch(`http://localhost:${(server.address() as AddressInfo).port}${path}`);
    return response.ok ? response.text() : response.status;
  };

  for (const version of ['1', '2']) {
    const draft = join(parent, 'draft');
    mkdirSync(draft);
    writeFileSync(join(draft, 'index.html'), `version ${version}`);
    writeFileSync(join(draft, `cards-${version}.js`), `cards ${version}`);
    replaceBuild(served, draft);
  }

  assert.equal(await get('/cards-1.js'), 'cards 1');
  assert.equal(await get('/cards-2.js'), 'cards 2');
  assert.equal(await get('/'), 'version 2');
  assert.equal(await get('/cards-3.js'), 404);
});
