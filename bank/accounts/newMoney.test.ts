/*
 * Tests which incoming money counts as new, both for newFundsOf and for the monthly missions. Each
 * story starts from a fresh bank, books payments through small helpers, moves the clock forward
 * and compares the resulting figure. A table covers single-currency stories; the tests after it
 * deal with exchanges, refunds, missions, the credit line and shared accounts. Waiting 31 days is
 * how the stories turn new money into old.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { book } from '../activities/activities.ts';
import { bookExchange } from '../activities/bookExchange.ts';
import { BankAccounts, post } from '../activities/ledger.ts';
import { ownCreditAccount } from '../credit/creditAccounts.ts';
import { CAST } from '../customer/cast.ts';
import { newFundsOf } from '../deposits/newFunds.ts';
import { CAMPAIGNS, enrol } from '../deposits/ramplet.ts';
import { domains } from '../domains.ts';
import { type Bank, createBank } from '../frame/bank.ts';
import { DAY } from '../frame/time.ts';
import { describeMove } from '../sharedAccounts/money.ts';
import { openSharedAccount } from '../sharedAccounts/sharedAccounts.ts';
import { startTransfers } from '../testing/startTransfers.ts';
import { accountsOf, mainAccountOf } from './accounts.ts';
import { missionBonusOf } from './missions.ts';
import { payToOtherBank, receiveFromOtherBank } from './transfers.ts';

/** Frankie has nothing, and moved nothing for weeks. */
function meetFrankie() {
  // A new bank for each call, so no story sees another's bookings or clock.
  const bank = createBank(domains);
  const main = mainAccountOf(bank, CAST.frankie.id);
  // Books a payment from any account, by default to the main account. The movement is a debit only
  // when the main account pays.
  const from = (accountId: string, amount: string, to = main.id) =>
    book(
      bank,
      { from: accountId, to, unit: 'HKD', amount },
      {
        __typename: 'ActivityFpsPaymentTransaction',
        customerId: main.customerId,
        category: 'PeerTransfer',
        movement: accountId === main.id ? 'DEBIT' : 'CREDIT',
        counterPartyName: 'Somebody',
      },
    );
  return {
    bank,
    main,
    from,
    bring: (amount: string) => receiveFromOtherBank(bank, main, { amount }),
    send: (amount: string, name?: string) => payToOtherBank(bank, main, { amount, name }),
    place: (amount: string) => enrol(bank, main.customerId, CAMPAIGNS.HKD, amount),
    wait: (days: number) => bank.clock.advance(days * DAY),
    // The two amounts are given separately and the rate stays at 8 whatever they are, so a story
    // can make an exchange cost something.
    exchange: (sellAmount: string, buyAmount: string, to = main.id) =>
      bookExchange(bank, {
        customerId: main.customerId,
        from: main.id,
        to,
        sellCurrency: 'HKD',
        buyCurrency: 'USD',
        sellAmount,
        buyAmount,
        fxRate: '8',
        conversionTransactionType: 'MARKET_ORDER',
      }),
    newFunds: (currency: 'HKD' | 'USD' = 'HKD') =>
      newFundsOf(bank, main.customerId, currency).newFundsAmount.toNumber(),
  };
}

type Frankie = ReturnType<typeof meetFrankie>;

/** Pays out a loan of Kiv's own. */
const lend = ({ bank, main }: Frankie, amount: string) =>
  book(
    bank,
    { from: 'bank:loans:1', to: main.id, unit: 'HKD', amount },
    {
      __typename: 'ActivityLoCDisbursementTransaction',
      customerId: main.customerId,
      category: 'Borrowed',
      movement: 'CREDIT',
      loanId: '1',
      loanName: 'Cash loan',
    },
  );

/**
 * The number is the new money in Hong Kong dollars that should be left when the story ends.
 */
const CASES: [what: string, story: (frankie: Frankie) => void, newFunds: number][] = [
  [
    'a placement uses the money that was there, not what comes after it has aged',
    ({ bring, place, wait }) => {
      // By the last deposit the first 50,000 is 31 days old. The placement used that money, so it
      // must not also be taken off the 20,000.
      bring('50000');
      wait(25);
      place('50000');
      wait(6);
      bring('20000');
    },
    20000,
  ],
  [
    'nor does a payment outlive the money that it was made from',
    ({ bring, send, wait }) => {
      // The same timing with a payment out: the 50,000 that left was the old money, and the 20,000
      // stays whole.
      bring('50000');
      wait(25);
      send('50000');
      wait(6);
      bring('20000');
    },
    20000,
  ],
  [
    'old money that only leaves and returns',
    ({ bring, send, wait }) => {
      // 30,000 of the old money goes and comes back, so only the extra 0.5 is new.
      bring('50000');
      wait(31);
      send('30000');
      bring('30000.5');
    },
    0.5,
  ],
  [
    'what Kiv lends or pays, and what its customers pay each other',
    ({ bring, from }) => {
      // None of the first three sources counts, which leaves the 10,000 from outside.
      from('credit:1', '80000');
      from(BankAccounts.rewards, '500');
      from('bank:in-transit', '500');
      bring('10000');
    },
    10000,
  ],
  [
    'a loan from Kiv, whether it is kept, spent or paid back',
    (frankie) => {
      // The 70,000 spent and the 10,000 repaid use up exactly the 80,000 lent, so both deposits
      // stay new: 50,000 + 5,000.
      frankie.bring('50000');
      lend(frankie, '80000');
      frankie.send('70000', 'A builder');
      frankie.from(frankie.main.id, '10000', 'bank:loans:1');
      frankie.bring('5000');
    },
    55000,
  ],
  [
    'a loan from Kiv that only takes a turn through an account elsewhere',
    (frankie) => {
      // Sending the lent money away and back, even twice, does not turn it into new money; only
      // the 5,000 counts.
      lend(frankie, '80000');
      for (const _ of ['once', 'twice']) {
        frankie.send('70000');
        frankie.bring('70000');
      }
      frankie.bring('5000');
    },
    5000,
  ],
];

for (const [what, story, expected] of CASES) {
  test(`new funds: ${what}`, () => {
    const frankie = meetFrankie();
    story(frankie);
    assert.equal(frankie.newFunds(), expected);
  });
}

test('new funds stay new in another currency, and old ones stay old', () => {
  const { bring, exchange, newFunds, wait } = meetFrankie();
  bring('9000');
  // 8,000 of the 9,000 becomes 1,000 US dollars that are still new, and 1,000 Hong Kong dollars
  // stay behind.
  exchange('8000', '1000');
  assert.deepEqual([newFunds('USD'), newFunds()], [1000, 1000]);

  // Everything has aged by now, and exchanging it does not make it young again.
  wait(31);
  exchange('800', '100');
  assert.deepEqual([newFunds('USD'), newFunds()], [0, 0]);
});

test('new funds that were exchanged are paid out before those that came later', () => {
  const { bank, main, bring, exchange, newFunds, wait } = meetFrankie();
  bring('8000');
  wait(10);
  receiveFromOtherBank(bank, main, { amount: '1000', currency: 'USD' });
  // The exchanged dollars keep the age of the first deposit, ten days more than the 1,000 received
  // directly. The payment must take those older ones: at the end, what is left is 25 days old and
  // still new, whereas the exchanged money would be 35 days old.
  exchange('8000', '1000');
  payToOtherBank(bank, main, { amount: '1000', currency: 'USD' });
  wait(25);
  assert.equal(newFunds('USD'), 1000);
});

test('money that leaves in one currency and returns in another is not new', () => {
  const { bank, main, bring, send, newFunds, wait } = meetFrankie();
  const bringDollars = (amount: string) => receiveFromOtherBank(bank, main, { amount, currency: 'USD' });
  bring('87825');
  wait(31);
  // The 77,825 that left is worth 10,000 US dollars at 7.7825, so of the 10,001 that arrive just 1
  // is new.
  send('77825');
  bringDollars('10001');
  assert.deepEqual([newFunds('USD'), newFunds()], [1, 0]);

  // 1,000 US dollars are worth 7,782.5, and with the 100 that makes the 7,882.5 sent out. In and
  // out cancel, so the figures do not move.
  bringDollars('1000');
  bring('100');
  send('7882.5');
  assert.deepEqual([newFunds('USD'), newFunds()], [1, 0]);
});

test('a refund is new money only while the purchase is as recent, and was not paid with a loan', () => {
  // Days between purchase and refund, the new money expected, and whether a loan paid for the
  // purchase.
  for (const [days, expected, isLent] of [
    [5, 50000],
    [32, 0],
    [5, 0, true],
  ] as const) {
    const frankie = meetFrankie();
    const { bank, main, bring, newFunds, wait } = frankie;
    if (isLent) lend(frankie, '50000');
    else bring('50000');
    const shop = { customerId: main.customerId, category: 'Shopping', merchant: 'LANTERN BOOKS' };
    // The refund below carries this id, which links it to the purchase it undoes.
    const { id: relatedActivityId } = book(
      bank,
      { from: main.id, to: BankAccounts.merchants, unit: 'HKD', amount: '50000' },
      { ...shop, __typename: 'ActivityMerchantCardTransaction', movement: 'DEBIT' },
    );
    wait(days);
    book(
      bank,
      { from: BankAccounts.merchants, to: main.id, unit: 'HKD', amount: '50000' },
      { ...shop, __typename: 'ActivityRefundCardTransaction', movement: 'CREDIT', relatedActivityId },
      'REFUNDED',
    );
    assert.equal(newFunds(), expected);
  }
});

/**
 * The first eight characters of today plus 01 give the first of the month. The ids come in the
 * order of the mission table, which the expected lists must follow.
 */
const missionsOf = ({ bank, main }: Frankie) =>
  missionBonusOf(bank, main.customerId, `${bank.clock.today().slice(0, 8)}01`)
    .missions.filter(({ isActive }) => isActive)
    .map(({ rewardDefinitionId }) => rewardDefinitionId);

test('what an exchange costs is missing from no mission', () => {
  const frankie = meetFrankie();
  const { bank, main, bring, exchange } = frankie;
  bring('50000');
  // At 7.7825, 1,282 US dollars are worth about 9,977, just short of the 10,000 that FX asks for.
  // The mission holds because the Hong Kong dollar side counts, and NEW_FUND keeps its full 50,000
  // too.
  exchange('10000', '1282');
  assert.deepEqual(missionsOf(frankie), ['FX', 'NEW_FUND']);
  const [cash] = accountsOf(bank, main.customerId, 'investmentCash');
  // Paid out to the investment account, the exchange also counts as 10,000 invested.
  exchange('10000', '1282', cash?.id);
  assert.deepEqual(missionsOf(frankie), ['INVEST', 'FX', 'NEW_FUND']);
});

test('shares that are bought undo no mission, and shares that are sold complete none', () => {
  const frankie = meetFrankie();
  const { bank, main, bring, from } = frankie;
  const active = () => missionsOf(frankie);
  const [cash] = accountsOf(bank, main.customerId, 'investmentCash');
  assert.ok(cash);

  // Both sides of this sale belong to investments, so it is neither money put in nor new money.
  from(BankAccounts.markets, '60000', cash.id);
  assert.deepEqual(active(), []);
  bring('50000');
  assert.deepEqual(active(), ['NEW_FUND']);
  // A plan can be paid by the main account.
  from(main.id, '10000', BankAccounts.markets);
  assert.deepEqual(active(), ['INVEST', 'NEW_FUND']);
  // Taking 10,000 out cancels the 10,000 put in, which ends INVEST.
  from(cash.id, '10000', main.id);
  assert.deepEqual(active(), ['NEW_FUND']);
  // Only this transfer counts as investing; the purchase of shares after it stays within
  // investments and changes nothing.
  from(main.id, '10000', cash.id);
  from(cash.id, '60000', BankAccounts.markets);
  assert.deepEqual(active(), ['INVEST', 'NEW_FUND']);
});

/** Sam is no customer, and never joins. */
const shareWithSam = (bank: Bank, customerId: string) =>
  openSharedAccount(bank, customerId, {
    requestId: 'share',
    name: 'Flat',
    backgroundPattern: 'Circle1',
    invitees: [{ phoneNumber: { countryCode: '+852', number: '98765432' }, prospectName: 'Sam' }],
  });

for (const [place, open] of [
  ['onto the credit line', ownCreditAccount],
  ['into a shared account', shareWithSam],
] as const) {
  // The age is the number of days the money spends away. Undefined means that it was already old
  // before it was paid over.
  for (const [what, age, isNew] of [
    ['new money', 0, true],
    ['new money, moved back when it is old,', 31, false],
    ['old money', undefined, false],
  ] as const) {
    test(`${what} that was paid ${place} comes back ${isNew ? 'new' : 'old'}`, () => {
      const { bank, main, from, bring, wait, newFunds } = meetFrankie();
      const { id } = open(bank, main.customerId);
      bring('1000');
      if (age === undefined) wait(31);
      from(main.id, '1000', id);
      // While the money is away, the customer has no new funds to show.
      assert.equal(newFunds(), 0);
      wait(age ?? 0);
      from(id, '1000');
      assert.equal(newFunds(), isNew ? 1000 : 0);
      // A later deposit counts in full, whatever the returned money was.
      bring('500');
      assert.equal(newFunds(), isNew ? 1500 : 500);
    });
  }
}

test('what another member paid into a shared account is not new money for who takes it out', () => {
  const { bank, main, from, bring, newFunds } = meetFrankie();
  const { id } = shareWithSam(bank, main.customerId);
  bring('1000');
  from(main.id, '1000', id);
  // Another member adds 500, so the 1,500 taken out holds only 1,000 of the customer's own.
  post(bank, { from: mainAccountOf(bank, CAST.ada.id).id, to: id, unit: 'HKD', amount: 500 });
  from(id, '1500');
  assert.equal(newFunds(), 1000);
});

test('money that is sent to the number of a shared account comes back from it as new as it was', async (t) => {
  const { bank, pay } = await startTransfers(t);
  const { id: customerId } = CAST.ada;
  const { id: to } = mainAccountOf(bank, customerId);
  // One shared account created by the customer and one by somebody else. The test fails at once if
  // the bank lacks either.
  const shared = bank.state.sharedAccounts.find(({ createdBy }) => createdBy === customerId) ?? assert.fail();
  const friends = bank.state.sharedAccounts.find(({ createdBy }) => createdBy !== customerId) ?? assert.fail();
  receiveFromOtherBank(bank, mainAccountOf(bank, customerId), { amount: '900000' });
  const newFunds = () => newFundsOf(bank, customerId, 'HKD').newFundsAmount.toNumber();
  // Read after the large deposit, so that the checks below compare differences and do not depend
  // on what the customer had before.
  const before = newFunds();
  const send = async (accountNumber: string) =>
    (await pay({ identifier: { account: { bankCode: '999', accountNumber } }, amount: 1000 })).error;
  assert.equal(await send(shared.accountNumber), undefined);
  assert.equal(newFunds(), before - 1000);
  const transfer = { from: shared.id, to, unit: 'HKD', amount: 1000 } as const;
  const takeOut = () => void book(bank, transfer, describeMove(customerId, shared, 'CREDIT'));
  takeOut();
  assert.equal(newFunds(), before);

  // This 1,000 goes to the other account and stays there. What is then taken out of the first one
  // was paid in by another member, so the total remains 1,000 lower.
  assert.equal(await send(friends.accountNumber), undefined);
  post(bank, { from: mainAccountOf(bank, CAST.carmen.id).id, to: shared.id, unit: 'HKD', amount: 1000 });
  takeOut();
  assert.equal(newFunds(), before - 1000, 'the other members’ money, and not what friends have got');
});

test('old money that returns from the credit line leaves what came meanwhile new', () => {
  const { bank, main, from, bring, wait, newFunds } = meetFrankie();
  const line = ownCreditAccount(bank, main.customerId);
  bring('1000');
  wait(31);
  from(main.id, '1000', line.id);
  bring('1000');
  // With 1,000 of old money gone to the credit line, the deposit merely fills its place and does
  // not count yet.
  assert.equal(newFunds(), 0);
  // Once the old 1,000 is back, the deposit is a real addition and becomes new.
  from(line.id, '1000');
  assert.equal(newFunds(), 1000);
});
