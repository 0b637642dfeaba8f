import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../accounts/accounts.ts';
import { activitiesOf } from '../activities/activities.ts';
import { BankAccounts, balanceOf, post } from '../activities/ledger.ts';
import { CAST } from '../customer/cast.ts';
import { addDays, DAY } from '../frame/time.ts';
import { amountsOf, priceOf } from '../fx/pricing.ts';
import { issueTokens } from '../identity/tokens.ts';
import { spentToday } from '../payments/limits/limits.ts';
import { payeesOf, removePayee, setPayeeLock } from '../payments/payees/payees.ts';
import { nextDayOf } from '../payments/transfers/instructions.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { overseasInstructionsOf } from './instructions.ts';
import { priceRemittance } from './pricing.ts';
import { payeeKeyOf, recipientsOf } from './recipients/recipients.ts';

const POSTING = '{ state debitTransactionTmId paymentInstructionDbId }';
const QUOTE = 'mutation ($input: RemitQuoteInput!) { requestRemitQuote(input: $input) { quoteId } }';
const SEND = `mutation ($input: RemittanceInput!) { createRemittance(input: $input) ${POSTING} }`;
const SCHEDULE = `mutation ($input: ScheduledRemitInput!) { createScheduledRemit(input: $input) ${POSTING} }`;
const SAVE = 'mutation ($input: InternationalRecipientInput!) { createInternationalRecipient(input: $input) { id } }';
const SAVE_PAYEE = 'mutation ($input: CreatePayeeInput!) { createPayee(input: $input) { id } }';
const LOOK_UP =
  'mutation ($input: PrepareCrossBorderPaymentInput!) { prepareCrossBorderPayment(input: $input) { prepareLookupId } }';
const PAY = `mutation ($input: CrossBorderPaymentInput!) { executeCrossBorderPayment(input: $input) ${POSTING} }`;
const transferOptions = [{ key: 'purpose', value: 'FAMILY' }];

async function open(t: TestContext) {
  const testBank = await startTestBank(t);
  const { bank } = testBank;
  const ada = testBank.as('ada');
  const fromAccountId = mainAccountOf(bank, CAST.ada.id).id;
  const [oliver, lena] = recipientsOf(bank, CAST.ada.id).map(({ id }) => id);
  const keyOf = (recipientId: string | undefined) =>
    payeeKeyOf(recipientsOf(bank, CAST.ada.id).find(({ id }) => id === recipientId) ?? assert.fail());
  async function order(sourceAmount: number, change: { recipientId?: string; [field: string]: unknown } = {}) {
    const input = { sourceCurrency: 'HKD', targetCurrency: 'GBP', sourceAmount, recipientId: oliver };
    const { quoteId } = (await ada.read(QUOTE, { input })).requestRemitQuote;
    return {
      input: {
        requestId: randomUUID(),
        fromAccountId,
        quoteId,
        recipientId: oliver,
        payeeKey: keyOf(change.recipientId ?? oliver),
        transferOptions,
        ...change,
      },
    };
  }
  const before = balanceOf(bank, fromAccountId, 'HKD');
  return {
    ...testBank,
    ada,
    fromAccountId,
    oliver,
    lena,
    order,
    paid: () => before.minus(balanceOf(bank, fromAccountId, 'HKD')).toNumber(),
  };
}

test('what is paid is the fees and what is converted, whichever side is named', async (t) => {
  const { bank } = await startTestBank(t);
  for (const targetCurrency of ['GBP', 'USD', 'JPY', 'CNY'] as const) {
    for (const side of ['source', 'target'] as const) {
      const price = priceRemittance(bank, CAST.carmen.id, {
        sourceCurrency: 'HKD',
        targetCurrency,
        side,
        amount: '12345',
      });
      const fees = Decimal.sum(price.fxFeeAmount, price.remittanceFeeAmount, price.recipientFeeAmount);
      const rest = Decimal.sub(price.sourceAmount, fees).minus(Decimal.mul(price.targetAmount, price.rate));
      assert.equal(fees.toFixed(), price.feeAmount);
      assert.ok(rest.abs().lt(0.06), `${targetCurrency} ${side}: ${rest}`);
    }
  }
});

test('more renminbi arrive when they are bought first and sent by FPS, which is free', async (t) => {
  const { bank } = await startTestBank(t);
  const pair = { sellCurrency: 'HKD', buyCurrency: 'CNY' } as const;
  for (const { id } of [CAST.ada, CAST.carmen]) {
    const { buyAmount } = amountsOf(priceOf(bank, id, pair), pair, 'SELL', 20_000);
    const terms = { sourceCurrency: 'HKD', targetCurrency: 'CNY', side: 'source', amount: '20000' } as const;
    assert.ok(buyAmount.gt(priceRemittance(bank, id, terms).targetAmount));
  }
});

test('each corridor takes its own amounts, to the cent, and rounds its fees up', async (t) => {
  const { bank } = await startTestBank(t);
  const priceOf = (targetCurrency: 'GBP' | 'JPY' | 'CNY', side: 'source' | 'target', amount: string) =>
    priceRemittance(bank, CAST.ben.id, { sourceCurrency: 'HKD', targetCurrency, side, amount });
  for (const [currency, side, amount, obstacle] of [
    ['GBP', 'source', '99.99', 'AMOUNT_TOO_SMALL'],
    ['GBP', 'source', '100', undefined],
    ['GBP', 'target', '48000', undefined],
    ['GBP', 'target', '48000.01', 'TARGET_AMOUNT_MAX_LIMIT'],
    ['JPY', 'target', '1000000', undefined],
    ['JPY', 'target', '1000001', 'TARGET_AMOUNT_MAX_LIMIT'],
    ['CNY', 'target', '50000', undefined],
    ['CNY', 'target', '50000.01', 'TARGET_AMOUNT_MAX_LIMIT'],
  ] as const) {
    assert.equal(priceOf(currency, side, amount).disabledReason?.code, obstacle, `${currency} ${amount}`);
  }
  assert.equal(priceOf('GBP', 'source', '101').fxFeeAmount, '0.17');
});

test('a quote sends once, to its own recipient, for its own customer and in its time', async (t) => {
  const { ada, as, bank, practice, order, lena, paid } = await open(t);
  const first = await order(2000);
  assert.deepEqual(await ada.read(SEND, first), await ada.read(SEND, first));
  assert.equal(await ada.errorCode(SEND, { input: { ...first.input, requestId: randomUUID() } }), 'ERR_REMIT_002');
  assert.equal(await ada.errorCode(SEND, await order(2000, { recipientId: lena })), 'ERR_REMIT_002');
  assert.equal(await as('carmen').errorCode(SEND, await order(2000)), 'ERR_REMIT_009');
  assert.equal(await ada.errorCode(SEND, await order(2000, { transferOptions: [] })), 'ERR_REMIT_006');
  assert.equal(await ada.errorCode(SEND, await order(48_000.01)), 'ERR_PAY_102');
  const late = await order(2000);
  await practice.advanceClock({ seconds: 66 });
  assert.equal(await ada.errorCode(SEND, late), 'ERR_REMIT_002');
  bank.state.sameNameLimits[CAST.ada.id] = { basic: false, additional: false };
  assert.equal(await ada.errorCode(SEND, await order(2000)), 'ERR_REMIT_004');
  await practice.scenario('ada', 'flag:disable_remit');
  assert.equal(await ada.errorCode(SEND, await order(2000)), 'ERR_REMIT_001');
  await practice.scenario('ada', 'flag:disable_remit');
  await practice.scenario('ada', 'remit-maintenance');
  assert.equal(await ada.errorCode(SEND, await order(2000)), 'ERR_REMIT_001');
  assert.deepEqual(await ada.read('{ tsaasMaintenanceSchedule { whitelistedCustomerIds } }'), {
    tsaasMaintenanceSchedule: { whitelistedCustomerIds: [] },
  });
  assert.equal(paid(), 2000);
});

test('a remittance says whether the customer named what arrives', async (t) => {
  const { ada, bank, order, oliver } = await open(t);
  for (const [named, isTargetNamed] of [
    ['sourceAmount', false],
    ['targetAmount', true],
  ] as const) {
    const input = { sourceCurrency: 'HKD', targetCurrency: 'GBP', [named]: 150, recipientId: oliver };
    const { quoteId } = (await ada.read(QUOTE, { input })).requestRemitQuote;
    await ada.read(SEND, await order(150, { quoteId }));
    const query = `{ remittance(id: "${bank.state.outgoing.at(-1)?.id}") { isTargetNamed } }`;
    assert.deepEqual(await ada.read(query), { remittance: { isTargetNamed } });
  }
});

test('a remittance that is rejected gives back the money with its fees, and the limit', async (t) => {
  const { ada, bank, practice, order, paid } = await open(t);
  const spent = () =>
    (['localTransfer', 'overseasTransfer'] as const).map((limit) => spentToday(bank, CAST.ada.id, limit).toNumber());
  const [before, income] = [spent(), balanceOf(bank, BankAccounts.fees, 'HKD')];
  const rejected = await order(1111);
  assert.equal((await ada.read(SEND, rejected)).createRemittance.state, 'PENDING');
  assert.ok(spent().every((amount, index) => amount >= Number(before[index]) + 1111));
  await practice.advanceClock({ seconds: 3 });
  assert.equal((await ada.read(SEND, rejected)).createRemittance.state, 'REJECTED');
  assert.equal(paid(), 0);
  assert.deepEqual(spent(), before);
  assert.ok(balanceOf(bank, BankAccounts.fees, 'HKD').eq(income), 'the bank earns nothing by it');
});

test('an instruction runs as often as was asked, and not after its recipient is deleted', async (t) => {
  const { ada, bank, practice, order, oliver } = await open(t);
  async function schedule(totalCount: number | null, sourceAmount = 500) {
    const { fromAccountId: accountId, ...input } = (await order(sourceAmount)).input;
    const startDate = addDays(bank.clock.today(), 1);
    const { createScheduledRemit } = await ada.read(SCHEDULE, {
      input: { ...input, accountId, startDate, frequency: 'WEEKLY', totalCount, sourceAmount },
    });
    const query = 'query ($id: ID!) { internationalScheduledRemit(id: $id) { status executions { amount } } }';
    return async () =>
      (await ada.read(query, { id: createScheduledRemit.paymentInstructionDbId })).internationalScheduledRemit;
  }
  const [twice, forEver] = [await schedule(2), await schedule(null)];
  // Made once the others leave room for it.
  const overTheLimitWithThem = await schedule(1, 49_500);
  const alwaysOverTheLimit = await schedule(6, 49_500);
  await practice.advanceClock({ days: 17 });
  await ada.read('mutation ($id: ID!) { deleteInternationalRecipient(recipientId: $id) }', { id: oliver });
  await practice.advanceClock({ days: 8 });
  assert.deepEqual(await twice(), { status: 'COMPLETED', executions: [{ amount: 500 }, { amount: 500 }] });
  assert.deepEqual(await overTheLimitWithThem(), {
    status: 'COMPLETED',
    executions: [{ amount: 49_500 }, { amount: 49_500 }, { amount: 49_500 }],
  });
  assert.deepEqual(await alwaysOverTheLimit(), {
    status: 'CANCELLED',
    executions: [{ amount: 49_500 }, { amount: 49_500 }, { amount: 49_500 }],
  });
  assert.deepEqual(await forEver(), { status: 'CANCELLED', executions: Array(3).fill({ amount: 500 }) });
});

test('a schedule is held to its quote and to the limit, and a rejected first payment leaves none', async (t) => {
  const { ada, bank, practice, order, fromAccountId } = await open(t);
  const startDate = addDays(bank.clock.today(), 1);
  async function schedule(quoted: number, sourceAmount: number) {
    const { fromAccountId: accountId, ...input } = (await order(quoted)).input;
    return ada.errorCode(SCHEDULE, { input: { ...input, accountId, startDate, frequency: 'MONTHLY', sourceAmount } });
  }
  assert.deepEqual([await schedule(500, 600), await schedule(60_000, 60_000)], ['ERR_REMIT_002', 'ERR_PAY_102']);

  const before = overseasInstructionsOf(bank, CAST.ada.id).length;
  const payee = { account: { bankCode: 'CN01', accountNumber: '6210045518201234', accountHolderName: 'Li Wei' } };
  const today = { startDate: bank.clock.today(), frequency: 'WEEKLY' };
  const input = { requestId: randomUUID(), fromAccountId, payee, amount: 1111, currency: 'CNY', schedule: today };
  await ada.read(PAY, { input });
  await practice.advanceClock({ seconds: 3 });
  assert.equal((await ada.read(PAY, { input })).executeCrossBorderPayment.state, 'REJECTED');
  assert.equal(overseasInstructionsOf(bank, CAST.ada.id).length, before);
  assert.match(bank.state.notifications.at(-1)?.body.en ?? '', /The later payments are cancelled\.$/);
});

test('the same transfer abroad is planned again only when that is meant', async (t) => {
  const { ada, bank, order, fromAccountId } = await open(t);
  const startDate = addDays(bank.clock.today(), 3);
  async function remit(change: object = {}, sourceAmount = 500) {
    const { fromAccountId: accountId, ...quoted } = (await order(sourceAmount)).input;
    const plan = { accountId, startDate, frequency: 'MONTHLY', sourceAmount, isAnother: false };
    return ada.errorCode(SCHEDULE, { input: { ...quoted, ...plan, ...change } });
  }
  function toMainland(change: object = {}, amount = 61) {
    const payee = { account: { bankCode: 'CN01', accountNumber: '6210045518201234', accountHolderName: 'Li Wei' } };
    const schedule = { startDate, frequency: 'MONTHLY' };
    const input = { requestId: randomUUID(), fromAccountId, payee, amount, currency: 'CNY', schedule };
    return ada.errorCode(PAY, { input: { ...input, isAnother: false, ...change } });
  }
  for (const plan of [remit, toMainland]) {
    const once = { requestId: randomUUID() };
    assert.deepEqual([await plan(once), await plan(once), await plan()], [undefined, undefined, 'ERR_PAY_510']);
    assert.deepEqual([await plan({}, 501), await plan({ isAnother: true })], [undefined, undefined]);
    for (const { id, kind } of overseasInstructionsOf(bank, CAST.ada.id).filter((each) => each.runs === 0)) {
      const cancel =
        kind === 'remit' ? 'deleteScheduledRemitTransfer(recurringRemittanceId:' : 'cancelCrossBorderInstruction(id:';
      await ada.read(`mutation { ${cancel} "${id}") { id } }`);
    }
    assert.equal(await plan(), undefined, 'the first was cancelled');
  }
});

test('each scheduled payment to the mainland is told, but not the one that its customer makes', async (t) => {
  const { ada, bank, practice, fromAccountId } = await open(t);
  const payee = { account: { bankCode: 'CN01', accountNumber: '6210045518201234', accountHolderName: 'Li Wei' } };
  const schedule = { startDate: bank.clock.today(), frequency: 'WEEKLY' };
  await ada.read(PAY, {
    input: { requestId: randomUUID(), fromAccountId, payee, amount: 61, currency: 'CNY', schedule },
  });
  const told = () => bank.state.notifications.filter(({ body }) => /^Li Wei has received 61/.test(body.en)).length;
  assert.equal(told(), 0);
  await practice.advanceClock({ days: 15 });
  assert.equal(told(), 2);
});

test('who has never held renminbi can plan a payment to the mainland, and buy them by its day', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const { id: fromAccountId } = mainAccountOf(bank, CAST.daniel.id);
  const payee = { account: { bankCode: 'CN01', accountNumber: '6210045518201234', accountHolderName: '李娜' } };
  const pay = (schedule?: object) =>
    as('daniel').errorCode(PAY, {
      input: { requestId: randomUUID(), fromAccountId, payee, amount: 100, currency: 'CNY', schedule },
    });
  assert.equal(await pay(), 'ERR_PAY_101');
  assert.equal(await pay({ startDate: addDays(bank.clock.today(), 1), frequency: 'WEEKLY' }), undefined);
  await practice.advanceClock({ days: 2 });
  assert.ok(bank.state.notifications.some(({ body }) => /to 李娜.*enough CNY in your main account/.test(body.en)));
  const missed = activitiesOf(bank, CAST.daniel.id).find(({ status }) => status === 'FAILED');
  assert.match(missed?.failureReason?.en ?? '', /enough CNY/);
  post(bank, { from: BankAccounts.otherBanks, to: fromAccountId, unit: 'CNY', amount: '130' });
  await practice.advanceClock({ days: 7 });
  assert.equal(balanceOf(bank, fromAccountId, 'CNY').toNumber(), 30);
});

test('a recipient’s new account gets what is scheduled, and nothing that was confirmed for the old one', async (t) => {
  const { ada, bank, practice, withToken, order, oliver } = await open(t);
  const { fromAccountId: accountId, ...quoted } = (await order(500)).input;
  const startDate = addDays(bank.clock.today(), 1);
  await ada.read(SCHEDULE, { input: { ...quoted, accountId, startDate, frequency: 'ADHOC', sourceAmount: 500 } });
  const agreed = await order(500);

  const { payeeKey } = agreed.input;
  const before = recipientsOf(bank, CAST.ada.id)[0]?.details;
  const form = (details = {}, nickname?: string) => ({
    input: {
      quoteId: quoted.quoteId,
      currency: 'GBP',
      recipientId: oliver,
      payeeKey,
      nickname,
      details: Object.entries({ ...before, ...details }).map(([key, value]) => ({ key, value })),
    },
  });
  const change = form({ accountNumber: '31927777' });
  const { userActionReferenceId: stepUpRequestId, summary } = (await ada.send(SAVE, change)).error.additionalData;
  assert.match(summary.en, /31927777, also for any scheduled transfers$/);
  const proof = { customerId: CAST.ada.id, level: 'acr2', stepUpRequestId } as const;
  await withToken(issueTokens(bank, proof).access_token).read(SAVE, change);

  assert.equal(await ada.errorCode(SAVE, change), 'STEP_UP_REQUIRED', 'sent again after a lost answer');
  assert.equal(await ada.errorCode(SAVE, form({}, 'Olly')), 'ERR_REMIT_009', 'an older form brings no account back');
  for (const late of [agreed, await order(500, { payeeKey })]) {
    assert.equal(await ada.errorCode(SEND, late), 'ERR_REMIT_009', 'another tab still shows the old account');
  }
  await practice.advanceClock({ days: 2 });
  assert.equal(bank.state.outgoing.at(-1)?.remittance?.recipient.details.accountNumber, '31927777');
});

test('a name that goes to a recipient abroad is taken from whoever had it before', async (t) => {
  const { ada, bank, order, oliver } = await open(t);
  const landlord = payeesOf(bank, CAST.ada.id).find(({ name }) => name === 'Landlord') ?? assert.fail();
  const { name, identifier, currency } = landlord;
  const { quoteId, payeeKey } = (await order(500)).input;
  const before = recipientsOf(bank, CAST.ada.id)[0]?.details ?? {};
  const details = Object.entries(before).map(([key, value]) => ({ key, value }));

  removePayee(bank, landlord);
  const input = { quoteId, currency: 'GBP', recipientId: oliver, payeeKey, nickname: name, details };
  await ada.read(SAVE, { input });
  assert.equal(await ada.errorCode(SAVE_PAYEE, { input: { name, identifier, currency } }), 'STEP_UP_REQUIRED');
});

test('a monthly remittance keeps its day through short months', () => {
  const days = (startDate: string) =>
    [1, 2].map((runs) => nextDayOf({ schedule: { startDate, frequency: 'MONTHLY' }, runs, keepsDayOfMonth: true }));
  assert.deepEqual(days('2027-01-31'), ['2027-02-28', '2027-03-31']);
  assert.deepEqual(days('2027-06-30'), ['2027-07-30', '2027-08-30']);
});

test('a recipient is saved only with a step-up, sound fields and an open lock', async (t) => {
  const { ada, bank, order } = await open(t);
  const { quoteId } = (await order(1000)).input;
  const fields = {
    legalType: 'PRIVATE',
    paymentMethod: 'IBAN',
    accountHolderName: 'Tom Reed',
    country: 'GB',
    city: 'York',
    firstLine: '1 Mill Lane',
  };
  const withIban = (iban: string) => ({
    input: {
      quoteId,
      currency: 'GBP',
      details: Object.entries({ ...fields, iban }).map(([key, value]) => ({ key, value })),
    },
  });
  assert.deepEqual((await ada.send(SAVE, withIban('GB82WEST12345698765433'))).error.additionalData, { key: 'iban' });
  assert.equal(await ada.errorCode(SAVE, withIban('GB82WEST12345698765432')), 'STEP_UP_REQUIRED');
  const named = (length: number) => ({
    input: { ...withIban('GB82WEST12345698765432').input, nickname: 'x'.repeat(length) },
  });
  assert.deepEqual(
    [await ada.errorCode(SAVE, named(36)), await ada.errorCode(SAVE, named(35))],
    ['ERR_REMIT_006', 'STEP_UP_REQUIRED'],
  );

  const quoted = await ada.read(QUOTE, { input: { sourceCurrency: 'HKD', targetCurrency: 'CNY', sourceAmount: 1000 } });
  const jing = recipientsOf(bank, CAST.ada.id).find(({ details }) => details.walletId);
  const withWallet = (walletId: string) => ({
    input: {
      quoteId: quoted.requestRemitQuote.quoteId,
      currency: 'CNY',
      details: Object.entries({ ...jing?.details, walletId }).map(([key, value]) => ({
        key: key.replace('address.', ''),
        value,
      })),
    },
  });
  assert.deepEqual(
    [await ada.errorCode(SAVE, withWallet('013800138027')), await ada.errorCode(SAVE, withWallet('013800138028'))],
    ['ERR_REMIT_007', 'STEP_UP_REQUIRED'],
  );

  setPayeeLock(bank, CAST.ada.id, true);
  assert.equal(await ada.errorCode(SAVE, withIban('GB82WEST12345698765432')), 'ERR_PAY_604');
});

test('a mainland payment keeps to the overseas limit, and the watch list needs a step-up', async (t) => {
  const { ada, practice, fromAccountId } = await open(t);
  function pay(accountNumber: string) {
    const payee = { account: { bankCode: 'CN01', accountNumber, accountHolderName: 'Li Wei' } };
    return ada.errorCode(PAY, {
      input: { requestId: randomUUID(), fromAccountId, payee, amount: 50, currency: 'CNY' },
    });
  }
  assert.deepEqual([await pay('6210045518200666'), await pay('6210045518201234')], ['STEP_UP_REQUIRED', undefined]);
  await practice.scenario('ada', 'remit-no-limit');
  assert.equal(await pay('6210045518201234'), 'ERR_PAY_102');
  assert.equal(await pay('6210045518200666'), 'ERR_PAY_102', 'before the step-up, and not after it');
});

test('a new mainland account under a name that the customer knows is paid once they have confirmed it', async (t) => {
  const { ada, bank, fromAccountId } = await open(t);
  const schedule = { startDate: addDays(bank.clock.today(), 3), frequency: 'MONTHLY' };
  function order(accountHolderName: string, accountNumber: string, change: object = {}) {
    const payee = { account: { bankCode: 'CN02', accountNumber, accountHolderName } };
    return { input: { requestId: randomUUID(), fromAccountId, payee, amount: 50, currency: 'CNY', ...change } };
  }
  const planned = order('Cousin Li Na', '6210045518201234', { schedule });
  const { summary } = (await ada.send(PAY, planned)).error.additionalData;
  assert.equal(summary.en, 'Pay 50.00 CNY every month to “Cousin Li Na”, 6210045518201234 at Green Lake Bank');
  assert.equal(await ada.refusalOf(PAY, planned), undefined);

  const paid = (accountHolderName: string, accountNumber: string) =>
    ada.errorCode(PAY, order(accountHolderName, accountNumber));
  assert.equal(await paid('Cousin Li Na', '6210045518201234'), undefined);
  assert.equal(await paid('Li Wei', '6210045518201235'), undefined);
  assert.equal(await paid('Li Wei', '6210045518201236'), 'STEP_UP_REQUIRED');
  bank.clock.advance(400 * DAY);
  assert.equal(await paid('Li Wei', '6210045518201236'), 'STEP_UP_REQUIRED', 'as long as the history names him');
});

test('a scheduled payment to the mainland bears the name under which its payee is saved', async (t) => {
  const { ada, bank } = await open(t);
  const names = async () =>
    (await ada.read('{ crossBorderInstructions { payeeName } }')).crossBorderInstructions.map(
      ({ payeeName }: { payeeName: string }) => payeeName,
    );
  assert.deepEqual(await names(), ['Cousin Li Na']);
  const saved = payeesOf(bank, CAST.ada.id).find(({ name }) => name === 'Cousin Li Na') ?? assert.fail();
  removePayee(bank, saved);
  assert.deepEqual(await names(), ['Wang Li Na']);
});

test('nobody reads or ends what belongs to another customer', async (t) => {
  const { as, bank, oliver } = await open(t);
  const idOf = (kind: string) => overseasInstructionsOf(bank, CAST.ada.id).find((each) => each.kind === kind)?.id;
  for (const operation of [
    `{ internationalScheduledRemit(id: "${idOf('remit')}") { id } }`,
    `{ crossBorderInstruction(id: "${idOf('mainland')}") { id } }`,
    `mutation { deleteScheduledRemitTransfer(recurringRemittanceId: "${idOf('remit')}") { id } }`,
    `mutation { cancelCrossBorderInstruction(id: "${idOf('mainland')}") { id } }`,
    `mutation { deleteInternationalRecipient(recipientId: "${oliver}") }`,
  ]) {
    assert.equal(await as('carmen').errorCode(operation), 'FORBIDDEN', operation);
  }
  const remittance = `{ remittance(id: "${bank.state.outgoing[0]?.id}") { id } }`;
  assert.notEqual((await as('ada').read(remittance)).remittance, null);
  assert.equal((await as('carmen').read(remittance)).remittance, null);
});

test('a mainland number is paid only with its own look-up, once', async (t) => {
  const { ada, fromAccountId } = await open(t);
  const number = (last: string) => ({ phoneNumber: { countryCode: '+86', number: `1380013800${last}` } });
  const proxyLookupId = (await ada.read(LOOK_UP, { input: number('1') })).prepareCrossBorderPayment.prepareLookupId;
  const pay = (last: string) =>
    ada.errorCode(PAY, {
      input: {
        requestId: randomUUID(),
        fromAccountId,
        payee: number(last),
        amount: 50,
        currency: 'CNY',
        proxyLookupId,
      },
    });
  assert.deepEqual([await pay('2'), await pay('1'), await pay('1')], ['ERR_PAY_105', undefined, 'ERR_PAY_105']);
});
