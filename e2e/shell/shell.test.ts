import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { CAST_PASSCODE } from '../../bank/customer/cast.ts';
import { createPracticeClient } from '../../bank/practice/client.ts';
import { button, see, tapBeside } from '../support/controls.ts';
import { drawer, openDrawer, openFromDrawer, openFromSettings } from '../support/drawer.ts';
import { journey } from '../support/phone.ts';
import { chooseNewPasscode } from '../support/security.ts';
import { confirmBiometrics, logIn, passcodeField } from '../support/signIn.ts';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const tabBar = (page: Page) => page.getByTestId('BottomTabBar');
const actionsMenu = (page: Page) => page.getByRole('dialog', { name: 'Actions' });
const events = (page: Page) => page.getByTestId('AuthenticationEvent');

async function reachHome(page: Page) {
  await page.getByTestId('lbl_profile').waitFor();
  await button(page, 'Actions').waitFor();
}

journey('the drawer opens, closes, changes the language and logs out', { customer: 'ada' }, async (phone) => {
  const { page } = phone;

  const waysToClose = [() => page.goBack(), () => page.keyboard.press('Escape'), () => page.mouse.click(370, 400)];
  for (const close of waysToClose) {
    await openDrawer(page);
    await close();
    await drawer(page).waitFor({ state: 'detached' });
  }

  await openDrawer(page);
  await button(page, 'Log out').focus();
  await page.keyboard.press('Tab');
  assert.equal(await drawer(page).locator(':focus').count(), 1, 'the keyboard stays in the open drawer');
  await drawer(page).getByRole('button', { name: 'Accounts', exact: true }).click();
  await page.getByTestId('lbl_profile').waitFor({ state: 'hidden' });
  await button(page, 'Home').click();

  await openDrawer(page);
  await drawer(page)
    .getByText(/^Version \d+\.\d+\.\d+$/)
    .waitFor();
  await drawer(page).getByRole('switch', { name: 'Hide balances' }).click();
  await page.getByText('186,420.50').first().waitFor({ state: 'hidden' });

  await button(page, '中文').click();
  // A browser's own translation would cut the figures off from the app.
  await expect(page.locator('html[lang|=zh]')).toHaveAttribute('translate', 'no');
  await button(page, '登出').click();
  await passcodeField(page).waitFor();
  await logIn(phone);
  await button(page, '操作').waitFor();
  assert.equal(await drawer(page).count(), 0);
});

journey('the bar stays on its tabs and leaves a flow alone', { customer: 'ada' }, async (phone) => {
  const { page } = phone;

  for (const close of [() => page.goBack(), () => button(page, 'Close').click(), () => tapBeside(page, 195, 200)]) {
    await button(page, 'Actions').click();
    await actionsMenu(page).waitFor();
    await close();
    await actionsMenu(page).waitFor({ state: 'detached' });
    await reachHome(page);
  }

  await button(page, 'Actions').click();
  await actionsMenu(page).getByRole('button', { name: 'Transfer' }).click();
  await button(page, 'Got it').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await tabBar(page).waitFor({ state: 'hidden' });
  await page.goBack();
  await reachHome(page);
  assert.equal(await actionsMenu(page).count(), 0);

  await button(page, 'More').click();
  await button(page, 'More').click();
  await button(page, 'Time deposit').click();
  await tabBar(page).waitFor({ state: 'hidden' });
  await page.goBack();
  await heading(page, 'More').waitFor();
  await page.goBack();
  await heading(page, 'More').waitFor({ state: 'detached' });
  await reachHome(page);
});

journey(
  'the actions menu opens at a touch and outlasts the finger',
  { customer: 'ada', hasTouch: true, prepare: ({ practice }) => practice.scenario('ada', 'flag:fx_maintenance') },
  async ({ page, context, practice }) => {
    await button(page, 'Actions').tap({ trial: true });

    const box = await button(page, 'Actions').boundingBox();
    assert.ok(box);
    const screen = await context.newCDPSession(page);
    const touchPoints = [{ x: box.x + box.width / 2, y: box.y + box.height / 2 }];
    await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
    await actionsMenu(page).waitFor();
    await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    // By then the browser has made its late click of the touch, which must not close the menu.
    await page.waitForTimeout(600);

    assert.ok(await actionsMenu(page).getByRole('button', { name: 'Exchange Back soon' }).isDisabled());
    await button(page, 'Close').tap();
    await actionsMenu(page).waitFor({ state: 'detached' });

    await practice.scenario('ada', 'flag:fx_maintenance');
    await button(page, 'Actions').tap();
    await actionsMenu(page).getByRole('button', { name: 'Exchange', exact: true }).click();
    await heading(page, 'Foreign currency').waitFor();
  },
);

journey('an open task keeps the bar and the drawer away, at a second login too', { customer: 'ada' }, async (phone) => {
  const { page, url } = phone;
  await createPracticeClient(url).scenario('ada', 'bad-email');
  await openFromDrawer(page, 'Log out');
  await logIn(phone);

  await button(page, 'Update email address').click();
  await heading(page, 'Where can we reach you?').waitFor();
  await page.goBack();
  await button(page, 'Update email address').waitFor();
  assert.equal(await tabBar(page).count(), 0);
  assert.equal(await page.getByTestId('lbl_profile').count(), 0);
  assert.equal(await page.getByText('Login history').count(), 0);
});

journey('the history loads page by page, recovers from failures and filters', { customer: 'ada' }, async (phone) => {
  const { page, url, bank } = phone;
  const practice = createPracticeClient(url);
  const failOnce = () => practice.addFault({ kind: 'code', operation: 'AuthenticationEvents', code: 'ERR_UNKNOWN' });
  const customerId = bank.state.identity.history[0]?.customerId;
  const history = bank.state.identity.history.filter((event) => event.customerId === customerId);
  assert.ok(history.length > 40);

  // The list draws only the rows near the screen, so the pages are counted on the wire.
  const received: string[] = [];
  page.on('response', async (response) => {
    if (!response.request().postData()?.includes('query AuthenticationEvents')) return;
    const { data } = await response.json();
    for (const { id } of data?.authenticationEvents.items ?? []) received.push(id);
  });

  async function scrollTo(text: string) {
    for (let turn = 0; turn < 100 && !(await page.getByText(text).isVisible()); turn++) {
      await page.getByTestId('AuthenticationEventsList').evaluate((list) => list.scrollBy(0, 600));
      await page.waitForTimeout(100);
    }
    await page.getByText(text).waitFor();
  }

  await failOnce();
  await openFromSettings(page, 'security', 'Login history');
  await button(page, 'Try again').click();
  await events(page).nth(1).getByText('New phone').waitFor();

  await failOnce();
  await scrollTo('We couldn’t load earlier events.');
  assert.equal(received.length, 20);
  await button(page, 'Try again').click();
  await scrollTo('That’s everything');
  await events(page).last().getByText('New phone').waitFor();
  assert.deepEqual(
    received,
    history.map(({ id }) => id),
  );

  await button(page, 'Result').click();
  await page.getByRole('radio', { name: 'Failed' }).click();
  await events(page).first().getByText('Failed').waitFor();
  assert.equal(await events(page).getByText('Successful').count(), 0);

  await button(page, 'Type').click();
  await page.getByRole('radio', { name: 'New phone' }).click();
  await heading(page, 'Nothing to show').waitFor();
  assert.equal(await page.getByText('That’s everything').count(), 0);

  await button(page, 'Clear all').click();
  await events(page).nth(1).getByText('New phone').waitFor();
});

const withBiometrics = { customer: 'ada', biometrics: true, expectedErrors: /CompleteFido|NETWORK/ } as const;

journey('biometric login is switched off, and on again over a lost answer', withBiometrics, async (phone) => {
  const { page } = phone;
  const toggle = (checked: boolean) => page.getByRole('switch', { name: 'Log in with fingerprint', checked });

  await openFromSettings(page, 'security', 'Biometrics');
  await toggle(true).click();
  await toggle(false).waitFor();
  await page.reload();
  await passcodeField(page).waitFor();
  assert.equal(await button(page, 'Use fingerprint').count(), 0);
  await logIn(phone);

  await openFromSettings(page, 'security', 'Biometrics');
  // A phone that has just been bound has proved its customer.
  await phone.practice.advanceClock({ minutes: 11 });
  const prove = async () => {
    await toggle(false).click();
    await passcodeField(page).fill(CAST_PASSCODE);
  };
  await toggle(false).click();
  await passcodeField(page).fill('111222');
  await see(page, 'Tries left: 4');
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await prove();
  await button(page, 'Cancel').click();
  await prove();
  await phone.practice.addFault({ kind: 'lost', operation: 'CompleteFidoRegistration' });
  await confirmBiometrics(page);
  await toggle(true).waitFor();

  // Whoever changes the passcode because somebody knew it reads that their finger still logs in.
  await button(page, 'Back').click();
  await openFromSettings(page, 'security', 'Change passcode');
  await page.getByLabel('Current passcode').fill(CAST_PASSCODE);
  await chooseNewPasscode(page, '481937');
  await see(page, 'Biometric login stays on');
  await page.reload();
  await page.getByRole('dialog').getByRole('button', { name: 'Use fingerprint' }).click();
  await reachHome(page);
});

journey('the browser names the page that shows, also after its parts', { customer: 'carmen' }, async ({ page }) => {
  await expect(page).toHaveTitle('Home – Kiv Bank');
  await page.getByRole('button', { name: /Flat down payment/ }).click();
  await expect(page).toHaveTitle('Flat down payment – Kiv Bank');
  await page.goBack();
  await expect(page).toHaveTitle('Home – Kiv Bank');
});
