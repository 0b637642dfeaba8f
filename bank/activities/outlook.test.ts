import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Bank, createBank } from '../frame/bank.ts';
import { addDays, HOUR, later, MINUTE, startOfDay } from '../frame/time.ts';
import { beginAt } from '../testing/beginAt.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { findActivity } from './activities.ts';
import { BankAccounts, type Posting, sum } from './ledger.ts';
import { outlookUntil } from './outlook.ts';

/** Nobody can know of these a day before, but for the interest of a time deposit. */
const SURPRISES: readonly string[] = [BankAccounts.interest, BankAccounts.rewards];
const isSurprise = (bank: Bank, { activityId, entries }: Posting) =>
  findActivity(bank, activityId)?.__typename !== 'ActivityTimeDepositTransaction' &&
  entries.some(({ accountId }) => SURPRISES.includes(accountId));

test('what main accounts pay and get until the next morning’s payments is known a day before', async (t) => {
  beginAt(t);
  const { bank } = await startTestBank(t);
  const mains = bank.state.accounts.filter(({ kind }) => kind === 'main');
  const paymentsOn = (day: string) => later(startOfDay(day), 7 * HOUR);
  const goTo = (instant: string) => bank.clock.advance(Date.parse(instant) - bank.clock.now().getTime());
  // The card purchases that the cast begins with have settled by then.
  const firstDay = addDays(bank.clock.today(), 5);

  for (let day = firstDay; day < addDays(firstDay, 40); day = addDays(day, 1)) {
    goTo(later(paymentsOn(day), MINUTE));
    const outlook = outlookUntil(bank, paymentsOn(addDays(day, 1)));
    const { length } = bank.state.ledger.postings;
    goTo(later(paymentsOn(addDays(day, 1)), -1));
    const entries = bank.state.ledger.postings
      .slice(length)
      .filter((posting) => !isSurprise(bank, posting))
      .flatMap((posting) => posting.entries);
    const holdings = mains.flatMap(({ id, customerId, currencies }) =>
      currencies.map((unit) => ({ id, unit, name: `${day} ${customerId} ${unit}` })),
    );
    const moved = holdings.map(({ id, unit, name }) => [
      name,
      sum(entries.flatMap((entry) => (entry.accountId === id && entry.unit === unit ? [entry.amount] : []))).toFixed(),
    ]);
    const expected = holdings.map(({ id, unit, name }) => [name, outlook.changeOf(id, unit).toFixed()]);
    assert.deepEqual(moved, expected);
  }
});

test('work that fails before its time keeps no other from being counted', () => {
  const fails = () => assert.fail('broken');
  const paysIn = () => [{ from: BankAccounts.fees, to: 'main', unit: 'HKD', amount: '5' } as const];
  const jobs = { name: 'jobs', dueWork: () => [fails, paysIn].map((moves) => ({ at: '2999-01-01', run() {}, moves })) };
  const bank = createBank([{ name: 'unlisted', dueWork: fails }, jobs]);
  assert.equal(outlookUntil(bank, '2999-01-02').changeOf('main', 'HKD').toFixed(), '5');
});
