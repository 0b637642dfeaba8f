import assert from 'node:assert/strict';
import { AccountStatus } from '../accounts/accounts.ts';
import { activitiesOf, childrenOf, isPending, pendingActivitiesOf } from '../activities/activities.ts';
import { balanceOf, movementsOf, sum } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';

/**
 * What the owner's own records say has come and gone. An exchange gives one currency and takes another, and what is
 * only held has not arrived yet.
 */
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
        record.toAccountId === accountId && record.currencyCode === currency && !record.hold ? record.amount : 0,
        record.fromAccountId === accountId && unit === currency ? `-${given}` : 0,
      ];
    }),
  );
}

/** What is found without a look at the whole history is what stands there. */
function assertFound(bank: Bank) {
  const idsOf = (records: readonly { id: string }[]) => records.map(({ id }) => id);
  for (const id of Object.keys(bank.state.customers)) {
    const pending = activitiesOf(bank, id).filter(({ status }) => isPending(status));
    assert.deepEqual(idsOf(pendingActivitiesOf(bank, id)), idsOf(pending));
  }
  const families = Map.groupBy(bank.state.activities, ({ parentId }) => parentId);
  for (const parent of bank.state.activities) {
    assert.deepEqual(idsOf(childrenOf(bank, parent)), idsOf(families.get(parent.id) ?? []));
  }
}

/** Nothing was made or lost, nobody was ever overdrawn, and the history explains every balance. */
export function assertSound(bank: Bank) {
  assertFound(bank);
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
