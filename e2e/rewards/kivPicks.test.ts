/*
 * Covers two ways to earn from purchases: an offer programme that is joined and then used at a
 * merchant, and a campaign with a spending target. Both journeys start from the More button, join
 * through the page, and then let practice make the purchases that the pages must reflect. The
 * first also has to get past a lost answer and a failing read of the offers.
 */
import { expect } from '@playwright/test';
import { button, press, readAndPress, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';

journey(
  'Ada joins KivPicks although the answer is lost, activates an offer, and is paid for a purchase',
  { customer: 'ada', clock: true, expectedErrors: /[Nn]etwork|Failed to/ },
  async (phone) => {
    const { page, practice } = phone;
    await button(page, 'More').click();
    await button(page, 'Rewards').click();
    await button(page, 'Join for free').click();
    await practice.addFault({ kind: 'lost', operation: 'EnrolKivPicks' });
    await readAndPress(page, 'Agree and join');
    await phone.passTimeUntil(page.getByText('Welcome to KivPicks'));
    await button(page, 'See my offers').click();

    // It asks for no activation.
    await press(page, /Northwind Market/);
    await see(page, 'This offer is active');
    await button(page, 'Back').click();

    await press(page, /Pier Seven Coffee/);
    // The offer says so also when it cannot be read again.
    await practice.addFault({ kind: 'code', code: 'UNKNOWN_ERROR', operation: 'MastercardRewardOffers', times: 99 });
    await button(page, 'Activate offer').click();
    await see(page, 'This offer is active');
    // The fault is set for 99 uses, so without this the offer, opened again after the purchase,
    // could still fail to load.
    await practice.clearFaults();
    await practice.spend('ada', { kind: 'purchase', amount: '100', merchant: 'Pier Seven Coffee' });
    await button(page, 'Back').click();
    await press(page, /Pier Seven Coffee/);
    // The 100 HKD spent above bring 15.00 HKD, which are announced here as on their way and not
    // yet as paid.
    await see(page, '+15.00 HKD');
    await expect(page.getByText('On its way')).toBeVisible();
  },
);

journey(
  'Ada joins a spending campaign and is paid once when she reaches its target',
  { customer: 'ada' },
  async (phone) => {
    const { page, practice } = phone;
    await button(page, 'More').click();
    await button(page, 'Rewards').click();
    await button(page, 'See the offers first').click();
    await page.getByRole('tab', { name: 'My rewards' }).click();
    await press(page, /Gifts, dinners, one reward/);
    await button(page, 'Join now').click();
    await see(page, 'You’re in');
    await button(page, 'Done').click();
    await see(page, 'You’ve joined');
    await button(page, 'Back').click();

    await practice.spend('ada', { kind: 'purchase', amount: '4000' });
    await press(page, /My campaign progress/);
    await see(page, 'Spend 6,000 HKD more to earn 200 HKD');
    // The first 4,000 leave 6,000 to go, so the target is 10,000. This purchase lands exactly on
    // it, and the 10 HKD that follow go past it and must leave the reward at 200 HKD.
    await practice.spend('ada', { kind: 'purchase', amount: '6000' });
    await practice.spend('ada', { kind: 'purchase', amount: '10' });
    await page.getByText('Ended', { exact: true }).click();
    await see(page, 'You’ve earned 200 HKD');
  },
);
