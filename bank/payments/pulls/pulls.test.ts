import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { AccountStatus, accountsOf, mainAccountOf, openAccount } from '../../accounts/accounts.ts';
import { receiveFromOtherBank } from '../../accounts/transfers.ts';
import { BankAccounts, balanceOf, post } from '../../activities/ledger.ts';
import { setCustomerFlag } from '../../base/flags.ts';
import { CAST, type CastName } from '../../customer/cast.ts';
import { addDays } from '../../frame/time.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { setLimits } from '../limits/limits.ts';
import { CROSS_BORDER_BANKS } from '../payees/banks.ts';
import { isOwnName } from '../sameName/sameNameLimit.ts';

const PULL = 'mutation ($input: PullFundsInput!) { pullFunds(input: $input) { status } }';
const PAY = 'mutation ($input: PaymentInput!) { makePayment(input: $input) { state } }';
const TO_THE_MAINLAND =
  'mutation ($input: CrossBorderPaymentInput!) { executeCrossBorderPayment(input: $input) { state } }';
const LINK = 'mutation ($identifier: PayeeIdentifierInput!) { linkBank(identifier: $identifier) { id } }';
const at = (bankCode: string, accountNumber: string) => ({ identifier: { account: { bankCode, accountNumber } } });
const HARBOUR = at('801', '412338906');

async function start(t: TestContext, name: CastName) {
  const world = await startTestBank(t);
  const toAccountId = mainAccountOf(world.bank, CAST[name].id).id;
  const pull = (changes: object = {}) =>
    world.as(name).errorCode(PULL, {
      input: { requestId: randomUUID(), ...HARBOUR, toAccountId, amount: 100, currency: 'HKD', ...changes },
    });
  return { ...world, api: world.as(name), pull, balance: () => balanceOf(world.bank, toAccountId, 'HKD') };
}

test('a pull needs a link in force and an account of the customer’s own', async (t) => {
  const { bank, api, pull, balance } = await start(t, 'ada');
  const before = balance();
  const cases = [
    [at('804', '730215584'), 'ERR_PAY_807'],
    [at('801', '999999999'), 'FORBIDDEN'],
    [{ toAccountId: mainAccountOf(bank, CAST.ben.id).id }, 'FORBIDDEN'],
    [{ toAccountId: accountsOf(bank, CAST.ada.id, 'locked')[0]?.id }, 'ERR_PAY_001'],
    [
      { toAccountId: accountsOf(bank, CAST.ada.id, 'goal').find(({ status }) => status === AccountStatus.Closed)?.id },
      'FORBIDDEN',
    ],
    [{ amount: -5 }, 'ERR_PAY_001'],
    [{ currency: 'USD' }, 'ERR_PAY_110'],
    [{ amount: 1_000_000.01 }, 'ERR_PAY_102'],
  ] as const;
  for (const [changes, code] of cases) assert.equal(await pull(changes), code, JSON.stringify(changes));
  assert.equal(await api.errorCode(LINK, at('802', '123456789')), 'ERR_PAY_806');
  assert.ok(balance().eq(before));
});

test('a rule pulls on its days until its account is unlinked, and its customer hears of its end', async (t) => {
  const { bank, api, pull, practice } = await start(t, 'frankie');
  const pulled = () =>
    bank.state.activities.filter(({ customerId, amount }) => customerId === CAST.frankie.id && amount === '100').length;
  const { linkBank } = await api.read(LINK, HARBOUR);
  await pull({ schedule: { startDate: addDays(bank.clock.today(), 1), frequency: 'WEEKLY' } });
  assert.equal(pulled(), 0);
  await practice.advanceClock({ days: 10 });
  assert.equal(pulled(), 2);
  await pull({ requestId: 'still to come', schedule: { startDate: addDays(bank.clock.today(), 20) } });
  await api.read(`mutation { unlinkBank(id: "${linkBank.id}") }`);
  const told = bank.state.notifications.findLast(({ customerId }) => customerId === CAST.frankie.id);
  assert.match(
    told?.body.en ?? '',
    /ending in 8906 isn’t linked any more.*ended with it: Transfer in from .*; Transfer in/,
  );
  await practice.advanceClock({ days: 10 });
  assert.equal(pulled(), 2);
  const { order } = await api.read('{ order: fundsPullOfRequest(requestId: "still to come") { status } }');
  assert.equal(order.status, 'CANCELLED');
});

test('a first pull that is rejected leaves neither money nor a rule', async (t) => {
  const { bank, api, pull, balance, practice } = await start(t, 'frankie');
  await api.read(LINK, HARBOUR);
  await pull({ amount: 1111, schedule: { startDate: bank.clock.today(), frequency: 'WEEKLY' } });
  await practice.advanceClock({ days: 8 });
  assert.ok(balance().isZero());
  const told = bank.state.notifications.findLast(({ customerId }) => customerId === CAST.frankie.id);
  assert.match(told?.body.en ?? '', /couldn’t move .* The later payments are cancelled\.$/);
});

test('the same-name limit holds both ways, over the day', async (t) => {
  const { bank, api, pull, practice } = await start(t, 'henry');
  const customerId = CAST.henry.id;
  await api.read(LINK, HARBOUR);
  assert.equal(await pull(), 'ERR_PAY_804');
  assert.equal(await pull({ schedule: { startDate: addDays(bank.clock.today(), 1) } }), 'ERR_PAY_804');
  const names = ['ZHANG, Henry', 'Helen Zhang'].map((name) => isOwnName(bank, customerId, name));
  assert.deepEqual(names, [true, false]);
  assert.equal(await api.errorCode('mutation { unlockSameNameLimit(option: AUM) }'), 'ERR_PAY_805');
  assert.equal(await api.errorCode('mutation { unlockSameNameLimit }'), 'STEP_UP_REQUIRED');

  bank.state.sameNameLimits[customerId] = { basic: true, additional: false };
  assert.equal(await pull({ amount: 50_000 }), undefined);
  assert.equal(await pull({ amount: 0.01 }), 'ERR_PAY_804');
  setCustomerFlag(bank, customerId, 'mcv_same_name_transfer_limit', false);
  assert.equal(await pull({ amount: 0.01 }), undefined, 'nobody could unlock it');
  assert.deepEqual(await api.read('{ sameNameTransferLimits { aumBalance } }'), { sameNameTransferLimits: null });
  setCustomerFlag(bank, customerId, 'mcv_same_name_transfer_limit', true);

  const later = { amount: 30_000, schedule: { startDate: addDays(bank.clock.today(), 1), frequency: 'WEEKLY' } };
  assert.deepEqual([await pull(later), await pull(later)], [undefined, undefined]);
  await practice.advanceClock({ days: 2 });
  const pulled = bank.state.activities.filter((each) => each.customerId === customerId && each.amount === '30000');
  assert.deepEqual(
    pulled.map(({ status }) => status),
    ['COMPLETED', 'FAILED'],
    'each counts on its own day',
  );
  const { messageCode, body } = bank.state.notifications.findLast((each) => each.customerId === customerId) ?? {};
  assert.equal(messageCode, 'MCV_SAME_NAME_TRANSFER_FAIL');
  assert.match(body?.en ?? '', /same-name transfer limit/);
});

test('what has left for the customer’s own accounts anywhere counts for the day, unless it came back', async (t) => {
  const { bank, api, practice } = await start(t, 'henry');
  const { id } = CAST.henry;
  const main = mainAccountOf(bank, id);
  bank.state.sameNameLimits[id] = { basic: true, additional: false };
  setLimits(bank, id, { localTransfer: '100000', nonRegisteredPayee: '100000', overseasTransfer: '50000' });
  main.currencies = ['HKD', 'CNY'];
  post(bank, { from: BankAccounts.otherBanks, to: main.id, unit: 'CNY', amount: '5000' });
  receiveFromOtherBank(bank, main, { amount: '60000', name: 'Somebody Else' });
  const account = { bankCode: '801', accountNumber: '412338906', accountHolderName: 'Henry Zhang' };
  const order = { fromAccountId: main.id, identifier: { account }, currency: 'HKD', reviewedFee: 0 };
  const pay = (amount: number, more = {}) =>
    api.errorCode(PAY, { input: { requestId: randomUUID(), ...order, amount, ...more } });
  const toTheMainland = (amount: number, accountHolderName = 'Henry Zhang') => {
    const payee = {
      account: { bankCode: CROSS_BORDER_BANKS[0]?.bankCode, accountNumber: '6222021234567', accountHolderName },
    };
    const input = { requestId: randomUUID(), fromAccountId: main.id, payee, amount, currency: 'CNY' };
    // The bank asks about a new account under a name that has been paid elsewhere.
    return api.refusalOf(TO_THE_MAINLAND, { input });
  };

  assert.equal(await pay(1111), undefined);
  assert.equal(await pay(50_000), 'ERR_PAY_804');
  await practice.advanceClock({ minutes: 1 });
  const schedule = { startDate: addDays(bank.clock.today(), 1) };
  assert.equal(await pay(50_000.01, { schedule }), 'ERR_PAY_804');
  assert.equal(await pay(50_000, { schedule }), undefined);
  assert.equal(await toTheMainland(1000), undefined);
  assert.equal(await pay(49_000), 'ERR_PAY_804');
  assert.equal(await pay(48_000), undefined);
  assert.equal(await toTheMainland(1000), 'ERR_PAY_804');
  assert.equal(await toTheMainland(1000, 'Li Wei'), undefined);
});

test('the additional same-name limit is unlocked with exactly what it asks for', async (t) => {
  const { bank, api } = await start(t, 'henry');
  const unlock = () => api.errorCode('mutation { unlockSameNameLimit(option: TD) }');
  const { id: to } = openAccount(bank, CAST.henry.id, ['HKD'], { kind: 'timeDeposit' });
  const add = (amount: string) => post(bank, { from: BankAccounts.otherBanks, to, unit: 'HKD', amount });
  bank.state.sameNameLimits[CAST.henry.id] = { basic: true, additional: false };
  add('9999.99');
  assert.equal(await unlock(), 'ERR_PAY_805');
  add('0.01');
  assert.equal(await unlock(), 'STEP_UP_REQUIRED');
  bank.state.sameNameLimits[CAST.henry.id] = { basic: false, additional: false };
  assert.equal(await unlock(), 'ERR_PAY_805', 'the basic one comes first');
});
