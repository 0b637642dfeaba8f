// Runs journeys with one worker and one try. Its arguments go to Playwright: files, -g "title", --workers=2.
import { spawnSync } from 'node:child_process';
import { generate } from './codegen/generate.ts';
import { ROOT } from './lib/paths.ts';
import { PLAYWRIGHT, TEST_ENVIRONMENT } from './lib/runners.ts';

const problems = await generate();
if (problems.length > 0) {
  console.error(problems.join('\n'));
  process.exit(1);
}

const { status } = spawnSync(process.execPath, [...PLAYWRIGHT, ...process.argv.slice(2)], {
  cwd: ROOT,
  env: TEST_ENVIRONMENT,
  stdio: 'inherit',
});
process.exitCode = status ?? 1;
