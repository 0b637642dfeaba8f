import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { CAST } from '../../bank/customer/cast.ts';
import { timeDepositsOf } from '../../bank/deposits/timeDeposits.ts';
import { createPracticeClient } from '../../bank/practice/client.ts';
import { button } from '../support/controls.ts';
import { openFromDrawer } from '../support/drawer.ts';
import { setInForeground } from '../support/foreground.ts';
import { waitForHome } from '../support/loginChecks.ts';
import { journey, type Phone } from '../support/phone.ts';
import { logIn, passcodeField } from '../support/signIn.ts';

const depositDetail = (page: Page) => button(page, 'Deposit advice');

async function leaveDeposit(page: Page) {
  await depositDetail(page).waitFor();
  await button(page, 'Back').click();
  await depositDetail(page).waitFor({ state: 'detached' });
}

/** Has the bank send a push about a deposit. Each call of what it returns presses that push. */
async function receivePush({ page, context, url, bank }: Phone) {
  const id = timeDepositsOf(bank, CAST.ada.id)[0]?.id ?? '';
  const push = { messageCode: 'TD_ACCOUNT_OPEN', text: 'Your time deposit is open.', data: { id } };
  await createPracticeClient(url).sendPush('ada', push);
  const practicePage = await context.newPage();
  await practicePage.goto('/practice');

  return async () => {
    await practicePage.getByRole('button', { name: 'Open in the app' }).click();
    await page.bringToFront();
  };
}

journey('a pressed push opens at once, or once after the login', { customer: 'ada', pushes: true }, async (phone) => {
  const { page } = phone;
  const pressPush = await receivePush(phone);

  // An open drawer does not cover it.
  await openFromDrawer(page, 'Accounts');
  await button(page, 'Main account').click();
  await button(page, 'Details').click();
  await page.getByRole('dialog').waitFor();
  await pressPush();
  await leaveDeposit(page);

  await page.reload();
  await passcodeField(page).waitFor();
  await page.waitForLoadState('networkidle');
  await pressPush();
  await logIn(phone);
  await leaveDeposit(page);
  await waitForHome(page);
  assert.equal(await depositDetail(page).count(), 0);
});

journey(
  'a push that wakes the app after the idle time opens after the next login',
  { customer: 'ada', pushes: true, clock: true },
  async (phone) => {
    const { page } = phone;
    const pressPush = await receivePush(phone);

    await setInForeground(page, false);
    await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 3_600_000);
    await pressPush();
    await passcodeField(page).waitFor();
    await setInForeground(page, true);

    await logIn(phone);
    await leaveDeposit(page);
  },
);
