import { test } from '@playwright/test';
import { ensureBuild } from '../scripts/lib/builds.ts';

for (const name of ['web', 'gallery'] as const) {
  test(`the ${name} bundle builds`, async () => {
    if (!process.env.BUNDLER_URL) await ensureBuild(name);
  });
}
