import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { before, test } from 'node:test';
import { MADE_UP_RELEASE } from './lib/builds.ts';
import { DEVELOPER_CODE } from './lib/developerCode.ts';
import { findFiles, ROOT } from './lib/paths.ts';

interface Transformed {
  dependencies: { name: string }[];
  output: { data: { code: string } }[];
}

/** Puts a file through the bundler's own steps, for the environment that `EXPO_PUBLIC_APP_ENV` names. */
let transform: (file: string) => Promise<Transformed>;

before(() => {
  Object.assign(process.env, { NODE_ENV: 'production', ...MADE_UP_RELEASE });
  const require = createRequire(import.meta.url);
  const config = require('../metro.config.js');
  const worker = require(config.transformerPath);
  const options = {
    dev: false,
    minify: false,
    type: 'module',
    platform: 'ios',
    inlinePlatform: true,
    inlineRequires: true,
    experimentalImportSupport: true,
    customTransformOptions: {},
  };
  transform = (file) => worker.transform(config.transformer, ROOT, file, readFileSync(join(ROOT, file)), options);
});

const isOutside = (file: string) => !DEVELOPER_CODE.test(file) && !file.includes('.test.');
const importers = findFiles('src/**/*.{ts,tsx}').filter(
  (file) => isOutside(file) && DEVELOPER_CODE.test(readFileSync(join(ROOT, file), 'utf8')),
);

async function findDeveloperCode(environment: string) {
  process.env.EXPO_PUBLIC_APP_ENV = environment;
  const transformed = await Promise.all(importers.map(transform));
  return transformed.flatMap(({ dependencies }) =>
    dependencies.map(({ name }) => name).filter((name) => DEVELOPER_CODE.test(name)),
  );
}

test('a production bundle holds nothing that is for developers', async () => {
  assert.deepEqual(await findDeveloperCode('prod'), []);
  // Else the search would prove nothing.
  assert.equal((await findDeveloperCode('dev')).length, importers.length);
});
