import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { createPracticeClient } from '../../bank/practice/client.ts';
import { button } from '../support/controls.ts';
import { leaveAndReturn } from '../support/foreground.ts';
import { waitForHome, waitUntilListening } from '../support/loginChecks.ts';
import { journey } from '../support/phone.ts';
import { logIn, passcodeField } from '../support/signIn.ts';
import { watchActivity } from '../support/watchActivity.ts';

const seeHeading = (page: Page, name: string) => page.getByRole('heading', { name }).waitFor();
const welcome = (page: Page) => page.getByRole('button', { name: /already a customer|我已是客戶/ });

for (const [fault, title] of [
  [{ kind: 'drop' }, 'We can’t reach Kiv'],
  [{ kind: 'nonsense' }, 'Kiv couldn’t start'],
  [{ kind: 'slow', ms: 60_000 }, 'This is taking too long'],
] as const) {
  journey(
    `a bank with the fault "${fault.kind}" gives a page that says so, until it is back`,
    { path: null },
    async ({ page, url }) => {
      const practice = createPracticeClient(url);
      await practice.addFault({ ...fault, operation: '*', times: 99 });
      await page.goto('/');
      await seeHeading(page, title);

      if (fault.kind === 'drop') {
        await button(page, 'Try again').click();
        await page.getByText('That didn’t work').waitFor();
      }

      await practice.clearFaults();
      await button(page, 'Try again').click();
      await welcome(page).waitFor();

      if (fault.kind !== 'drop') return;
      // By now the phone knows whom to call about a lost card.
      await practice.addFault({ ...fault, operation: '*', times: 99 });
      await page.reload();
      await button(page, /^Call \+852/).waitFor();
    },
  );
}

journey(
  'maintenance bars the way, in Chinese too, until it is over',
  { path: null, locale: 'zh-Hant' },
  async ({ page, url }) => {
    const practice = createPracticeClient(url);
    await practice.setRelease({ showMaintenanceScreen: true });
    await page.goto('/');
    await button(page, '再檢查一次').click();
    await page.getByText('維護尚未完成').waitFor();
    assert.equal(await page.getByRole('button', { name: '繼續' }).count(), 0);
    await button(page, /^致電 \+852/).waitFor();

    await practice.setRelease({ showMaintenanceScreen: false });
    await leaveAndReturn(page);
    await welcome(page).waitFor();
  },
);

journey('a customer may go past a maintenance notice that allows it', { path: null }, async ({ page, url }) => {
  await createPracticeClient(url).setRelease({ showMaintenanceScreen: true, canContinueToApp: true });
  await page.goto('/');
  await button(page, 'Continue').click();
  await welcome(page).waitFor();
});

journey(
  'where a script can’t be read, as in an old browser, or doesn’t arrive, the page says so',
  {
    path: null,
    // What can’t be read has no stack.
    expectedErrors: /^$/,
  },
  async ({ page }) => {
    for (const answer of [{ body: 'a = (' }, { status: 404 }]) {
      await page.route('**/index-*.js', (route) => route.fulfill({ contentType: 'text/javascript', ...answer }));
      await page.goto('/');
      await page.getByText(/Reload the page, or update your browser.*更新瀏覽器/s).waitFor();
      await page.unrouteAll();
    }
    await page.reload();
    await welcome(page).waitFor();
    assert.equal(await page.getByText('update your browser').count(), 0);
  },
);

journey('an old version can only be updated', { path: null }, async ({ page, url }) => {
  const practice = createPracticeClient(url);
  await practice.setRelease({ latestVersion: '99.0.0' });
  await page.goto('/');
  await page.getByText('Your version').waitFor();
  // A phone for which there is no newer one still needs a way to the bank.
  await button(page, /^Call \+852/).waitFor();
  assert.equal(await page.getByRole('button').count(), 2);

  await practice.setRelease({ latestVersion: '1.0.0' });
  await button(page, 'Update now').click();
  await welcome(page).waitFor();
});

journey('a malicious app ends the session and blocks the app until it is gone', { customer: 'ada' }, async (phone) => {
  const { page, context } = phone;
  const practicePage = await context.newPage();
  await practicePage.goto('/practice');
  const isInstalled = practicePage.getByLabel('A malicious app is installed');

  await isInstalled.check();
  await page.bringToFront();
  await leaveAndReturn(page);
  await page.getByText('Super Discount Helper').waitFor();
  await button(page, 'Check again').click();
  await page.getByText('We can still see them').waitFor();
  const settle = watchActivity(page);
  await page.evaluate(() => history.back());
  await settle();
  await seeHeading(page, 'Kiv is paused for your safety');
  await page.reload();
  await seeHeading(page, 'Kiv is paused for your safety');

  await isInstalled.uncheck();
  await page.bringToFront();
  await leaveAndReturn(page);
  await logIn(phone);
  await waitForHome(page);
});

journey('the app is covered for as long as the screen is recorded', {}, async ({ page, context }) => {
  const cover = page.getByRole('dialog').getByRole('heading');
  await welcome(page).waitFor();
  const practicePage = await context.newPage();
  await practicePage.goto('/practice');
  const isRecorded = practicePage.getByLabel('The screen is being recorded');

  await isRecorded.check();
  await page.bringToFront();
  await leaveAndReturn(page);
  await cover.waitFor();
  const settle = watchActivity(page);
  await page.keyboard.press('Escape');
  await settle();
  assert.ok(await cover.isVisible());

  await isRecorded.uncheck();
  await page.bringToFront();
  await leaveAndReturn(page);
  await cover.waitFor({ state: 'detached' });
});

journey(
  'the bank logs a customer out, and at the next login unbinds the phone and says why',
  { customer: 'ada' },
  async (phone) => {
    const { page, url } = phone;
    const practice = createPracticeClient(url);
    await waitUntilListening(url, 'ada');

    await practice.scenario('ada', 'force-logout');
    await passcodeField(page).waitFor();
    assert.equal(await page.getByRole('dialog').count(), 0);

    await logIn(phone);
    await waitUntilListening(url, 'ada');
    await practice.scenario('ada', 'unbind');
    await page.getByRole('dialog', { name: 'This phone is no longer linked' }).waitFor();
    await button(page, 'OK').click();
    await welcome(page).waitFor();
    await page.reload();
    await welcome(page).waitFor();
  },
);

journey('an applicant whom the bank refuses is told, and can leave', { customer: 'iris' }, async (phone) => {
  const { page, url } = phone;
  await createPracticeClient(url).scenario('iris', 'application-denied');
  await page.reload();
  await logIn(phone);

  await seeHeading(page, 'We can’t offer you an account');
  await button(page, 'Close').click();
  await button(page, 'Open an account').waitFor();
});
