/*
 * Plays short stories of joining, spending, refunding and waiting on a test bank, and checks which
 * rewards are booked. Each case in CASES is a list of steps, run in order, with the payments
 * expected from them, oldest first. Two more tests cover joining too late and the date that a
 * reward bears.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { activitiesOf } from '../../activities/activities.ts';
import { CAST } from '../../customer/cast.ts';
import { dayOf } from '../../frame/time.ts';
import { holdPurchase } from '../../testing/holdPurchase.ts';
import { startTestBank } from '../../testing/startTestBank.ts';

const JOIN = 'mutation { enrollPromoCampaign(campaignId: "monthly-spend") { id } }';

/**
 * A minus marks a reward taken back. In the case with a refund of 1, spending goes 3000, 2999,
 * 3009 around the target of 3000, so 30 is paid, taken back and paid again.
 */
const CASES: [steps: string[], rewards: string[]][] = [
  [['join', 'purchase 2999.99'], []],
  [['join', 'purchase 2999.99', 'purchase 0.01', 'purchase 100'], ['30']],
  [
    ['join', 'purchase 8000', 'join', 'purchase 10'],
    ['30', '100'],
  ],
  [['purchase 3000', 'join'], []],
  [['join', 'hold 3000'], []],
  // The season is over when it settles.
  [['join', 'hold 3000', 'wait 20'], ['30']],
  [['join', 'purchase 2000', 'refund 2000', 'purchase 1000'], []],
  [
    ['join', 'purchase 3000', 'refund 1', 'purchase 10'],
    ['30', '-30', '30'],
  ],
  // By then, the campaign has come round.
  [
    ['join', 'purchase 3000', 'wait 30', 'refund 3000'],
    ['30', '-30'],
  ],
];

for (const [steps, rewards] of CASES) {
  test(`${steps.join(', ')}: ${rewards.join(' and ') || 'nothing'} is paid`, async (t) => {
    const { bank, practice, as } = await startTestBank(t);
    for (const step of steps) {
      // 'join' has no amount, hence the default.
      const [kind, amount = ''] = step.split(' ');
      if (kind === 'join') await as('carmen').read(JOIN);
      else if (kind === 'hold') holdPurchase(bank, CAST.carmen.id, amount, 19);
      else if (kind === 'wait') await practice.advanceClock({ days: Number(amount) });
      else await practice.spend('carmen', { kind: kind === 'refund' ? kind : 'purchase', amount });
      // Gives each step a moment of its own. Otherwise a purchase and the join after it could bear
      // the same time, and the purchase would no longer clearly come first.
      await practice.advanceClock({ seconds: 1 });
    }
    const booked = activitiesOf(bank, CAST.carmen.id).flatMap((activity) => {
      if (activity.__typename === 'ActivityCampaignReward') return activity.amount;
      // A reward taken back shows up as a cashback debit, not as a negative campaign reward.
      const isTakenBack = activity.__typename === 'ActivityCashback' && activity.movement === 'DEBIT';
      return isTakenBack && activity.category === 'Promotions' ? `-${activity.amount}` : [];
    });
    // Activities come newest first, the expected rewards oldest first.
    assert.deepEqual(booked.reverse(), rewards);
  });
}

test('nobody joins a campaign that is over', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  // The campaign's last day is 18, so day 19 is the first on which joining fails.
  await practice.advanceClock({ days: 19 });
  assert.equal(await as('carmen').errorCode(JOIN), 'FORBIDDEN');
  assert.ok(!bank.state.cumulativeSpend.enrolments.some(({ customerId }) => customerId === CAST.carmen.id));
});

test('a reward bears the date of the purchase that earned it, not the end of the campaign', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  await as('carmen').read(JOIN);
  await practice.spend('carmen', { kind: 'purchase', amount: '3000' });
  const days = activitiesOf(bank, CAST.carmen.id).flatMap((activity) =>
    activity.__typename === 'ActivityCampaignReward' ? dayOf(activity.stageEndDate) : [],
  );
  assert.deepEqual(days, [bank.clock.today()]);
});
