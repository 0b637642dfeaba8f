import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { balanceOf } from '../../activities/ledger.ts';
import { findCreditAccount } from '../../credit/creditAccounts.ts';
import { CAST, type CastName } from '../../customer/cast.ts';
import { takeContacts } from '../../customer/contacts.ts';
import { MINUTE, SECOND } from '../../frame/time.ts';
import { endRelationship } from '../../offboarding/offboardings.ts';
import { beginAt } from '../../testing/beginAt.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { setLimits } from '../limits/limits.ts';
import { hongKongPhone } from '../payees/outsiders.ts';
import { addPayee } from '../payees/payees.ts';
import { findItem, requestGroups } from './requestRecords.ts';

const ASK = 'mutation ($input: RequestMoneyInput!) { requestMoney(input: $input) { paymentRequestItemDbIds } }';
const APPROVE =
  'mutation ($id: ID!, $from: ID!) { approveRequestToPay(requestId: $id, fromAccountId: $from) { state } }';
const DECLINE = 'mutation ($id: ID!) { declineRequestToPay(requestId: $id) }';
const CANCEL = 'mutation ($id: ID!) { cancelPaymentRequest(paymentRequestId: $id) }';
const SEARCH =
  'query ($input: [CustomerIdentifierInput!]!) { searchCustomersByIdentifier(input: $input) { hasNewHolder payeeKey } }';
const [ADA, CARMEN, DANIEL] = ['55500101', '55500103', '55500104'];

async function start(t: TestContext) {
  const test = await startTestBank(t);
  const accountOf = (name: CastName) => mainAccountOf(test.bank, CAST[name].id).id;
  const ask = (phones: string[], amount = 100) => {
    const items = phones.map((phone) => ({ identifier: hongKongPhone(phone), amount }));
    const terms = { requestId: randomUUID(), currency: 'HKD', description: 'Dim sum\n\n\nfor two' };
    return test.as('ada').send(ASK, { input: { ...terms, items } });
  };
  return {
    ...test,
    ask,
    askFor: async (phones: string[], amount?: number) =>
      (await ask(phones, amount)).data.requestMoney.paymentRequestItemDbIds,
    approve: async (name: CastName, id: string) =>
      (await test.as(name).send(APPROVE, { id, from: accountOf(name) })).error?.errorCode,
    balance: () => balanceOf(test.bank, accountOf('ada'), 'HKD').toNumber(),
    group: () => requestGroups(test.bank).at(-1),
  };
}

test('only other customers can be asked, each once', async (t) => {
  const { as, ask, bank, group } = await start(t);
  const cases: [string[], number, string | undefined][] = [
    [[CARMEN, '55500201'], 1, 'ERR_PAY_104'],
    [[ADA], 1, 'ERR_PAY_113'],
    [[CARMEN, CARMEN], 1, 'ERR_PAY_209'],
    [[CARMEN], 0, 'ERR_PAY_001'],
    [[CARMEN], 1_000_000.01, 'ERR_PAY_001'],
    [[CARMEN], 1_000_000, undefined],
  ];
  for (const [phones, amount, code] of cases) assert.equal((await ask(phones, amount)).error?.errorCode, code);
  assert.equal(group()?.message, 'Dim sum for two', 'line breaks would carry it away from its label');

  const identifier = { account: { bankCode: '999', accountNumber: bank.state.sharedAccounts[0]?.accountNumber } };
  const input = { requestId: randomUUID(), currency: 'HKD', items: [{ identifier, amount: 1 }] };
  assert.equal(await as('ben').errorCode(ASK, { input }), 'ERR_PAY_104');
});

test('a request to a number that has passed to somebody else names them, and not who was saved there', async (t) => {
  const { as, bank, askFor, group } = await start(t);
  const find = async () =>
    (await as('ada').read(SEARCH, { input: [hongKongPhone(CARMEN)] })).searchCustomersByIdentifier[0];
  const askWhomSheSaw = ({ payeeKey }: { payeeKey: string }) => {
    const items = [{ identifier: hongKongPhone(CARMEN), payeeKey, amount: 100 }];
    return as('ada').errorCode(ASK, { input: { requestId: randomUUID(), currency: 'HKD', items } });
  };
  const named = async () => {
    await askFor([CARMEN]);
    const found = await find();
    return [found.hasNewHolder, group()?.requestees[0]?.name];
  };
  assert.deepEqual(await named(), [false, 'Carmen']);
  const carmen = await find();
  takeContacts(bank, bank.state.customers[CAST.daniel.id] ?? assert.fail(), {
    phoneNumber: hongKongPhone(CARMEN).phoneNumber,
  });
  assert.deepEqual(await named(), [true, 'HO D*****']);
  assert.deepEqual([await askWhomSheSaw(carmen), await askWhomSheSaw(await find())], ['ERR_PAY_104', undefined]);
});

test('an item is paid once, by whom it asks, and only while it is open', async (t) => {
  const { as, bank, practice, askFor, approve, balance, group } = await start(t);
  const had = balance();
  const [carmens, daniels] = await askFor([CARMEN, DANIEL]);
  const credit = findCreditAccount(bank, CAST.carmen.id)?.id;
  assert.equal(await as('carmen').errorCode(APPROVE, { id: carmens, from: credit }), 'ERR_PAY_111');
  assert.equal(await approve('daniel', carmens), 'ERR_PAY_001');
  assert.equal(await approve('carmen', carmens), undefined);
  assert.equal(await approve('carmen', carmens), 'ERR_PAY_208');
  assert.equal(group()?.status, 'REQUESTED');
  await as('daniel').read(DECLINE, { id: daniels });
  assert.equal(await approve('daniel', daniels), 'ERR_PAY_205');
  assert.deepEqual([group()?.status, group()?.amount], ['RECEIVED', '100']);

  // One that is cancelled after only some have paid has brought what they paid.
  const [paid, unpaid] = await askFor([CARMEN, DANIEL]);
  assert.equal(await approve('carmen', paid), undefined);
  const cancel = () => as('ada').errorCode(CANCEL, { id: group()?.paymentRequestId });
  assert.deepEqual([await cancel(), await cancel()], [undefined, undefined]);
  assert.deepEqual([group()?.status, group()?.amount], ['RECEIVED', '100']);
  assert.equal(await approve('daniel', unpaid), 'ERR_PAY_207');

  const [cancelled] = await askFor([CARMEN]);
  assert.equal(await as('carmen').errorCode(CANCEL, { id: group()?.paymentRequestId }), 'ERR_PAY_001');
  await as('ada').read(CANCEL, { id: group()?.paymentRequestId });
  assert.equal(await approve('carmen', cancelled), 'ERR_PAY_207');
  assert.equal(balance(), had + 200);

  const [declined] = await askFor([CARMEN, DANIEL, '55500105']);
  await as('carmen').read(DECLINE, { id: declined });
  const { paymentRequestId } = group() ?? assert.fail();
  await practice.advanceClock({ days: 8 });
  const expired = requestGroups(bank).find((each) => each.paymentRequestId === paymentRequestId);
  assert.equal(expired?.status, 'EXPIRED');
  const ids = expired?.requestees.map(({ id }) => id) ?? [];
  const told = bank.state.notifications.filter(
    ({ data }) => 'paymentRequestItemDbId' in data && ids.includes(String(data.paymentRequestItemDbId)),
  );
  const toAda = told.filter(({ customerId }) => customerId === CAST.ada.id).map(({ body }) => body.en);
  assert.deepEqual(toAda, [
    'Carmen declined your request.',
    '200.00 HKD of what you asked for wasn’t paid in time. You can ask again.',
  ]);
});

test('a request that comes again is sent once, and is over once it has been cancelled or declined', async (t) => {
  const { as, group } = await start(t);
  const endings = {
    cancelled: () => as('ada').read(CANCEL, { id: group()?.paymentRequestId }),
    declined: () => as('carmen').read(DECLINE, { id: group()?.requestees[0]?.id }),
  };
  for (const [requestId, end] of Object.entries(endings)) {
    const input = { requestId, currency: 'HKD', items: [{ identifier: hongKongPhone(CARMEN), amount: 100 }] };
    const first = await as('ada').read(ASK, { input });
    assert.deepEqual(await as('ada').read(ASK, { input }), first);

    await end();
    const { error } = await as('ada').send(ASK, { input });
    assert.equal(error?.additionalData?.refusedRequestId, requestId);
  }
});

test('the name of whoever has been paid on request goes to another account only with a step-up', async (t) => {
  const { as, askFor, approve } = await start(t);
  const [item] = await askFor([DANIEL]);
  assert.equal(await approve('daniel', item), undefined);
  const save = (identifier: object) =>
    as('daniel').errorCode('mutation ($input: CreatePayeeInput!) { createPayee(input: $input) { id } }', {
      input: { name: 'Ada Chan', identifier, currency: 'HKD' },
    });
  assert.equal(await save({ account: { bankCode: '801', accountNumber: '123456789' } }), 'STEP_UP_REQUIRED');
  assert.equal(await save(hongKongPhone(ADA)), undefined, 'it is hers');
});

test('an item follows a payment that is decided later', async (t) => {
  const { bank, as, practice, askFor, approve } = await start(t);
  const [[rejected], [slow]] = [await askFor([CARMEN], 1111), await askFor([CARMEN], 4444)];
  await approve('carmen', rejected);
  await approve('carmen', slow);
  assert.equal(await approve('carmen', slow), 'ERR_PAY_208');
  const group = requestGroups(bank).find(({ requestees }) => requestees.some(({ id }) => id === slow));
  assert.equal(await as('ada').errorCode(CANCEL, { id: group?.paymentRequestId }), 'ERR_PAY_210');
  await practice.advanceClock({ minutes: 1 });
  assert.deepEqual([findItem(bank, rejected)?.status, findItem(bank, slow)?.status], ['TO_BE_PAID', 'RECEIVED']);
});

test('a payment that comes back leaves nothing to pay of a request that was cancelled meanwhile', async (t) => {
  const { as, practice, askFor, approve, group } = await start(t);
  const [carmens] = await askFor([CARMEN, DANIEL], 1111);
  await approve('carmen', carmens);
  await as('ada').read(CANCEL, { id: group()?.paymentRequestId });
  await practice.advanceClock({ minutes: 1 });
  assert.equal(await approve('carmen', carmens), 'ERR_PAY_207');
  assert.equal(group()?.status, 'CANCELLED');
});

for (const [amount, outcome, unpaid] of [
  [4444, 'goes through', '4,444.00'],
  [1111, 'comes back', '2,222.00'],
] as const) {
  test(`the requester is told once what was not paid when the last payment ${outcome} after the expiry`, async (t) => {
    beginAt(t);
    const { bank, askFor, approve } = await start(t);
    const [carmens, daniels] = await askFor([CARMEN, DANIEL], amount);
    const { expiresAt } = findItem(bank, carmens) ?? assert.fail();
    bank.clock.advance(Date.parse(expiresAt ?? '') - bank.clock.now().getTime() - SECOND);
    await approve('carmen', carmens);
    bank.clock.advance(MINUTE);
    const told = bank.state.notifications.filter(
      ({ customerId, data }) =>
        customerId === CAST.ada.id &&
        'paymentRequestItemDbId' in data &&
        [carmens, daniels].includes(data.paymentRequestItemDbId),
    );
    assert.deepEqual(
      told.map(({ body }) => body.en),
      [`${unpaid} HKD of what you asked for wasn’t paid in time. You can ask again.`],
    );
  });
}

for (const [leaver, expected] of [
  ['ada', 'CANCELLED'],
  ['carmen', 'REJECTED'],
] as const) {
  test(`a payment that comes back after ${leaver} has left leaves nobody waiting`, async (t) => {
    const { bank, practice, askFor, approve, group } = await start(t);
    const [carmens] = await askFor([CARMEN], 1111);
    await approve('carmen', carmens);
    const customer = bank.state.customers[CAST[leaver].id];
    assert.ok(customer);
    endRelationship(bank, customer);
    await practice.advanceClock({ minutes: 1 });
    assert.deepEqual([findItem(bank, carmens)?.status, group()?.status], [expected, expected]);
  });
}

test('a registered payee’s request is paid within their limit, in whichever currency they are saved', async (t) => {
  const { bank, askFor, approve } = await start(t);
  const main = mainAccountOf(bank, CAST.ada.id);
  const account = { bankCode: '999', accountNumber: main.kind === 'main' ? main.accountNumber : '' };
  const details = { name: 'Ada', identifier: { account }, currency: 'CNY', payeeType: 'DOMESTIC_PAYMENT' } as const;
  bank.state.payees = [];
  setLimits(bank, CAST.carmen.id, { nonRegisteredPayee: '0' });
  const [id] = await askFor([CARMEN]);
  assert.equal(await approve('carmen', id), 'ERR_PAY_103');
  addPayee(bank, CAST.carmen.id, details, true);
  assert.equal(await approve('carmen', id), undefined);
});
