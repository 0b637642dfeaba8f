import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { mainAccountOf, openAccount } from '../../accounts/accounts.ts';
import { receiveFromOtherBank } from '../../accounts/transfers.ts';
import { BankAccounts, post } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import type { RecurringRepaymentInput } from '../../frame/schema.generated.ts';
import { addDays, addMonths, DAY, dayOf, HOUR, later, startOfDay } from '../../frame/time.ts';
import { DAYS_TO_PAY, nextCutOff } from '../../statements/periods.ts';
import { beginAt } from '../../testing/beginAt.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import {
  type CreditAccount,
  changeCreditLimit,
  openCreditAccount,
  owedOn,
  positiveBalanceOf,
} from '../creditAccounts.ts';
import { seedPurchase } from '../seedAccounts.ts';

const RULE = '{ id startDate nextRunDate lastRun { failure isSettled } }';
const ADD = `mutation ($input: RecurringRepaymentInput!) { addRecurringRepayment(input: $input) ${RULE} }`;
const UPDATE = `mutation ($id: ID!, $input: RecurringRepaymentInput!) { updateRecurringRepayment(id: $id, input: $input) ${RULE} }`;
const DUE = '{ creditAccount { nextPaymentDueDate nextMinimumDueDate lateRepaymentDays } }';

async function start(t: TestContext) {
  const { bank, as } = await startTestBank(t);
  const { id } = CAST.ben;
  const ben = as('ben');
  const main = mainAccountOf(bank, id);
  receiveFromOtherBank(bank, main, { amount: '90000000' });
  let account = openCreditAccount(bank, id, '100000');

  const at = (day: string, hour: number) => {
    const wait = Date.parse(later(startOfDay(day), hour * HOUR)) - bank.clock.now().getTime();
    if (wait > 0) bank.clock.advance(wait);
  };
  const input = (changes: Partial<Record<keyof RecurringRepaymentInput, unknown>>) => ({
    requestId: randomUUID(),
    amountType: 'STATEMENT_BALANCE',
    fromAccount: main.id,
    toAccount: account.id,
    amount: 0,
    frequency: 'MONTHLY',
    startDateType: 'PAYMENT_DUE_DATE',
    ...changes,
  });
  return {
    bank,
    ben,
    account,
    at,
    buy: (amount: string) => seedPurchase(bank, account, amount, 'Shop'),
    owed: () => owedOn(bank, account).toNumber(),
    passCutOff: () => at(addDays(nextCutOff(bank), 1), 1),
    due: async () => (await ben.read(DUE)).creditAccount,
    add: async (changes: object) => (await ben.read(ADD, { input: input(changes) })).addRecurringRepayment,
    update: (ruleId: string, changes: object) => ben.errorCode(UPDATE, { id: ruleId, input: input(changes) }),
    openAnother: () => (account = openCreditAccount(bank, id, '100000')),
  };
}

test('a new line is due with its first statement, and what is scheduled for that day pays it', async (t) => {
  const { buy, due, add, at, passCutOff, owed, bank } = await start(t);
  buy('3000');
  const firstDueDay = addDays(nextCutOff(bank), DAYS_TO_PAY);
  const { nextPaymentDueDate } = await due();
  const rule = await add({ frequency: 'ONCE', startDate: nextPaymentDueDate });
  assert.deepEqual([nextPaymentDueDate, rule.startDate].map(dayOf), [firstDueDay, firstDueDay]);
  at(firstDueDay, 19);
  assert.equal(owed(), 0);

  // Nothing is left of a statement that has been repaid: the next payment is that of the next one.
  buy('500');
  passCutOff();
  const { nextPaymentDueDate: second } = await due();
  await add({ frequency: 'ONCE', startDateType: 'SPECIFIC_DATE', startDate: bank.clock.now(), amount: 500 });
  assert.ok((await due()).nextPaymentDueDate > second);
});

test('a changed rule pays on the day that was confirmed, and never twice on one day', async (t) => {
  const { bank, buy, due, add, update, at, passCutOff, owed, account } = await start(t);
  buy('10000');
  passCutOff();
  const { nextPaymentDueDate } = await due();
  const dueDay = dayOf(nextPaymentDueDate);
  const fixed = { amountType: 'CUSTOM_AMOUNT', amount: 300 };
  const onDate = { ...fixed, startDateType: 'SPECIFIC_DATE', startDate: nextPaymentDueDate };
  const onDueDate = { ...fixed, startDate: nextPaymentDueDate };
  const [dated, due1, due2] = [await add(onDate), await add({ ...onDueDate, amount: 200 }), await add(onDueDate)];
  at(dueDay, 18.5);
  assert.equal(owed(), 9200);

  const runOf = (id: string) => bank.state.repaymentRules.find((rule) => rule.id === id)?.nextRunDate;
  const next = runOf(due1.id) ?? assert.fail();
  // Both forms were opened before six, and sent after it.
  assert.equal(await update(dated.id, { ...onDate, amount: 400 }), undefined);
  assert.equal(await update(due2.id, { ...onDueDate, frequency: 'ONCE' }), 'ERR_PAY_301');
  // This one shows the next repayment.
  await update(due1.id, { ...onDueDate, frequency: 'ONCE', startDate: next });
  bank.clock.advance(HOUR);
  assert.deepEqual([owed(), runOf(due1.id)], [9200, next]);
  at(dayOf(next), 19);
  assert.deepEqual([owed() < 9000, account.currentDpd, runOf(due1.id)], [true, 0, undefined]);
});

test('a fixed amount and the rest of the statement never take more than the statement, whichever was set up first', async (t) => {
  const { buy, due, add, at, passCutOff, owed } = await start(t);
  buy('3000');
  passCutOff();
  buy('5000');
  const { nextPaymentDueDate: startDate } = await due();
  await add({ startDate });
  await add({ startDate, frequency: 'ONCE' });
  await add({ startDate, amountType: 'CUSTOM_AMOUNT', amount: 1000 });
  at(dayOf(startDate), 19);
  assert.equal(owed(), 5000);
});

test('a failed repayment is settled once its debt has gone, whatever is bought later', async (t) => {
  const { bank, ben, buy, add, at, account } = await start(t);
  const empty = openAccount(bank, CAST.ben.id, ['HKD'], { kind: 'goal', name: 'Empty', backgroundPattern: '' });
  const tomorrow = addDays(bank.clock.today(), 1);
  buy('1000');
  await add({
    amountType: 'OUTSTANDING_BALANCE',
    frequency: 'ONCE',
    startDateType: 'SPECIFIC_DATE',
    startDate: startOfDay(tomorrow),
    fromAccount: empty.id,
  });
  at(tomorrow, 19);
  const isSettled = async () =>
    (await ben.read(`{ recurringRepayments ${RULE} }`)).recurringRepayments[0].lastRun.isSettled;
  const takeOff = (amount: string) =>
    post(bank, { from: BankAccounts.otherBanks, to: account.id, unit: 'HKD', amount });
  buy('700');
  takeOff('999');
  assert.equal(await isSettled(), false);
  takeOff('1');
  assert.equal(await isSettled(), true);
});

/** Each life has a line of its own, so that one year of the bank's serves them all. */
test('whoever follows a repayment rule that the app calls right never pays a late fee', async (t) => {
  beginAt(t);
  const { bank, at, due, add, openAnother } = await start(t);
  let seed = 91;
  const random = (below: number) => {
    seed = (seed * 48_271) % 2_147_483_647;
    return seed % below;
  };
  const spend = (account: CreditAccount) => seedPurchase(bank, account, String(10 + random(6000)), 'Shop');
  const wait = (days: number) => at(addDays(bank.clock.today(), random(days)), random(24));

  const lives: { account: CreditAccount; rule: string; isRight: boolean; until: string }[] = [];
  for (let life = 0; life < 30; life++) {
    const account = openAnother();
    if (random(3)) spend(account);
    wait(4);
    const { nextPaymentDueDate, nextMinimumDueDate, lateRepaymentDays } = await due();
    const day = addDays(bank.clock.today(), 1 + random(40));
    const isOnce = random(4) === 0;
    const isOnDueDate = isOnce || random(3) === 0;
    const timing = isOnDueDate
      ? { startDateType: 'PAYMENT_DUE_DATE', startDate: nextPaymentDueDate }
      : { startDateType: 'SPECIFIC_DATE', startDate: startOfDay(day) };
    const amountType = ['STATEMENT_BALANCE', 'MINIMUM_AMOUNT_DUE', 'OUTSTANDING_BALANCE'][random(3)];
    await add({ ...timing, amountType, frequency: isOnce ? 'ONCE' : 'MONTHLY' });
    lives.push({
      account,
      rule: JSON.stringify({ amountType, isOnce, ...timing }),
      isRight: isOnDueDate || !(lateRepaymentDays.includes(Number(day.slice(8))) || day > dayOf(nextMinimumDueDate)),
      until: isOnce ? later(timing.startDate, 2 * DAY) : later(bank.clock.now(), 1000 * DAY),
    });
  }
  for (let step = 0; step < 20; step++) {
    for (const { account } of lives) if (random(2)) spend(account);
    wait(20);
  }

  const paysLateFee = ({ account, until }: (typeof lives)[number]) =>
    bank.state.activities.some(
      ({ __typename, fromAccountId, timestamp }) =>
        __typename === 'ActivityFeeTransaction' && fromAccountId === account.id && timestamp < until,
    );
  const late = lives.filter(paysLateFee);
  assert.deepEqual(
    late.filter(({ isRight }) => isRight).map(({ rule }) => rule),
    [],
  );
  assert.ok(late.length > 3);
});

test('a fixed amount every month is paid ahead twice, and not for ever, when nothing is owed any more', async (t) => {
  const { bank, account, buy, due, add, passCutOff } = await start(t);
  buy('5000');
  passCutOff();
  await add({ startDate: (await due()).nextPaymentDueDate, amountType: 'CUSTOM_AMOUNT', amount: 3000 });
  const ahead = () => positiveBalanceOf(bank, account).toNumber();
  bank.clock.advance(150 * DAY);
  assert.equal(ahead(), 6000);
  // What is spent of it is paid ahead again.
  buy('800');
  assert.equal(ahead(), 5200);
  bank.clock.advance(70 * DAY);
  assert.equal(ahead(), 6000);
  // The account takes no more than its limit, which is lower by now.
  changeCreditLimit(bank, account, 5000);
  buy('1500');
  bank.clock.advance(70 * DAY);
  assert.equal(ahead(), 5000);
});

test('who repays in two parts a month has both paid ahead', async (t) => {
  const { bank, account, due, add } = await start(t);
  const { nextPaymentDueDate: startDate } = await due();
  for (const amount of [3000, 2000]) await add({ startDate, amountType: 'CUSTOM_AMOUNT', amount });
  // This one begins later.
  const inEightMonths = startOfDay(addMonths(dayOf(startDate), 8));
  await add({ startDate: inEightMonths, amountType: 'CUSTOM_AMOUNT', amount: 4000 });
  bank.clock.advance(150 * DAY);
  assert.equal(positiveBalanceOf(bank, account).toNumber(), 10_000);
});

for (const [what, terms] of [
  ['a fixed amount ahead', { amountType: 'CUSTOM_AMOUNT', amount: 3000 }],
  ['all that they owe', { amountType: 'OUTSTANDING_BALANCE' }],
] as const) {
  test(`who hasn’t enough to pay ${what} still repays what is due, and is told of no failure`, async (t) => {
    const { bank, account, buy, due, add, at, passCutOff, owed } = await start(t);
    const goal = openAccount(bank, CAST.ben.id, ['HKD'], { kind: 'goal', name: 'Card', backgroundPattern: '' });
    post(bank, { from: BankAccounts.otherBanks, to: goal.id, unit: 'HKD', amount: '1000' });
    const failures = () =>
      bank.state.notifications.filter(({ messageCode }) => messageCode === 'CREDIT_REPAYMENT_FAILED').length;
    const told = failures();
    const passDueDay = async () => at(dayOf((await due()).nextPaymentDueDate), 19);

    buy('800');
    passCutOff();
    buy('700');
    const { nextPaymentDueDate: startDate } = await due();
    await add({ startDate, fromAccount: goal.id, ...terms });
    await passDueDay();
    assert.deepEqual([owed(), failures()], [700, told]);
    post(bank, { from: BankAccounts.otherBanks, to: account.id, unit: 'HKD', amount: '700' });
    await passDueDay();
    assert.deepEqual([owed(), failures()], [0, told]);
    buy('700');
    passCutOff();
    await passDueDay();
    // The goal holds 300, which is enough for the minimum.
    assert.deepEqual([owed(), account.currentDpd, failures()], [600, 0, told + 1]);
    assert.match(
      bank.state.notifications.at(-1)?.body.en ?? '',
      /minimum payment of 100\.00 HKD went through\. Repay the rest/,
    );
  });
}
