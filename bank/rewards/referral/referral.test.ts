/*
 * Tests referrals from the invitation code to the reward, on a bank started afresh for each test.
 * Most tests call refer, which brings in a new friend through Carmen's code and returns helpers to
 * buy, refund and read the friend's balance. Amounts are chosen to fall just below, on or above a
 * challenge's limit, and the clock is moved to reach its last day. Balances are compared as exact
 * strings, so a reward paid twice or left out shows up at once.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { mainAccountOf, milesAccountId } from '../../accounts/accounts.ts';
import { receiveFromOtherBank } from '../../accounts/transfers.ts';
import { BankAccounts, balanceOf, post } from '../../activities/ledger.ts';
import { mainCardOf } from '../../cards/cards.ts';
import { findRefundable, refund, spend } from '../../cards/spend.ts';
import { CAST } from '../../customer/cast.ts';
import { DAY, HOUR } from '../../frame/time.ts';
import { endRelationship } from '../../offboarding/offboardings.ts';
import { decideApplication } from '../../onboarding/decisions.ts';
import { checkInvitationCode, takeInvitationCode } from '../../onboarding/invitations.ts';
import { createApplicant } from '../../onboarding/newApplicant.ts';
import { beginAt } from '../../testing/beginAt.ts';
import { startTestBank, type TestBank } from '../../testing/startTestBank.ts';
import { dueFundChecks } from './referrals.ts';

const PROFILE = 'query { mgmProfile { mgmCode friends { name isOpen rewards { challengeId currency amount } } } }';

/**
 * Carmen is the referrer in each case. The friend's application is marked as submitted directly,
 * without going through its steps. beforeDecision runs when the code has been taken but the bank
 * has not yet accepted, the one moment at which a test can change something between the two.
 */
async function refer({ bank, as }: TestBank, referralReward?: 'CASH' | 'ZEPHYR', beforeDecision?: () => void) {
  const { mgmProfile } = await as('carmen').read(PROFILE);
  const friend = createApplicant(bank, 'DEFAULT', 'HKID');
  Object.assign(friend, { firstName: 'Mei Ling', lastName: 'Tsang', extendedStatus: 'SUBMITTED' });
  const application = bank.state.applications[friend.id] ?? assert.fail();
  // Comes before the decision, because acceptance is what turns the code into a referral.
  takeInvitationCode(bank, application, mgmProfile.mgmCode);
  // Left undefined, the friend is paid in cash, as the first test shows.
  application.referralReward = referralReward;
  beforeDecision?.();
  decideApplication(bank, friend, 'ACTIVE');
  const card = mainCardOf(bank, friend.id);
  assert.ok(card);
  card.activatedAt = bank.clock.now().toISOString();
  const buy = (amount: string) => spend(bank, card, { kind: 'purchase', amount, merchant: 'Shop' });
  // Refunds part or all of an earlier purchase, and fails the test if there is none that can take
  // the amount.
  const giveBack = (amount: string) => {
    const purchase = findRefundable(bank, friend.id, amount);
    assert.ok(purchase);
    refund(bank, card, purchase, amount);
  };
  const main = () => balanceOf(bank, mainAccountOf(bank, friend.id).id, 'HKD').toFixed();
  return { friend, buy, giveBack, main };
}

/**
 * Picks by title, because the three referral messages share one code.
 */
const referralMessages = ({ state }: TestBank['bank']) =>
  state.notifications
    .filter(({ customerId, messageCode }) => customerId === CAST.carmen.id && messageCode === 'MGM_REFEREE_ONBOARD')
    .map(({ title }) => title.en);

test('a friend who is accepted shows for whoever referred them, and each challenge pays both of them once', async (t) => {
  const world = await startTestBank(t);
  const { bank, as } = world;
  await as('carmen').read('mutation { selectReferrerReward(rewardType: ZEPHYR) { rewardType } }');
  const { friend, buy, main } = await refer(world);
  const friends = async () => (await as('carmen').read(PROFILE)).mgmProfile.friends;
  assert.deepEqual(await friends(), [{ name: 'Mei Ling T.', isOpen: true, rewards: [] }]);

  receiveFromOtherBank(bank, mainAccountOf(bank, friend.id), { amount: '70000', name: 'Employer' });
  const miles = () => balanceOf(bank, milesAccountId(CAST.carmen.id), 'ZEPHYR').toNumber();
  const before = miles();
  // One cent short of 2000, so nothing is paid: 70000 - 1999.99 = 68000.01. The next cent
  // completes the challenge and brings 200, and the 10 after that brings nothing more: 68000 + 200
  // - 10 = 68190.
  buy('1999.99');
  assert.equal(main(), '68000.01');
  buy('0.01');
  buy('10');
  assert.equal(main(), '68190');
  assert.equal(miles() - before, 2000);

  // Day 30 has passed, so new funds have been judged. Carmen gets 150 HKD for them although she
  // chose miles, because bonus challenges offer none. The 2010 spent is far from the 10,000 of
  // SPENDING, which still has days to run.
  await world.practice.advanceClock({ days: 31 });
  assert.deepEqual(await friends(), [
    {
      name: 'Mei Ling T.',
      isOpen: true,
      rewards: [
        { challengeId: 'FIRST_SPEND', currency: 'ZEPHYR', amount: 2000 },
        { challengeId: 'NEW_FUND', currency: 'HKD', amount: 150 },
      ],
    },
  ]);
});

test('new funds earn the reward from exactly the sum that is asked for', async (t) => {
  const world = await startTestBank(t);
  const { bank } = world;
  for (const [amount, earned] of [
    ['49999.99', '49999.99'],
    ['50000', '50100'],
  ] as const) {
    // A new friend for each amount, so the first balance can't affect the second.
    const { friend, main } = await refer(world);
    receiveFromOtherBank(bank, mainAccountOf(bank, friend.id), { amount, name: 'Employer' });
    // The check itself: on the way to its day, interest would add to the sum.
    for (const check of dueFundChecks(bank)) check.run();
    assert.equal(main(), earned);
  }
});

test('a refund that undoes a challenge takes back what both had from it, until it is completed again', async (t) => {
  const world = await startTestBank(t);
  const { bank } = world;
  const { friend, buy, giveBack, main } = await refer(world);
  receiveFromOtherBank(bank, mainAccountOf(bank, friend.id), { amount: '5000', name: 'Employer' });
  const referrer = mainAccountOf(bank, CAST.carmen.id).id;
  const before = balanceOf(bank, referrer, 'HKD');
  const earned = () => [main(), balanceOf(bank, referrer, 'HKD').minus(before).toFixed()];

  // 5000 - 2100 + 200 = 3100. Refunding 100 leaves exactly 2000 spent, so the reward stays and the
  // balance is 3200.
  buy('2100');
  giveBack('100');
  assert.deepEqual(earned(), ['3200', '200']);
  // Now 1999 is spent and both lose their 200: 3200 + 1 - 200 = 3001. Spending 1 again completes
  // the challenge a second time.
  giveBack('1');
  assert.deepEqual(earned(), ['3001', '0']);
  buy('1');
  assert.deepEqual(earned(), ['3200', '200']);

  // Whoever has spent the reward owes it, and the second one pays for that.
  post(bank, { from: referrer, to: BankAccounts.otherBanks, unit: 'HKD', amount: balanceOf(bank, referrer, 'HKD') });
  // With Carmen's account empty, her 200 can't be taken back and is owed. The next purchase earns
  // her 200 again, which goes against the debt, so she ends at 0 while the friend is back at 3200.
  giveBack('1');
  buy('1');
  bank.clock.runDueWork();
  assert.deepEqual([main(), balanceOf(bank, referrer, 'HKD').toFixed()], ['3200', '0']);
});

// Carmen leaves between the code and the decision. The friend pays out the whole 2000 and is left
// with the reward of 200, while Carmen isn't even told that the friend joined.
test('the friend gets what was promised, though the referrer has left before the bank accepted them', async (t) => {
  const world = await startTestBank(t);
  const { bank } = world;
  const carmen = bank.state.customers[CAST.carmen.id] ?? assert.fail();
  const { friend, buy, main } = await refer(world, 'CASH', () => endRelationship(bank, carmen));
  receiveFromOtherBank(bank, mainAccountOf(bank, friend.id), { amount: '2000', name: 'Employer' });
  buy('2000');
  assert.equal(main(), '200');
  assert.deepEqual(referralMessages(bank), []);
});

test('a referrer who has left is neither told of a friend’s refund nor owes for it', async (t) => {
  const world = await startTestBank(t);
  const { bank } = world;
  const { friend, buy, giveBack } = await refer(world);
  receiveFromOtherBank(bank, mainAccountOf(bank, friend.id), { amount: '2000', name: 'Employer' });
  buy('2000');
  endRelationship(bank, bank.state.customers[CAST.carmen.id] ?? assert.fail());
  // Takes the spending down to 0, which undoes the reward. The two messages from before she left
  // stay the only ones, and no debt is recorded.
  giveBack('2000');
  assert.deepEqual(referralMessages(bank), ['Your friend has joined', 'You’ve earned a referral reward']);
  assert.deepEqual(bank.state.owedEarnings, []);
});

test('the last day counts to its end, at whatever hour the friend has joined', async (t) => {
  beginAt(t);
  const world = await startTestBank(t);
  const { bank } = world;
  const { friend, buy, main } = await refer(world);
  // Still within day 30, though more than 30 times 24 hours after joining. The purchase counts:
  // 52000 - 2000 + 200 = 50200, which is also enough for new funds.
  bank.clock.advance(30 * DAY + 11 * HOUR);
  receiveFromOtherBank(bank, mainAccountOf(bank, friend.id), { amount: '52000', name: 'Employer' });
  buy('2000');
  assert.equal(main(), '50200');
  // These two hours cross the end of the day, when the balance is judged and 100 is added. The
  // test therefore needs a start from which midnight is between 11 and 13 hours away.
  bank.clock.advance(2 * HOUR);
  assert.equal(main(), '50300');
});

test('purchases after the last day earn nothing, and a paused referrer’s code is unknown', async (t) => {
  const world = await startTestBank(t);
  const { buy } = await refer(world, 'ZEPHYR');
  await world.practice.advanceClock({ days: 31 });
  buy('1');
  const { mgmProfile } = await world.as('carmen').read(PROFILE);
  assert.deepEqual(mgmProfile.friends[0].rewards, []);

  // The code was read while the programme was still on for Carmen; pausing her makes that same
  // code fail the check.
  await world.practice.scenario('carmen', 'referral-off');
  assert.throws(() => checkInvitationCode(world.bank, mgmProfile.mgmCode));
});

test('a referrer who chooses miles is asked once where they shall go, unless a membership is linked', async (t) => {
  const { bank, as } = await startTestBank(t);
  for (const [name, asked] of [
    ['ben', 1],
    ['carmen', 0],
  ] as const) {
    // Only the step from CASH to ZEPHYR can ask; the repeated ZEPHYR is no change. Ben is asked
    // once, and Carmen not at all.
    for (const choice of ['CASH', 'ZEPHYR', 'ZEPHYR'])
      await as(name).read(`mutation { selectReferrerReward(rewardType: ${choice}) { rewardType } }`);
    const messages = bank.state.notifications.filter(({ customerId }) => customerId === CAST[name].id);
    assert.equal(messages.filter(({ messageCode }) => messageCode === 'ZEPHYR_LANDING').length, asked, name);
  }
});
