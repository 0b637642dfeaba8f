import assert from 'node:assert/strict';
import { test } from 'node:test';
import { chromium } from '@playwright/test';
import { startBank } from '../bank/server.ts';
import { ensureBuild } from './lib/builds.ts';
import { launchOptions } from './lib/chromium.ts';
import { serveBuild } from './lib/serveApp.ts';

// Nothing else runs what customers get, which is bundled without stand-ins and developers' screens.
test('a production build comes to its first screen', async (t) => {
  const bank = await startBank({ port: 0, ...serveBuild(await ensureBuild('webRelease')) });
  t.after(bank.close);
  const browser = await chromium.launch(launchOptions());
  t.after(() => browser.close());
  const page = await browser.newPage();
  const errors: string[] = [];
  page.on('pageerror', ({ stack, message }) => errors.push(stack ?? message));

  // The build calls the bank by the addresses that it was given.
  await page.route(/^https:\/\/(api|identity)\.kivbank\.example\//, async (route) => {
    const { pathname, search } = new URL(route.request().url());
    const response = await route.fetch({ url: bank.url + pathname + search });
    await route.fulfill({ response, headers: { ...response.headers(), 'access-control-allow-origin': '*' } });
  });
  await page.goto(bank.url);
  const firstScreen = page.getByRole('button', { name: 'Open an account' });
  await firstScreen.waitFor({ timeout: 60_000 }).catch(() => undefined);
  // What can wait is started behind it, and can still bring it down.
  await page.waitForLoadState('networkidle');
  if (!(await firstScreen.isVisible())) errors.push(await page.innerText('body'));
  assert.deepEqual(errors, []);
});
