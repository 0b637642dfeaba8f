import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { press } from '../support/controls.ts';
import { setInForeground } from '../support/foreground.ts';
import { waitForHome } from '../support/loginChecks.ts';
import { journey } from '../support/phone.ts';
import { logIn, passcodeField } from '../support/signIn.ts';

const MINUTE = 60_000;
const config = { loggedOutIdleTime: 5 * MINUTE, sessionTimeoutAlertTime: MINUTE };

const warning = (page: Page) => page.getByRole('dialog', { name: 'Are you still there?' });

journey(
  'an idle customer is warned, may stay, and is logged out in the end',
  { customer: 'ada', config, clock: true },
  async (phone) => {
    const { page } = phone;

    await page.clock.fastForward(3 * MINUTE);
    await page.keyboard.press('Shift');
    await page.clock.fastForward(3 * MINUTE);
    // As a screen reader clicks, without a pointer.
    await page.locator('body').dispatchEvent('click');
    await page.clock.fastForward(3 * MINUTE);
    assert.equal(await warning(page).count(), 0);

    await page.clock.fastForward(1.25 * MINUTE);
    assert.match(await warning(page).getByRole('timer').innerText(), /^00:[1-4]\d$/);
    await warning(page).getByRole('button', { name: 'Stay logged in' }).click();
    await warning(page).waitFor({ state: 'detached' });

    await page.clock.fastForward(4.25 * MINUTE);
    await warning(page).waitFor();
    await page.clock.fastForward(MINUTE);
    await page.getByText('We logged you out').waitFor();

    await logIn(phone);
    await page.clock.fastForward(4.25 * MINUTE);
    await warning(page).getByRole('button', { name: 'Log out' }).click();
    await passcodeField(page).waitFor();
  },
);

journey(
  'time in the background counts, and nothing shows until it has been counted',
  { customer: 'ada', config, clock: true },
  async (phone) => {
    const { page } = phone;
    const cover = page.getByTestId('SplashScreen');

    /** The clock goes on, but no timer runs. */
    async function stayAway(milliseconds: number) {
      await setInForeground(page, false);
      await cover.waitFor();
      // A trial click fails on whatever lies above the cover.
      await cover.click({ trial: true });
      await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + milliseconds);
      await setInForeground(page, true);
      await cover.waitFor({ state: 'detached' });
    }

    await stayAway(MINUTE);
    await waitForHome(page);
    await press(page, 'Actions');
    await page.getByRole('dialog', { name: 'Actions' }).waitFor();
    await stayAway(MINUTE);
    await page.getByRole('dialog', { name: 'Actions' }).waitFor();
    await stayAway(5 * MINUTE);
    await passcodeField(page).waitFor();
  },
);
