import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { activitiesOf } from '../../activities/activities.ts';
import { CAST, type CastName } from '../../customer/cast.ts';
import { takeContacts } from '../../customer/contacts.ts';
import type { Customer } from '../../customer/customer.ts';
import { DAY } from '../../frame/time.ts';
import { endRelationship } from '../../offboarding/offboardings.ts';
import { answerApproval, leaveSharedAccount } from '../../sharedAccounts/sharedAccounts.ts';
import { stakeOf } from '../../sharedAccounts/stakes.ts';
import { beginAt } from '../../testing/beginAt.ts';
import { LANDLORD, PAY, startTransfers } from '../../testing/startTransfers.ts';
import { requestGroups } from '../requests/requestRecords.ts';
import { lookUp } from './directory.ts';
import { addressOf, type Identifier } from './identifiers.ts';
import { hongKongPhone } from './outsiders.ts';

const SAVE = 'mutation ($input: CreatePayeeInput!) { createPayee(input: $input) { id } }';
const CORRECT = 'mutation ($input: UpdatePayeeInput!) { updatePayee(input: $input) { id } }';
const DELETE = 'mutation ($id: ID!) { deletePayee(payeeId: $id) }';
const ASK = 'mutation ($input: RequestMoneyInput!) { requestMoney(input: $input) { paymentRequestItemDbIds } }';
const OFTEN_PAID = `{
  frequentUsers(input: { withEmail: true, withFpsId: true, withAccount: true, withPhone: true, onlyKiv: false }) {
    name currency email fpsId phoneNumber { countryCode number } account { accountNumber bankCode accountHolderName }
  }
}`;

const LOOK_UP = 'mutation ($input: PreparePaymentInput!) { preparePayment(input: $input) { payeeKey } }';
const LOOK_UP_ACCOUNT =
  'mutation ($input: PrepareBankPaymentInput!) { prepareBankPayment(input: $input) { payeeKey } }';

const account = (bankCode: string, accountNumber: string): Identifier => ({
  account: { bankCode, accountNumber, accountHolderName: 'Lo Man' },
});
const BEN = hongKongPhone('55500102');
const BENS_ACCOUNT = account('999', '204816326');
const CARMEN = { email: 'carmen.lee@example.com' };
const TEACHER = { fpsId: '163820457' };
const OUTSIDE = account('801', '123456789');
const TRIP = 'trip';

type Change = 'corrected' | 'deleted' | 'passed on' | 'left' | 'left by the second' | 'closed';
interface Outcome {
  oftenPaid?: string;
  /** What a look-up before the next payment and a request for money are refused with. */
  pay?: string;
  ask?: string;
  /** Who gets the payment that was planned for the next week. */
  planned?: string;
  told?: RegExp;
}

const HELD = { pay: 'ERR_PAY_114', told: /belongs to someone else/ };
const SHARED = { ...HELD, told: /has left the shared account 001610428132/ };
const NO_CUSTOMER = { ask: 'ERR_PAY_104' };
const CASES: [address: Identifier | typeof TRIP, change: Change, saved: string | undefined, outcome: Outcome][] = [
  [BEN, 'corrected', 'Ben', { oftenPaid: 'Ben, 335204871', planned: 'WONG B**' }],
  [BEN, 'deleted', 'Ben', { planned: 'WONG B**' }],
  [BEN, 'passed on', 'Ben', { oftenPaid: 'Ben, +852 55500102', ...HELD }],
  [BEN, 'passed on', undefined, { oftenPaid: 'WONG B**, +852 55500102', ...HELD }],
  [BEN, 'closed', undefined, { pay: 'ERR_PAY_104', ...NO_CUSTOMER, told: /has ended with it/ }],
  [CARMEN, 'passed on', undefined, { oftenPaid: 'LEE C*****, carmen.lee@example.com', ...HELD }],
  [TEACHER, 'corrected', 'Miss Yip', { oftenPaid: 'Miss Yip, 335204871', planned: 'YIP W*** S**', ...NO_CUSTOMER }],
  [OUTSIDE, 'corrected', 'Man', { oftenPaid: 'Man, 335204871', planned: 'Lo Man', ...NO_CUSTOMER }],
  [OUTSIDE, 'deleted', 'Man', { planned: 'Lo Man', ...NO_CUSTOMER }],
  [BENS_ACCOUNT, 'closed', 'Ben', { oftenPaid: 'Ben, 204816326', ...NO_CUSTOMER, told: /has ended with it/ }],
  [TRIP, 'left', undefined, { oftenPaid: 'LAM E**** / LEE C*****, 001610428132', ...SHARED, ...NO_CUSTOMER }],
  [TRIP, 'left', 'Trip', { oftenPaid: 'Trip, 001610428132', ...SHARED, ...NO_CUSTOMER }],
  [TRIP, 'left by the second', 'Trip', { oftenPaid: 'Trip, 001610428132', ...SHARED, ...NO_CUSTOMER }],
];

for (const [given, change, saved, expected] of CASES) {
  const what = given === TRIP ? 'a shared account' : addressOf(given);
  test(`${what}, paid ${saved ? 'as a saved payee' : 'unsaved'} and then ${change}`, async (t) => {
    beginAt(t);
    const { as, bank, pay, toProxy, inDays } = await startTransfers(t);
    Object.assign(bank.state, { payees: [], frequentPayees: [], paymentInstructions: [] });
    const trip = bank.state.sharedAccounts[1] ?? assert.fail();
    // It is found under Emily's name.
    trip.stakeholders.reverse();
    const address = given === TRIP ? account('999', trip.accountNumber) : given;
    const customer = (name: CastName) => bank.state.customers[CAST[name].id] ?? assert.fail();

    const payee = { name: saved, identifier: address, currency: 'HKD' };
    const payeeId = saved && (await as('ada').read(SAVE, { input: payee })).createPayee.id;
    const first = {
      ...(address.account ? { identifier: address } : await toProxy(address)),
      schedule: { startDate: inDays(0), frequency: 'WEEKLY' },
    };
    assert.equal((await pay(first)).error, undefined);
    const told = bank.state.notifications.length;

    const changes: Record<Change, () => unknown> = {
      corrected: () => as('ada').read(CORRECT, { input: { ...payee, payeeId, identifier: LANDLORD } }),
      deleted: () => as('ada').read(DELETE, { id: payeeId }),
      'passed on': () =>
        takeContacts(bank, customer('grace'), { ...address, emailVerified: true } as Partial<Customer>),
      left: () => leaveSharedAccount(bank, CAST.emily.id, trip.id),
      'left by the second': () => leaveSharedAccount(bank, CAST.carmen.id, trip.id),
      closed: () => endRelationship(bank, customer('ben')),
    };
    await changes[change]();

    const [oftenPaid] = (await as('ada').read(OFTEN_PAID)).frequentUsers;
    const request = { requestId: randomUUID(), currency: 'HKD', items: [{ identifier: address, amount: 1 }] };
    const ask = await as('ada').errorCode(ASK, { input: request });
    const again = address.account
      ? await as('ada').errorCode(LOOK_UP_ACCOUNT, { input: { bankAccount: address.account } })
      : await as('ada').errorCode(LOOK_UP, { input: { identifier: address } });
    const paidBefore = bank.state.payments.length;
    bank.clock.advance(7 * DAY);

    const texts = bank.state.notifications.slice(told).filter(({ customerId }) => customerId === CAST.ada.id);
    const outcome = {
      oftenPaid: oftenPaid && `${oftenPaid.name}, ${addressOf(oftenPaid)}`,
      pay: again,
      ask,
      planned: bank.state.payments[paidBefore]?.order.recipient.maskedName,
    };
    const { told: words, ...facts } = expected;
    assert.deepEqual(outcome, { oftenPaid: undefined, pay: undefined, ask: undefined, planned: undefined, ...facts });
    if (words) assert.ok(texts.some(({ body }) => words.test(body.en)));
  });
}

test('whoever reads that a planned transfer waits for their word also reads when it goes on without', async (t) => {
  beginAt(t);
  const { bank, pay, toProxy, inDays } = await startTransfers(t);
  const { [CAST.ben.id]: ben, [CAST.grace.id]: grace } = bank.state.customers;
  await pay({ ...(await toProxy(BEN)), schedule: { startDate: inDays(3), frequency: 'WEEKLY' } });
  const titles = () =>
    bank.state.notifications
      .filter(({ customerId, messageCode }) => customerId === CAST.ada.id && messageCode === 'PAYEE_CHANGED_HANDS')
      .map(({ title }) => title.en);
  for (const holder of [ben, grace, ben, ben]) takeContacts(bank, holder ?? assert.fail(), BEN as Partial<Customer>);
  assert.deepEqual(titles(), ['Check before you pay WONG B**', 'Your transfers to WONG B** go on']);
});

for (const [where, payeeType, bankCode, numbers, send] of [
  ['here', 'DOMESTIC_PAYMENT', '803', ['335204872', '335204873'], PAY],
  [
    'on the mainland',
    'CROSS_BORDER_PAYMENT',
    'CN01',
    ['6210045518201234', '6210045518205678'],
    'mutation ($input: CrossBorderPaymentInput!) { executeCrossBorderPayment(input: $input) { state } }',
  ],
] as const) {
  test(`a payee ${where} whom another phone has corrected or saved anew isn’t paid at the old account`, async (t) => {
    const { as, mainOf } = await startTransfers(t);
    const [before, after] = numbers.map((number) => account(bankCode, number));
    const currency = payeeType === 'DOMESTIC_PAYMENT' ? 'HKD' : 'CNY';
    const payee = { name: 'Man', currency };
    const payeeId = (await as('ada').read(SAVE, { input: { ...payee, payeeType, identifier: before } })).createPayee.id;
    const pay = (identifier: Identifier | undefined) => {
      const address = send === PAY ? { identifier, reviewedFee: 0 } : { payee: identifier };
      const input = {
        requestId: randomUUID(),
        fromAccountId: mainOf('ada'),
        payeeId,
        amount: 50,
        currency,
        ...address,
      };
      return as('ada').errorCode(send, { input });
    };
    assert.equal(await pay(before), undefined);
    await as('ada').read(CORRECT, { input: { ...payee, payeeId, identifier: after } });
    assert.deepEqual([await pay(before), await pay(after)], ['ERR_PAY_115', undefined]);

    await as('ada').read(DELETE, { id: payeeId });
    assert.equal(await pay(after), undefined, 'the customer still reads where it goes');
    await as('ada').read(SAVE, { input: { ...payee, payeeType, identifier: before } });
    assert.equal(await pay(after), 'ERR_PAY_115', 'deleted and saved anew');
  });
}

test('whoever means the new holder of a number reads their name from then on', async (t) => {
  const { as, bank, pay, toProxy } = await startTransfers(t);
  Object.assign(bank.state, { payees: [], frequentPayees: [] });
  await pay(await toProxy(BEN));
  await as('ada').read(SAVE, { input: { name: 'WONG B**', identifier: BEN, currency: 'HKD' } });
  const personSaved = async () => (await as('ada').read('{ payees { customerId } }')).payees[0].customerId;
  assert.equal(await personSaved(), CAST.ben.id);
  takeContacts(bank, bank.state.customers[CAST.grace.id] ?? assert.fail(), { phoneNumber: BEN.phoneNumber });
  assert.equal(await personSaved(), null, 'she has saved Ben, and not Grace');
  for (const _ of ['once', 'after a lost answer'])
    await as('ada').read(LOOK_UP, { input: { identifier: BEN, acceptsNewHolder: true } });
  const told = bank.state.inbox.filter(({ text }) => text.includes('Transfers to +852 55500102 now pay CHEUNG G****'));
  assert.deepEqual(told.map(({ channel }) => channel).sort(), ['email', 'sms'], 'it may not have been Ada who said so');

  assert.equal((await as('ada').read(OFTEN_PAID)).frequentUsers[0].name, 'CHEUNG G****');
  const items = [{ identifier: BEN, amount: 1 }];
  await as('ada').read(ASK, { input: { requestId: randomUUID(), currency: 'HKD', items } });
  assert.equal(requestGroups(bank).at(-1)?.requestees[0]?.name, 'CHEUNG G****');
});

test('a shared account doesn’t pass for that of one member, when another could take the money', async (t) => {
  const { bank } = await startTransfers(t);
  const family = bank.state.sharedAccounts[0] ?? assert.fail();
  const readName = () => lookUp(bank, account('999', family.accountNumber))?.maskedName;
  assert.equal(readName(), 'CHAN A** / LEE C*****');
  const targetStakeholderId = stakeOf(family, CAST.ben.id)?.id ?? '';
  answerApproval(bank, CAST.ada.id, { sharedAccountId: family.id, targetStakeholderId, accept: true }, () => {});
  assert.equal(readName(), 'CHAN A** / LEE C***** +1');
  for (const name of ['carmen', 'ben'] as const) leaveSharedAccount(bank, CAST[name].id, family.id);
  assert.equal(readName(), 'CHAN A**');
});

test('whoever pays sisters, who are written alike, is asked once one of them has left their account', async (t) => {
  const { bank, pay } = await startTransfers(t);
  const trip = bank.state.sharedAccounts[1] ?? assert.fail();
  const sisters = { carmen: 'Ka Yan', emily: 'Ka Yin', grace: 'Ka Yee' };
  for (const [name, firstName] of Object.entries(sisters))
    Object.assign(bank.state.customers[CAST[name as CastName].id] ?? {}, { lastName: 'Lam', firstName });
  trip.stakeholders.push({ id: 'grace', customerId: CAST.grace.id, status: 'JOINED', isExternal: false });
  const identifier = account('999', trip.accountNumber);
  assert.equal((await pay({ identifier })).error, undefined);
  leaveSharedAccount(bank, CAST.emily.id, trip.id);
  assert.equal((await pay({ identifier })).error?.errorCode, 'ERR_PAY_114');
});

test('whoever means those who stay in a shared account no longer reads who has left it', async (t) => {
  const { as, bank, pay } = await startTransfers(t);
  Object.assign(bank.state, { payees: [], frequentPayees: [] });
  const trip = bank.state.sharedAccounts[1] ?? assert.fail();
  trip.stakeholders.reverse();
  const address = { account: { bankCode: '999', accountNumber: trip.accountNumber, accountHolderName: 'Emily Lam' } };
  assert.equal((await pay({ identifier: address })).error, undefined);
  const readHolder = async () => (await as('ada').read(OFTEN_PAID)).frequentUsers[0].account.accountHolderName;
  leaveSharedAccount(bank, CAST.emily.id, trip.id);
  const accept = { input: { bankAccount: address.account, acceptsNewHolder: true } };

  assert.equal((await pay({ identifier: address })).error?.errorCode, 'ERR_PAY_114', 'reviewed before she left');
  assert.equal(await readHolder(), 'LAM E**** / LEE C*****');
  await as('ada').read(LOOK_UP_ACCOUNT, accept);
  assert.equal(await readHolder(), 'LEE C*****');
});

test('somebody who isn’t saved is offered in the currency that they got last', async (t) => {
  const { as, bank, pay, toProxy } = await startTransfers(t);
  bank.state.frequentPayees = [];
  for (const currency of ['CNY', 'HKD']) {
    assert.equal((await pay({ ...(await toProxy(hongKongPhone('55500202'))), currency })).error, undefined);
    const { frequentUsers } = await as('ada').read(OFTEN_PAID);
    assert.deepEqual(
      frequentUsers.map((entry: { currency: string }) => entry.currency),
      [currency],
    );
  }
});

test('money goes back to whoever sent it by the address that the customer has saved', async (t) => {
  const { bank, pay, toProxy } = await startTransfers(t);
  const fromAda = () => activitiesOf(bank, CAST.carmen.id).find((record) => record.movement === 'CREDIT');
  await pay(await toProxy(CARMEN));
  assert.partialDeepStrictEqual(fromAda(), {
    counterPartyIdentifier: { identifierValue: '+852 55500101' },
    counterPartyAccountNumber: undefined,
    payeeId: bank.state.payees.find(({ ownerId }) => ownerId === CAST.carmen.id)?.id,
  });
});

test('nobody learns the account number of whom they pay without it', async (t) => {
  const { as, bank, pay, toProxy, mainOf } = await startTransfers(t);
  bank.state.frequentPayees = [];
  await pay(await toProxy(BEN));
  const items = [{ identifier: hongKongPhone('55500101'), amount: 1 }];
  const asked = await as('ben').read(ASK, { input: { requestId: randomUUID(), currency: 'HKD', items } });
  const [id] = asked.requestMoney.paymentRequestItemDbIds;
  await as('ada').read(
    'mutation ($id: ID!, $from: ID!) { approveRequestToPay(requestId: $id, fromAccountId: $from) { state } }',
    { id, from: mainOf('ada') },
  );
  const records = activitiesOf(bank, CAST.ada.id).filter(
    (record) => 'counterPartyCustomerId' in record && record.counterPartyCustomerId === CAST.ben.id,
  );
  const { frequentUsers } = await as('ada').read(OFTEN_PAID);
  assert.deepEqual([records.length, frequentUsers.length], [3, 1]);
  assert.doesNotMatch(JSON.stringify([records, frequentUsers]), /204816326/);
});
