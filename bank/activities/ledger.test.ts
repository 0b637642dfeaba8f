import assert from 'node:assert/strict';
import { test } from 'node:test';
import { AccountStatus, mainAccountOf } from '../accounts/accounts.ts';
import { CAST } from '../customer/cast.ts';
import { newFundsOf } from '../deposits/newFunds.ts';
import { domains } from '../domains.ts';
import { type Bank, createBank } from '../frame/bank.ts';
import { DAY } from '../frame/time.ts';
import { BankAccounts, balanceOf, movementsOf, placeHold, post, releaseHold, sum } from './ledger.ts';

/** Nothing was made or lost, nobody was ever overdrawn, and the history explains every balance. */
/** What the owner's own records say has come and gone. An exchange gives one currency and takes another. */
function recordedTotal(bank: Bank, accountId: string, currency: string) {
  const owner = bank.state.accounts.find(({ id }) => id === accountId)?.customerId;
  const records = bank.state.activities.filter(
    ({ customerId, isNote, status }) => customerId === owner && !isNote && status !== 'FAILED',
  );
  return sum(
    records.flatMap((record) => {
      const [unit, given] =
        'sellCurrency' in record ? [record.sellCurrency, record.sellAmount] : [record.currencyCode, record.amount];
      return [
        record.toAccountId === accountId && record.currencyCode === currency ? record.amount : 0,
        record.fromAccountId === accountId && unit === currency ? `-${given}` : 0,
      ];
    }),
  );
}

function assertSound(bank: Bank) {
  for (const { entries } of bank.state.ledger.postings) {
    assert.ok(sum(entries.map(({ amount }) => amount)).isZero());
  }
  for (const { id, kind, currencies, status } of bank.state.accounts) {
    for (const currency of currencies) {
      let running = sum([]);
      for (const { at, amount } of movementsOf(bank, id, currency).sort((a, b) => a.at.localeCompare(b.at))) {
        running = running.plus(amount);
        assert.ok(running.gte(0), `A ${kind} account was overdrawn at ${at}.`);
      }
      const balance = balanceOf(bank, id, currency);
      // The record of an open stock order does not count the cash that the order holds.
      const orderHolds = bank.state.investmentOrders.map(({ holdId }) => holdId);
      const ordered = sum(
        bank.state.ledger.holds
          .filter((hold) => hold.accountId === id && hold.unit === currency && orderHolds.includes(hold.id))
          .map(({ amount }) => amount),
      );
      assert.equal(recordedTotal(bank, id, currency).toFixed(), balance.plus(ordered).toFixed());
      if (status === AccountStatus.Closed) assert.ok(balance.isZero(), `A closed ${kind} account holds money.`);
    }
  }
}

const AWKWARD_MOMENTS = [
  '2026-12-31T16:00:00Z',
  '2027-01-31T15:59:00Z',
  '2027-03-27T03:00:00Z',
  '2028-02-29T09:00:00Z',
];

for (const moment of AWKWARD_MOMENTS) {
  test(`a bank seeded at ${moment} adds up, and still does two years on`, (t) => {
    t.mock.timers.enable({ apis: ['Date'], now: new Date(moment) });
    const bank = createBank(domains);
    t.after(bank.events.clear);

    assert.equal(bank.clock.runDueWork(), false);
    const main = mainAccountOf(bank, CAST.ada.id);
    assert.deepEqual(
      main.currencies.map((currency) => balanceOf(bank, main.id, currency).toFixed()),
      ['186420.5', '12300', '8000', '1500', '0'],
    );
    assert.deepEqual(
      main.currencies.filter((currency) => newFundsOf(bank, CAST.ada.id, currency).newFundsAmount.gt(0)),
      ['HKD'],
    );
    assertSound(bank);

    bank.clock.advance(730 * DAY);
    assert.deepEqual(bank.state.ledger.holds, []);
    assertSound(bank);
  });
}

test('the ledger refuses an overdraft, held money, and amounts that a currency does not have', () => {
  const bank = createBank(domains);
  const from = mainAccountOf(bank, CAST.ben.id).id;
  const pay = (amount: string) => post(bank, { from, to: BankAccounts.merchants, unit: 'HKD', amount });

  const hold = placeHold(bank, { from, unit: 'HKD', amount: '24999.70' });
  for (const amount of ['0.31', '0', '-1', '0.001', 'NaN']) assert.throws(() => pay(amount), Error, amount);
  assert.throws(() => post(bank, { from: BankAccounts.otherBanks, to: from, unit: 'JPY', amount: '0.5' }));

  pay('0.1');
  pay('0.2');
  assert.equal(balanceOf(bank, from, 'HKD').toFixed(), '0');
  releaseHold(bank, hold);
  assert.equal(balanceOf(bank, from, 'HKD').toFixed(), '24999.7');
});
