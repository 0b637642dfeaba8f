import assert from 'node:assert/strict';
import { test } from 'node:test';
import { activitiesOf } from '../../activities/activities.ts';
import { sum } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import { holdPurchase } from '../../testing/holdPurchase.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { earnedFrom } from '../earnings.ts';

const ACTIVATE = 'mutation { activateMastercardOffer(id: "circuit-lane") { activated } }';
const JOIN = 'mutation { enrolKivPicks(termsVersion: "4.2") { enrolledAt } }';
const STATES = `{ mastercardRewardOfferAdjustments(locale: EN_US) {
  offers { offerId eligibleTransactions { status reward } } } }`;

const CASES: [steps: string[], state: string, paid: number][] = [
  [['activate', 'spend 1000'], 'COMPLETED 50', 50],
  [['activate', 'spend 999.99'], 'none', 0],
  [['spend 1000', 'activate'], 'none', 0],
  [['hold 1000', 'activate'], 'none', 0],
  // The offer has ended when it settles.
  [['activate', 'wait', 'wait', 'wait', 'wait', 'hold 1000'], 'COMPLETED 50', 50],
  [['activate', 'spend 9000'], 'COMPLETED 300', 300],
  [['activate', 'spend 5000', 'spend 5000'], 'COMPLETED 50', 300],
  [['activate', 'spend 1000', 'refund 1'], 'FAILED 50', 0],
  [['activate', 'spend 9000', 'refund 5000'], 'COMPLETED 200', 200],
  [['activate', 'spend 9000', 'refund 9000', 'spend 9000'], 'COMPLETED 300', 300],
  [['activate', 'spend 9000', 'spend 8000', 'refund 9000'], 'COMPLETED 300', 300],
  [['activate', 'spend 1000', 'wait', 'refund 500'], 'COMPLETED 25', 25],
  [['activate', 'spend 1000', 'wait', 'refund 1000'], 'FAILED 50', 0],
  // The newest had found 20 left of the maximum.
  [['activate', 'spend 5600', 'spend 4000', 'wait', 'refund 5600'], 'COMPLETED 200', 200],
  [['activate', 'spend 9000', 'wait', 'refund 2000'], 'COMPLETED 300', 300],
  [['activate', 'spend 9000', 'wait', 'spend 8000', 'refund 9000'], 'COMPLETED 300', 300],
  [['activate', 'spend 4000', 'refund 2000', 'wait', 'refund 1000'], 'COMPLETED 50', 50],
];

for (const [steps, state, paid] of CASES) {
  test(`after ${steps.join(', ')} an offer stands at ${state}`, async (t) => {
    const { bank, practice, as } = await startTestBank(t);
    await as('ada').read(JOIN);
    for (const step of steps) {
      const [kind, amount = ''] = step.split(' ');
      if (kind === 'activate') await as('ada').read(ACTIVATE);
      else if (kind === 'wait') await practice.advanceClock({ days: 6 });
      else if (kind === 'hold') holdPurchase(bank, CAST.ada.id, amount, 4);
      else
        await practice.spend('ada', { kind: kind === 'refund' ? kind : 'purchase', amount, merchant: 'Circuit Lane' });
      await practice.advanceClock({ seconds: 1 });
    }
    await practice.advanceClock({ days: 6 });
    const purchases = activitiesOf(bank, CAST.ada.id).map(({ id }) => earnedFrom(bank, id, 'kivPicks'));
    assert.equal(sum(purchases).toNumber(), paid);
    const named = activitiesOf(bank, CAST.ada.id).flatMap((activity) =>
      'offer' in activity ? activity.offer?.en : [],
    );
    if (paid > 0) assert.ok(named.includes('5% back on 1,000 HKD or more'), named.join());

    const { offers } = (await as('ada').read(STATES)).mastercardRewardOfferAdjustments;
    const [transaction] = offers.find(
      (offer: { offerId: string }) => offer.offerId === 'circuit-lane',
    ).eligibleTransactions;
    assert.equal(transaction ? `${transaction.status} ${transaction.reward}` : 'none', state);
  });
}

test('KivPicks are for whoever had joined before the purchase, and not for holders of a mainland identity card', async (t) => {
  const { bank, as, practice } = await startTestBank(t);
  assert.equal(await as('ben').errorCode(ACTIVATE), 'ERR_PCLO_002');
  await practice.spend('ada', { kind: 'purchase', amount: '500', merchant: 'Northwind Market' });
  holdPurchase(bank, CAST.ada.id, '500', 1, 'Northwind Market');
  await practice.advanceClock({ seconds: 1 });
  await as('ada').read(JOIN);
  await practice.advanceClock({ days: 2 });
  assert.deepEqual((await as('ada').read(STATES)).mastercardRewardOfferAdjustments.offers, []);
  assert.equal(await as('henry').errorCode(JOIN), 'ERR_PCLO_001');
});

test('Carmen has a purchase in each state', async (t) => {
  const { as } = await startTestBank(t);
  const { offers } = (await as('carmen').read(STATES)).mastercardRewardOfferAdjustments;
  assert.deepEqual(
    offers[0].eligibleTransactions.map(({ status }: { status: string }) => status),
    ['INITIATED', 'PROCESSING', 'CONFIRMED', 'FAILED', 'COMPLETED'],
  );
});

test('an offer that has come round is over for whoever has not activated it again', async (t) => {
  const { as, practice, bank } = await startTestBank(t);
  const ENDS = '{ mastercardRewardOfferAdjustments(locale: EN_US) { offers { offerId activated redemptionEndDate } } }';
  await practice.advanceClock({ days: 80 });
  const [coffee] = (await as('carmen').read(ENDS)).mastercardRewardOfferAdjustments.offers;
  assert.equal(coffee.activated, false);
  assert.ok(coffee.redemptionEndDate < bank.clock.now().toISOString(), coffee.redemptionEndDate);
});
