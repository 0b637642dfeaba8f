/*
 * Follows a post on Discover to its reward and checks in the bank's own state that joining counted
 * once, then opens a post that no longer exists.
 */
import { expect } from '@playwright/test';
import { button, press, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';

journey(
  'Ada finds a post on Discover and chooses one of its rewards, once, though the answer is lost',
  { customer: 'ada', clock: true, expectedErrors: /[Nn]etwork|Failed to/ },
  async (phone) => {
    const { page, practice } = phone;
    // Reads the bank's state afresh at each call, so it counts what was booked, whatever the
    // screen says.
    const joined = () => phone.bank.state.campaigns.participations.filter(({ code }) => code === 'BASKET').length;

    await phone.open('DiscoverHome');
    await press(page, /Which habit would you like a reward for/);
    await see(page, 'Choose your reward');
    await practice.addFault({ kind: 'lost', operation: 'RegisterInvitationCodes' });
    // The double click and the lost answer are two separate ways to join twice. passTimeUntil then
    // moves the clock until success shows, and the count must be 1.
    await button(page, 'Join').first().dblclick();
    await phone.passTimeUntil(page.getByText('You’re in'));
    expect(joined()).toBe(1);

    await button(page, 'Got it').click();
    await expect(button(page, 'Joined')).toBeDisabled();
  },
);

journey('a post that is gone leads on to the rewards', { customer: 'ben' }, async (phone) => {
  const { page } = phone;
  await phone.open('DiscoverFeatured', { featuredPostMetadata: { websiteSlug: 'long-gone' } });
  await see(page, 'This page has moved on');
  await press(page, 'See your rewards');
  await expect(page.getByText('This page has moved on')).toBeHidden();
});
