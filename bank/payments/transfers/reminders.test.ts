import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { accountsOf } from '../../accounts/accounts.ts';
import { BankAccounts, balanceOf, post } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import { printedDay } from '../../documents/printed.ts';
import { startOfDay } from '../../frame/time.ts';
import { beginAt } from '../../testing/beginAt.ts';
import { startTransfers } from '../../testing/startTransfers.ts';
import { setLimits } from '../limits/limits.ts';

/** Nothing is planned but what a test plans. */
async function start(t: TestContext) {
  beginAt(t);
  const transfers = await startTransfers(t);
  const { bank, as, credit, inDays, mainOf } = transfers;
  const rules = ['paymentInstructions', 'overseasInstructions', 'billRules', 'savingRules', 'repaymentRules'] as const;
  for (const each of rules) bank.state[each] = [];
  const [main, goal] = [mainOf('ada'), accountsOf(bank, CAST.ada.id, 'goal')[0]?.id ?? ''];

  return {
    ...transfers,
    main,
    goal,
    leave(accountId: string, amount: number) {
      const surplus = balanceOf(bank, accountId, 'HKD').minus(amount);
      const [from, to] = surplus.gt(0) ? [accountId, BankAccounts.merchants] : [BankAccounts.merchants, accountId];
      post(bank, { from, to, unit: 'HKD', amount: surplus.abs() });
    },
    /** On the evening before the payments. */
    async repay(amountType: string, amount: number, frequency = 'ONCE') {
      const timing = { frequency, startDateType: 'SPECIFIC_DATE', startDate: startOfDay(inDays(1)) };
      const input = { ...timing, requestId: randomUUID(), fromAccount: main, toAccount: credit.id, amountType, amount };
      await as('ada').read(
        'mutation ($input: RecurringRepaymentInput!) { addRecurringRepayment(input: $input) { id } }',
        { input },
      );
    },
    /** Before the payments of the same morning. */
    async save(amount: number) {
      const terms = { fromAccountId: main, frequency: 'MONTHLY', startDate: inDays(2), amount };
      await as('ada').read('mutation ($input: CreateSavingRuleInput!) { createSavingRule(input: $input) { ruleId } }', {
        input: { requestId: randomUUID(), toAccountId: goal, terms },
      });
    },
    told: () =>
      bank.state.notifications
        .filter(({ messageCode }) => messageCode === 'UPCOMING_PAYMENT_TRANSACTION')
        .map(({ body }) => body.en.split(/on the morning of .*?\d{4}\./)[1]?.trim()),
  };
}

const OVER_LIMIT = 'It would take you over your daily limit, so please raise that before then.';
const LACKS_MONEY =
  'There isn’t enough money in the account yet, so please add some before 7 am that day, Hong Kong time.';
const LACKS_MONEY_FOR_ALL =
  'There isn’t enough money in the account for all of that day’s transfers yet, so please add some before 7 am Hong Kong time.';

test('a reminder says what would keep the payment from being made after the others of its day', async (t) => {
  const { bank, pay, inDays, main, leave, credit, practice, told } = await start(t);
  const schedule = { startDate: inDays(2) };
  await pay({ amount: 70, schedule });
  await pay({ amount: 80, schedule, fromAccountId: credit.id });
  await pay({ amount: 5, schedule });
  await pay({ amount: 6, schedule });
  await pay({ amount: 7, schedule });
  await pay({ amount: 10, schedule: { startDate: inDays(1) } });
  setLimits(bank, CAST.ada.id, { localTransfer: '161' });
  leave(main, 85);
  await practice.scenario('ada', 'dpd-14');
  await practice.advanceClock({ days: 1 });
  assert.deepEqual(told(), [
    '',
    'Kiv Credit can’t pay for it at the moment.',
    '',
    LACKS_MONEY_FOR_ALL,
    `${OVER_LIMIT} ${LACKS_MONEY_FOR_ALL}`,
  ]);
  // Some read it only in the night before the payment.
  const { body } = bank.state.notifications.findLast(({ title }) => title.en === 'Upcoming payment') ?? assert.fail();
  assert.ok(body.en.includes(printedDay(schedule.startDate).en));
});

test('whoever does all that a reminder asks for has the payment made', async (t) => {
  const { bank, pay, inDays, main, leave, practice, told } = await start(t);
  for (const amount of [12_000, 9000]) await pay({ amount, schedule: { startDate: inDays(2) } });
  setLimits(bank, CAST.ada.id, { localTransfer: '20000' });
  leave(main, 20_000);
  await practice.advanceClock({ days: 1 });
  assert.deepEqual(told(), ['', `${OVER_LIMIT} ${LACKS_MONEY_FOR_ALL}`]);
  setLimits(bank, CAST.ada.id, { localTransfer: '30000' });
  leave(main, 22_000);
  await practice.advanceClock({ days: 1 });
  assert.equal(bank.state.payments.at(-1)?.order.amount, '9000');
});

test('a reminder counts the bills of its own morning, and what is repaid and saved before the payment', async (t) => {
  const { as, pay, inDays, main, leave, repay, save, practice, told } = await start(t);
  const bill = { fromAccountId: main, merchantNo: '9106', billAccount: '55102288', amount: 900 };
  await as('ada').read('mutation ($input: BillPaymentInput!) { makeBillPayment(input: $input) { state } }', {
    input: { ...bill, requestId: 'bill', schedule: { startDate: inDays(1) } },
  });
  await repay('CUSTOM_AMOUNT', 800);
  await save(700);
  // This one can't be paid, and takes nothing.
  await save(9000);
  for (const amount of [500, 200]) await pay({ amount, schedule: { startDate: inDays(2) } });
  leave(main, 3000);
  await practice.advanceClock({ days: 1 });
  assert.deepEqual(told(), ['', LACKS_MONEY_FOR_ALL]);
});

test('a reminder does not say that a payment lacks money which only a larger one before it does', async (t) => {
  const { bank, pay, inDays, main, leave, practice, told } = await start(t);
  for (const amount of [150, 50]) await pay({ amount, schedule: { startDate: inDays(2) } });
  leave(main, 100);
  await practice.advanceClock({ days: 2 });
  assert.deepEqual(told(), [LACKS_MONEY, LACKS_MONEY_FOR_ALL]);
  assert.deepEqual(
    bank.state.payments.slice(-1).map(({ order }) => order.amount),
    ['50'],
  );
});

test('a reminder counts the minimum that is repaid by whoever hasn’t enough for their monthly repayment', async (t) => {
  const { pay, inDays, main, leave, repay, practice, told } = await start(t);
  await repay('STATEMENT_BALANCE', 0, 'MONTHLY');
  await pay({ amount: 5000, schedule: { startDate: inDays(2) } });
  leave(main, 5050);
  await practice.advanceClock({ days: 1 });
  assert.deepEqual(told(), [LACKS_MONEY]);
});

test('a reminder asks for no higher limit than the customer can have', async (t) => {
  const { pay, inDays, main, leave, practice, told } = await start(t);
  await practice.scenario('ada', 'limit-questionnaire');
  for (const amount of [30_000, 30_000]) await pay({ amount, schedule: { startDate: inDays(2) } });
  leave(main, 100_000);
  await practice.advanceClock({ days: 1 });
  assert.deepEqual(told(), ['', 'It would take you over the highest daily limit that you can set.']);
});

for (const limits of [
  // As a daily limit of 0 leaves it, also once that is raised again.
  { nonRegisteredPayee: '0' },
  { localTransfer: '20000', nonRegisteredPayee: '20000' },
]) {
  test(`a reminder names the limit for non-registered payees: ${JSON.stringify(limits)}`, async (t) => {
    const { bank, pay, inDays, practice, told } = await start(t);
    const identifier = { account: { bankCode: '803', accountNumber: '445204877', accountHolderName: 'Lord Land' } };
    for (const amount of [15_000, 8000]) await pay({ identifier, amount, schedule: { startDate: inDays(2) } });
    setLimits(bank, CAST.ada.id, limits);
    await practice.advanceClock({ days: 1 });
    assert.equal(
      told().at(-1),
      'It would take you over your limit for non-registered payees, so please raise that before then.',
    );

    // The daily limit alone doesn’t help.
    setLimits(bank, CAST.ada.id, { localTransfer: '80000' });
    await practice.advanceClock({ days: 1 });
    const missed = bank.state.notifications.findLast(({ title }) => title.en === 'Transfer not made');
    assert.match(missed?.body.en ?? '', /8,000.* It was over your limit for non-registered payees\.$/);
  });
}

for (const { name, repayments, balance } of [
  { name: 'a debt is repaid once', repayments: { MINIMUM_AMOUNT_DUE: 0, STATEMENT_BALANCE: 0 }, balance: 11_600 },
  { name: 'the credit line refuses a repayment', repayments: { CUSTOM_AMOUNT: 63_000 }, balance: 63_050 },
]) {
  test(`a reminder asks for no money that will be there: ${name}, and a goal is filled first`, async (t) => {
    const { bank, pay, inDays, main, goal, leave, repay, save, practice, told } = await start(t);
    for (const [amountType, amount] of Object.entries(repayments)) await repay(amountType, amount);
    await save(500);
    for (const [fromAccountId, amount] of Object.entries({ [main]: balance, [goal]: 50 })) {
      await pay({ fromAccountId, schedule: { startDate: inDays(2) } });
      leave(fromAccountId, amount);
    }
    await practice.advanceClock({ days: 2 });
    assert.deepEqual(told(), ['', '']);
    const outcomes = bank.state.notifications.filter(({ messageCode }) => messageCode === 'PAYMENT_TRANSACTION');
    assert.deepEqual(
      outcomes.slice(-2).map(({ title }) => title.en),
      ['Transfer sent', 'Transfer sent'],
    );
  });
}

test('a reminder asks for no money that comes in from another bank on the same morning', async (t) => {
  const { bank, as, pay, inDays, main, leave, practice, told } = await start(t);
  const { bankCode, accountNumber } =
    bank.state.eddas.find(({ customerId, status }) => customerId === CAST.ada.id && status === 'CONFIRMED') ??
    assert.fail();
  const schedule = { startDate: inDays(2) };
  const pull = { toAccountId: main, currency: 'HKD', amount: 8000, requestId: randomUUID(), schedule };
  await as('ada').read('mutation ($input: PullFundsInput!) { pullFunds(input: $input) { status } }', {
    input: { ...pull, identifier: { account: { bankCode, accountNumber } } },
  });
  await pay({ amount: 5000, schedule });
  leave(main, 500);
  await practice.advanceClock({ days: 2 });
  assert.deepEqual(told(), ['']);
  assert.equal(bank.state.payments.at(-1)?.order.amount, '5000');
});
