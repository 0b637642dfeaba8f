import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startTestBank } from '../testing/startTestBank.ts';
import { CAST } from './cast.ts';

test('neither the rules nor the card of a dormant customer move money', async (t) => {
  const { bank, practice } = await startTestBank(t);
  await practice.scenario('ada', 'dormant-with-phone');
  const before = new Set(bank.state.activities.map(({ id }) => id));

  await practice.advanceClock({ days: 35 });
  const { declined } = await practice.spend('ada', { kind: 'purchase', amount: '20' });

  const since = bank.state.activities.filter(({ id, customerId }) => customerId === CAST.ada.id && !before.has(id));
  const missed = since.filter(({ status }) => status === 'FAILED').map(({ __typename }) => __typename);
  // A repayment that is missed still costs its fee and interest, a loan's instalments are still billed, and cover that
  // runs is still paid for.
  const collected = ['FeesCharges', 'Interest', 'LoanRepayment', 'Insurance'];
  const payments = since.filter(({ category }) => !collected.includes(category));
  assert.deepEqual(
    payments.filter(({ status, movement }) => status === 'COMPLETED' && movement === 'DEBIT'),
    [],
  );
  for (const kind of ['BillPayment', 'InternalTransfer', 'FpsPayment']) {
    assert.ok(
      missed.some((name) => name === `Activity${kind}Transaction`),
      kind,
    );
  }
  assert.equal(declined, 'detailsUnconfirmed');
});
