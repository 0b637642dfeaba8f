import assert from 'node:assert/strict';
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer as createHttpServer } from 'node:http';
import { type AddressInfo, createServer } from 'node:net';
import { text } from 'node:stream/consumers';
import { test } from 'node:test';
import { ROOT } from './lib/paths.ts';
import { serveBuild } from './lib/serveApp.ts';

async function startOn(port: string) {
  const child = spawn(process.execPath, ['scripts/start.ts'], { cwd: ROOT, env: { ...process.env, PORT: port } });
  const [message, [code]] = await Promise.all([text(child.stderr), once(child, 'close')]);
  return { message, code };
}

test('a taken port stops the start with its number', async (t) => {
  const other = createServer().listen(0, '127.0.0.1');
  t.after(() => other.close());
  await once(other, 'listening');
  const { port } = other.address() as AddressInfo;

  const { message, code } = await startOn(String(port));
  assert.match(message, new RegExp(`^Port ${port} is already in use`));
  assert.equal(code, 1);
});

test('a PORT that is no number stops the start', async () => {
  assert.match((await startOn('eighty')).message, /^PORT is "eighty"/);
});

test('no other site can frame the app', async (t) => {
  const server = createHttpServer(serveBuild(`${ROOT}/public`).serveApp).listen(0, '127.0.0.1');
  t.after(() => server.close());
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  const page = await fetch(`http://127.0.0.1:${port}/`, { headers: { connection: 'close' } });
  assert.equal(page.headers.get('content-security-policy'), "frame-ancestors 'self'");
});
