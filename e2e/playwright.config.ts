import { join } from 'node:path';
import { defineConfig } from '@playwright/test';
import { launchOptions } from '../scripts/lib/chromium.ts';
import { CACHE } from '../scripts/lib/paths.ts';
import { PATIENCE_MS } from './support/patience.ts';

const MINUTE = 60_000;
/** No page lives long enough to earn back the time that its engine would spend on optimising it. */
const browser = launchOptions();
const build = (name: string) => ({ name, testMatch: 'builds.setup.ts', grep: new RegExp(`the ${name} bundle`) });

export default defineConfig({
  testMatch: '**/*.test.ts',
  outputDir: join(CACHE, 'traces'),
  fullyParallel: true,
  workers: 1,
  timeout: 10 * MINUTE,
  expect: { timeout: PATIENCE_MS },
  reporter: './support/JourneyReporter.ts',
  use: { launchOptions: { ...browser, args: [...browser.args, '--js-flags=--no-opt'] }, trace: 'on-first-retry' },
  // A bundle is built only when one of the chosen journeys needs it.
  projects: [
    build('web'),
    build('gallery'),
    { name: 'app', grepInvert: /@gallery/, dependencies: ['web'] },
    { name: 'kit', grep: /@gallery/, dependencies: ['gallery'] },
  ],
});
