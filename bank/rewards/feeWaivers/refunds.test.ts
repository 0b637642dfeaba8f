import assert from 'node:assert/strict';
import { test } from 'node:test';
import { activitiesOf, isKind } from '../../activities/activities.ts';
import { CAST } from '../../customer/cast.ts';
import { setLimits } from '../../payments/limits/limits.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { feesDueBack } from './refunds.ts';

const join = (campaignId: string) => `mutation { enrollPromoCampaign(campaignId: "${campaignId}") { id } }`;

const CASES: [steps: string[], refunds: string[]][] = [
  [['join', 'purchase 3000'], ['20']],
  [['join', 'purchase 2999.99'], []],
  [['purchase 3000', 'join'], []],
  [['join', 'purchase 3000', 'refund 1'], []],
  [['purchase 3000'], []],
];

for (const [steps, refunds] of CASES) {
  test(`after ${steps.join(', ')} the fee for cash abroad ${refunds.length ? 'comes back once' : 'is kept'}`, async (t) => {
    const { bank, practice, as } = await startTestBank(t);
    setLimits(bank, CAST.daniel.id, { atm: '1000', atmOverseas: '1000' });
    await practice.spend('daniel', { kind: 'overseasWithdrawal', amount: '500' });
    for (const step of steps) {
      const [kind, amount = ''] = step.split(' ');
      if (kind === 'purchase' || kind === 'refund') await practice.spend('daniel', { kind, amount });
      else await as('daniel').read(join('waiver-cash'));
      await practice.advanceClock({ seconds: 1 });
    }
    assert.equal(feesDueBack(bank, CAST.daniel.id).toFixed(), refunds[0] ?? '0', 'what leaving now would cost');
    await practice.advanceClock({ days: 2 });
    await practice.advanceClock({ days: 1 });

    const fees = activitiesOf(bank, CAST.daniel.id).filter(isKind('ActivityFeeTransaction'));
    assert.deepEqual(
      fees.filter(({ movement }) => movement === 'CREDIT').map(({ amount }) => amount),
      refunds,
    );
  });
}

test('the fee within purchases abroad comes back, without what was refunded of them', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  await as('carmen').read(join('waiver-overseas'));
  for (const kind of ['overseasPurchase', 'refund'] as const) {
    await practice.spend('carmen', { kind, amount: kind === 'refund' ? '1010' : '8080' });
  }
  await practice.advanceClock({ days: 13 });
  const fees = (direction: 'CREDIT' | 'DEBIT') =>
    activitiesOf(bank, CAST.carmen.id)
      .filter(isKind('ActivityFeeTransaction'))
      .filter(({ movement, activityFeeType }) => movement === direction && activityFeeType === 'UNKNOWN')
      .map(({ amount }) => amount);
  assert.deepEqual(fees('CREDIT'), ['70']);

  // The merchant gives the fee back with the price, and below the target none is waived.
  for (const amount of ['1010', '101', '5959']) await practice.spend('carmen', { kind: 'refund', amount });
  assert.deepEqual(fees('DEBIT'), ['60', '10']);
});
