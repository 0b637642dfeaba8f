/*
 * Checks when the steps of the welcome bonus are completed and what is paid for them at the end.
 * Money is moved with the bank's own functions, and the steps are then read through GraphQL as the
 * customer sees them. Ben is tested under the current edition with its three steps, while
 * scenarios put Frankie under the earlier ones with one or two. Several checks sit one cent below
 * a target and then exactly on it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { mainAccountOf, openAccount } from '../../accounts/accounts.ts';
import { payToOtherBank, receiveFromOtherBank } from '../../accounts/transfers.ts';
import { activitiesOf, isKind } from '../../activities/activities.ts';
import { post } from '../../activities/ledger.ts';
import { mainCardOf } from '../../cards/cards.ts';
import { spend } from '../../cards/spend.ts';
import { CAST } from '../../customer/cast.ts';
import { HOUR } from '../../frame/time.ts';
import { holdPurchase } from '../../testing/holdPurchase.ts';
import { startTestBank } from '../../testing/startTestBank.ts';

const COMPLETED = '{ welcomeBonus { endsAt steps { type isCompleted } } }';

test('Ben’s savings earn the rate of the steps that he has completed, once, when his first 90 days are over', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  const { welcomeBonus } = await as('ben').read(COMPLETED);
  // The steps come in the order of the edition: saving, FPS, card.
  assert.deepEqual(
    welcomeBonus.steps.map(({ isCompleted }: { isCompleted: boolean }) => isCompleted),
    [true, false, false],
  );

  // Money that only moves to a goal undoes nothing, and goes on to earn.
  const { id: from } = mainAccountOf(bank, CAST.ben.id);
  const goal = openAccount(bank, CAST.ben.id, ['HKD'], { kind: 'goal', name: 'A trip', backgroundPattern: '' });
  // Main account and goal still hold 25000 between them, and both count towards the step and the
  // interest.
  post(bank, { from, to: goal.id, unit: 'HKD', amount: 20_000 });

  // The shop settles it after the bonus has been paid.
  await practice.advanceClock({ days: 80 });
  holdPurchase(bank, CAST.ben.id, '1000', 5);
  // This passes the end of the period, and one more day follows to show that nothing is paid a
  // second time.
  await practice.advanceClock({ days: 20 });
  await practice.advanceClock({ days: 1 });
  // The bonus is dated to the start of the day after the period, one millisecond after endsAt.
  // That value was read at the beginning, because the query gives null by now.
  const paidAtTheEnd = activitiesOf(bank, CAST.ben.id)
    .filter(isKind('ActivityInterestTransaction'))
    .filter(({ timestamp }) => Date.parse(timestamp) === Date.parse(welcomeBonus.endsAt) + 1)
    .map(({ amount }) => Number(amount));
  // 25,000 HKD since the second day, at 1% a year and half as much for the purchase.
  const expected = (25_000 * 0.015 * 89) / 365;
  assert.equal(paidAtTheEnd.length, 1);
  // About 91.44 is expected. The margin of 1 leaves room for rounding down to the cent.
  assert.ok(Math.abs((paidAtTheEnd[0] ?? 0) - expected) < 1, `${paidAtTheEnd[0]} instead of about ${expected}`);
  assert.equal((await as('ben').read(COMPLETED)).welcomeBonus, null);
});

test('a step is completed by exactly what it asks for', async (t) => {
  const { bank, as } = await startTestBank(t);
  const card = mainCardOf(bank, CAST.ben.id) ?? assert.fail();
  card.activatedAt = bank.clock.now().toISOString();
  const isCompleted = async () =>
    (await as('ben').read(COMPLETED)).welcomeBonus.steps.find(({ type }: { type: string }) => type === 'PAY_BY_CARD')
      .isCompleted;
  // One cent short of the target of 1000, which the second purchase then meets exactly.
  spend(bank, card, { kind: 'purchase', amount: '999.99', merchant: 'Shop' });
  assert.equal(await isCompleted(), false);
  spend(bank, card, { kind: 'purchase', amount: '0.01', merchant: 'Shop' });
  assert.equal(await isCompleted(), true);
});

test('who spends on the same day some of the money that they have saved keeps that step', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  await practice.scenario('frankie', 'welcome-bonus-2');
  const completed = async () =>
    (await as('frankie').read(COMPLETED)).welcomeBonus.steps.map(
      ({ isCompleted }: { isCompleted: boolean }) => isCompleted,
    );
  // Under this edition there are two steps, saving and card, and the first is still one cent
  // short.
  receiveFromOtherBank(bank, mainAccountOf(bank, CAST.frankie.id), { amount: '9999.99' });
  assert.deepEqual(await completed(), [false, false]);
  receiveFromOtherBank(bank, mainAccountOf(bank, CAST.frankie.id), { amount: '0.01' });
  assert.deepEqual(await completed(), [true, false]);
  // Spending from the 10000 just saved completes the card step and must not undo the other, since
  // the savings are followed only until they first reach the target.
  await practice.spend('frankie', { kind: 'purchase', amount: '1000' });
  assert.deepEqual(await completed(), [true, true]);
});

test('what is spent before the savings reach their target doesn’t count as saved so far', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  await practice.scenario('frankie', 'welcome-bonus-1');
  const main = mainAccountOf(bank, CAST.frankie.id);
  receiveFromOtherBank(bank, main, { amount: '8000' });
  // Sets the 8000 apart in time. Movements of the same moment are added up as one, so the order of
  // the payments would otherwise be lost.
  bank.clock.advance(HOUR);
  payToOtherBank(bank, main, { amount: '6000' });
  receiveFromOtherBank(bank, main, { amount: '2000' });
  const { welcomeBonus } = await as('frankie').read('{ welcomeBonus { steps { amount isCompleted } } }');
  // In all 10000 came in, but never more than 8000 was there at once: 8000 less 6000 plus 2000
  // leaves 4000.
  assert.deepEqual(welcomeBonus.steps, [{ amount: 4000, isCompleted: false }]);
});
