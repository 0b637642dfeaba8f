import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import type { Page } from 'playwright-core';
import { button, see } from '../support/controls.ts';
import { drawer, openDrawer } from '../support/drawer.ts';
import { waitForHome } from '../support/loginChecks.ts';
import { journey } from '../support/phone.ts';
import { logIn, passcodeField } from '../support/signIn.ts';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });

async function logOut(page: Page) {
  await openDrawer(page);
  await button(page, 'Log out').click();
  const confirmation = page.getByRole('dialog').getByRole('button', { name: 'Log out' });
  await confirmation.or(passcodeField(page)).waitFor();
  if (await confirmation.isVisible()) await confirmation.click();
  await passcodeField(page).waitFor();
}

journey(
  'what waits for the customer comes one by one, and not over what they have opened',
  {
    customer: 'daniel',
    clock: true,
    loggedIn: false,
    async prepare({ practice }) {
      for (const name of ['dpd-14', 'wallet-device']) await practice.scenario('daniel', name);
    },
  },
  async (phone) => {
    const { page } = phone;
    const held = Promise.withResolvers<void>();
    await page.route('**/graphql', async (route) => {
      if (route.request().postDataJSON().operationName === 'WalletVerification') await held.promise;
      await route.continue();
    });
    await logIn(phone);
    await waitForHome(page);
    await openDrawer(page);
    const answer = page.waitForResponse((response) => /WalletVerification/.test(response.request().postData() ?? ''));
    held.resolve();
    await answer;
    await phone.passTime(2000);
    await expect(drawer(page)).toBeVisible();
    await expect(button(page, 'Yes, approve')).toHaveCount(0);

    await page.keyboard.press('Escape');
    await button(page, 'No, it wasn’t me').click();
    await button(page, 'Done').click();
    await heading(page, 'Your repayment is overdue').waitFor();
    await see(page, 'Kiv Credit is blocked');
    await button(page, 'Repay now').click();
    await see(page, 'Minimum payment');
    await button(page, /^(Back|Close)$/).click();
    await waitForHome(page);
    await phone.passTime(2000);
    await expect(heading(page, 'Your repayment is overdue')).toHaveCount(0);
  },
);

journey('a splash screen greets the customer once a day, and leads on', { customer: 'ada' }, async (phone) => {
  const { page } = phone;
  const stored = (key: string) => page.evaluate((name) => localStorage.getItem(`kiv.app.${name}`), key);
  await logOut(page);
  await page.evaluate(() =>
    localStorage.setItem('kiv.app.SPLASH_SCREEN_LOGINS', JSON.stringify({ count: 1, isDue: false })),
  );

  await logIn(phone);
  await heading(page, 'Away for the long weekend?').waitFor();
  await button(page, 'Get travel cover').click();
  await see(page, 'Travel');
  await button(page, /^(Back|Close)$/).click();
  await waitForHome(page);
  await expect(heading(page, 'Away for the long weekend?')).toHaveCount(0);

  await logOut(page);
  await logIn(phone);
  await waitForHome(page);
  assert.equal(await stored('SPLASH_SCREEN_HISTORY'), '["long-weekend"]');
});
