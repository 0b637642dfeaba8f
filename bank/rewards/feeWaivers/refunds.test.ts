/*
 * Runs a whole test bank to check when a waived fee comes back, and when it is due again. Most
 * tests charge Daniel for a withdrawal abroad, let him join and spend, and move the clock past the
 * end of the campaign, which has one day left at the seed and a target of 3000. The results are
 * read from the booked fee records, the balance or the state, so the order of steps and the time
 * between them matter.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { activitiesOf, isKind } from '../../activities/activities.ts';
import { BankAccounts, balanceOf, post } from '../../activities/ledger.ts';
import { findLiveCreditAccount } from '../../credit/creditAccounts.ts';
import { CAST } from '../../customer/cast.ts';
import { setLimits } from '../../payments/limits/limits.ts';
import { holdPurchase } from '../../testing/holdPurchase.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { changeMemberships } from '../memberships.ts';
import { feesDueBack } from './refunds.ts';

const join = (campaignId: string) => `mutation { enrollPromoCampaign(campaignId: "${campaignId}") { id } }`;

/**
 * Steps are a kind and an amount in one string; the second list holds the credits expected. The
 * cases lie around the target of 3000: one cent short, spent before joining, brought down to 2999
 * by a refund, and never joined.
 */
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
    // The fee is charged before any step, so the first case also shows that a fee paid before
    // joining comes back. Only the spending has to follow it.
    await practice.spend('daniel', { kind: 'overseasWithdrawal', amount: '500' });
    for (const step of steps) {
      const [kind, amount = ''] = step.split(' ');
      if (kind === 'purchase' || kind === 'refund') await practice.spend('daniel', { kind, amount });
      else await as('daniel').read(join('waiver-cash'));
      // Gives each step a moment of its own, as it matters whether a purchase came before or after
      // joining.
      await practice.advanceClock({ seconds: 1 });
    }
    // Asked while the campaign still runs: the fee is not booked yet, but would be lost by
    // leaving.
    assert.equal(feesDueBack(bank, CAST.daniel.id).toFixed(), refunds[0] ?? '0', 'what leaving now would cost');
    await practice.advanceClock({ days: 2 });
    // The campaign is already over after the first two days. Another day gives due work a second
    // chance, and a fee paid twice would show up as a second credit.
    await practice.advanceClock({ days: 1 });

    const fees = activitiesOf(bank, CAST.daniel.id).filter(isKind('ActivityFeeTransaction'));
    // The withdrawal's own fee is a debit and is left out, so an empty list means that nothing
    // came back.
    assert.deepEqual(
      fees.filter(({ movement }) => movement === 'CREDIT').map(({ amount }) => amount),
      refunds,
    );
  });
}

test('a purchase of the campaign’s days that settles after them still brings the fee back, once', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  const { id } = CAST.daniel;
  setLimits(bank, id, { atm: '1000', atmOverseas: '1000' });
  await practice.spend('daniel', { kind: 'overseasWithdrawal', amount: '500' });
  await as('daniel').read(join('waiver-cash'));
  await practice.advanceClock({ seconds: 1 });
  post(bank, { from: BankAccounts.otherBanks, to: mainAccountOf(bank, id).id, unit: 'HKD', amount: '5000' });
  // Each of the two reaches the target alone and they settle on different days, so a fee waived
  // per settlement would appear twice.
  for (const days of [4, 5]) holdPurchase(bank, id, '3000', days);
  const waived = () => bank.state.waivedFees.map(({ amount }) => amount);
  await practice.advanceClock({ days: 3 });
  // The campaign has ended, but the purchases are still held and nothing is waived yet.
  assert.deepEqual(waived(), []);
  await practice.advanceClock({ days: 3 });
  assert.deepEqual(waived(), ['20']);
});

test('the fee within purchases abroad comes back, without what was refunded of them', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  await as('carmen').read(join('waiver-overseas'));
  for (const kind of ['overseasPurchase', 'refund'] as const) {
    await practice.spend('carmen', { kind, amount: kind === 'refund' ? '1010' : '8080' });
  }
  // One day more than the 12 that this campaign has left.
  await practice.advanceClock({ days: 13 });
  const fees = (direction: 'CREDIT' | 'DEBIT') =>
    activitiesOf(bank, CAST.carmen.id)
      .filter(isKind('ActivityFeeTransaction'))
      .filter(({ movement, activityFeeType }) => movement === direction && activityFeeType === 'UNKNOWN')
      .map(({ amount }) => amount);
  // Of 8080, 1010 was refunded, and the 7070 that stay are above the target of 6000. At 1% they
  // hold a fee of 7070 × 0.01 / 1.01 = 70.
  assert.deepEqual(fees('CREDIT'), ['70']);

  // The merchant gives the fee back with the price, and below the target none is waived.
  for (const amount of ['1010', '101', '5959']) await practice.spend('carmen', { kind: 'refund', amount });
  // The first refund leaves 6060, which holds a fee of 60, so 10 of the 70 is taken back. The
  // second leaves 5959, below the target, and takes the other 60. The last finds nothing more to
  // take. The later debit stands first in the list.
  assert.deepEqual(fees('DEBIT'), ['60', '10']);
});

test('a fee that is due again after a refund is taken once the customer has the money', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  const { id } = CAST.daniel;
  const main = mainAccountOf(bank, id).id;
  const balance = () => balanceOf(bank, main, 'HKD');
  setLimits(bank, id, { atm: '1000', atmOverseas: '1000' });
  // The withdrawal is paid from the main account, so its fee is waived and later owed there. The
  // cards move to the credit line before the purchase, which therefore leaves the main balance
  // alone.
  for (const card of bank.state.cards) card.linkedAccountType = 'MAIN';
  await practice.spend('daniel', { kind: 'overseasWithdrawal', amount: '500' });
  await as('daniel').read(join('waiver-cash'));
  for (const card of bank.state.cards) card.linkedAccountType = 'CREDIT';
  for (const line of bank.state.creditAccounts) line.creditLimit = '900000';
  await practice.spend('daniel', { kind: 'purchase', amount: '3000' });
  await practice.advanceClock({ days: 2 });

  // Has to come before the refund: with money in the account the fee would be taken at once, and
  // nothing would be left owing.
  post(bank, { from: main, to: BankAccounts.otherBanks, unit: 'HKD', amount: balance() });
  await practice.spend('daniel', { kind: 'refund', amount: '3000' });
  post(bank, { from: BankAccounts.otherBanks, to: main, unit: 'HKD', amount: '1000' });
  // The clock does not move here, so due work is run by hand to collect from the new 1000. It
  // takes the fee of 20 and the cashback of 30, which leaves 950.
  bank.clock.runDueWork();
  // 1% cashback on the purchase is due again too.
  assert.equal(balance().toFixed(), '950');
  const fees = activitiesOf(bank, id).filter(isKind('ActivityFeeTransaction'));
  // Charged, given back and taken again.
  assert.deepEqual(
    fees.filter(({ activityFeeOrigin }) => activityFeeOrigin === 'OVERSEAS').map(({ movement }) => movement),
    ['DEBIT', 'CREDIT', 'DEBIT'],
  );
});

test('a fee that was waived onto the credit line is due again there', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  const { id } = CAST.daniel;
  // Set before the withdrawal, so that the fee itself is charged to the credit line as well.
  for (const card of bank.state.cards) card.linkedAccountType = 'CREDIT';
  for (const line of bank.state.creditAccounts) line.creditLimit = '900000';
  setLimits(bank, id, { atm: '1000', atmOverseas: '1000' });
  await practice.spend('daniel', { kind: 'overseasWithdrawal', amount: '500' });
  await as('daniel').read(join('waiver-cash'));
  await practice.spend('daniel', { kind: 'purchase', amount: '3000' });
  await practice.advanceClock({ days: 2 });
  await practice.spend('daniel', { kind: 'refund', amount: '3000' });
  const fees = activitiesOf(bank, id)
    .filter(isKind('ActivityFeeTransaction'))
    .filter(({ activityFeeOrigin }) => activityFeeOrigin === 'OVERSEAS');
  const line = findLiveCreditAccount(bank, id)?.id;
  // Takes the customer's side of each movement: the account that pays a debit or receives a
  // credit.
  assert.deepEqual(
    fees.map(({ movement, fromAccountId, toAccountId }) => (movement === 'DEBIT' ? fromAccountId : toAccountId)),
    [line, line, line],
  );
});

test('a KivPlus member is offered no fee back that they don’t pay, unless they paid it before they joined', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  const { id } = CAST.daniel;
  const offered = async () => {
    const list = '{ getCustomerRewardCampaigns(filter: { activeOnly: true, campaignType: FEE_WAIVER }) { id } }';
    return (await as('daniel').read(list)).getCustomerRewardCampaigns.map((campaign: { id: string }) => campaign.id);
  };
  // The campaign on card replacement is missing because it ended three days before the seed, and
  // the filter asks for active ones.
  assert.deepEqual(await offered(), ['waiver-overseas', 'waiver-cash', 'waiver-metal']);
  changeMemberships(bank, id, { kivPlusPlan: 'KIV_PLUS' });
  // With the plan, neither the withdrawal abroad nor the metal card would cost Daniel a fee, and
  // he has paid neither so far.
  assert.deepEqual(await offered(), ['waiver-overseas']);
  changeMemberships(bank, id, { kivPlusPlan: undefined });
  setLimits(bank, id, { atm: '1000', atmOverseas: '1000' });
  await practice.spend('daniel', { kind: 'overseasWithdrawal', amount: '500' });
  changeMemberships(bank, id, { kivPlusPlan: 'KIV_PLUS' });
  // The fee paid between the two memberships is on record, so the campaign on cash can bring it
  // back although he would not pay it now. No metal card fee was paid, so that campaign stays
  // away.
  assert.deepEqual(await offered(), ['waiver-overseas', 'waiver-cash']);
});
