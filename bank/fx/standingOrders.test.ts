import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { mainAccountOf } from '../accounts/accounts.ts';
import { activitiesOf, isKind } from '../activities/activities.ts';
import { balanceOf } from '../activities/ledger.ts';
import { CAST } from '../customer/cast.ts';
import { REASONS } from '../notifications/reasons.ts';
import { startTestBank, type TestBank } from '../testing/startTestBank.ts';
import { reasonOf } from './deal.ts';
import { priceOf } from './pricing.ts';

const ORDER =
  'mutation ($id: ID!, $input: CreateRecurringOrderInput!) { createRecurringOrder(requestId: $id, input: $input) { id } }';
const READ = 'query ($id: ID!) { recurringFXOrder(orderId: $id) { status executions { errorType } } }';
const CANCEL = 'mutation ($id: ID!) { cancelRecurringOrder(orderId: $id) { status } }';
const ALERT =
  'mutation ($id: ID!, $input: CreatePriceAlertInput!) { createPriceAlert(requestId: $id, input: $input) { id } }';

function place({ as, bank }: TestBank, change: object, id: string = randomUUID()) {
  const account = mainAccountOf(bank, CAST.ada.id).id;
  const order = {
    buyCurrency: 'CHF',
    sellCurrency: 'HKD',
    tradeType: 'BUY',
    tradeAmount: 100,
    executionFrequency: 'DAILY',
    expiration: {},
  };
  return as('ada').send(ORDER, { id, input: { ...order, fromAccountId: account, toAccountId: account, ...change } });
}

test('a recurring order runs as often as it says, fails without money, and is its owner’s to cancel', async (t) => {
  const world = await startTestBank(t);
  const { as, bank, practice } = world;
  const idOf = async (change: object, requestId?: string) =>
    (await place(world, change, requestId)).data.createRecurringOrder.id;
  const read = async (id: string) => (await as('ada').send(READ, { id })).data.recurringFXOrder;

  const twice = await idOf({ expiration: { executionCount: 2 } }, 'same');
  assert.equal(await idOf({ expiration: { executionCount: 2 } }, 'same'), twice);
  const tooLarge = await idOf({
    tradeAmount: 90_000,
    executionFrequency: 'MONTHLY',
    expiration: { executionCount: 1 },
  });
  const cancelled = await idOf({});
  assert.equal((await as('ben').send(CANCEL, { id: cancelled })).error.errorCode, 'FORBIDDEN');
  await as('ada').send(CANCEL, { id: cancelled });
  for (const expiration of [{ endDate: bank.clock.today() }, { executionCount: 0 }]) {
    assert.equal((await place(world, { expiration })).error.additionalData?.reason, 'INVALID_EXPIRY');
  }
  await practice.advanceClock({ days: 5 });

  assert.equal(balanceOf(bank, mainAccountOf(bank, CAST.ada.id).id, 'CHF').toFixed(), '200');
  assert.equal((await read(twice)).status, 'COMPLETED');
  const missed = { errorType: 'INSUFFICIENT_BALANCE' };
  assert.deepEqual(await read(tooLarge), { status: 'OPEN', executions: [missed] });
  await practice.advanceClock({ days: 120 });
  assert.deepEqual(await read(tooLarge), { status: 'CANCELLED', executions: [missed, missed, missed] });
});

test('an exchange that is paid with what another of the same morning buys doesn’t miss its first time', async (t) => {
  const world = await startTestBank(t);
  const sale = { sellCurrency: 'CHF', buyCurrency: 'USD', tradeType: 'SELL', tradeAmount: 100 };
  const { id } = (await place(world, sale)).data.createRecurringOrder;
  await place(world, {});
  await world.practice.advanceClock({ days: 2 });
  const { executions } = (await world.as('ada').send(READ, { id })).data.recurringFXOrder;
  assert.deepEqual(executions[0], { errorType: null });
});

test('days of maintenance end no order for a number of exchanges', async (t) => {
  const world = await startTestBank(t);
  const { as, practice } = world;
  const { id } = (await place(world, { expiration: { executionCount: 1 } })).data.createRecurringOrder;
  await practice.scenario('ada', 'flag:fx_maintenance');
  await practice.advanceClock({ days: 5 });
  await practice.scenario('ada', 'flag:fx_maintenance');
  await practice.advanceClock({ days: 1 });
  assert.equal((await as('ada').send(READ, { id })).data.recurringFXOrder.status, 'COMPLETED');
});

test('each seeded execution that succeeded is in the activity, and leaves the seeded balances alone', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const exchanges = activitiesOf(bank, CAST.carmen.id).filter(isKind('ActivityFxConversionTransaction'));
  const executions = bank.state.fxRecurringOrders
    .filter(({ customerId }) => customerId === CAST.carmen.id)
    .flatMap(({ executions }) => executions.filter(({ errorType }) => !errorType));

  assert.deepEqual(
    exchanges.map(({ timestamp, sellAmount }) => `${timestamp} ${sellAmount}`).sort(),
    executions.map(({ createdAt, sellAmount }) => `${createdAt} ${sellAmount}`).sort(),
  );
  assert.partialDeepStrictEqual((await practice.balances('carmen')).main, { EUR: '9400.00', JPY: '1250000.00' });
});

test('an alert fires when the rate gets there, once or once a day, and ten is the most', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const pair = { buyCurrency: 'USD', sellCurrency: 'HKD' } as const;
  await practice.setRate('USD', 7.86);
  const targetRate = Number(priceOf(bank, CAST.ben.id, pair).rate);
  await practice.setRate('USD', 7.79);
  const input = { ...pair, priceAlertType: 'PRICE_MOVEMENT', targetRate };
  const set = (name: 'ben' | 'carmen', expirationType: string) =>
    as(name).send(ALERT, { id: randomUUID(), input: { ...input, expirationType } });
  const fired = () =>
    bank.state.fxPriceAlerts.filter(({ customerId }) => customerId === CAST.ben.id).map(({ firedOn }) => firedOn);
  await set('ben', 'ONCE');
  const { id } = (await set('ben', 'NEVER')).data.createPriceAlert;
  const cancel = `mutation { cancelPriceAlert(alertId: "${id}") }`;
  assert.equal(await as('carmen').errorCode(cancel), 'FORBIDDEN');

  await practice.setRate('USD', 7.8);
  assert.deepEqual(fired(), [undefined, undefined]);
  await practice.setRate('USD', 7.86);
  const first = bank.clock.today();
  await practice.advanceClock({ days: 1 });
  assert.deepEqual(fired(), [first, bank.clock.today()]);
  assert.equal((await set('carmen', 'ONCE')).error.errorCode, 'ERR_FXTRD_201');
});

test('whoever is told of an exchange that was not made reads why', () => {
  for (const [obstacle, reason] of [
    ['INSUFFICIENT_BALANCE', REASONS.funds],
    ['DETAILS_UNCONFIRMED', REASONS.details],
    ['ACCOUNT_NOT_USABLE', REASONS.account],
    ['MAINTENANCE', REASONS.unavailable],
    ['ABOVE_MAXIMUM', REASONS.amount],
  ] as const) {
    assert.equal(reasonOf(obstacle), reason);
  }
});
