import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { AccountStatus, accountsOf, isDepositAccount } from '../accounts/accounts.ts';
import { findCreditAccount } from '../credit/creditAccounts.ts';
import { CAST } from '../customer/cast.ts';
import { timeDepositsOf } from '../deposits/timeDeposits.ts';
import { DAY, SECOND } from '../frame/time.ts';
import { OWN_BANK_CODE } from '../payments/payees/banks.ts';
import { assertSound } from '../testing/assertSound.ts';
import { beginAt } from '../testing/beginAt.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { balanceOf } from './ledger.ts';

const NAMES = ['ada', 'ben'] as const;
/** A landlord at another bank, Ada and Ben. */
const PAYEES = [
  { bankCode: '803', accountNumber: '335204871' },
  { bankCode: OWN_BANK_CODE, accountNumber: '204815307' },
  { bankCode: OWN_BANK_CODE, accountNumber: '204816326' },
];
/** One is rejected after a while, the others are done later. */
const HARD_CASES = [1111, 3333, 4444, 4444];
const PAUSES = [SECOND, SECOND, SECOND, 20 * SECOND, DAY / 2];

/** Numbers that look random, and are the same in every run. */
function createDice(seed: number) {
  let state = seed;
  return (sides: number) => {
    state = (Math.imul(state, 1_103_515_245) + 12_345) & 0x7fffffff;
    return (state >>> 8) % sides;
  };
}

test('a storm of orders over a leap day leaves the books sound, and none counts twice', async (t) => {
  beginAt(t, '2028-02-28T02:00:00Z');
  const errors = t.mock.method(console, 'error', () => {});
  const { bank, as, practice } = await startTestBank(t);
  const roll = createDice(14);
  const pick = <Item>(items: readonly Item[]): Item => items[roll(items.length)] ?? assert.fail('There is none.');

  /** Mostly one that an order may use. */
  function accountOf(id: string): string {
    const all = accountsOf(bank, id);
    const open = all.filter((account) => isDepositAccount(account) && account.status === AccountStatus.Open);
    return pick(roll(5) ? open : all).id;
  }
  /** An amount at an edge: all that is there, a cent more, or one that is decided late. */
  function source(id: string) {
    const fromAccountId = roll(6) ? accountOf(id) : (findCreditAccount(bank, id)?.id ?? accountOf(id));
    const all = balanceOf(bank, fromAccountId, 'HKD').abs();
    const amount = pick([pick(HARD_CASES), all.toNumber(), all.plus('0.01').toNumber(), 50 + roll(900)]);
    return { fromAccountId, amount };
  }
  const depositOf = (id: string) => pick([accountOf(id), ...timeDepositsOf(bank, id).map((deposit) => deposit.id)]);

  const orders: ((id: string) => readonly [mutation: string, type: string, terms: object])[] = [
    (id) => [
      'transferBetweenOwnAccounts',
      'OwnTransferInput',
      { ...source(id), toAccountId: accountOf(id), currency: 'HKD' },
    ],
    (id) => [
      'makePayment',
      'PaymentInput',
      { ...source(id), identifier: { account: pick(PAYEES) }, currency: 'HKD', reviewedFee: 0 },
    ],
    (id) => ['makeBillPayment', 'BillPaymentInput', { ...source(id), merchantNo: '9106', billAccount: '55102288' }],
    (id) => ['closeTimeDeposit', 'CloseTimeDepositInput', { accountId: depositOf(id), reviewedFee: 9999 }],
    () => ['createGoal', 'CreateGoalInput', { name: 'Sofa' }],
    (id) => ['closeGoal', 'RemovalInput', { id: accountOf(id) }],
    (id) => {
      const { fromAccountId: fromAccount, amount } = source(id);
      const toAccount = findCreditAccount(bank, id)?.id ?? fromAccount;
      const startDate = bank.clock.now().toISOString();
      const today = { frequency: 'ONCE', startDateType: 'SPECIFIC_DATE', startDate };
      const terms = { fromAccount, toAccount, amount, amountType: 'CUSTOM_AMOUNT', ...today };
      return ['addRecurringRepayment', 'RecurringRepaymentInput', terms];
    },
  ];

  const taken = new Set<string>();
  for (let count = 0; count < 400; count++) {
    const name = pick(NAMES);
    const [mutation, type, terms] = pick(orders)(CAST[name].id);
    const input = { ...terms, requestId: randomUUID() };
    const send = () =>
      as(name).send(`mutation ($input: ${type}!) { ${mutation}(input: $input) { __typename } }`, { input });
    const entries = () => [bank.state.ledger.postings.length, bank.state.ledger.holds.length];

    const before = entries();
    const { error } = await send();
    const after = entries();
    if (error) assert.deepEqual(after, error.errorCode === 'MUTATION_NOTIFICATION_TIMEOUT' ? after : before, mutation);
    else taken.add(mutation);
    await send();
    assert.deepEqual(entries(), after, `${mutation} counts twice.`);

    if (count % 10 === 0) await practice.spend(name, { kind: 'purchase', amount: String(50 + roll(900)) });
    bank.clock.advance(pick(PAUSES));
    if (count % 40 === 0) assertSound(bank);
  }
  bank.clock.advance(40 * DAY);
  assertSound(bank);
  assert.ok(taken.size > 4, `Only ${[...taken].join()} went through.`);
  assert.deepEqual(
    errors.mock.calls.map(({ arguments: [what, error] }) => [what, error]),
    [],
  );
});
