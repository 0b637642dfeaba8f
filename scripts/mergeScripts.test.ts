import assert from 'node:assert/strict';
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { runInNewContext } from 'node:vm';
import { mergeScripts } from './lib/mergeScripts.ts';

const SCRIPTS = '/_expo/static/js/web/';
const HOST = 'http://localhost';

const imports = (...names: string[]) => JSON.stringify(names.map((name) => SCRIPTS + name));
const module = (id: number, paths = '') =>
  `__d(function(){},${id},{"paths":{"9":${paths || '[]'}}});\n(function(){})();`;

function writeBuild(): string {
  const folder = mkdtempSync(join(tmpdir(), 'kiv-scripts-'));
  mkdirSync(join(folder, SCRIPTS), { recursive: true });
  const login = module(1, imports('login-1.js', '__shared-a.js', '__shared-b.js'));
  const files = {
    'index-1.js': `${login}\n${module(2, imports('__shared-c.js'))}`,
    'login-1.js': module(3, imports('huge-1.js', '__shared-a.js')),
    'huge-1.js': module(4) + ' '.repeat(5000),
    '__shared-a.js': module(5),
    '__shared-b.js': module(6),
    '__shared-c.js': module(7),
  };
  for (const [name, code] of Object.entries(files)) writeFileSync(join(folder, SCRIPTS, name), code);
  const html = `<head></head><script src="${SCRIPTS}index-1.js" defer></script>`;
  writeFileSync(join(folder, 'index.html'), html);
  return folder;
}

/** What a browser has after it has run the file. */
function run(folder: string, url: string) {
  const modules: number[] = [];
  const page = {
    URL,
    document: { currentScript: { src: HOST + url } },
    __d: (_: unknown, id: number) => modules.push(id),
    __expo_chunk_completion__: new Set<string>(),
  };
  runInNewContext(readFileSync(join(folder, url), 'utf8'), page);
  const arrived = [...page.__expo_chunk_completion__].map((address) => address.replace(HOST + SCRIPTS, ''));
  return { modules, arrived };
}

test('an import at the start fetches its shared code as one file, and pages share another', (t) => {
  const folder = writeBuild();
  t.after(() => rmSync(folder, { recursive: true }));
  mergeScripts(folder);

  const html = readFileSync(join(folder, 'index.html'), 'utf8');
  const [, start = ''] = /<script src="([^"]+)"/.exec(html) ?? [];
  const [, pageCode = ''] = /name="page-code" content="([^"]+)"/.exec(html) ?? [];
  const [login = [], single] = [...readFileSync(join(folder, start), 'utf8').matchAll(/"9":(\[[^\]]+\])/g)].map(
    ([, list = '']): string[] => JSON.parse(list),
  );

  assert.deepEqual(single, [`${SCRIPTS}__shared-c.js`]);
  assert.equal(login.length, 2);
  assert.equal(login[0], `${SCRIPTS}login-1.js`);
  const merged = login[1] ?? '';
  const nameOf = (url: string) => url.slice(SCRIPTS.length);
  assert.deepEqual(run(folder, merged), {
    modules: [5, 6],
    arrived: [nameOf(merged), '__shared-a.js', '__shared-b.js'],
  });

  // It has come with the others, so the login doesn't fetch it once more.
  const { modules, arrived } = run(folder, pageCode);
  assert.deepEqual(modules.toSorted(), [3, 5, 6, 7]);
  assert.ok(arrived.includes(nameOf(merged)));
  assert.ok(!arrived.includes('huge-1.js'));
  // Whoever is faster than that file takes the small ones.
  assert.ok(existsSync(join(folder, SCRIPTS, '__shared-a.js')));
});

test('a large start comes as several scripts, whole modules in their order, and begins with the last', (t) => {
  const folder = mkdtempSync(join(tmpdir(), 'kiv-scripts-'));
  t.after(() => rmSync(folder, { recursive: true }));
  mkdirSync(join(folder, SCRIPTS), { recursive: true });
  const large = (id: number) => `__d(function(){return \`\n${'x'.repeat(200_000)}\`},${id});`;
  writeFileSync(join(folder, SCRIPTS, 'index-1.js'), [1, 2, 3].map(large).join('\n').concat('\n__r(1);'));
  writeFileSync(
    join(folder, 'index.html'),
    `<script src="${SCRIPTS}runtime.js" defer></script><script src="${SCRIPTS}index-1.js" defer></script>`,
  );
  mergeScripts(folder);

  const html = readFileSync(join(folder, 'index.html'), 'utf8');
  const [runtime, ...parts] = [...html.matchAll(/<script src="([^"]+)" defer>/g)].map(([, url = '']) => url);
  const steps: string[] = [];
  const page = { __d: (_: unknown, id: number) => steps.push(`module ${id}`), __r: () => steps.push('start') };
  for (const url of parts) runInNewContext(readFileSync(join(folder, url), 'utf8'), page);

  assert.equal(runtime, `${SCRIPTS}runtime.js`);
  assert.equal(parts.length, 3);
  assert.deepEqual(steps, ['module 1', 'module 2', 'module 3', 'start']);
});
