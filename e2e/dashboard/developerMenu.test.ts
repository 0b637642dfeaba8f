import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { button, press, see } from '../support/controls.ts';
import { openFromDrawer } from '../support/drawer.ts';
import { journey } from '../support/phone.ts';

journey(
  'the developer menu opens from the version, and its tools show what they find',
  { customer: 'ada' },
  async (phone) => {
    const { page } = phone;
    await openFromDrawer(page, 'Settings');
    await page.getByText(/^Version .* \(/).click({ delay: 1000 });
    await see(page, 'Developer menu');

    const alert = page.getByRole('alertdialog');
    await button(page, 'AppsFlyer').click();
    await expect(alert).toContainText(/"appsFlyerId": "[\w-]{36}",\n {2}"conversionData": \{/);
    await button(alert, 'OK').click();

    await button(page, 'Jumio').click();
    await press(page, 'Take');
    await press(page, 'Take');
    const result = await alert.getByRole('paragraph').textContent();
    assert.deepEqual(JSON.parse(result ?? ''), { credentials: [{ category: 'ID' }, { category: 'FACE' }] });
    await button(alert, 'Copy and close').click();
    await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe(result);
    assert.deepEqual(phone.bank.state.identityChecks, []);
  },
);

journey(
  'the endpoint tester lists each call with its outcome, the latest first',
  { customer: 'ada' },
  async (phone) => {
    const { page } = phone;
    await phone.open('IADSTestScreen');
    await button(page, 'GET_CONSUMER_ACCOUNT_TRANSACTIONS').click();
    await press(page, /^GET_CONSUMER_ACCOUNT_TRANSACTIONS \(200\)/);
    await see(page, 'transactionDescription');
    await page.keyboard.press('Escape');

    // The consent is made, but nobody has approved it yet, so the accounts cannot be read.
    await press(page, 'Bank');
    await page.getByRole('radio', { name: 'Harbour Bank' }).click();
    await button(page, 'CREATE_CONSENT_ID').click();
    await expect(page.getByRole('button', { name: /\(\w+\)/ })).toContainText([
      'CREATE_CONSENT_ID (FORBIDDEN)',
      'CREATE_CONSENT_ID (200)',
      'GET_CONSUMER_ACCOUNT_TRANSACTIONS (200)',
    ]);
  },
);
