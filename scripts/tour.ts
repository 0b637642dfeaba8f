// npm run tour -- [tables] [--on browser|ios|android] [--shots folder] [--locale en|zh] [--width 390] [--height 844] [--late 600]
import { spawnSync } from 'node:child_process';
import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { ROOT } from './lib/paths.ts';
import { PHONE_TOURS, TEST_ENVIRONMENT } from './lib/runners.ts';

const text = { type: 'string' } as const;
const { values, positionals: tables } = parseArgs({
  options: { on: text, shots: text, locale: text, width: text, height: text, workers: text, late: text },
  allowPositionals: true,
});
const { on = 'browser', shots, locale, width, height, late, workers = '1' } = values;

const runner =
  on === 'browser'
    ? ['scripts/journeys.ts', 'e2e/tour/', `--workers=${workers}`]
    : [...PHONE_TOURS, '--verbose', `--selectProjects=${on}`];

const { status } = spawnSync(process.execPath, runner, {
  cwd: ROOT,
  env: {
    ...TEST_ENVIRONMENT,
    TOUR_TABLES: tables.join(),
    TOUR_SHOTS: shots && resolve(shots),
    TOUR_LOCALE: locale,
    TOUR_WIDTH: width,
    TOUR_HEIGHT: height,
    TOUR_LATE: late,
  },
  stdio: 'inherit',
});
process.exitCode = status ?? 1;
