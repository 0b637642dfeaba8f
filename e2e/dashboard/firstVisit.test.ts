import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { CAST, type CastName } from '../../bank/customer/cast.ts';
import { passTime } from '../support/clock.ts';
import { button } from '../support/controls.ts';
import { journey, type Phone } from '../support/phone.ts';
import { logIn } from '../support/signIn.ts';
import { watchActivity } from '../support/watchActivity.ts';

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });
const tutorial = (page: Page) => dialog(page, 'Your money at a glance');
const popup = (page: Page) => page.getByText('Don’t miss what matters');
const bellTooltip = (page: Page) => dialog(page, 'Know when money moves');

const onRecord = ({ bank }: Phone, name: CastName) => {
  const customer = bank.state.customers[CAST[name].id];
  assert.ok(customer);
  return customer;
};

/** With all answers there, and long enough for whatever would open by itself. */
async function expectNothingOpens(phone: Phone) {
  const settle = watchActivity(phone.page);
  await settle();
  await passTime(phone, 5000);
  await settle();
  assert.equal(await phone.page.getByRole('dialog').count(), 0);
}

async function expectCalmHome(phone: Phone) {
  await phone.page.getByTestId('DashboardReady').waitFor();
  await expectNothingOpens(phone);
}

journey(
  'the tutorial shows what is where, once, and only then come the notifications',
  { customer: 'ada', isFirstVisit: true, clock: true },
  async (phone) => {
    const { page, practice } = phone;
    await tutorial(page).waitFor();
    await button(page, 'Next').click();
    await page.getByText('2/3').waitFor();
    await button(page, 'Next').click();
    await page.getByText('3/3').waitFor();
    assert.equal(await popup(page).count(), 0);
    await button(page, 'Got it').click();

    await popup(page).waitFor();
    await practice.addFault({ kind: 'drop', operation: 'UpdateCustomerMetadataPreferences', times: 2 });
    await button(page, 'Turn on notifications').click();
    await button(page, 'Allow').click();
    await page.getByText('We couldn’t turn them on.').waitFor();
    await button(page, 'Turn on notifications').click();
    await popup(page).waitFor({ state: 'detached' });
    assert.equal(onRecord(phone, 'ada').preferences.pushEnabled, true);

    await button(page, /^See all/)
      .first()
      .click();
    await dialog(page, 'What are total assets?').getByRole('button', { name: 'Got it' }).click();

    await page.reload();
    // On a busy machine, the offer would come too late to be shown.
    await page.clock.setFixedTime(Date.now());
    await logIn(phone);
    // The second visit opens with an offer, and with nothing else.
    await button(page, 'Not now').click();
    await expectCalmHome(phone);
    await button(page, /^See all/)
      .first()
      .click();
    await page.getByTestId('AccountBalance').waitFor();
    await expectNothingOpens(phone);
  },
);

journey(
  'a new customer without notifications is shown the bell, once, and led to the settings',
  { customer: 'ben', isFirstVisit: true, clock: true },
  async (phone) => {
    const { page } = phone;
    await tutorial(page).waitFor();
    await page.getByTestId('button_skip_tour').click();
    await bellTooltip(page).waitFor();
    await button(page, 'See settings').click();
    await page.getByRole('heading', { name: 'Notification settings' }).waitFor();
    await button(page, 'Back').click();
    await expectCalmHome(phone);
  },
);

journey(
  'whoever leaves notifications off is left in peace, and the bank is told that none arrive',
  { customer: 'ada', isFirstVisit: true, clock: true },
  async (phone) => {
    const { page } = phone;
    await tutorial(page).waitFor();
    await page.keyboard.press('Escape');
    await popup(page).waitFor();
    await button(page, 'Not now').click();
    await expect.poll(() => onRecord(phone, 'ada').preferences.pushEnabled).toBe(false);
    await expectCalmHome(phone);
  },
);

journey(
  'the top bar opens the code scanner, and the referral page, which says when it can’t copy the invitation',
  { customer: 'ada' },
  async (phone) => {
    const { page } = phone;
    await page.getByTestId('button_scan').click();
    await page.getByText('Scan to pay').waitFor();
    await button(page, 'Close').click();
    await button(page, 'Invite a friend').click();
    await page.getByText('Your invitation code').waitFor();
    await page.evaluate(() => {
      Object.defineProperty(navigator, 'clipboard', {});
      document.execCommand = () => false;
    });
    await button(page, 'Invite now').click();
    await page.getByText('We couldn’t copy that. Please try again.').waitFor();
  },
);
