import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { generate } from './codegen/generate.ts';
import { ensureBuild } from './lib/builds.ts';
import { DEVELOPER_CODE } from './lib/developerCode.ts';
import { filesOfRelease, LICENCES, packagesOfRelease } from './lib/licences.ts';
import { findFiles, ROOT } from './lib/paths.ts';
import { JEST, PHONE_TOURS, PLAYWRIGHT, TEST_ENVIRONMENT } from './lib/runners.ts';

interface Result {
  passed: number;
  failed: number;
  output?: string;
  /** Those that passed only at their second try. */
  unsteady?: string[];
}

const CORES = availableParallelism();
const IS_SIDE_BY_SIDE = CORES >= 6;

/** How many workers a runner gets: its share of the cores beside the others, else half of them. */
const workers = (share: number) => Math.max(1, Math.floor(CORES * (IS_SIDE_BY_SIDE ? share : 1 / 2)));

const reports = mkdtempSync(join(tmpdir(), 'kiv-test-'));
process.on('exit', () => rmSync(reports, { recursive: true, force: true }));

const results = new Map<string, Result>();
const secondsSince = (start: number) => Math.round((Date.now() - start) / 1000);

/** A step's output is printed in one piece at its end, since several run at once. */
async function step(name: string, run: () => Promise<Result>) {
  console.log(`=== ${name}: started`);
  const started = Date.now();
  const result: Result = await run().catch((error: Error) => ({ passed: 0, failed: 1, output: error.message }));
  results.set(name, result);
  if (result.output?.trim()) console.log(`\n${result.output.trim()}`);
  console.log(`=== ${name}: ${result.failed > 0 ? 'FAILED' : 'ok'} in ${secondsSince(started)} s`);
}

/** A check counts as one test. */
async function check(args: string[], env?: object): Promise<Result> {
  const child = spawn(process.execPath, args, { cwd: ROOT, env: { ...TEST_ENVIRONMENT, ...env } });
  child.stdin.end();
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.setEncoding('utf8').on('data', (text) => (output += text));
  const [code] = await once(child, 'close');
  return { passed: Number(code === 0), failed: Number(code !== 0), output };
}

/** A runner says in a file how many it ran. One that failed has at least one failure, whatever it could count. */
async function counted<Report>(run: (file: string) => Promise<Result>, count: (report: Report) => Result) {
  const file = join(mkdtempSync(join(reports, 'run-')), 'report.json');
  const { failed, output } = await run(file);
  const text = existsSync(file) ? readFileSync(file, 'utf8') : '';
  const counts = text ? count(JSON.parse(text)) : { passed: 0, failed: 1 };
  return { ...counts, failed: Math.max(counts.failed, failed), output };
}

const runJest = (...args: string[]) =>
  counted<{ numPassedTests: number; numTotalTests: number }>(
    (file) => check([...args, '--ci', '--json', `--outputFile=${file}`]),
    ({ numPassedTests, numTotalTests }) => ({ passed: numPassedTests, failed: numTotalTests - numPassedTests }),
  );

const runNodeTests = (...args: string[]) =>
  counted<Result>(
    (file) =>
      check([
        '--test',
        '--test-reporter=spec',
        '--test-reporter-destination=stdout',
        '--test-reporter=./scripts/lib/countingReporter.ts',
        `--test-reporter-destination=${file}`,
        ...args,
      ]),
    (report) => report,
  );

/** In one process, since each file's own would take longer to load the bank than to test it. */
const testBank = () => runNodeTests('--test-isolation=none', ...findFiles('bank/**/*.test.ts'));

const testScripts = () => runNodeTests(`--test-concurrency=${workers(1 / 4)}`, ...findFiles('scripts/**/*.test.ts'));

const runJourneys = () =>
  counted<Result>(
    (file) => check([...PLAYWRIGHT, `--workers=${workers(3 / 4)}`, '--retries=1'], { JOURNEY_REPORT: file }),
    (report) => report,
  );

const PASSED = { passed: 1, failed: 0 };

async function checkOperations() {
  const problems = await generate();
  if (problems.length > 0) throw new Error(problems.join('\n'));
  return PASSED;
}

/** What customers get holds nothing that is for developers, none of our stand-ins, and every package's licence. */
async function checkRelease() {
  await ensureBuild('release');
  const files = filesOfRelease().filter((file) => file.startsWith('/src/'));
  const unwanted = files.filter((file) => DEVELOPER_CODE.test(file) || /standIn\/|create\w+StandIn\./.test(file));
  if (files.length === 0 || unwanted.length > 0)
    throw new Error(`A release holds ${unwanted.join(', ') || 'nothing'}.`);

  const licences: { packages: string[] }[] = JSON.parse(readFileSync(LICENCES, 'utf8'));
  const named = new Set(licences.flatMap(({ packages }) => packages));
  const unnamed = packagesOfRelease().filter((name) => !named.has(name));
  if (unnamed.length > 0) throw new Error(`Run "npm run licences", which lacks ${unnamed.join(', ')}.`);
  return PASSED;
}

async function runChecks() {
  await step('types', () => check(['scripts/checkTypes.ts']));
  await step('style', () => check(['node_modules/@biomejs/biome/bin/biome', 'check', '--error-on-warnings']));
  await step('direction of imports', () => check(['scripts/checkImports.ts']));
  await step('texts', () => check(['scripts/checkTexts.ts']));
}

const tourOn = (system: string, project: string) => () =>
  step(`the tour on ${system}`, () =>
    runJest(...PHONE_TOURS, `--selectProjects=${project}`, `--maxWorkers=${workers(1 / 4)}`),
  );

/** Apart from the checks, the longest come first. */
const queue = [
  runChecks,
  tourOn('iOS', 'ios'),
  tourOn('Android', 'android'),
  () => step('unit tests', () => runJest(JEST, `--maxWorkers=${workers(1 / 4)}`)),
  () => step('local bank', testBank),
  () => step('scripts and native projects', testScripts),
  () => step('bundle of the iPhone', () => ensureBuild('iphone').then(() => PASSED)),
  () => step('bundle of an Android release', checkRelease),
];

async function workOff() {
  for (let next = queue.shift(); next; next = queue.shift()) await next();
}

const walkJourneys = () => step('journeys and the tour in the browser', runJourneys);

const started = Date.now();
await step('operations against the schema', checkOperations);
if (IS_SIDE_BY_SIDE) await Promise.all([workOff(), workOff(), walkJourneys()]);
else await workOff().then(walkJourneys);

const all = [...results.values()];
const sum = (field: 'passed' | 'failed') => all.reduce((total, result) => total + result[field], 0);
const failedSteps = [...results].filter(([, { failed }]) => failed > 0).map(([name]) => name);

console.log(`\nTook ${secondsSince(started)} s.`);
for (const name of all.flatMap(({ unsteady = [] }) => unsteady)) console.log(`Passed only at the second try: ${name}`);
if (failedSteps.length > 0) console.log(`Failed: ${failedSteps.join('; ')}`);
console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
process.exitCode = sum('failed') > 0 ? 1 : 0;
