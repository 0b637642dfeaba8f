import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { generate } from './codegen/generate.ts';
import { type BuildName, ensureBuild } from './lib/builds.ts';
import { findFiles, ROOT } from './lib/paths.ts';
import { PLAYWRIGHT } from './lib/runners.ts';

interface Count {
  passed: number;
  failed: number;
}

const reports = mkdtempSync(join(tmpdir(), 'kiv-test-'));
process.on('exit', () => rmSync(reports, { recursive: true, force: true }));

const total: Count = { passed: 0, failed: 0 };
const failedSteps: string[] = [];

/** A check counts as one test; a runner says how many it ran. */
async function step(name: string, run: () => Promise<Count | boolean>): Promise<boolean> {
  console.log(`\n=== ${name}`);
  const started = Date.now();
  const result = await run().catch((error: Error) => {
    console.error(error.message);
    return false;
  });
  const count = typeof result === 'boolean' ? { passed: Number(result), failed: Number(!result) } : result;
  total.passed += count.passed;
  total.failed += count.failed;
  if (count.failed > 0) failedSteps.push(name);
  console.log(`=== ${name}: ${count.failed > 0 ? 'FAILED' : 'ok'} in ${Math.round((Date.now() - started) / 1000)} s`);
  return count.failed === 0;
}

async function node(...args: string[]): Promise<boolean> {
  const env = { ...process.env, TZ: 'America/New_York' };
  const [code] = await once(
    spawn(process.execPath, args, { cwd: ROOT, env, stdio: ['ignore', 'inherit', 'inherit'] }),
    'close',
  );
  return code === 0;
}

/** A runner that failed has at least one failure, whatever it was able to count. */
function readCount<Report>(file: string, hasPassed: boolean, count: (report: Report) => Count): Count | false {
  const text = existsSync(file) ? readFileSync(file, 'utf8') : '';
  if (!text) return false;
  const { passed, failed } = count(JSON.parse(text));
  return { passed, failed: hasPassed ? failed : Math.max(failed, 1) };
}

async function runJest() {
  const file = join(reports, 'jest.json');
  const hasPassed = await node('node_modules/jest/bin/jest.js', '--ci', '--json', `--outputFile=${file}`);
  return readCount<{ numPassedTests: number; numTotalTests: number }>(file, hasPassed, (report) => ({
    passed: report.numPassedTests,
    failed: report.numTotalTests - report.numPassedTests,
  }));
}

async function runNodeTests(name: string, files: string[]) {
  const file = join(reports, `${name}.json`);
  const hasPassed = await node(
    '--test',
    `--test-concurrency=${Math.max(1, Math.floor(availableParallelism() / 2))}`,
    '--test-reporter=spec',
    '--test-reporter-destination=stdout',
    '--test-reporter=./scripts/lib/countingReporter.ts',
    `--test-reporter-destination=${file}`,
    ...files,
  );
  return readCount<Count>(file, hasPassed, (count) => count);
}

const build = (name: BuildName) => step(`${name} bundle`, () => ensureBuild(name).then(() => true));

await step('operations against the schema', async () => {
  const problems = await generate();
  if (problems.length > 0) throw new Error(problems.join('\n'));
  return true;
});

await step('types', () => node('scripts/checkTypes.ts'));
await step('style and direction of imports', () =>
  node('node_modules/@biomejs/biome/bin/biome', 'check', '--error-on-warnings'),
);
await step('texts', () => node('--disable-warning=ExperimentalWarning', 'scripts/checkTexts.ts'));
await step('local bank and scripts', () => runNodeTests('bank', findFiles('{bank,scripts}/**/*.test.ts')));
await step('unit tests', runJest);
await build('phones');

await step('journeys in the browser', async () => {
  const file = join(reports, 'journeys.json');
  process.env.JOURNEY_REPORT = file;
  return readCount<Count>(file, await node(...PLAYWRIGHT, '--workers=50%', '--retries=1'), (count) => count);
});

if (failedSteps.length > 0) console.log(`\nFailed: ${failedSteps.join('; ')}`);
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed > 0 ? 1 : 0;
