import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { mainAccountOf } from '../accounts/accounts.ts';
import { balanceOf } from '../activities/ledger.ts';
import { findCreditAccount, roomOn } from '../credit/creditAccounts.ts';
import { CAST } from '../customer/cast.ts';
import { addDays, DAY, dayOf, SECOND, startOfDay } from '../frame/time.ts';
import { priceLoan } from '../loans/pricing/priceLoan.ts';
import { spentToday } from '../payments/limits/limits.ts';
import { changeTimetable } from '../payments/rules/changes.ts';
import { nextDayOf } from '../payments/transfers/instructions.ts';
import { beginAt } from '../testing/beginAt.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { billRulesOf } from './billRules.ts';
import { MERCHANTS } from './merchants.ts';
import { payBill } from './payBill.ts';
import { saveBill, savedBillsOf } from './savedBills.ts';

const PAY = 'mutation ($input: BillPaymentInput!) { makeBillPayment(input: $input) { state } }';
const CHANGE =
  'mutation ($input: UpdateBillPaymentInstructionInput!) { updateBillPaymentInstruction(input: $input) { id } }';
const STOP = 'mutation ($id: ID!) { deleteBillPaymentInstruction(paymentInstructionId: $id) }';
const STOP_TRANSFER = 'mutation ($id: ID!) { deleteScheduledFpsPayment(paymentInstructionDbId: $id) }';
const BILL_ACCOUNT = '55102288';

async function start(t: TestContext) {
  const test = await startTestBank(t);
  const { bank } = test;
  const main = mainAccountOf(bank, CAST.ada.id).id;
  const credit = findCreditAccount(bank, CAST.ada.id)?.id ?? '';
  const order = { fromAccountId: main, merchantNo: '9106', billAccount: BILL_ACCOUNT, amount: 100 };
  const pay = (changes: object) =>
    test.as('ada').errorCode(PAY, { input: { requestId: randomUUID(), ...order, ...changes } });
  return { ...test, main, credit, pay, today: bank.clock.today() };
}

test('a bill is paid once, within the merchant’s terms and the customer’s means', async (t) => {
  const { bank, main, credit, pay, practice, today } = await start(t);
  const [before, owed] = [balanceOf(bank, main, 'HKD'), balanceOf(bank, credit, 'HKD')];
  const tax = { merchantNo: '9103', billTypeCode: '01' };
  const room = roomOn(bank, findCreditAccount(bank, CAST.ada.id) ?? assert.fail()).toNumber();

  const refusals: [object, string][] = [
    [{ billAccount: '55102201' }, 'ERR_PAY_501'],
    [{ amount: 0.99 }, 'ERR_PAY_502'],
    [{ amount: 50000.01 }, 'ERR_PAY_502'],
    [{ amount: 10.001 }, 'ERR_PAY_502'],
    [{ merchantNo: '9109', fromAccountId: credit }, 'ERR_PAY_503'],
    [{ billAccount: '55102204' }, 'ERR_PAY_504'],
    [{ merchantNo: '9103' }, 'ERR_PAY_001'],
    [{ ...tax, amount: 80000.01 }, 'ERR_PAY_102'],
    [{ ...tax, amount: 80000.01, schedule: { startDate: addDays(today, 1) } }, 'ERR_PAY_102'],
    [{ ...tax, amount: 38000, fromAccountId: credit }, 'ERR_PAY_101'],
    // The line has room for the bill, but not for its fee.
    [{ ...tax, amount: room, fromAccountId: credit }, 'ERR_PAY_101'],
    [{ fromAccountId: mainAccountOf(bank, CAST.ben.id).id }, 'FORBIDDEN'],
    [{ schedule: { startDate: addDays(today, -1) } }, 'ERR_PAY_301'],
  ];
  for (const [changes, code] of refusals) assert.equal(await pay(changes), code, JSON.stringify(changes));
  await practice.scenario('ada', 'flag:bill_payment_maintenance');
  assert.equal(await pay({}), 'ERR_PAY_508');
  await practice.scenario('ada', 'flag:bill_payment_maintenance');
  for (const amount of [1, 50_000]) {
    assert.equal(await pay({ amount, schedule: { startDate: addDays(today, 1) } }), undefined, `${amount} is allowed`);
  }

  const requestId = randomUUID();
  await pay({ requestId });
  await pay({ requestId });
  // With its fee, all that the line has room for.
  await pay({ ...tax, amount: 29_702.97, fromAccountId: credit });
  assert.equal(before.minus(balanceOf(bank, main, 'HKD')).toFixed(), '100');
  assert.equal(owed.minus(balanceOf(bank, credit, 'HKD')).toFixed(), '30000');
});

test('a merchant who lists no bill types can be saved and paid', async (t) => {
  const { bills } = MERCHANTS.find(({ merchantNo }) => merchantNo === '9106') ?? assert.fail();
  const listed = bills.splice(0);
  t.after(() => bills.push(...listed));
  const { as, pay, today } = await start(t);
  const save = 'mutation ($input: BillPayeeInput!) { addBillPayee(input: $input) { bill { typeCode } } }';
  const input = { merchantNo: '9106', billAccount: BILL_ACCOUNT, nickname: 'Gas' };
  assert.deepEqual((await as('ada').read(save, { input })).addBillPayee, { bill: null });
  assert.equal(await pay({ billTypeCode: '01' }), 'ERR_PAY_001');
  for (const more of [{}, { schedule: { startDate: addDays(today, 1) } }]) assert.equal(await pay(more), undefined);
  await as('ada').read('{ billPaymentRules { bill { typeCode } } }');
});

test('a bill’s name goes to another number only with a step-up', async (t) => {
  const { as, bank, pay } = await start(t);
  const ada = as('ada');
  const idOf = (nickname: string) => savedBillsOf(bank, CAST.ada.id).find((saved) => saved.nickname === nickname)?.id;
  const SAVE = 'mutation ($input: BillPayeeInput!) { addBillPayee(input: $input) { id } }';
  const toSave = (nickname: string, billAccount: string) => ({ input: { merchantNo: '9101', billAccount, nickname } });
  const save = (...bill: Parameters<typeof toSave>) => ada.errorCode(SAVE, toSave(...bill));
  const rename = (from: string, nickname: string) =>
    ada.errorCode(
      'mutation ($id: ID!, $nickname: String!) { updateBillPayee(billPayeeId: $id, nickname: $nickname) { id } }',
      {
        id: idOf(from),
        nickname,
      },
    );
  const remove = (nickname: string) =>
    ada.read('mutation ($id: ID!) { deleteBillPayee(billPayeeId: $id) }', { id: idOf(nickname) });

  assert.deepEqual(
    [await save('Mum’s', '44021187399'), await save('electricity', '44021187398')],
    [undefined, 'STEP_UP_REQUIRED'],
  );
  assert.deepEqual(
    [await rename('Electricity', 'Old'), await rename('Mum’s', 'Electricity')],
    [undefined, 'STEP_UP_REQUIRED'],
  );
  await remove('Old');
  assert.equal(await save('Electricity', '44021187398'), 'STEP_UP_REQUIRED');
  assert.equal(await save('Electricity', '44021187350'), undefined, 'the same bill again');

  // The list shows the number, but the customer is used to the merchant’s name.
  bank.state.inbox = [];
  assert.equal(await save('Harbour Power', '44021187397'), undefined);
  assert.equal(bank.state.inbox.length, 0);
  await remove('Harbour Power');
  assert.equal(await pay({ merchantNo: '9101', billAccount: '44021187396' }), undefined);
  assert.equal(await save('Harbour Power', '44021187396'), undefined);
  assert.match(bank.state.inbox[0]?.text ?? '', /You confirmed: Save Harbour Power, 44021187396, as “Harbour Power”/);

  await remove('Electricity');
  await ada.read(SAVE, toSave('Electricity', '44021187398'));
  await remove('Electricity');
  assert.equal(await save('Electricity', '44021187350'), 'STEP_UP_REQUIRED', 'that of the former flat');
});

test('a bill that has just been paid, or is planned, is paid again only when that is meant', async (t) => {
  // In Hong Kong, so that an hour later is the same day.
  beginAt(t);
  const { bank, main, practice, today, ...bills } = await start(t);
  const pay = (changes: object) => bills.pay({ isAnother: false, ...changes });
  const before = balanceOf(bank, main, 'HKD');
  const tomorrow = { amount: 102, schedule: { startDate: addDays(today, 1) } };
  assert.deepEqual([await pay({}), await pay({}), await pay({ amount: 101 })], [undefined, 'ERR_PAY_509', undefined]);
  assert.deepEqual([await pay(tomorrow), await pay(tomorrow)], [undefined, 'ERR_PAY_509']);
  assert.equal(await pay({ amount: 102 }), 'ERR_PAY_509', 'it is planned for tomorrow');
  const onDay = (days: number) => pay({ schedule: { startDate: addDays(today, days) } });
  assert.deepEqual([await onDay(13), await onDay(15)], ['ERR_PAY_509', undefined], 'the next bill may be as high');
  assert.equal(await pay({ isAnother: true }), undefined);
  assert.equal(await bills.pay({}), undefined, 'a caller who could not answer is not asked');
  assert.equal(before.minus(balanceOf(bank, main, 'HKD')).toFixed(), '401');
  await pay({ amount: 1111 });
  await practice.advanceClock({ minutes: 1 });
  assert.equal(await pay({ amount: 1111 }), undefined, 'the first came back');

  const monthly = { amount: 103, billAccount: '5510-2288 7', schedule: { startDate: today, frequency: 'MONTHLY' } };
  assert.equal(await pay(monthly), undefined);
  await practice.advanceClock({ minutes: 61 });
  assert.equal(await pay({ ...monthly, billAccount: '551022887' }), 'ERR_PAY_509', 'it began today');
  const began = billRulesOf(bank, CAST.ada.id).find(({ order }) => order.amount === '103') ?? assert.fail();
  const change = {
    paymentInstructionId: began.id,
    amount: 203,
    schedule: { startDate: nextDayOf(began), frequency: 'MONTHLY' },
  };
  assert.equal(await bills.as('ada').errorCode(CHANGE, { input: change }), undefined);
  const byHand = async (amount: number) => pay({ billAccount: '551022887', amount });
  assert.deepEqual([await byHand(203), await byHand(103)], ['ERR_PAY_509', 'ERR_PAY_509'], 'from now on it pays 203');

  const later = { amount: 105, schedule: { startDate: addDays(today, 3), frequency: 'MONTHLY' } };
  assert.deepEqual([await pay(later), await pay({ amount: 105 })], [undefined, 'ERR_PAY_509'], 'a rule will pay it');

  await pay({ amount: 104, schedule: { startDate: addDays(today, 1), frequency: 'MONTHLY' } });
  const midnight = Date.parse(startOfDay(addDays(today, 1)));
  bank.clock.advance(midnight - bank.clock.now().getTime() + SECOND);
  assert.equal(await pay({ amount: 102 }), 'ERR_PAY_509', 'the planned payment is made this morning');
  bank.state.limits.byCustomer[CAST.ada.id] = { localTransfer: '0' };
  await practice.advanceClock({ minutes: 8 * 60 });
  bank.state.limits.byCustomer[CAST.ada.id] = { localTransfer: '80000' };
  assert.equal(await pay({ amount: 104 }), undefined, 'the planned payment has failed');

  // What has been paid is named with its day, and else the next payment that is planned.
  const rule = billRulesOf(bank, CAST.ada.id).find(({ order }) => order.amount === '104') ?? assert.fail();
  const input = { fromAccountId: main, merchantNo: '9106', billAccount: BILL_ACCOUNT, amount: 104, isAnother: false };
  const dayNamed = async () =>
    (await bills.as('ada').send(PAY, { input: { requestId: randomUUID(), ...input } })).error?.additionalData?.day;
  const paidOn = nextDayOf(rule) ?? assert.fail();
  bank.clock.advance(Date.parse(paidOn) - bank.clock.now().getTime() + DAY);
  assert.equal(await dayNamed(), paidOn);
  bank.clock.advance(15 * DAY);
  assert.equal(await dayNamed(), nextDayOf(rule));
});

test('a bill or a donation that comes back gives back money and limit, and is told as what it is', async (t) => {
  const { bank, main, pay, practice, today } = await start(t);
  const standing = () => [balanceOf(bank, main, 'HKD'), spentToday(bank, CAST.ada.id, 'localTransfer')].map(String);
  const before = standing();
  const monthly = { schedule: { startDate: today, frequency: 'MONTHLY' } };
  for (const [order, told] of [
    [{ merchantNo: '9106' }, /, number ending \w{4}, didn’t go through\. The bill is still open\.$/],
    [{ merchantNo: '9107' }, /^Your donation of .* didn’t go through\.$/],
    [{ merchantNo: '9106', ...monthly }, /The bill is still open\. The later payments are cancelled\.$/],
    [
      { merchantNo: '9106', schedule: { ...monthly.schedule, endDate: addDays(today, 1) } },
      /The bill is still open\.$/,
    ],
  ] as const) {
    await pay({ amount: 1111, ...order });
    assert.notDeepEqual(standing(), before);
    await practice.advanceClock({ minutes: 1 });
    assert.deepEqual(standing(), before);
    assert.match(bank.state.notifications.at(-1)?.body.en ?? '', told);
  }
});

test('a rule runs by the clock until its end, and goes on after a payment that could not be made', async (t) => {
  const { bank, pay, today, practice } = await start(t);
  const runs = () =>
    bank.state.activities.flatMap((item) =>
      'billAccount' in item && item.billAccount === BILL_ACCOUNT ? [`${dayOf(item.timestamp)} ${item.status}`] : [],
    );
  await pay({ schedule: { startDate: today, frequency: 'WEEKLY', endDate: addDays(today, 14) } });

  bank.state.limits.byCustomer[CAST.ada.id] = { localTransfer: '0' };
  await practice.advanceClock({ days: 8 });
  bank.state.limits.byCustomer[CAST.ada.id] = { localTransfer: '80000' };
  await practice.advanceClock({ days: 20 });

  assert.deepEqual(runs(), [`${today} COMPLETED`, `${addDays(today, 7)} FAILED`, `${addDays(today, 14)} COMPLETED`]);
});

test('only its owner stops a rule, and not while its next payment is frozen', async (t) => {
  const { bank, as, practice } = await start(t);
  const monthly = billRulesOf(bank, CAST.ada.id).find(({ schedule }) => schedule.frequency === 'MONTHLY');
  assert.ok(monthly);
  const { id } = monthly;
  assert.equal(await as('ben').errorCode(STOP, { id }), 'FORBIDDEN');
  assert.equal(await as('ben').errorCode(STOP_TRANSFER, { id: bank.state.paymentInstructions[0]?.id }), 'FORBIDDEN');

  const untilItsDay = Date.parse(startOfDay(monthly.schedule.startDate)) - bank.clock.now().getTime();
  await practice.advanceClock({ seconds: Math.ceil(untilItsDay / SECOND) - 59 });
  assert.equal(await as('ada').errorCode(STOP, { id }), 'ERR_PAY_308');
  await practice.advanceClock({ minutes: 8 * 60 });
  await as('ada').errorCode(STOP, { id });
  assert.ok(!bank.state.billRules.includes(monthly));
});

test('a change that keeps the days of a rule keeps its day of the month and counts from now', async (t) => {
  const { bank } = await start(t);
  const misses = { total: 1, inARow: 1 };
  const rule = { schedule: { startDate: '2030-01-30', frequency: 'MONTHLY' }, runs: 1, misses } as const;
  const changed = bank.clock.at('2030-02-10T00:00:00.000Z', () =>
    changeTimetable(bank, rule, { startDate: '2030-02-28', frequency: 'MONTHLY', numberOfTransactions: 2 }),
  );
  const days = [0, 1, 2].map((more) => nextDayOf({ ...changed, runs: changed.runs + more }));
  assert.deepEqual(days, ['2030-02-28', '2030-03-30', undefined]);
});

test('one number can be saved for each kind of bill, once', async (t) => {
  const { bank } = await startTestBank(t);
  const save = (billTypeCode: string) =>
    saveBill(bank, CAST.ben.id, { merchantNo: '9103', billTypeCode, billAccount: BILL_ACCOUNT, nickname: 'Tax' });
  save('01');
  save('02');
  assert.throws(() => save('02'));
});

test('the payments of a yearly bill are found behind a hundred others', async (t) => {
  const { bank, pay, as, main } = await start(t);
  const order = { fromAccountId: main, merchantNo: '9106', billAccount: BILL_ACCOUNT, currency: 'HKD' } as const;
  const yearly = { merchantNo: '9103', billTypeCode: '01', billAccount: BILL_ACCOUNT };
  assert.equal(await pay({ ...yearly, amount: 120 }), undefined);
  for (let month = 0; month < 101; month += 1) {
    payBill(bank, { ...order, customerId: CAST.ada.id, amount: '1' });
  }
  const query =
    'query ($filter: BillPaymentHistoryFilter!) { billPaymentHistoryV2(filter: $filter) { items { ... on ActivityBillPaymentTransaction { merchantNo amount } } } }';
  const { merchantNo, billAccount } = yearly;
  const { billPaymentHistoryV2 } = await as('ada').read(query, {
    filter: { count: 100, bill: { merchantNo, billAccount } },
  });
  assert.deepEqual(billPaymentHistoryV2.items, [{ merchantNo, amount: 120 }]);
});

test('another card at the same issuer is paid once the customer has confirmed it', async (t) => {
  const { as, bank, main, today } = await start(t);
  const monthly = { schedule: { startDate: addDays(today, 1), frequency: 'MONTHLY' } };
  const order = (billAccount: string, more?: object, merchantNo = '9102') => ({
    input: { requestId: randomUUID(), fromAccountId: main, merchantNo, billAccount, amount: 100, ...more },
  });
  const pay = (...details: Parameters<typeof order>) => as('ada').errorCode(PAY, order(...details));
  assert.deepEqual(
    [await pay('55504821', monthly), await pay('55504821'), await pay('55504822', undefined, '9113')],
    [undefined, undefined, undefined],
  );
  async function stop(merchantNo: string) {
    const id = billRulesOf(bank, CAST.ada.id).find((rule) => rule.order.merchantNo === merchantNo)?.id;
    await as('ada').read('mutation ($id: ID!) { deleteBillPaymentInstruction(paymentInstructionId: $id) }', { id });
  }
  await stop('9102');
  assert.equal(await pay('55506666', monthly), 'STEP_UP_REQUIRED');
  assert.equal(await pay('55506666'), 'STEP_UP_REQUIRED');
  assert.equal(await as('ada').refusalOf(PAY, order('55506666', monthly)), undefined);
  assert.equal(await pay('55506666'), undefined, 'the next time');
  assert.equal(await pay('55506666', { amount: 30_000 }), 'STEP_UP_REQUIRED', 'above the lower limit');

  assert.equal(await pay('55504821', monthly, '9111'), undefined);
  await stop('9111');
  assert.equal(await pay('55506666', monthly, '9111'), 'STEP_UP_REQUIRED', 'before the first payment');
  assert.equal(await pay('55504821', monthly, '9111'), undefined);
});

test('a card number gets large sums unasked while it is saved, and then only what was planned', async (t) => {
  const { as, bank, main, practice, today } = await start(t);
  const card = { merchantNo: '9102', billAccount: '55504821' };
  const SAVE = 'mutation ($input: BillPayeeInput!) { addBillPayee(input: $input) { id } }';
  const { id } = (await as('ada').confirm(SAVE, { input: { ...card, nickname: 'His card' } })).data.addBillPayee;
  const order = (more: object) => ({
    input: { requestId: randomUUID(), fromAccountId: main, ...card, amount: 30_000, ...more },
  });
  const pay = (more: object) => as('ada').errorCode(PAY, order(more));
  assert.deepEqual([await pay({}), await pay({ schedule: { startDate: addDays(today, 1) } })], [undefined, undefined]);
  await as('ada').read('mutation ($id: ID!) { deleteBillPayee(billPayeeId: $id) }', { id });
  assert.deepEqual([await pay({}), await pay({ amount: 100 })], ['STEP_UP_REQUIRED', undefined]);
  await practice.advanceClock({ days: 2 });
  const paid = bank.state.billPayments.filter(({ order }) => order.billAccount === card.billAccount);
  assert.deepEqual(
    paid.map(({ order }) => order.amount),
    ['30000', '100', '30000'],
  );
  assert.equal(await as('ada').refusalOf(PAY, order({})), undefined);
  assert.equal(await pay({}), 'STEP_UP_REQUIRED', 'a single one that was confirmed vouches for no other');
});

test('a card that a loan has paid is one that the customer knows', async (t) => {
  const { as, bank } = await start(t);
  const carmen = as('carmen');
  const APPLY =
    'mutation ($input: BalanceTransferApplicationInput!) { submitBalanceTransferApplication(input: $input) { id } }';
  const consents = { keyFactStatementConsent: true, termsAndConditionsConsent: true };
  const loan = { loanName: 'Mine', amount: 9000, tenor: 12, pricing: priceLoan('BALANCE_TRANSFER', 9000, 12) };
  const card = { merchantNo: '9113', billAccount: '55501234' };
  await carmen.read(APPLY, { input: { requestId: randomUUID(), ...consents, ...loan, ...card } });

  const fromAccountId = mainAccountOf(bank, CAST.carmen.id).id;
  const pay = (bill: typeof card) =>
    carmen.errorCode(PAY, { input: { requestId: randomUUID(), fromAccountId, amount: 100, ...bill } });
  assert.equal(await pay({ ...card, billAccount: '55506666' }), 'STEP_UP_REQUIRED');
  assert.equal(await pay(card), undefined);
});

test('who confirms a bill to a new card reads how often it is paid, and confirms that alone', async (t) => {
  const { as, bank, main, today } = await start(t);
  const order = { fromAccountId: main, merchantNo: '9102', billAccount: '55504821', amount: 30_000 };
  const ask = async (schedule?: object, stepUpRequestId?: string) => {
    const input = { requestId: randomUUID(), ...order, schedule };
    const { error } = await as('ada').send(PAY, { input }, undefined, stepUpRequestId);
    return error?.additionalData;
  };
  const monthly = { startDate: addDays(today, 1), frequency: 'MONTHLY' };
  const once = await ask();
  assert.equal(once.summary.en, 'Pay 30,000.00 HKD to Summit Card, 55504821');
  const { merchantNo, billAccount } = order;
  saveBill(bank, CAST.ada.id, { merchantNo, billAccount, nickname: 'My card' });
  const { summary } = await ask(monthly, once.userActionReferenceId);
  assert.equal(summary.en, 'Pay 30,000.00 HKD every month to Summit Card, 55504821, and register this number');
  assert.match(summary.zh, /^每月向峰匯信用卡/);
});
