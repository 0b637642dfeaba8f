// Babel for Jest, which compiles each file once for all workers and, where it can, for both phones. The workers load
// the app in the same order, so each would otherwise compile the same thousands of files.
const { createHash } = require('node:crypto');
const { closeSync, mkdirSync, openSync, readFileSync, renameSync, rmSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const babelJest = require('babel-jest').default;

const ROOT = join(__dirname, '..');
const COMPILED = join(ROOT, '.cache/jest');
const SCHEMA_TYPES = join(ROOT, 'src/core/graphql/schema.generated.ts');
const MOST_PATIENCE_MS = 5000;
const TURN_MS = 10;

const digest = (...parts) => parts.reduce((hash, part) => hash.update(`${part}\0`), createHash('sha1')).digest('hex');
const digestOfFiles = (...files) => digest(...files.map((file) => readFileSync(file, 'utf8')));

const sleep = (ms) => Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, ms);

function read(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return undefined;
  }
}

/** Whether nobody else is compiling it. */
function claim(lock) {
  try {
    closeSync(openSync(lock, 'wx'));
    return true;
  } catch {
    return false;
  }
}

function compileOnce(file, compile) {
  const lock = `${file}.lock`;
  for (let waited = 0; waited < MOST_PATIENCE_MS; waited += TURN_MS) {
    const compiled = read(file);
    if (compiled) return compiled;
    if (claim(lock)) break;
    sleep(TURN_MS);
  }
  try {
    const compiled = compile();
    writeFileSync(`${file}.${process.pid}`, JSON.stringify(compiled));
    renameSync(`${file}.${process.pid}`, file);
    return compiled;
  } finally {
    rmSync(lock, { force: true });
  }
}

module.exports = {
  createTransformer({ caller }) {
    const { platform, ...compiler } = caller;
    const transformer = babelJest.createTransformer({ caller });
    mkdirSync(COMPILED, { recursive: true });
    const tools = digestOfFiles(
      __filename,
      ...['babel.config.js', 'package-lock.json', 'scripts/codegen/inlineEnums.cjs'].map((file) => join(ROOT, file)),
    );
    const schemaTypes = digestOfFiles(SCHEMA_TYPES);

    const getCacheKey = (source, path, { instrument, supportsDynamicImport, supportsStaticESM }) =>
      digest(
        tools,
        JSON.stringify([compiler, instrument, supportsDynamicImport, supportsStaticESM]),
        /platform|EXPO_OS/i.test(source) && platform,
        // Its enumerations are written into the files that use them.
        source.includes('schema.generated') && schemaTypes,
        path,
        source,
      );

    return {
      canInstrument: true,
      getCacheKey,
      process: (source, path, options) =>
        compileOnce(join(COMPILED, getCacheKey(source, path, options)), () =>
          transformer.process(source, path, options),
        ),
    };
  },
};
