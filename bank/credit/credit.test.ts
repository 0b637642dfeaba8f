import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { Decimal } from 'decimal.js';
import { mainAccountOf, openAccount } from '../accounts/accounts.ts';
import { receiveFromOtherBank } from '../accounts/transfers.ts';
import { book } from '../activities/activities.ts';
import { BankAccounts, balanceOf, placeHold, post } from '../activities/ledger.ts';
import { payBill } from '../bills/payBill.ts';
import { mainCardOf } from '../cards/cards.ts';
import { findRefundable, refund } from '../cards/spend.ts';
import { switchAccountLinkage } from '../cards/spendingAccount.ts';
import { CAST } from '../customer/cast.ts';
import { printedDay, printedMoney } from '../documents/printed.ts';
import { addDays, addMonths, DAY, dayOf, HOUR, later, startOfDay } from '../frame/time.ts';
import { closeLoan } from '../loans/accounts/closeLoan.ts';
import { startLoan } from '../loans/accounts/decisions.ts';
import { seedApplication } from '../loans/accounts/seedLoan.ts';
import { nextCutOff } from '../statements/periods.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { pastDueOf, statementOf } from './billing.ts';
import { availableCredit, maySpend, openCreditAccount, owedOn, ownCreditAccount } from './creditAccounts.ts';
import { countInstalment, holdLimit } from './loanHolds.ts';
import { repaymentPlansOf } from './repaymentPlans.ts';
import { rulesPaidFrom } from './repayments/rules.ts';
import { seedPurchase } from './seedAccounts.ts';

const RULE = '{ id nextRunDate lastRun { amount status failure transactionId } }';
const ADD = `mutation ($input: RecurringRepaymentInput!) { addRecurringRepayment(input: $input) ${RULE} }`;
const UPDATE = `mutation ($id: ID!, $input: RecurringRepaymentInput!) { updateRecurringRepayment(id: $id, input: $input) ${RULE} }`;
const CLOSE = 'mutation ($requestId: ID!) { closeCreditAccount(input: { requestId: $requestId }) { creditAccountId } }';
const AVAILABLE = '{ creditAccount { balances { availableBalance { amount } } } }';
const MOVE_OUT =
  'mutation ($amount: Decimal!) { transferPositiveBalance(input: { amount: $amount, currency: HKD }) { status } }';

/** Grace has not used her line. She spends 10,000, and the statement for it is issued. */
async function start(t: TestContext) {
  const { bank, as } = await startTestBank(t);
  const account = ownCreditAccount(bank, CAST.grace.id);
  const main = mainAccountOf(bank, CAST.grace.id);
  const goTo = (day: string) =>
    bank.clock.advance(Date.parse(later(startOfDay(day), HOUR)) - bank.clock.now().getTime());
  const passCutOff = () => goTo(addDays(nextCutOff(bank), 1));
  const input = (changes: object) => ({
    requestId: randomUUID(),
    amountType: 'CUSTOM_AMOUNT',
    fromAccount: main.id,
    toAccount: account.id,
    amount: 100,
    frequency: 'ONCE',
    startDateType: 'SPECIFIC_DATE',
    startDate: bank.clock.now().toISOString(),
    ...changes,
  });
  const grace = as('grace');
  const add = async (changes: object) => (await grace.read(ADD, { input: input(changes) })).addRecurringRepayment;

  receiveFromOtherBank(bank, main, { amount: '100000' });
  seedPurchase(bank, account, '10000', 'Shop');
  passCutOff();
  const statement = () => statementOf(bank, account) ?? assert.fail();
  const owed = () => owedOn(bank, account).toNumber();
  return { bank, as, grace, account, main, goTo, passCutOff, input, add, statement, owed };
}

test('what is still due falls with each repayment', async (t) => {
  const { grace, add } = await start(t);
  await add({ amount: 40 });
  const { creditAccount } = await grace.read('{ creditAccount { balances { remainingMinimumAmountDue { amount } } } }');
  assert.equal(creditAccount.balances.remainingMinimumAmountDue.amount, 60);
});

test('a missed minimum costs a fee and interest, blocks the line from day 14, and is cured by paying it', async (t) => {
  const { bank, grace, account, goTo, passCutOff, add, statement, owed } = await start(t);
  const { dueDay, period } = statement();
  goTo(dueDay);
  assert.deepEqual([account.currentDpd, owed()], [0, 10000]);
  goTo(addDays(dueDay, 1));
  assert.deepEqual([account.currentDpd, owed()], [1, 10100]);

  passCutOff();
  const days = (Date.parse(statement().period.last) - Date.parse(period.last)) / 86_400_000;
  const interest = Math.floor(((10000 * days + 100 * (days - 24)) * 30) / 365) / 100;
  assert.equal(owed(), Decimal.add(10100, interest).toNumber());
  assert.equal(statement().minimumDue.toNumber(), Decimal.sum(100, 100, interest, 99).toNumber());

  goTo(addDays(dueDay, 13));
  assert.ok(maySpend(account));
  goTo(addDays(dueDay, 14));
  assert.ok(bank.state.notifications.some(({ title }) => title.en === 'Kiv Credit is on hold'));
  await add({ amount: 99.99 });
  assert.deepEqual([maySpend(account), pastDueOf(bank, account).toNumber()], [false, 0.01]);
  const shown = async () => (await grace.read(AVAILABLE)).creditAccount.balances.availableBalance.amount;
  assert.equal(await shown(), 0);
  await add({ amount: 0.01 });
  assert.deepEqual([maySpend(account), account.currentDpd], [true, 0]);
  assert.equal(await shown(), availableCredit(bank, account).toNumber());
});

test('whoever leaves a little of a statement pays interest on all that they owe from its date, new spending included', async (t) => {
  const { bank, account, goTo, passCutOff, add, statement, owed } = await start(t);
  const { dueDay, period } = statement();
  seedPurchase(bank, account, '8000', 'Shop');
  goTo(dueDay);
  await add({ amount: 9900 });
  passCutOff();
  const days = (Date.parse(statement().period.last) - Date.parse(period.last)) / 86_400_000;
  const interest = Math.floor(((18_000 * 24 + 8100 * (days - 24)) * 30) / 365) / 100;
  assert.equal(owed(), Decimal.add(8100, interest).toNumber());
});

test('a fee beyond the limit leaves nothing to spend, and never less', async (t) => {
  const { bank, grace, account, goTo, statement } = await start(t);
  account.creditLimit = '10000';
  goTo(addDays(statement().dueDay, 1));
  assert.equal(availableCredit(bank, account).toNumber(), -100);
  assert.equal((await grace.read(AVAILABLE)).creditAccount.balances.availableBalance.amount, 0);
});

test('whoever misses another minimum while the line is on hold reads what ends that', async (t) => {
  const { bank, goTo, statement } = await start(t);
  const { dueDay } = statement();
  goTo(addDays(addMonths(dueDay, 1), 5));
  const told = bank.state.notifications.filter(
    ({ customerId, messageCode }) => customerId === CAST.grace.id && messageCode === 'CREDIT_PAYMENT_OVERDUE',
  );
  assert.deepEqual(
    told.map(({ title }) => title.en),
    ['Your repayment is overdue', 'Kiv Credit is on hold', 'Kiv Credit is on hold'],
  );
  assert.match(told[0]?.body.en ?? '', /late fee of 100\.00 HKD\.$/);
});

const ON_DUE_DATE = { frequency: 'MONTHLY', startDateType: 'PAYMENT_DUE_DATE' };
for (const [who, order, left, reminders] of [
  ['has forgotten the minimum is reminded of it four days', undefined, 5000, 1],
  ['has repaid the minimum is not reminded', { amount: 100 }, 5000, 0],
  ['has planned a repayment is not reminded', ON_DUE_DATE, 100, 0],
  ['has planned a repayment without money for it is reminded', ON_DUE_DATE, 99, 1],
  ['has planned to repay less than that is reminded', { ...ON_DUE_DATE, amount: 99 }, 5000, 1],
] as const) {
  test(`whoever ${who} before it is due`, async (t) => {
    const { bank, main, goTo, add, statement } = await start(t);
    if (order) await add(order);
    const told = () => bank.state.notifications.filter(({ title }) => title.en === 'Your repayment is due soon');
    goTo(addDays(statement().dueDay, -5));
    assert.deepEqual(told(), []);
    const spent = balanceOf(bank, main.id, 'HKD').minus(left);
    post(bank, { from: main.id, to: BankAccounts.otherBanks, unit: 'HKD', amount: spent });
    goTo(addDays(statement().dueDay, -4));
    assert.deepEqual(
      told().map(({ customerId }) => customerId),
      Array(reminders).fill(CAST.grace.id),
    );
  });
}

test('a rule for the statement balance pays what is left of it on each due date, free of interest', async (t) => {
  const { bank, account, goTo, passCutOff, add, statement, owed } = await start(t);
  await add({
    amountType: 'STATEMENT_BALANCE',
    frequency: 'MONTHLY',
    startDateType: 'PAYMENT_DUE_DATE',
    amount: 10000,
  });
  await add({ amount: 4000 });
  seedPurchase(bank, account, '700', 'Shop');
  passCutOff();
  assert.equal(owed(), 700);
  goTo(addDays(statement().dueDay, 1));
  assert.deepEqual([owed(), account.currentDpd], [0, 0]);
});

test('a refund pays the statement only if its purchase stands on it', async (t) => {
  const { bank, account, statement } = await start(t);
  const card = mainCardOf(bank, CAST.grace.id) ?? assert.fail();
  const giveBack = (amount: string) =>
    refund(bank, card, findRefundable(bank, CAST.grace.id, amount) ?? assert.fail(), amount);
  const afterwards = () => [statement().repaid, statement().remaining].map(Number);

  seedPurchase(bank, account, '12000', 'Later shop');
  giveBack('12000');
  assert.deepEqual(afterwards(), [0, 10_000]);
  giveBack('4000');
  assert.deepEqual(afterwards(), [4000, 6000]);
});

test('the message about a statement names its balance, whatever is pending by then, and when it is due', async (t) => {
  const { bank, account, passCutOff, statement } = await start(t);
  placeHold(bank, { from: account.id, unit: 'HKD', amount: '1880' });
  passCutOff();
  const told = bank.state.notifications.findLast(
    ({ customerId, messageCode }) => customerId === CAST.grace.id && messageCode === 'CREDIT_STATEMENT_READY',
  );
  for (const figure of [printedMoney(statement().balance, 'HKD'), printedDay(statement().dueDay).en]) {
    assert.match(told?.body.en ?? '', new RegExp(figure));
  }
});

test('a loan takes of the limit, and its instalment is due in full', async (t) => {
  const { bank, account, passCutOff, add, statement } = await start(t);
  await add({ amount: 10000 });
  holdLimit(account, 'loan', 5000);
  seedPurchase(bank, account, '1000', 'Instalment');
  countInstalment(bank, account, 1000);
  seedPurchase(bank, account, '2000', 'Shop');
  passCutOff();
  assert.equal(statement().minimumDue.toNumber(), 1020);
  assert.equal(availableCredit(bank, account).toNumber(), 32000);
});

test('a repayment is made once, and refused when it is not sound', async (t) => {
  const { bank, grace, input, owed } = await start(t);
  const once = input({ amount: 250.5 });
  const { id, lastRun } = (await grace.read(ADD, { input: once })).addRecurringRepayment;
  await grace.read(ADD, { input: once });
  assert.deepEqual([owed(), lastRun.transactionId], [9749.5, id]);
  assert.equal(await grace.errorCode(UPDATE, { id, input: input({ frequency: 'MONTHLY' }) }), 'ERR_PAY_308');

  for (const [code, changes] of [
    ['ERR_PAY_001', { amountType: 'MINIMUM_AMOUNT_DUE', amount: 0 }],
    ['ERR_PAY_001', { amount: -5 }],
    ['ERR_PAY_101', { amount: 90_000_000 }],
    ['ERR_LEND_REP_201_003', { amount: 49749.51 }],
    ['ERR_PAY_303', { frequency: 'MONTHLY', startDate: startOfDay(addDays(bank.clock.today(), -1)) }],
    ['FORBIDDEN', { fromAccount: mainAccountOf(bank, CAST.ada.id).id }],
    ['FORBIDDEN', { toAccount: ownCreditAccount(bank, CAST.ada.id).id }],
  ] as const) {
    assert.equal(await grace.errorCode(ADD, { input: input(changes) }), code, JSON.stringify(changes));
  }
  assert.equal(owed(), 9749.5);
});

test('a figure that was repaid meanwhile is not repaid again', async (t) => {
  const { bank, account, grace, input, add, owed } = await start(t);
  seedPurchase(bank, account, '700', 'Shop');
  const reviewed = { amountType: 'STATEMENT_BALANCE', amount: 10000 };
  await add(reviewed);
  assert.equal(await grace.errorCode(ADD, { input: input(reviewed) }), 'ERR_LEND_REP_201_004');
  assert.equal(owed(), 700);
  await add({ amountType: 'OUTSTANDING_BALANCE', amount: 700 });
  await add({ amount: 50 });
  assert.equal(balanceOf(bank, account.id, 'HKD').toNumber(), 50);
});

test('a monthly rule keeps the 31st, survives a failed run, and is nobody else’s to change', async (t) => {
  const { bank, as, grace, goTo, add, input } = await start(t);
  const first = `${addMonths(bank.clock.today(), 9).slice(0, 4)}-03-31`;
  const start31 = first > bank.clock.today() ? first : `${first.slice(0, 4)}-08-31`;
  const empty = openAccount(bank, CAST.grace.id, ['HKD'], { kind: 'goal', name: 'Empty', backgroundPattern: '' });
  const { id } = await add({ frequency: 'MONTHLY', startDate: startOfDay(start31), fromAccount: empty.id });
  goTo(addDays(addMonths(start31, 1), 1));
  const [rule] = (await grace.read(`{ recurringRepayments ${RULE} }`)).recurringRepayments;
  assert.deepEqual([rule.lastRun.failure, dayOf(rule.nextRunDate).slice(8)], ['INSUFFICIENT_FUNDS', '31']);
  assert.equal(await as('ada').errorCode(UPDATE, { id, input: input({}) }), 'FORBIDDEN');

  for (let count = 1; count < 7; count++) await add({ frequency: 'MONTHLY' });
  assert.equal(await grace.errorCode(ADD, { input: input({ frequency: 'MONTHLY' }) }), 'ERR_LEND_REP_201_002');
  await add({});
});

test('whoever can still repay in time reads what avoids a late fee, and what avoids interest, when a repayment fails', async (t) => {
  const { bank, goTo, add, statement } = await start(t);
  const { id: fromAccount } = openAccount(bank, CAST.grace.id, ['HKD'], {
    kind: 'goal',
    name: 'Empty',
    backgroundPattern: '',
  });
  const { dueDay } = statement();
  for (const days of [-1, 0, 1]) {
    await add({ frequency: 'MONTHLY', startDate: startOfDay(addDays(dueDay, days)), fromAccount });
  }
  goTo(dueDay);
  await add({ amount: 100 });
  goTo(addDays(dueDay, 2));
  const told = bank.state.notifications.filter(({ messageCode }) => messageCode === 'CREDIT_REPAYMENT_FAILED');
  const { en: day } = printedDay(dueDay);
  assert.deepEqual(
    told.slice(-3).map(({ body }) => body.en.match(/Repay .*/)?.[0]),
    [
      `Repay at least 100.00 HKD by ${day} to avoid a late fee, or the whole statement balance to pay no interest.`,
      `Repay the rest of your statement balance by ${day} to pay no interest.`,
      undefined,
    ],
  );
});

test('no rule moves the money of a customer who has left', async (t) => {
  const { bank, add, goTo, owed } = await start(t);
  await add({ frequency: 'MONTHLY' });
  const grace = bank.state.customers[CAST.grace.id] ?? assert.fail();
  grace.extendedStatus = 'CLOSED';
  goTo(addDays(bank.clock.today(), 1));
  assert.equal(owed(), 10000);
});

test('a line closes only when it is empty, takes the card off credit and ends its repayment rules', async (t) => {
  const { bank, grace, account, main, add } = await start(t);
  switchAccountLinkage(bank, CAST.grace.id, 'CREDIT');
  const close = () => grace.errorCode(CLOSE, { requestId: randomUUID() });
  await add({ amount: 10500 });
  assert.equal(await close(), 'OUTSTANDING_BALANCE_NOT_0');
  assert.equal(await grace.errorCode(MOVE_OUT, { amount: 500.01 }), 'ERR_PAY_101');
  await grace.read(MOVE_OUT, { amount: 500 });
  assert.ok(balanceOf(bank, account.id, 'HKD').isZero());
  const order = { customerId: CAST.grace.id, kind: 'CASH', name: 'Loan', principal: '5000', tenor: 12 } as const;
  const loan = seedApplication(bank, order, 'VERIFY');
  assert.equal(await close(), 'LOAN_APPLIED_FOR');
  startLoan(bank, loan);
  assert.equal(await close(), 'NON_ZERO_LOC');
  closeLoan(bank, loan);
  await add({ frequency: 'MONTHLY', startDate: later(bank.clock.now(), 2 * DAY) });
  const rulesOnMain = () =>
    [...rulesPaidFrom(bank, { kind: 'account', id: main.id, customerId: CAST.grace.id })].length;
  assert.equal(rulesOnMain(), 1);

  assert.equal(await close(), undefined);
  assert.equal((await grace.read(AVAILABLE)).creditAccount.balances.availableBalance.amount, 0);
  bank.clock.advance(5000);
  assert.deepEqual(await grace.read('{ creditAccount { id } creditAccountMetadata { hasActiveCredit } }'), {
    creditAccount: null,
    creditAccountMetadata: { hasActiveCredit: false },
  });
  assert.equal(mainCardOf(bank, CAST.grace.id)?.linkedAccountType, 'MAIN');
  assert.equal(rulesOnMain(), 0);
});

test('the statements of a closed line end with it, and stay beside those of a new one', async (t) => {
  const { bank, grace, passCutOff, add } = await start(t);
  const list = async (): Promise<string[]> =>
    (await grace.read('{ statements(input: { accountType: CREDIT }) { id } }')).statements.map(
      ({ id }: { id: string }) => id,
    );
  await add({ amount: 10000 });
  await grace.read(CLOSE, { requestId: randomUUID() });
  bank.clock.advance(5000);
  const [issued = assert.fail()] = await list();
  for (let month = 0; month < 3; month++) passCutOff();
  const old = await list();
  assert.deepEqual([old.length, old[1]], [2, issued]);

  const { id: newLine } = openCreditAccount(bank, CAST.grace.id, '20000');
  assert.deepEqual(await list(), old);
  await grace.read('query ($id: ID!) { statementDocument(id: $id) { pdfBase64 } }', { id: issued });
  const { customer } = await grace.read(`{
    customer { activities(first: 1, filter: { accountIds: ["${newLine}"] }) {
      items { ... on ActivityInternalTransferTransaction { toAccount { ... on CreditAccount { id } } } }
    } }
  }`);
  assert.equal(customer.activities.items[0].toAccount?.id, newLine);
});

test('a refund is not shut away: it keeps a closing line open, and goes on from a closed one', async (t) => {
  const { bank, grace, account, main, add } = await start(t);
  const refund = () => post(bank, { from: BankAccounts.merchants, to: account.id, unit: 'HKD', amount: '300' });
  const balance = ({ id }: { id: string }) => balanceOf(bank, id, 'HKD').toNumber();
  const close = () => grace.read(CLOSE, { requestId: randomUUID() });
  await add({ amount: 10000 });
  await close();
  refund();
  bank.clock.advance(5000);
  assert.deepEqual([account.status, balance(account)], ['ACCOUNT_STATUS_OPEN', 300]);

  await grace.read(MOVE_OUT, { amount: 300 });
  await close();
  bank.clock.advance(5000);
  const before = balance(main);
  refund();
  bank.clock.advance(5000);
  assert.deepEqual([account.status, balance(account), balance(main) - before], ['ACCOUNT_STATUS_CLOSE', 0, 300]);
});

test('a dormant customer’s rule still pays what is owed, and nobody is charged for a block of the bank', async (t) => {
  const { bank, add, goTo, statement, owed, account } = await start(t);
  const about = { customerId: CAST.grace.id, confirmedAt: null };
  const grace = bank.state.customers[CAST.grace.id] ?? assert.fail();
  const { dueDay } = statement();
  const rule = await add({ amountType: 'MINIMUM_AMOUNT_DUE', startDate: startOfDay(dueDay) });
  assert.ok(rule.nextRunDate);
  Object.assign(grace, { personalDetailsConfirmations: [{ id: 'dormant', source: 'DORMANCY', ...about }] });
  goTo(addDays(dueDay, 1));
  assert.deepEqual([owed(), account.currentDpd], [9900, 0]);

  goTo(addDays(statement().dueDay, 40));
  const fees = bank.state.activities.filter(
    ({ customerId, __typename }) => customerId === CAST.grace.id && __typename === 'ActivityFeeTransaction',
  );
  assert.deepEqual([fees.length, account.currentDpd > 0], [0, true]);
  // They can't repay by hand before they have done so.
  const told = bank.state.notifications.findLast(({ messageCode }) => messageCode === 'CREDIT_PAYMENT_OVERDUE');
  assert.match(told?.body.en ?? '', /confirm your details/);
});

test('a repayment can still be changed on its own day', async (t) => {
  const { bank, grace, add, goTo, input, owed } = await start(t);
  const startDate = startOfDay(addDays(bank.clock.today(), 1));
  const { id } = await add({ amount: 100, startDate });
  const monthly = await add({ amount: 50, frequency: 'MONTHLY', startDate });
  const minimum = { amountType: 'MINIMUM_AMOUNT_DUE', startDate };
  const repaid = await add({ ...minimum, amount: 100 });
  goTo(dayOf(startDate));
  await add({ amount: 100 });
  await grace.read(UPDATE, { id: repaid.id, input: input({ ...minimum, amount: 0 }) });
  await grace.read(UPDATE, { id, input: input({ amount: 300, startDate }) });
  // It pays today, and then no more.
  await grace.read(UPDATE, { id: monthly.id, input: input({ amount: 50, startDate }) });
  goTo(addDays(dayOf(startDate), 1));
  assert.equal(owed(), 9550);
  goTo(addMonths(dayOf(startDate), 1));
  assert.equal(bank.state.repaymentRules.find((rule) => rule.id === monthly.id)?.nextRunDate, undefined);
});

test('a fee on the line is due in full', async (t) => {
  const { bank, account, add, passCutOff, statement } = await start(t);
  await add({ amount: 10000 });
  seedPurchase(bank, account, '2000', 'Shop');
  const fee = { customerId: CAST.grace.id, movement: 'DEBIT', category: 'FeesCharges' } as const;
  book(
    bank,
    { from: account.id, to: BankAccounts.fees, unit: 'HKD', amount: 150 },
    { ...fee, __typename: 'ActivityFeeTransaction', activityFeeType: 'CREDIT_TRANSFER' },
  );
  passCutOff();
  assert.equal(statement().minimumDue.toNumber(), 170);
});

for (const isRejected of [false, true]) {
  test(`a bill that is ${isRejected ? 'sent back' : 'taken'} after the statement leaves its minimum as it was`, async (t) => {
    const { bank, account, goTo, passCutOff, statement } = await start(t);
    goTo(nextCutOff(bank));
    const until = later(startOfDay(addDays(nextCutOff(bank), 1)), DAY);
    const bill = { merchantNo: '9113', billAccount: '55501234', amount: '2000', currency: 'HKD' } as const;
    payBill(bank, { ...bill, customerId: account.customerId, fromAccountId: account.id }, { until, isRejected });
    passCutOff();
    const { minimumDue } = statement();
    bank.clock.advance(2 * DAY);
    assert.deepEqual(statement().minimumDue, minimumDue);
  });
}

test('the calculator’s first payment is what the next statement asks for', async (t) => {
  const { bank, grace, account, add, passCutOff, statement } = await start(t);
  const first = async () =>
    (await grace.read('{ creditAccount { repaymentPlans { firstPayment } } }')).creditAccount.repaymentPlans[0]
      .firstPayment;
  await add({ amount: 10_000 });
  seedPurchase(bank, account, '12000', 'Shop');
  const announced = await first();
  passCutOff();
  assert.deepEqual([announced, await first(), statement().minimumDue.toNumber()], [120, 120, 120]);
});

test('after the due date, repaying everything at once still costs the interest that the next statement asks for', async (t) => {
  const { grace, goTo, passCutOff, add, statement, owed } = await start(t);
  const { dueDay } = statement();
  const costOfAll = async () =>
    (await grace.read('{ creditAccount { repaymentPlans { totalInterest } } }')).creditAccount.repaymentPlans.at(-1)
      .totalInterest;
  await add({ amount: 100 });
  goTo(dueDay);
  assert.equal(await costOfAll(), 0);
  goTo(addDays(dueDay, 2));
  const announced = await costOfAll();
  await add({ amount: 9900 });
  passCutOff();
  assert.ok(announced > 200);
  assert.equal(owed(), announced);
});

test('after a late fee, the calculator knows the next minimum, and proposes no equal payments that would miss it', async (t) => {
  const { grace, goTo, passCutOff, add, statement } = await start(t);
  goTo(addDays(statement().dueDay, 1));
  await add({ amount: 100 });
  const plans = (await grace.read('{ creditAccount { repaymentPlans { type firstPayment } } }')).creditAccount
    .repaymentPlans;
  passCutOff();
  assert.deepEqual(
    plans.map(({ type }: { type: string }) => type),
    ['MINIMUM_PAYMENT', 'ONE_YEAR', 'IN_FULL'],
  );
  assert.equal(plans[0].firstPayment, statement().minimumDue.toNumber());
});

test('the plans end in their time, and the slower ones cost more', () => {
  const plans = repaymentPlansOf(new Decimal(12000));
  assert.deepEqual(
    plans.slice(1).map(({ months, firstPayment }) => [months, firstPayment.toNumber()]),
    [
      [36, 509.42],
      [12, 1169.85],
      [1, 12000],
    ],
  );
  assert.equal(repaymentPlansOf(new Decimal(12000), new Decimal(110))[0]?.firstPayment.toNumber(), 110);
  for (const interestSoFar of [0, 2]) {
    const ofSmallDebt = repaymentPlansOf(new Decimal(100), new Decimal(100), new Decimal(interestSoFar));
    assert.deepEqual(
      ofSmallDebt.map(({ type, totalInterest }) => [type, totalInterest.toNumber()]),
      [['IN_FULL', interestSoFar]],
    );
  }
  // As when something is overdue: less would be late again.
  assert.deepEqual(
    repaymentPlansOf(new Decimal(3177.01), new Decimal(306.01)).map(({ type }) => type),
    ['MINIMUM_PAYMENT', 'ONE_YEAR', 'IN_FULL'],
  );
  const costs = plans.map(({ totalInterest }) => totalInterest.toNumber());
  assert.deepEqual(
    costs,
    [...costs].sort((a, b) => b - a),
  );
});
