import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { CAST, CAST_PASSCODE } from '../../bank/customer/cast.ts';
import { createPracticeClient } from '../../bank/practice/client.ts';
import { button, press, see } from '../support/controls.ts';
import { openDrawer } from '../support/drawer.ts';
import { BACK_ENDS, waitForHome, waitUntilListening } from '../support/loginChecks.ts';
import { journey } from '../support/phone.ts';
import { bindAs, confirmBiometrics, logIn, passcodeField } from '../support/signIn.ts';

const WRONG_PASSCODE = '135791';
const atLogin = { customer: 'ada', loggedIn: false } as const;

const readStorage = (page: Page) =>
  page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }, document.cookie]));
const readOutbox = (page: Page) => page.evaluate(() => JSON.stringify(globalThis.kivOutbox));

for (const [backEnd, config] of BACK_ENDS) {
  journey(
    `${backEnd}: five wrong passcodes lock the passcode, also for the right one`,
    { ...atLogin, config },
    async (phone) => {
      const { page } = phone;
      await see(page, /^Good \w+, Ada$/);

      for (const warning of ['4 tries left', '3 tries left', '2 tries left', 'One more and it will be locked']) {
        await passcodeField(page).pressSequentially(WRONG_PASSCODE);
        await see(page, warning);
      }
      await passcodeField(page).fill(WRONG_PASSCODE);
      await press(page, 'Got it');
      await page.getByRole('dialog').waitFor({ state: 'detached' });

      await passcodeField(page).fill(CAST_PASSCODE);
      await page.getByRole('dialog', { name: 'Passcode locked' }).waitFor();
    },
  );

  journey(
    `${backEnd}: biometrics start by themselves after a restart, and only on request after a logout`,
    { config },
    async (phone) => {
      const { page, url } = phone;
      await bindAs(phone, 'ada', { biometrics: true });
      await page.reload();
      await confirmBiometrics(page);
      await waitForHome(page);

      await waitUntilListening(url, 'ada');
      await createPracticeClient(url).scenario('ada', 'force-logout');
      // Whoever has begun to type may still change their mind.
      await passcodeField(page).pressSequentially(CAST_PASSCODE.slice(0, 2));
      await press(page, /^Use /);
      await press(page, 'Cancel');
      await page.getByRole('dialog').waitFor({ state: 'detached' });

      await press(page, /^Use /);
      await confirmBiometrics(page);
      await waitForHome(page);
    },
  );

  journey(
    `${backEnd}: a phone that the bank unbound while it was off learns so at the login`,
    { ...atLogin, config, expectedErrors: /UNBOUND/ },
    async (phone) => {
      const { page, url } = phone;
      await passcodeField(page).waitFor();
      await createPracticeClient(url).scenario('ada', 'unbind');

      await passcodeField(page).fill(CAST_PASSCODE);
      await page
        .getByRole('dialog', { name: /no longer linked/ })
        .getByRole('button')
        .click();
      await see(page, 'I’m already a customer');
    },
  );

  journey(
    `${backEnd}: a phone that was off while another took over says so at the login, with the hotline`,
    { ...atLogin, config, expectedErrors: /ERR_IAM_101_004/ },
    async ({ page, practice }) => {
      await practice.bindPhone('ada');
      await passcodeField(page).fill(CAST_PASSCODE);
      await see(page, 'Your account moved to another phone');
      await page.getByRole('button', { name: /^Call / }).waitFor();
      await press(page, 'OK');
      await press(page, /already a customer/);
    },
  );

  journey(
    `${backEnd}: a second customer on the same phone finds nothing of the first`,
    { config, expectedErrors: /ERR_IAM_101/ },
    async (phone) => {
      const { page, url } = phone;
      await bindAs(phone, 'ada', { biometrics: true });
      assert.ok((await readStorage(page)).includes(CAST.ada.id));
      await waitUntilListening(url, 'ada');
      await createPracticeClient(url).scenario('ada', 'unbind');
      await page.getByRole('dialog').getByRole('button').click();

      await bindAs(phone, 'ben');
      await waitForHome(page);
      const ofAda = new RegExp(`${CAST.ada.id}|\\bAda\\b`);
      assert.doesNotMatch(await page.locator('body').innerText(), ofAda);
      assert.doesNotMatch(await readStorage(page), ofAda);

      await page.reload();
      await see(page, /^Good \w+, Ben$/);
      assert.equal(await page.getByRole('button', { name: /^Use / }).count(), 0);
    },
  );

  journey(
    `${backEnd}: no secret reaches a log, analytics, storage or the console`,
    { config: { ...config, enableActionLogger: true }, path: null },
    async (phone) => {
      const { page, url } = phone;
      const written: Promise<string>[] = [];
      page.on('console', (message) => {
        const values = Promise.all(message.args().map((value) => value.jsonValue().catch(() => null)));
        written.push(values.then((all) => message.text() + JSON.stringify(all)));
      });
      const replies: Promise<string>[] = [];
      page.on('response', (response) => {
        if (response.request().method() === 'POST') replies.push(response.text().catch(() => ''));
      });

      await page.goto('/');
      await bindAs(phone, 'ada');
      await waitForHome(page);
      const left = [await readOutbox(page), await readStorage(page)];

      await page.reload();
      await passcodeField(page).fill(WRONG_PASSCODE);
      await see(page, '4 tries left');
      await logIn(phone);
      await waitUntilListening(url, 'ada');
      left.push(await readStorage(page));
      await createPracticeClient(url).scenario('ada', 'force-logout');
      await passcodeField(page).waitFor();
      left.push(await readOutbox(page), await readStorage(page), ...(await Promise.all(written)));

      const issued = /(?:access_token|refresh_token|id_token|tokenId|authId)\\?":\\?"([^"\\]+)/g;
      const tokens = [...(await Promise.all(replies)).join().matchAll(issued)].map(([, token = '']) => token);
      const everything = left.join('\n');
      assert.ok(tokens.length >= 6, 'The search knows the tokens of both sessions');
      assert.ok(everything.includes('Submit Id number'), 'The search sees the log');

      const smsCode = await createPracticeClient(url).latestCode();
      for (const token of tokens) assert.ok(!everything.includes(token), 'A token was written out');
      assert.doesNotMatch(everything, new RegExp(`A123456|\\b(${CAST_PASSCODE}|${WRONG_PASSCODE}|${smsCode})\\b`));
    },
  );
}

journey(
  'the landing leads to the passcode, and back',
  { ...atLogin, prepare: ({ practice }) => practice.setRelease({ landingTheme: 'White' }) },
  async (phone) => {
    const { page } = phone;
    await press(page, 'Use passcode');
    await press(page, 'Back');
    await press(page, 'Log in');
    await logIn(phone);
    await waitForHome(page);
  },
);

journey(
  'whoever comes back to a page whose database the browser has closed logs in',
  { ...atLogin, path: null },
  async (phone) => {
    const { page } = phone;
    await page.addInitScript(() => {
      const { open } = IDBFactory.prototype;
      IDBFactory.prototype.open = function (...given) {
        const request = open.apply(this, given);
        // Safari doesn't always tell the page of it.
        window.addEventListener('pagehide', () => request.result.close());
        return request;
      };
    });
    await page.goto('/');
    await see(page, /^Good \w+, Ada$/);
    await page.evaluate(() => window.dispatchEvent(new Event('pagehide')));
    await logIn(phone);
    await waitForHome(page);
  },
);

journey('whoever clears the browser’s data under the open page can link the phone again', atLogin, async (phone) => {
  const { page, context, url } = phone;
  await see(page, /^Good \w+, Ada$/);
  const browser = await context.newCDPSession(page);
  await browser.send('Storage.clearDataForOrigin', { origin: new URL(url).origin, storageTypes: 'indexeddb' });
  await passcodeField(page).fill(CAST_PASSCODE);
  await see(page, 'This phone is no longer linked');
  await press(page, 'OK');
  await press(page, /already a customer/);
});

journey('logging out ends the login in the browser’s other tab as well', { customer: 'ada' }, async (phone) => {
  const { page, context } = phone;
  const other = await context.newPage();
  await other.goto('/');
  await logIn({ ...phone, page: other });
  await waitForHome(other);
  await openDrawer(page);
  await press(page, 'Log out');
  await see(other, 'You’ve logged out in another tab.');
  // Or the browser would store the passcode, and log in again by itself.
  await expect(passcodeField(other)).toHaveAttribute('autocomplete', 'one-time-code');
});

journey('what Safari keeps for "Back" opens no account after a logout', { customer: 'ada' }, async (phone) => {
  const { page, context } = phone;
  const kept = await context.newPage();
  await kept.goto('/');
  await logIn({ ...phone, page: kept });
  await waitForHome(kept);
  const turn = (type: string) =>
    kept.evaluate((name) => window.dispatchEvent(new PageTransitionEvent(name, { persisted: true })), type);
  await turn('pagehide');
  await turn('pageshow');
  await page.evaluate(() => {
    BroadcastChannel.prototype.postMessage = () => {};
  });
  await openDrawer(page);
  await press(page, 'Log out');
  await passcodeField(page).waitFor();
  await waitForHome(kept);
  await turn('pageshow');
  await passcodeField(kept).waitFor();
});

journey('an applicant waits on a holding page, and goes in when the bank accepts', { clock: true }, async (phone) => {
  const { page, url } = phone;
  await bindAs(phone, 'iris');
  await see(page, 'We need to check your ID again');
  await press(page, 'Log out');
  await logIn(phone);

  await waitUntilListening(url, 'iris');
  await createPracticeClient(url).scenario('iris', 'application-accepted');
  await see(page, 'We’re opening your account');
  await phone.passTimeUntil(button(page, 'Continue'));
  await press(page, 'Continue');
  await press(page, 'Not now');
  await press(page, 'Close');
  await press(page, 'No, thanks');
  await waitForHome(page);
});

journey(
  'an accepted applicant goes in also when the news of the account is lost',
  { customer: 'iris', clock: true, path: null },
  async (phone) => {
    const { page, url } = phone;
    await page.routeWebSocket(/graphql/, (socket) =>
      socket.connectToServer().onMessage((message) => {
        if (!String(message).includes('DepositMainAccountCreatedEvent')) socket.send(message);
      }),
    );
    await page.goto('/');
    await logIn(phone);
    await waitUntilListening(url, 'iris');
    await createPracticeClient(url).scenario('iris', 'application-accepted');

    await phone.passTimeUntil(button(page, 'Continue'));
    await press(page, 'Continue');
    await press(page, 'Not now');
    await press(page, 'Close');
    await press(page, 'No, thanks');
    await waitForHome(page);
  },
);

journey('whoever opens the sign-up can go back', {}, async ({ page }) => {
  await press(page, 'Open an account');
  await see(page, 'Which ID do you have?');
  await press(page, 'Back');
  await see(page, 'I’m already a customer');
  assert.equal(await page.getByRole('button', { name: 'Developer login' }).count(), 0);
});

journey('a developer logs in by name on Keycloak', { config: { enableKeycloak: true } }, async ({ page }) => {
  await press(page, 'Developer login');
  await page.getByRole('textbox').fill('carmen');
  await press(page, 'Log in');
  await waitForHome(page);
});
