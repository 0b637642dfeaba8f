/*
 * Links and creates partner memberships through the page, and checks that the bank ends up with
 * one membership and one enrolment although answers are lost, buttons are clicked twice or a first
 * try fails. Practice sets up the failures and purchases; the bank's state supplies the ids and
 * records that the pages are compared with. The journeys that wait with passTimeUntil also set
 * clock. Ada's journey, which links an existing membership, needs neither the clock nor a fault.
 */
import { expect } from '@playwright/test';
import { CAST } from '../../bank/customer/cast.ts';
import { button, press, readAndPress, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';
import { passStepUpBySms } from '../support/stepUp.ts';

journey(
  'Emily links her Zephyr membership for a campaign over a lost answer, and joins although the first try fails',
  { customer: 'emily', clock: true, expectedErrors: /ZEPHYR_|[Nn]etwork|Failed to/ },
  async (phone) => {
    const { page, practice, bank } = phone;
    const { id } = CAST.emily;
    // Makes the first enrolment fail once the membership is linked, which leads to the second "Try
    // again" further down. It is separate from the lost answer, which hits the linking itself.
    await practice.scenario('emily', 'enrolment-fails');
    await phone.open('ZephyrCashbackCampaignDetailScreen', { campaignId: 'miles-first-flight' });
    await button(page, 'Join campaign').click();
    await button(page, 'Link membership').click();

    // Pressed with both fields still empty, so that both messages have to appear together.
    await button(page, 'Next').click();
    await see(page, 'A membership number has 10 digits');
    await see(page, 'Enter your family name in English');
    await page.getByLabel('Membership number').fill('1700550501');
    await page.getByLabel('Family name').fill('Lam');
    await button(page, 'Next').click();
    await see(page, 'The name doesn’t match this membership number');

    // Only the number is replaced. The family name stays in the form, and it matches this number
    // where it did not match the one before.
    await page.getByLabel('Membership number').fill('1700550505');
    await button(page, 'Next').click();
    await readAndPress(page, 'I agree');
    await see(page, 'Check your details');
    await practice.addFault({ kind: 'lost', operation: 'CreateZephyrMembership' });
    // The double click and the later "Try again" can both repeat a request that the bank has
    // already carried out, and the customer must still end up with a linked membership.
    await button(page, 'Confirm').dblclick();
    await phone.passTimeUntil(button(page, 'Try again'));
    await button(page, 'Try again').click();
    await see(page, 'Your Zephyr membership is linked');
    // An empty changedAt shows that the repeated request was taken as the same link and not as a
    // change of number.
    expect(bank.state.zephyrMemberships[id]).toMatchObject({ membershipNumber: '1700550505', changedAt: [] });

    await button(page, 'Done').click();
    await see(page, 'We couldn’t sign you up yet');
    await button(page, 'Try again').click();
    await see(page, 'You’re in');
    // Enrolments are filtered by customer, so the failed first try may not leave a second entry
    // beside the successful one.
    expect(bank.state.zephyrCampaigns.enrolments.filter(({ customerId }) => customerId === id)).toHaveLength(1);
    // The campaign's page says so also when it cannot be read again.
    await practice.addFault({ kind: 'code', code: 'ZEPHYR_DOWN', operation: 'ZephyrCashbackCampaigns', times: 99 });
    await button(page, 'Done').click();
    await see(page, 'Your progress');
    // The campaigns have to be readable again before the purchase, because the pages opened next
    // must show fresh progress.
    await practice.clearFaults();
    await practice.spend('emily', { kind: 'purchase', amount: '1200.50', merchant: 'Pier Seven Coffee' });
    await page.goBack();
    await phone.open('ZephyrEntry');
    await see(page, '1,200.50 of 5,000 HKD spent');

    // As another phone would.
    Object.assign(bank.state.zephyrMemberships[id] ?? {}, { membershipNumber: '1700550506' });
    await phone.open('ZephyrAccountInputScreen');
    await expect(page.getByLabel('Membership number')).toHaveValue('1700550506');
    await button(page, 'Next').click();
    await see(page, '1,200.50 of 5,000 HKD spent');
    // Sending the number that the bank already holds goes through to the progress page but does
    // not count as a change.
    expect(bank.state.zephyrMemberships[id]?.changedAt).toHaveLength(0);
  },
);

journey(
  'Ben gets one Lumen membership although the answer is lost',
  { customer: 'ben', clock: true, expectedErrors: /LUMEN_|[Nn]etwork|Failed to/ },
  async (phone) => {
    const { page, practice, bank } = phone;
    await phone.open('LumenEntry');
    await page.getByTestId('LumenNonMemberInfoCard').click();
    await button(page, 'Continue').click();
    await button(page, 'Allow and continue').click();
    await readAndPress(page, 'I agree');
    await see(page, 'You’re not a member yet');
    await button(page, 'Create a membership').click();
    await button(page, 'Allow and continue').click();
    await readAndPress(page, 'I agree');
    await see(page, 'Creating a membership through Kiv');
    await practice.addFault({ kind: 'lost', operation: 'CreateLumenMembership' });
    // The answer to the creation is lost and the button is clicked twice, so the bank may be asked
    // more than once for the same membership.
    await button(page, 'I agree').dblclick();
    await phone.passTimeUntil(page.getByText('Welcome to Lumen'));
    // The id comes into being during the journey, so it is read from the bank. The welcome page
    // and the card on the entry page must both show this same id.
    const { membershipId = '' } = bank.state.lumenMembers[CAST.ben.id] ?? {};
    await see(page, membershipId);
    await button(page, 'Done').click();

    await expect(page.getByTestId('LumenMembershipInfoCard')).toContainText(membershipId);
  },
);

journey('Ada links the Lumen membership that she has', { customer: 'ada' }, async (phone) => {
  const { page } = phone;
  await phone.open('LumenEntry');
  await page.getByTestId('LumenNonMemberInfoCard').click();
  await button(page, 'Continue').click();
  await button(page, 'Allow and continue').click();
  await readAndPress(page, 'I agree');
  await see(page, '•••• 0127');
  // Before the customer links it, the page gives away only the last four digits, 0127. The full
  // 880100127 may appear on the card only after linking.
  await expect(page.getByText('880100127')).toBeHidden();
  await button(page, 'Link this membership').click();
  await see(page, 'Lumen is linked');
  await button(page, 'Done').click();
  await expect(page.getByTestId('LumenMembershipInfoCard')).toContainText('880100127');
});

journey(
  'Henry applies for credit to collect miles, and links Zephyr next',
  { customer: 'henry', clock: true },
  async (phone) => {
    const { page } = phone;
    await phone.open('ZephyrEntry');
    // Waits for the view without an account, so that the next press belongs to a customer who has
    // not linked anything yet.
    await page.getByTestId('ZephyrEntryWithoutAccount').waitFor();
    await button(page, 'Apply for Kiv Credit').click();
    await press(page, 'Apply now');
    await page.getByRole('textbox', { name: 'Monthly income' }).fill('8000');
    await page.getByRole('checkbox', { name: /I accept the Key Facts/ }).click();
    await page.getByText('may check my record').click();
    await button(page, 'Submit application').click();
    await passStepUpBySms(phone);
    // The income of 8,000 entered above leads to a limit of twice that, 16,000. The text can match
    // more than one element, and a Playwright wait on one locator needs a single match, hence the
    // first visible one.
    await phone.passTimeUntil(page.getByText('Your credit limit is 16,000.00 HKD.').filter({ visible: true }).first());
    await press(page, 'Link my Zephyr membership');
    await button(page, 'Link membership').click();
    await see(page, 'Membership number');
  },
);
