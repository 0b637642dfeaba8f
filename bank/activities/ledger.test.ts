import assert from 'node:assert/strict';
import { test } from 'node:test';
import { mainAccountOf } from '../accounts/accounts.ts';
import { CAST } from '../customer/cast.ts';
import { newFundsOf } from '../deposits/newFunds.ts';
import { domains } from '../domains.ts';
import { createBank } from '../frame/bank.ts';
import { DAY } from '../frame/time.ts';
import { assertSound } from '../testing/assertSound.ts';
import { beginAt } from '../testing/beginAt.ts';
import { group, restate } from './activities.ts';
import { BankAccounts, balanceOf, placeHold, post, releaseHold } from './ledger.ts';

const AWKWARD_MOMENTS = [
  '2026-12-31T16:00:00Z',
  '2027-01-31T15:59:00Z',
  '2027-03-27T03:00:00Z',
  '2028-02-29T09:00:00Z',
];

for (const moment of AWKWARD_MOMENTS) {
  test(`a bank seeded at ${moment} adds up, and still does two years on`, (t) => {
    beginAt(t, moment);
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

test('a record that is grouped, or waits again, long after it was made is found as such', (t) => {
  const bank = createBank(domains);
  t.after(bank.events.clear);
  assertSound(bank);

  const purchases = bank.state.activities.filter(
    ({ __typename, customerId, status }) =>
      __typename === 'ActivityMerchantCardTransaction' && customerId === CAST.ada.id && status === 'COMPLETED',
  );
  group(bank, purchases.slice(0, 2), { __typename: 'ActivityCashbackAggregation' });
  for (const purchase of purchases.slice(2, 4)) restate(bank, purchase, 'PENDING');
  assertSound(bank);
});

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
