/*
 * Takes one customer through a campaign that she enters with a code: a typo, a lost answer, two
 * purchases and the payment. The page is pressed and read as a user would, while practice injects
 * faults, makes purchases and moves the clock. What the screens cannot prove, such as a single
 * participation and a single reward, is counted in the bank's state. The steps build on each
 * other, because progress starts at 0 on joining.
 */
import { expect } from '@playwright/test';
import { activitiesOf, isKind } from '../../bank/activities/activities.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { button, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';

journey(
  'Ada joins a campaign by code over a lost answer, follows her progress as she buys, and is paid once',
  { customer: 'ada', clock: true, expectedErrors: /ERR_RDM|[Nn]etwork|Failed to/ },
  async (phone) => {
    const { page, practice } = phone;
    const joined = () => phone.bank.state.campaigns.participations.filter(({ code }) => code === 'BASKET').length;

    await phone.open('CampaignProgressScreen');
    await see(page, '2,150 of 5,000 HKD spent');
    await button(page, 'Join with a code').click();
    await page.getByLabel('Campaign code').fill('basked');
    await button(page, 'Join').click();
    await see(page, 'We don’t know this code. Check it for typos.');
    await page.getByLabel('Campaign code').fill('basket');
    // Set after the mistyped code has had its answer, so that the loss hits the valid one.
    await practice.addFault({ kind: 'lost', operation: 'RegisterInvitationCodes' });
    // The double click and the lost answer could each register the code twice; joined() must still
    // give 1.
    await button(page, 'Join').dblclick();
    await phone.passTimeUntil(page.getByText('You’re in'));
    expect(joined()).toBe(1);
    await button(page, 'Got it').click();

    await see(page, '0 of 1,500 HKD spent');
    await practice.spend('ada', { kind: 'purchase', amount: '400.50', merchant: 'Harbour Fresh Market' });
    await phone.passTimeUntil(page.getByText('400.50 of 1,500 HKD spent'));
    // 400.50 + 1,099.50 = 1,500.00, so the target is met exactly and not passed.
    await practice.spend('ada', { kind: 'purchase', amount: '1099.50', merchant: 'Harbour Fresh Market' });
    await page.getByRole('tab', { name: 'Ended' }).click();
    await phone.passTimeUntil(page.getByText('You’ve earned 60 HKD cash, paid the next morning'));

    await practice.addFault({ kind: 'code', operation: 'CampaignSteps' });
    await phone.open('DiscoverFeatured', { featuredPostMetadata: { slug: 'everyday-groceries' } });
    await button(page, 'Try again').click();
    await see(page, 'Your progress');
    await see(page, '1,500 of 1,500 HKD spent');

    await practice.advanceClock({ days: 1 });
    // Another day goes by after the payment is due, so that a repeated payment would show up as a
    // second reward of 60.
    await practice.advanceClock({ days: 1 });
    const rewards = activitiesOf(phone.bank, CAST.ada.id).filter(isKind('ActivityCampaignReward'));
    expect(rewards.filter(({ amount }) => amount === '60')).toHaveLength(1);
  },
);
