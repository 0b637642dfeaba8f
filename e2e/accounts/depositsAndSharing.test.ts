/*
 * Takes time deposits, the Ramplet campaign and shared accounts through their screens, and breaks
 * the connection at the steps where repeating an order would do harm. After a lost answer the
 * journeys compare the page with the bank's own records, or count rows, to show that the order was
 * carried out once. The last journey uses two phones on one bank: what the first customer opens,
 * the second is invited to, joins and leaves.
 */
import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { CAST } from '../../bank/customer/cast.ts';
import { enrolmentsOf } from '../../bank/deposits/ramplet.ts';
import { timeDepositsOf } from '../../bank/deposits/timeDeposits.ts';
import { button, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';
import { passStepUpBySms } from '../support/stepUp.ts';

const row = (page: Page, name: RegExp) => page.getByRole('button', { name }).filter({ visible: true }).first();

/**
 * Presses the buttons in turn. Each click waits for its button to appear, so one call can lead
 * through several screens.
 */
async function press(page: Page, ...names: string[]) {
  for (const name of names) await button(page, name).click();
}

journey(
  'a deposit changes its renewal, and is withdrawn once over a lost answer',
  { customer: 'ada' },
  async (phone) => {
    const { page, practice, bank } = phone;
    // This is the deposit of 50,000.00 that is changed and withdrawn below. It is looked up once,
    // so the later assertion relies on the bank changing its record in place.
    const [deposit] = timeDepositsOf(bank, CAST.ada.id);
    await phone.open('AccountHome');

    // The lookbehind refuses a digit or comma before the amount, so 500.00 is not found inside
    // 18,500.00.
    await row(page, /(?<![\d,])500\.00/).click();
    await press(page, 'Withdraw early');
    await see(page, 'The fee of 500.00 HKD would take the whole deposit.');
    await press(page, 'OK', 'Back');

    await row(page, /\b50,000\.00/).click();
    await press(page, 'Auto-renewal');
    await page.getByRole('radio').first().click();
    // The deposits are read again when the line comes back, and that fails.
    await practice.addFault({ operation: 'TimeDepositAccountsV5', kind: 'drop' });
    await practice.dropSockets();
    // An empty list of faults means that the failing read has happened. Confirming earlier could
    // let the fault strike after the change instead.
    await expect.poll(() => practice.faults()).toHaveLength(0);
    await press(page, 'Confirm', 'Done');
    assert.equal(deposit?.renewalStrategy, 'NO_RENEWAL');

    await practice.addFault({ operation: 'CloseTimeDeposit', kind: 'lost' });
    await press(page, 'Withdraw early', 'Continue', 'Confirm');
    await see(page, 'Deposit withdrawn');
    await press(page, 'Done');
    await expect(row(page, /235,920\.50/)).toBeVisible();
    // The main account starts at 186,420.50, so one withdrawal adds 49,500.00, which is 50,000.00
    // less 500.00. A second payout would show here.
    assert.equal(Number((await practice.balances('ada')).main.HKD), 235920.5);

    // As the message does that told of its opening.
    await phone.open('TimeDepositDetailStack', { screen: 'TimeDepositDetail', params: { id: deposit?.id } });
    await see(page, 'This deposit is no longer open');
  },
);

journey(
  'new funds join Ramplet once over a lost answer, and earn what was promised',
  { customer: 'ben' },
  async (phone) => {
    const { page, practice, bank } = phone;
    await phone.open('CasaNewFundStack');
    await press(page, 'Join Ramplet');
    const amount = page.getByRole('textbox', { name: 'Amount enrolled' });
    // One cent above the new funds of 25,000.00.
    await amount.fill('25000.01');
    await see(page, 'That’s more than your new funds.');
    await amount.fill('12000');
    await see(page, '34.50 HKD');

    await practice.addFault({ operation: 'EnrolCasaNewFundCampaignV6', kind: 'lost' });
    await press(page, 'Next', 'Confirm');
    await see(page, 'You’re in');
    await see(page, '34.50 HKD');
    await press(page, 'View my Ramplet');
    await see(page, 'Day 1 of 30');
    // The page would look the same after a double enrolment, so the bank is asked how many there
    // are.
    assert.equal(enrolmentsOf(bank, CAST.ben.id).length, 1);

    await press(page, 'Move money');
    await row(page, /12,000\.00/).click();
    await row(page, /Main account/).click();
    await row(page, /^Amount/).click();
    const calculator = page.getByRole('dialog', { name: 'Amount' });
    // The keyboard types into whatever has the focus and waits for nothing, so the calculator must
    // be open first.
    await calculator.waitFor();
    await page.keyboard.type('2000');
    await button(calculator, /^(Done|Confirm)$/).click();
    await calculator.waitFor({ state: 'detached' });
    await press(page, 'Review', 'Confirm', 'Done');
    // With 10,000 left of the 12,000, the promise falls from 34.50 to 28.74, a cent less than
    // plain proportion would give.
    await see(page, '28.74 HKD');
    await press(page, 'Back');
    await expect(page.getByText('Day 1 of 30')).toBeHidden();
  },
);

journey('a shared account is opened from the phone book, and the invitee joins', { customer: 'ada' }, async (phone) => {
  const { page, practice, bank } = phone;
  await phone.open('AccountHome');
  await row(page, /Shared accounts/).click();
  await press(page, 'Open account');
  await page.getByRole('textbox').fill('Flat & co');
  await press(page, 'Next');
  await page.getByRole('radio').filter({ visible: true }).nth(1).click();
  await press(page, 'Next', 'Use my contacts', 'Continue', 'Allow');
  for (const name of [/Daniel Ho/, /Oliver Grant/]) await page.getByRole('checkbox', { name }).click();
  await press(page, 'Next');
  await page.getByRole('textbox', { name: 'Name for Oliver Grant' }).fill('Ollie');
  await practice.addFault({ operation: 'OpenSharedAccount', kind: 'lost' });
  await press(page, 'Next', 'Open account', 'Confirm');
  await see(page, 'Flat & co is open');
  await press(page, 'Done');
  // One row shows that the lost answer did not lead to a second account. It has one member, as
  // nobody invited has joined yet.
  await expect(page.getByRole('button', { name: /Flat & co.*Members: 1/ })).toHaveCount(1);

  // This request belongs to another account, Family, which has three members once it is approved.
  await row(page, /is ready to join/).click();
  await press(page, 'Approve', 'Confirm');
  await passStepUpBySms(phone);
  await press(page, 'Done');
  await expect(row(page, /Family.*Members: 3/)).toBeVisible();

  const daniel = await phone.otherPhone({ customer: 'daniel' });
  // The account opened above is the last in the bank's list.
  const sharedAccountId = bank.state.sharedAccounts.at(-1)?.id;
  await daniel.open('SharedAccountDetailStack', { screen: 'SharedAccountInvitation', params: { sharedAccountId } });
  await see(daniel.page, 'Chan Ada has invited you');
  // Opening these two in turn lays down the history that the steps back walk through after he has
  // joined.
  await daniel.open('AccountHome');
  await daniel.open('SharedAccountHome');
  await row(daniel.page, /Chan Ada has invited you/).click();
  await press(daniel.page, 'Join', 'Confirm', 'Done');
  await expect(row(daniel.page, /Flat & co.*Members: 2/)).toBeVisible();
  // The invitation that he has answered is not there any more.
  await daniel.page.goBack();
  await see(daniel.page, 'Account details');
  await daniel.page.goBack();
  await see(daniel.page, 'View breakdown');

  await daniel.open('SharedAccountHome');
  await row(daniel.page, /Flat & co/).click();
  // Up to nine reads of the shared accounts fail from here on, and the answer to leaving is lost
  // too. The page must still arrive at the view for someone without a shared account.
  await practice.addFault({ kind: 'code', operation: 'SharedAccounts', times: 9 });
  await press(daniel.page, 'Leave account');
  await see(daniel.page, /its money stays with the other members/);
  await practice.addFault({ kind: 'lost', operation: 'LeaveSharedAccount', times: 1 });
  await press(daniel.page, 'Leave');
  await see(daniel.page, 'One account for family or friends');
  await expect(row(daniel.page, /Flat & co/)).toHaveCount(0);
});
