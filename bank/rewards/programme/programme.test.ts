/*
 * Checks what purchases, refunds and programme switches do to the customers of a test bank. Most
 * tests read balances before and after and compare the difference, so the seeded amounts do not
 * matter. Cards are linked to credit where the reward alone should move the main account, and to
 * the main account where the purchase itself should lower the savings. Three tables hold the cases
 * for purchases, late settlement and switches.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { mainAccountOf, milesAccountId } from '../../accounts/accounts.ts';
import { activitiesOf } from '../../activities/activities.ts';
import { BankAccounts, balanceOf, movementsOf, post, type Unit } from '../../activities/ledger.ts';
import { findCreditAccount } from '../../credit/creditAccounts.ts';
import { CAST, type CastName } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import { setLimits } from '../../payments/limits/limits.ts';
import { holdPurchase } from '../../testing/holdPurchase.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { earnedFrom } from '../earnings.ts';
import { changeMemberships } from '../memberships.ts';
import { MONTHLY_CASHBACK_CAP } from './earning.ts';
import { unlimitedCashbackInfo } from './unlimitedCashback.ts';

/**
 * Returns whole balances and not just rewards, so anything else that moves the main account shows
 * up here too.
 */
const earned = (bank: Bank, name: CastName) => {
  const { id } = CAST[name];
  const read = (accountId: string, unit: Unit) => balanceOf(bank, accountId, unit);
  return { cash: read(mainAccountOf(bank, id).id, 'HKD'), miles: read(milesAccountId(id), 'ZEPHYR') };
};

/** So that only the reward moves the main account, and no limit is in the way. */
function spendOnCredit(bank: Bank) {
  for (const { customerId } of bank.state.cards) setLimits(bank, customerId, { posEcomDebit: '100000' });
  for (const card of bank.state.cards) card.linkedAccountType = 'CREDIT';
  for (const account of bank.state.creditAccounts) account.creditLimit = '900000';
}

/**
 * Daniel earns 1% up to 200 dollars: 15,000 gives 150, and of the 80 for a further 8,000 only 50
 * fit. Little Orchard stays outside that cap, as 1,000 there adds its 1% and the partner's 5%, 60
 * in all. A refund makes room for later purchases: 21,000 and 8,000 less 20,000 leave 9,000, hence
 * 90. Carmen's 840 is 4% without a cap. Emily's 103 × 0.25 = 25.75 gives 25, as miles are whole.
 */
const PURCHASES: [who: CastName, steps: string[], cash: number, miles: number][] = [
  ['daniel', ['Lantern Books 100'], 1, 0],
  ['daniel', ['Lantern Books 100', 'refund 40'], 0.6, 0],
  ['daniel', ['Lantern Books 15000', 'Lantern Books 8000'], 200, 0],
  // A partner adds 5%.
  ['daniel', ['Lantern Books 21000', 'Little Orchard 1000'], 260, 0],
  ['daniel', ['Little Orchard 1000', 'refund 500'], 30, 0],
  ['daniel', ['Lantern Books 19000', 'refund 19000', 'Lantern Books 15000'], 150, 0],
  ['daniel', ['Lantern Books 25000', 'refund 1000'], 200, 0],
  ['daniel', ['Lantern Books 15000', 'Lantern Books 8000', 'refund 6000'], 170, 0],
  ['daniel', ['Lantern Books 8000', 'Lantern Books 21000', 'refund 21000'], 80, 0],
  ['daniel', ['Lantern Books 21000', 'Lantern Books 8000', 'refund 20000'], 90, 0],
  ['carmen', ['Lantern Books 21000'], 840, 0],
  ['emily', ['Lantern Books 103'], 0, 25],
  ['grace', ['Lantern Books 100'], 0, 0],
];

for (const [who, steps, cash, miles] of PURCHASES) {
  test(`${who}: ${steps.join(', ')} earns ${cash} dollars and ${miles} miles`, async (t) => {
    const { bank, practice } = await startTestBank(t);
    spendOnCredit(bank);
    // Earnings from the seed must not take up room under the month's cap.
    bank.state.cardEarnings = {};
    const before = earned(bank, who);

    for (const step of steps) {
      // Reversed so that the amount, which is the last word, comes first; the rest is then turned
      // back into the merchant's name. “Lantern Books 100” gives 100 and Lantern Books. For a
      // refund, the word “refund” itself is passed as the merchant.
      const [amount = '', ...merchant] = step.split(' ').reverse();
      const kind = step.startsWith('refund') ? 'refund' : 'purchase';
      const { declined } = await practice.spend(who, { kind, amount, merchant: merchant.reverse().join(' ') });
      // A declined purchase earns nothing either, so without this check Grace's row would pass for
      // the wrong reason.
      assert.equal(declined, undefined);
    }
    const after = earned(bank, who);
    assert.deepEqual(
      [after.cash.minus(before.cash).toNumber(), after.miles.minus(before.miles).toNumber()],
      [cash, miles],
    );
    // After a refund the final amount does not tell whether the cap was reached on the way: the
    // row that ends at 90 had reached 200 before.
    if (steps.some((step) => step.startsWith('refund'))) return;
    const isTold = bank.state.notifications.some(({ messageCode }) => messageCode === 'CVP_BALANCE_UPDATE');
    // Carmen earns more than the cap but has none, so she must not get the message.
    assert.equal(isTold, who === 'daniel' && cash >= MONTHLY_CASHBACK_CAP);
  });
}

test('a refund arrives in full when the cashback has been spent, and overdraws nothing', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const { id } = CAST.daniel;
  for (const card of bank.state.cards) card.linkedAccountType = 'CREDIT';
  const line = findCreditAccount(bank, id)?.id ?? assert.fail();
  const owed = balanceOf(bank, line, 'HKD');
  await practice.spend('daniel', { kind: 'purchase', amount: '500', merchant: 'Lantern Books' });
  const main = mainAccountOf(bank, id).id;
  // Empties the main account, so the 5 dollars of cashback are gone when the refund arrives.
  post(bank, { from: main, to: BankAccounts.otherBanks, unit: 'HKD', amount: earned(bank, 'daniel').cash });
  await practice.spend('daniel', { kind: 'refund', amount: '500', merchant: 'Lantern Books' });
  // The credit line is back at what was owed before, and the main account is at 0 and not at -5.
  assert.deepEqual(
    [balanceOf(bank, line, 'HKD').toFixed(), earned(bank, 'daniel').cash.toFixed()],
    [owed.toFixed(), '0'],
  );

  // What is owed is taken from the next money, and not before it.
  post(bank, { from: BankAccounts.otherBanks, to: main, unit: 'HKD', amount: '100' });
  // Taking back the 5 dollars is due work, which is run here without moving the clock.
  bank.clock.runDueWork();
  const inOrder = movementsOf(bank, main, 'HKD').sort((a, b) => a.at.localeCompare(b.at));
  assert.deepEqual(
    inOrder.slice(-2).map(({ amount }) => amount),
    ['100', '-5'],
  );
});

test('a purchase from before the first login gives its cashback back too', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const before = earned(bank, 'ada').cash;
  await practice.spend('ada', { kind: 'refund', amount: '3680' });
  // The full 3,680 arrive, less the 1% that the purchase had earned, which is 36.80.
  assert.equal(earned(bank, 'ada').cash.minus(before).toNumber(), 3680 - 36.8);
});

test('savings that reach the threshold double what a purchase earns, also when it takes them below', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const { id } = CAST.daniel;
  for (const card of bank.state.cards) card.linkedAccountType = 'MAIN';
  const { remainingBalance: amount } = unlimitedCashbackInfo(bank, id);
  // Adds exactly what is missing to unlock the higher rate, so the first purchase takes the
  // savings below the threshold again.
  post(bank, { from: BankAccounts.otherBanks, to: mainAccountOf(bank, id).id, unit: 'HKD', amount });
  const before = earned(bank, 'daniel').cash;
  for (let purchase = 0; purchase < 2; purchase += 1) {
    await practice.spend('daniel', { kind: 'purchase', amount: '1000', merchant: 'Lantern Books' });
  }
  // The first 1,000 earns 2%, or 20, by the savings held before it was paid; the second earns 1%,
  // or 10. Both purchases leave the same account, so it falls by 2,000 - 30.
  assert.equal(before.minus(earned(bank, 'daniel').cash).toNumber(), 2000 - 20 - 10);
});

test('what a purchase earned beyond the month’s limit goes back with it', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const { id } = CAST.daniel;
  spendOnCredit(bank);
  // Reaches the month's cap, as 1% of 21,000 would be 210.
  await practice.spend('daniel', { kind: 'purchase', amount: '21000', merchant: 'Lantern Books' });
  const { remainingBalance: amount } = unlimitedCashbackInfo(bank, id);
  post(bank, { from: BankAccounts.otherBanks, to: mainAccountOf(bank, id).id, unit: 'HKD', amount });
  const before = earned(bank, 'daniel').cash;
  await practice.spend('daniel', { kind: 'purchase', amount: '1000', merchant: 'Lantern Books' });
  // With the savings topped up the rate is 2% and the cap no longer applies, so 20 dollars come on
  // top of the 200.
  assert.equal(earned(bank, 'daniel').cash.minus(before).toNumber(), 20);
  await practice.spend('daniel', { kind: 'refund', amount: '1000' });
  assert.ok(earned(bank, 'daniel').cash.eq(before));
});

test('what is earned without a limit leaves the month’s limit as it was', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const { id } = CAST.daniel;
  spendOnCredit(bank);
  bank.state.cardEarnings = {};
  const { remainingBalance: amount } = unlimitedCashbackInfo(bank, id);
  const [savings, outside] = [mainAccountOf(bank, id).id, BankAccounts.otherBanks];
  const earn = async (spent: string) => {
    const before = earned(bank, 'daniel').cash;
    await practice.spend('daniel', { kind: 'purchase', amount: spent, merchant: 'Lantern Books' });
    return earned(bank, 'daniel').cash.minus(before).toNumber();
  };
  post(bank, { from: outside, to: savings, unit: 'HKD', amount });
  assert.equal(await earn('12000'), 240);
  // Takes out the top-up and 1,000 more, which also covers the 240 just earned, so the savings are
  // below their starting point and the cap applies again.
  post(bank, { from: savings, to: outside, unit: 'HKD', amount: amount.plus(1000) });
  // At 1%, 5,000 gives 50, and 16,000 would give 160, but only 150 of the 200 are left. Had the
  // 240 counted towards the cap, both would be 0.
  assert.deepEqual([await earn('5000'), await earn('16000')], [50, 150]);
});

test('a purchase that settles later earns its cashback then', async (t) => {
  const { bank, practice } = await startTestBank(t);
  // Collected before the clock moves, while the purchases are still on hold.
  const waiting = bank.state.activities.filter(
    ({ hold, __typename }) => hold && __typename === 'ActivityMerchantCardTransaction',
  );
  await practice.advanceClock({ days: 4 });
  const cashback = waiting.map(({ id }) => bank.state.cardEarnings[id]?.map(({ amount }) => amount));
  assert.deepEqual(cashback, [['2.68'], ['0.88']]);
});

/**
 * Each change comes after the purchase, so all rows expect the same: 1% of 100 dollars, doubled by
 * the plan, and no miles.
 */
const CHANGED_MEANWHILE: [change: Parameters<typeof changeMemberships>[2], cash: number, miles: number][] = [
  [{}, 2, 0],
  [{ programme: 'ZEPHYR' }, 2, 0],
  [{ kivPlusPlan: undefined }, 2, 0],
];

test('a purchase earns by the programme and the plan under which it was made, whatever they are when it settles', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const { id } = CAST.daniel;
  for (const [change, cash, miles] of CHANGED_MEANWHILE) {
    // Sets the programme and the plan back for each row, as all rows share one bank.
    changeMemberships(bank, id, { programme: 'CASHBACK', kivPlusPlan: 'KIV_PLUS' });
    // The seconds on both sides give the purchase a moment of its own between the two changes,
    // since memberships are looked up by its timestamp.
    await practice.advanceClock({ seconds: 1 });
    holdPurchase(bank, id, '100', 2);
    await practice.advanceClock({ seconds: 1 });
    changeMemberships(bank, id, change);
    const { id: purchaseId } = activitiesOf(bank, id).find(({ hold }) => hold) ?? assert.fail();
    await practice.advanceClock({ days: 3 });
    // Hides the helper of the same name: this one reads what the single purchase earned and not a
    // balance.
    const earned = (source: 'cashback' | 'miles') => earnedFrom(bank, purchaseId, source).toNumber();
    assert.deepEqual([earned('cashback'), earned('miles')], [cash, miles], JSON.stringify(change));
  }
});

/**
 * Asking for `chargingFee` stores the fee, so reading this before a switch fixes its price.
 */
const PROGRAMME = '{ cvpProgramData { customerCvpProgramType chargingFee } }';
const choose = (type: string) =>
  `mutation { setCvpPreference(cvpProgramPreference: { customerCvpProgramTypeChoice: ${type} }) }`;

/**
 * Ada pays the full fee for a real switch and nothing for the programme that she already has.
 */
const SWITCHES: [who: CastName, type: string, fee: number][] = [
  ['ada', 'ZEPHYR', 100],
  ['ada', 'CASHBACK', 0],
  ['ben', 'CASHBACK', 0],
  ['carmen', 'ZEPHYR', 0],
  ['grace', 'ZEPHYR', 0],
];

for (const [who, type, fee] of SWITCHES) {
  test(`${who} pays ${fee} for the programme ${type}, once`, async (t) => {
    const { bank, as } = await startTestBank(t);
    await as(who).read(PROGRAMME);
    const before = earned(bank, who).cash;
    // Sent twice with one request id, so a second charge would show in the balance.
    for (let go = 0; go < 2; go++) await as(who).send(choose(type), {}, 'one-request');

    assert.equal(before.minus(earned(bank, who).cash).toNumber(), fee);
    assert.equal((await as(who).read(PROGRAMME)).cvpProgramData.customerCvpProgramType, type);
  });
}

test('a change costs what the app has shown, and nothing changes without the money', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  const { cvpProgramData } = await as('ben').read(PROGRAMME);
  assert.equal(cvpProgramData.chargingFee, 0);
  // The free time is the month of joining and the next, 62 days at most, so it is over after 70.
  await practice.advanceClock({ days: 70 });
  // The first closing brace is that of the input, so the replacement adds a field to it.
  const late = choose('CASHBACK').replace(' }', ', reviewedFee: 100 }');
  // Refused although 100 is the regular fee, because the app last showed 0.
  assert.equal(await as('ben').errorCode(late), 'ERR_CVP_003');
  const before = earned(bank, 'ben').cash;
  // Without a reviewed fee the switch goes through at the 0 that was shown, so the balance stays
  // the same.
  await as('ben').read(choose('CASHBACK'));
  assert.equal(earned(bank, 'ben').cash.toFixed(), before.toFixed());

  // Frankie's main account is empty, so the fee is refused, and the programme must still be the
  // old one afterwards.
  assert.equal(await as('frankie').errorCode(choose('ZEPHYR')), 'ERR_CVP_002');
  assert.equal((await as('frankie').read(PROGRAMME)).cvpProgramData.customerCvpProgramType, 'CASHBACK');
  assert.ok(earned(bank, 'frankie').cash.isZero());
});
