import { expect, type Locator } from '@playwright/test';
import { accountsOf } from '../../bank/accounts/accounts.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { timeDepositsOf } from '../../bank/deposits/timeDeposits.ts';
import { button, see } from '../support/controls.ts';
import { answerInvestorQuestions } from '../support/investingSignUp.ts';
import { journey } from '../support/phone.ts';

/** The second tap comes at the pace of a slow hand. Time halts in between, however busy the machine is. */
async function doubleTap(control: Locator, next: Locator) {
  const page = control.page();
  await control.click({ trial: true });
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
  await control.click();
  await next.waitFor();
  await page.clock.runFor(280);
  await page.mouse.down();
  await page.mouse.up();
  await page.clock.resume();
  await expect(next).toBeEnabled();
}

journey(
  'a double tap asks for a confirmation and does not give it',
  // Without motion a sheet stands in its place from the first moment.
  { customer: 'ada', clock: true, reducedMotion: true },
  async (phone) => {
    const { page, bank } = phone;
    const deposits = timeDepositsOf(bank, CAST.ada.id).length;

    await phone.open('TimeDepositOpening');
    await page.getByRole('textbox', { name: 'Deposit amount' }).fill('12000');
    await doubleTap(button(page, 'Review'), button(page, 'Open deposit'));

    await phone.open('DeleteGoalAccount', { id: accountsOf(bank, CAST.ada.id, 'goal')[0]?.id ?? '' });
    await doubleTap(button(page, 'Close goal'), button(page, 'Confirm'));

    expect(timeDepositsOf(bank, CAST.ada.id)).toHaveLength(deposits);
  },
);

journey(
  'a double tap on one question of an application doesn’t answer the next',
  { customer: 'ben', clock: true },
  async (phone) => {
    const { page, bank } = phone;
    await phone.open('InvestmentsSignupPendingStack');
    await answerInvestorQuestions(page);
    await see(page, 'Which markets do you want to trade?');
    await button(page, 'Back').click();
    await doubleTap(button(page, 'Next'), page.getByText('Which markets do you want to trade?'));

    await page.getByRole('checkbox', { name: /United States/ }).click();
    await button(page, 'Next').click();
    await see(page, 'Check your application');
    expect(bank.state.investmentForms[CAST.ben.id]?.usTrading).toBe(false);
  },
);
