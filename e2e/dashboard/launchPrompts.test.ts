/*
 * Drives the app in a browser to check which screens may interrupt a customer around login, in
 * what order, and when they must stay away. Page routes hold back or replace one GraphQL answer,
 * the login sends the requests, and the test then looks at what has appeared. A route has to be in
 * place before the request it catches is sent. Where a screen could still turn up late, passTime
 * moves the clock on before its absence is asserted.
 */
import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { button, see } from '../support/controls.ts';
import { drawer, openDrawer } from '../support/drawer.ts';
import { waitForHome } from '../support/loginChecks.ts';
import { journey } from '../support/phone.ts';
import { logIn, passcodeField } from '../support/signIn.ts';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });

/**
 * Logging out may or may not ask for confirmation, so this waits for whichever shows up, the
 * dialog's button or the passcode field. isVisible does not wait, so without that earlier wait a
 * slow dialog would be missed. The button is looked up inside the dialog because the drawer has
 * one of the same name.
 */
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
    // Holds WalletVerification until the drawer is open and lets other operations through. The
    // customer starts logged out so that the route exists before the login sends anything.
    const held = Promise.withResolvers<void>();
    await page.route('**/graphql', async (route) => {
      if (route.request().postDataJSON().operationName === 'WalletVerification') await held.promise;
      await route.continue();
    });
    await logIn(phone);
    await waitForHome(page);
    await openDrawer(page);
    // Listening starts before the request is released, or the answer could arrive unseen. postData
    // is null for a request without a body, hence the empty string.
    const answer = page.waitForResponse((response) => /WalletVerification/.test(response.request().postData() ?? ''));
    held.resolve();
    await answer;
    await phone.passTime(2000);
    await expect(drawer(page)).toBeVisible();
    await expect(button(page, 'Yes, approve')).toHaveCount(0);

    // Closing the drawer lets the waiting approval through, and the overdue notice is expected
    // once that has been dealt with.
    await page.keyboard.press('Escape');
    await button(page, 'No, it wasn’t me').click();
    await button(page, 'Done').click();
    await heading(page, 'Your repayment is overdue').waitFor();
    await see(page, 'Kiv Credit is on hold until');
    await button(page, 'Repay now').click();
    await see(page, 'Minimum payment');
    await button(page, /^(Back|Close)$/).click();
    await waitForHome(page);
    // The customer looked at the repayment and went back without paying, yet coming home must not
    // raise the notice again.
    await phone.passTime(2000);
    await expect(heading(page, 'Your repayment is overdue')).toHaveCount(0);
  },
);

journey(
  'a pressed push goes first while the bank is asked where it leads, and a greeting comes last',
  { customer: 'daniel', pushes: true, clock: true },
  async (phone) => {
    const { page, context, practice } = phone;
    const push = { messageCode: 'CARD_DELIVERY', text: 'Your card is on its way.' };
    // The app must have stored "false" before the kivplus-trial scenario is set, so the test waits
    // for that write rather than racing it.
    await page.waitForFunction(() => localStorage.getItem('kiv.app.WAS_KIV_PLUS_MEMBER') === 'false');
    for (const name of ['card-mailed', 'wallet-device', 'kivplus-trial']) await practice.scenario('daniel', name);
    await practice.sendPush('daniel', push);

    await page.reload();
    await passcodeField(page).waitFor();
    await page.waitForLoadState('networkidle');
    const practicePage = await context.newPage();
    await practicePage.goto('/practice');
    // The push is pressed from a second page of the same browser context while the app stands at
    // the passcode field, so it is already pending when the login happens.
    await button(practicePage.getByRole('listitem').filter({ hasText: push.text }), 'Open in the app').click();
    await page.bringToFront();

    // LatestCard stays unanswered while WalletVerification is answered. The approval then has its
    // data and two seconds to appear, and must still give way to the push.
    const held = Promise.withResolvers<void>();
    await page.route('**/graphql', async (route) => {
      if (route.request().postDataJSON().operationName === 'LatestCard') await held.promise;
      await route.continue();
    });
    const answer = page.waitForResponse((response) => /WalletVerification/.test(response.request().postData() ?? ''));
    await logIn(phone);
    await answer;
    await phone.passTime(2000);
    await expect(button(page, 'Yes, approve')).toHaveCount(0);
    held.resolve();

    await heading(page, 'Your card is in the post').waitFor();
    await phone.passTime(2000);
    await expect(heading(page, 'Your card is in the post')).toBeVisible();
    await button(page, /^(Back|Close)$/).click();
    await button(page, 'No, it wasn’t me').click();
    await button(page, 'Done').click();
    await heading(page, 'Welcome to KivPlus').waitFor();
    await button(page, /^(Back|Close)$/).click();
    await waitForHome(page);
  },
);

journey(
  'a matter that the app cannot read keeps nobody from their balance',
  {
    customer: 'ada',
    loggedIn: false,
    expectedErrors: /rdxPendingValidationRequests|Cannot read properties of null/,
  },
  async (phone) => {
    const { page } = phone;
    // Only this operation gets a null in place of its list. The matching expectedErrors pattern
    // lets the journey survive the error that follows.
    await page.route('**/graphql', async (route) => {
      if (route.request().postDataJSON().operationName !== 'RdxPendingValidationRequests') return route.continue();
      await route.fulfill({ json: { data: { rdxPendingValidationRequests: null } } });
    });
    await logIn(phone);
    // Proves that the app really stumbled over the null. Without this, the heading alone could
    // pass before the bad answer had any effect.
    await expect.poll(() => phone.errors.length).toBeGreaterThan(0);
    await expect(heading(page, 'Accounts')).toBeVisible();
  },
);

journey(
  'a splash screen greets the customer once a day, and leads on',
  { customer: 'ada', clock: true },
  async (phone) => {
    const { page } = phone;
    const splash = heading(page, 'Away for the long weekend?');
    const stored = (key: string) => page.evaluate((name) => localStorage.getItem(`kiv.app.${name}`), key);
    // Rewrites the stored login record so that the next login can show the splash screen again.
    // The test logs out first and calls this before logging in.
    const forgetToday = () =>
      page.evaluate(() =>
        localStorage.setItem('kiv.app.SPLASH_SCREEN_LOGINS', JSON.stringify({ count: 1, isDue: false })),
      );
    await logOut(page);
    await forgetToday();

    await logIn(phone);
    await splash.waitFor();
    await button(page, 'Get travel cover').click();
    await see(page, 'Travel');
    await button(page, /^(Back|Close)$/).click();
    await waitForHome(page);
    await expect(splash).toHaveCount(0);

    // This login comes without forgetToday, so the history must still hold a single entry from the
    // first greeting.
    await logOut(page);
    await logIn(phone);
    await waitForHome(page);
    assert.equal(await stored('SPLASH_SCREEN_HISTORY'), '["long-weekend"]');

    // Whoever has begun to use the home screen is not interrupted by a late one.
    await logOut(page);
    await forgetToday();
    const held = Promise.withResolvers<void>();
    await page.route('**/graphql', async (route) => {
      if (route.request().postDataJSON().operationName === 'GetSplashScreensWithSegment') await held.promise;
      await route.continue();
    });
    await logIn(phone);
    await waitForHome(page);
    // The click counts as use of the home screen, and the splash answer is released after it.
    await heading(page, 'Accounts').click();
    held.resolve();
    // The history gains a second entry although nothing is shown. Waiting for it proves that the
    // late answer was handled before the absence is checked.
    await expect.poll(() => stored('SPLASH_SCREEN_HISTORY')).toBe('["long-weekend","long-weekend"]');
    await phone.passTime(2000);
    await expect(splash).toHaveCount(0);
  },
);
