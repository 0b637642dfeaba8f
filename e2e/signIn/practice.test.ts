/*
 * Presses the practice page's buttons for two customers in turn. The app page that opens is bound
 * first to Ada, then to Ben, whose earlier phone has to show a dialog.
 */
import { see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';
import { confirmBiometrics } from '../support/signIn.ts';

journey(
  'one press on the practice page makes the browser a customer’s phone, and their last phone is told',
  { customer: 'ben', expectedErrors: /ERR_IAM/ },
  async (lastPhone) => {
    const { page, context } = await lastPhone.otherPhone({ path: '/practice' });
    // The wait starts before the press, so the new tab can't open unnoticed.
    const opened = context.waitForEvent('page');
    await page.getByRole('button', { name: 'Become Ada' }).click();
    const app = await opened;
    await confirmBiometrics(app);
    await app.getByTestId('DashboardReady').waitFor();

    await page.getByRole('button', { name: /^Ben Wong/ }).click();
    await page.getByRole('button', { name: 'Become Ben' }).click();
    await see(app, /^Good \w+, Ben$/);
    await lastPhone.page.getByRole('dialog').waitFor();
  },
);
