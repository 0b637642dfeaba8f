import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { balanceOf } from '../../bank/activities/ledger.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { DAY, later } from '../../bank/frame/time.ts';
import { consumerConsentsOf } from '../../bank/openbanking/consents.ts';
import { button, readAndPress } from '../support/controls.ts';
import { openFromSettings } from '../support/drawer.ts';
import { waitForHome } from '../support/loginChecks.ts';
import { journey } from '../support/phone.ts';
import { logIn } from '../support/signIn.ts';

const LOST = /ERR_|Failed|Network/;

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** As a phone hands a link on the bank's web domain to the running app. */
const openInApp = (page: Page, path: string | null) =>
  page.evaluate(
    (fragment) => location.assign(fragment),
    `#link=${encodeURIComponent(`https://www.kivbank.example${path}`)}`,
  );

async function leaveBy(page: Page, label: string) {
  const [opened] = await Promise.all([page.context().waitForEvent('page'), button(page, label).click()]);
  return opened;
}

async function revoke(page: Page) {
  await button(page, 'Revoke consent').click();
  await button(page, 'Stop sharing').click();
  await page.getByRole('dialog', { name: 'Sharing has stopped' }).getByRole('button', { name: 'Done' }).click();
}

journey(
  'a client reads what was permitted, until it is revoked',
  { customer: 'ada', expectedErrors: LOST },
  async ({ page, bank, url, practice }) => {
    const client = await page.context().newPage();
    async function ask(name: string) {
      await client.goto(`${url}/practice/open-api`);
      await button(client, `Connect ${name}`).click();
    }
    const follow = async (name: string) =>
      openInApp(page, await client.getByRole('link', { name, exact: true }).getAttribute('href'));

    await ask('Loan Compass');
    await follow('Another return address');
    await heading(page, 'We can’t trust this link').waitFor();
    await button(page, 'Got it').click();

    await follow('Continue in Kiv');
    await button(page, 'Don’t share').click();
    await practice.addFault({ kind: 'lost', operation: 'OAuthDecline' });
    await button(page, 'Decline').click();
    await button(page, 'OK').click();
    await button(page, 'Don’t share').click();
    await heading(await leaveBy(page, 'Decline'), 'No consent was given').waitFor();
    await follow('Continue in Kiv');
    await heading(page, 'This request is no longer open').waitFor();
    await button(page, 'Got it').click();

    await ask('Pocket Ledger');
    await follow('Continue in Kiv');
    await heading(page, 'Pocket Ledger asks to read your accounts').waitFor();
    await button(page, 'Close').click();

    await client.goto(`${url}/practice/open-api`);
    await client.getByRole('link', { name: 'Connection 1' }).click();
    await button(client, 'Ask to renew').click();
    await follow('Continue in Kiv');
    await expect(button(page, 'Renew')).toBeDisabled();
    await page.getByRole('checkbox', { name: 'Main account' }).click();
    await practice.addFault({ kind: 'lost', operation: 'PermitAccounts' });
    await button(page, 'Renew').click();
    await button(page, 'OK').click();
    const reading = await leaveBy(page, 'Renew');
    const balance = balanceOf(bank, mainAccountOf(bank, CAST.ada.id).id, 'HKD');
    await reading.getByText(`${balance.toFixed(2)} HKD`, { exact: true }).waitFor();
    await expect(reading.getByRole('heading', { level: 2 })).toHaveText(['Main account']);

    await heading(page, 'You’re sharing your accounts').waitFor();
    await button(page, 'Done').click();
    await openFromSettings(page, 'account', 'Account data sharing');
    await expect(page.getByRole('button', { name: /Pocket Ledger/ })).not.toContainText('Pending Renewal');
    await page.getByRole('button', { name: /Pocket Ledger/ }).click();
    await revoke(page);
    await expect(page.getByRole('button', { name: /Pocket Ledger/ })).toHaveCount(0);
    await reading.reload();
    await heading(reading, 'The bank refuses').waitFor();
  },
);

/** Resolves with the link by which the other bank leads back. */
async function approveAt(otherBank: Page) {
  await button(otherBank, 'Approve').waitFor();
  const answer = await fetch(otherBank.url(), { method: 'POST', body: 'answer=approve', redirect: 'manual' });
  const { pathname, search, hash } = new URL(answer.headers.get('location') ?? '');
  return pathname + search + hash;
}

async function comeBack(page: Page, link: string) {
  await openInApp(page, link);
  await heading(page, 'Your bank is linked').waitFor();
  await button(page, 'Done').click();
}

journey(
  'another bank is linked, renewed over a lost answer, read and unlinked',
  { customer: 'ben', expectedErrors: LOST },
  async (phone) => {
    const { page, bank, practice } = phone;
    await openFromSettings(page, 'account', 'Account data sharing');
    await button(page, 'Link another bank').click();
    await button(page, 'Continue').click();
    await readAndPress(page, 'Agree and continue');
    await page.getByRole('radio', { name: 'Harbour Bank' }).click();
    await page.getByRole('checkbox', { name: /^Transactions/ }).click();

    // Safari blocks a tab that opens after a wait, so the other bank comes in this one.
    await page.evaluate(() => {
      window.open = () => null;
    });
    await button(page, 'Continue to your bank').click();
    const link = await approveAt(page);
    await page.goto('/');
    await logIn(phone);
    await waitForHome(page);
    await comeBack(page, link);

    for (const consent of consumerConsentsOf(bank, CAST.ben.id)) consent.expirationDate = later(bank.clock.now(), DAY);
    await page.getByRole('button', { name: /Harbour Bank/ }).click();
    await page.getByRole('button', { name: /^Renew/ }).click();
    await practice.addFault({ kind: 'lost', operation: 'CreateConsentToken' });
    await comeBack(page, await approveAt(await leaveBy(page, 'Continue to your bank')));
    await expect(page.getByRole('button', { name: /Harbour Bank/ })).not.toContainText('Pending Renewal');

    await page.getByRole('button', { name: /Harbour Bank/ }).click();
    await page.getByText(/[\d,]+\.\d\d\sUSD/).waitFor();
    await expect(heading(page, 'Latest transactions')).toHaveCount(0);
    await revoke(page);
    await heading(page, 'You aren’t sharing anything').waitFor();
    assert.deepEqual(consumerConsentsOf(bank, CAST.ben.id), []);
  },
);
