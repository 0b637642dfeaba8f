import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { accountsOf, mainAccountOf } from '../accounts/accounts.ts';
import { BankAccounts, post } from '../activities/ledger.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import { linkZephyr } from '../rewards/partnerMemberships/zephyr.ts';
import { beginAt } from '../testing/beginAt.ts';
import { scanCard } from '../testing/scanCard.ts';
import { startTestBank, type TestBank, temporaryStateFile, until } from '../testing/startTestBank.ts';
import { interestOn } from './products.ts';

const FIELDS = 'id status principalAmount interestRate interestAmount zephyrReward startDate maturityDate';
const OPEN = `mutation OpenTimeDeposit($input: OpenTimeDepositInput!) { openTimeDeposit(input: $input) { ${FIELDS} } }`;

/** Half past midnight on 31 January in Hong Kong, while it is still the 30th elsewhere. */
function startInJanuary(t: TestContext) {
  beginAt(t, '2027-01-30T16:30:00Z');
  return startTestBank(t);
}

const MEMBERSHIP = { membershipNumber: '1234567890', familyName: 'Wong', givenName: 'Ben' };
const WRONG_TERMS = { interestRate: 1, interestAmount: 1, maturityDate: '2000-01-01T00:00:00.000Z' };

async function send({ as, bank }: TestBank, name: CastName, input: object) {
  const { data, error } = await as(name).send(OPEN, {
    input: {
      requestId: randomUUID(),
      productId: 'HKD-3-MONTH',
      fromAccountId: mainAccountOf(bank, CAST[name].id).id,
      amount: 10000,
      rewardType: 'CASH',
      reviewedTerms: WRONG_TERMS,
      ...input,
    },
  });
  return { deposit: data?.openTimeDeposit, error };
}

/** Learns the terms from the bank's refusal of another request. */
const termsFor = async (world: TestBank, name: CastName, input: object = {}) =>
  (await send(world, name, { ...input, requestId: randomUUID() })).error.additionalData?.terms ?? WRONG_TERMS;

const open = async (world: TestBank, name: CastName, input: object = {}) =>
  send(world, name, { ...input, reviewedTerms: await termsFor(world, name, input) });

const depositsOf = async ({ as }: TestBank, name: CastName) =>
  (await as(name).read(`{ customer { timeDepositAccountsV5 { ${FIELDS} } } }`)).customer.timeDepositAccountsV5;

const mainBalance = async ({ practice }: TestBank, name: CastName) => (await practice.balances(name)).main.HKD;

test('interest is rounded up by the day and down in the end', () => {
  const cases = [
    ['10000', '0.035', 91, 365, '87.26'],
    ['10000', '0.035', 91, 360, '88.47'],
    ['12345.67', '0.04', 30, 365, '40.58'],
    ['1', '0.035', 7, 365, '0'],
  ] as const;
  for (const [amount, rate, days, year, expected] of cases) {
    assert.equal(interestOn(amount, rate, days, year).toFixed(), expected);
  }
});

test('a request id leads to its deposit, for its own customer only', async (t) => {
  const world = await startTestBank(t);
  const find = async (name: CastName, requestId: string) =>
    (await world.as(name).read(`{ timeDepositOfRequest(requestId: "${requestId}") { id } }`)).timeDepositOfRequest;

  const { deposit } = await open(world, 'ben', { requestId: 'sent' });

  assert.equal((await find('ben', 'sent')).id, deposit.id);
  assert.equal(await find('ben', 'never-sent'), null);
  assert.equal(await find('ada', 'sent'), null);
});

test('opening moves the money, and the events follow the answer', async (t) => {
  const world = await startInJanuary(t);
  const events = await world.subscribe('ben');

  const { deposit } = await open(world, 'ben', { productId: 'HKD-1-MONTH', amount: 10000.01 });

  assert.equal(events.length, 0);
  assert.partialDeepStrictEqual(deposit, {
    status: 'OPENED',
    interestRate: 0.022,
    interestAmount: 16.87,
    startDate: '2027-01-30T16:00:00.000Z',
    maturityDate: '2027-02-27T16:00:00.000Z',
  });
  assert.partialDeepStrictEqual(await world.practice.balances('ben'), {
    main: { HKD: '14999.99' },
    totalInHkd: '25000.00',
  });
  await until(() => events.length === 2, 'the events');
  assert.partialDeepStrictEqual(events, [
    { payloadType: 'ActivityUpdatedEvent', payload: { activitiesInfo: [{ originalId: deposit.id }] } },
    { payloadType: 'TimeDepositAccountUpdatedEvent', payload: { id: deposit.id } },
  ]);
});

test('the better rates need new funds for the whole amount, and new funds count once', async (t) => {
  const world = await startInJanuary(t);
  const rateFor = async (amount: number) => (await open(world, 'ben', { amount })).deposit.interestRate;
  await world.practice.advanceClock({ days: 31 });
  assert.equal(await rateFor(1000), 0.024);

  await world.practice.scenario('ben', 'top-up');
  assert.equal(await rateFor(400000), 0.033);
  assert.equal(await rateFor(99000), 0.03);
  assert.equal(await rateFor(1000.01), 0.024);
  assert.equal(await rateFor(1000), 0.03);

  // Withdrawn early they have earned no bonus, and are new again, but for the fee.
  const { id } = (await depositsOf(world, 'ben')).find((deposit: { principalAmount: number }) => {
    return deposit.principalAmount === 99000;
  });
  const close = 'mutation ($input: CloseTimeDepositInput!) { closeTimeDeposit(input: $input) { fee } }';
  await world.as('ben').read(close, { input: { requestId: 'close', accountId: id, reviewedFee: 500 } });
  assert.equal(await rateFor(98500), 0.03);
});

test('a deposit for exchanged money is offered to those who can open one more', async (t) => {
  const world = await startInJanuary(t);
  const offersTo = async (name: CastName) => {
    const { timeDepositProductsV5, fxInsightBanners } = await world.as(name).read(`{
      timeDepositProductsV5 { products { id tenorUnit } }
      fxInsightBanners(locale: "en-US") { kind }
    }`);
    const units = timeDepositProductsV5.products.map(({ tenorUnit }: { tenorUnit: string }) => tenorUnit);
    return [units.includes('DAY'), units.includes('MONTH'), fxInsightBanners[0].kind];
  };
  assert.deepEqual(await offersTo('ada'), [true, true, 'TIME_DEPOSIT']);
  // She has ten. The usual products still stand in the table of rates.
  assert.deepEqual(await offersTo('carmen'), [false, true, 'PROMOTION']);
});

test('both catalogues offer the rate that is booked, the KivPlus bonus included', async (t) => {
  const world = await startInJanuary(t);
  await world.practice.scenario('ben', 'kivplus-trial');
  const offers = await world.as('ben').read(`{
    timeDepositProducts { newFundBalance products { interestRateTiers { baseRate bonusRate newFundBonusRateTiers { rate } } } }
    timeDepositProductsV5 { products { id cashReward { newFunds { effectiveRate } } } }
  }`);

  assert.equal(offers.timeDepositProducts.newFundBalance, 25000);
  assert.deepEqual(offers.timeDepositProducts.products[1].interestRateTiers, [
    { baseRate: 0.024, bonusRate: 0.001, newFundBonusRateTiers: [{ rate: 0.006 }, { rate: 0.009 }] },
  ]);
  const { id, cashReward } = offers.timeDepositProductsV5.products[1];
  assert.equal(cashReward.newFunds.effectiveRate, 0.031);
  assert.equal((await open(world, 'ben', { productId: id })).deposit.interestRate, 0.031);
});

test('a refusal says why and moves nothing', async (t) => {
  const world = await startTestBank(t);
  const [locked] = accountsOf(world.bank, CAST.ada.id, 'locked');
  const closingGoal = accountsOf(world.bank, CAST.ada.id, 'goal')[3];
  const cases: [CastName, object, string][] = [
    ['ben', { amount: 999.99 }, 'BELOW_MINIMUM'],
    ['ben', { amount: -5000 }, 'BELOW_MINIMUM'],
    ['ben', { amount: 1000.001 }, 'INVALID_AMOUNT'],
    ['ben', { amount: 25000.01 }, 'INSUFFICIENT_BALANCE'],
    ['ada', { amount: 186420.51 }, 'INSUFFICIENT_BALANCE'],
    ['ben', { productId: 'USD-3-MONTH' }, 'CURRENCY_NOT_ENABLED'],
    ['ben', { productId: 'HKD-2-MONTH' }, 'UNKNOWN_PRODUCT'],
    ['ben', { productId: 'HKD-1-MONTH', rewardType: 'ZEPHYR' }, 'REWARD_NOT_OFFERED'],
    ['ben', { rewardType: 'ZEPHYR' }, 'NO_MILES_MEMBERSHIP'],
    ['ada', { productId: 'USD-14-DAY', renewalStrategy: 'RENEW_PRINCIPAL' }, 'RENEWAL_NOT_OFFERED'],
    ['ada', { rewardType: 'ZEPHYR', renewalStrategy: 'RENEW_PRINCIPAL_WITH_INTERESTS' }, 'RENEWAL_NOT_OFFERED'],
    ['ada', { productId: 'USD-14-DAY' }, 'NOT_JUST_EXCHANGED'],
    ['ada', { fromAccountId: locked?.id }, 'ACCOUNT_NOT_USABLE'],
    ['ada', { fromAccountId: closingGoal?.id, amount: 1000 }, 'FORBIDDEN'],
    ['carmen', {}, 'ERR_DEP_TIME_006'],
    ['ben', { fromAccountId: mainAccountOf(world.bank, CAST.ada.id).id }, 'FORBIDDEN'],
    ['ben', { amount: 5555 }, 'DECLINED'],
    ['ben', { amount: 6666 }, 'ERR_DECLINED_999'],
  ];
  const postings = world.bank.state.ledger.postings.length;

  for (const [name, input, expected] of cases) {
    const { error } = await open(world, name, input);
    assert.equal(error.additionalData?.reason ?? error.errorCode, expected, JSON.stringify(input));
  }
  assert.equal(world.bank.state.ledger.postings.length, postings);
});

test('terms that differ from the reviewed ones in any figure are refused, with those that hold', async (t) => {
  const world = await startInJanuary(t);
  linkZephyr(world.bank, CAST.ben.id, MEMBERSHIP);
  const maturityDate = '2027-04-29T16:00:00.000Z';
  const cash = { interestRate: 0.03, interestAmount: 73.15, zephyrReward: null, maturityDate };
  const miles = { interestRate: 0, interestAmount: 0, zephyrReward: 600, maturityDate };
  const cases = [
    ['CASH', cash, { interestRate: 0.033 }],
    ['CASH', cash, { interestRate: 0.024 }],
    ['CASH', cash, { interestAmount: 73.16 }],
    ['CASH', cash, { maturityDate: '2027-04-28T16:00:00.000Z' }],
    ['ZEPHYR', miles, { zephyrReward: 601 }],
  ] as const;

  for (const [rewardType, terms, change] of cases) {
    const { error } = await send(world, 'ben', { rewardType, reviewedTerms: { ...terms, ...change } });
    assert.partialDeepStrictEqual(error, { errorCode: 'ERR_DEP_TIME_003', additionalData: { terms } });
  }
  assert.equal(await mainBalance(world, 'ben'), '25000.00');
});

test('a request is executed once: after a lost answer, side by side, and after a restart', async (t) => {
  const stateFile = temporaryStateFile(t);
  const request = { requestId: 'once', amount: 20000 };
  const before = await startTestBank(t, { stateFile });
  const reviewedTerms = await termsFor(before, 'ben', request);
  await before.practice.addFault({ kind: 'lost', operation: 'OpenTimeDeposit' });
  await assert.rejects(send(before, 'ben', { ...request, reviewedTerms }));
  await before.close();

  const after = await startTestBank(t, { stateFile });
  const repeats = await Promise.all([1, 2, 3].map(() => open(after, 'ben', request)));

  const deposits = await depositsOf(after, 'ben');
  assert.equal(deposits.length, 1);
  for (const { deposit } of repeats) assert.deepEqual(deposit, deposits[0]);
  assert.equal(await mainBalance(after, 'ben'), '5000.00');

  const [first, second] = await Promise.all([1, 2].map(() => open(after, 'ada', request)));
  assert.equal(first?.deposit.id, second?.deposit.id);
  assert.notEqual(first?.deposit.id, deposits[0].id);
});

test('a repeat gets the first refusal, though the order could now be carried out', async (t) => {
  const world = await startTestBank(t);
  const first = await send(world, 'ben', { requestId: 'refused' });
  const repeat = await open(world, 'ben', { requestId: 'refused' });

  assert.equal(first.error.additionalData.refusedRequestId, 'refused');
  assert.deepEqual(repeat.error, first.error);
  assert.equal(await mainBalance(world, 'ben'), '25000.00');
  for (const [name, requestOutcome] of [
    ['ben', 'REFUSED'],
    ['ada', null],
  ] as const) {
    assert.deepEqual(await world.as(name).read('{ requestOutcome(requestId: "refused") }'), { requestOutcome });
  }
});

test('a customer who is dormant or must retake the application moves no money until they have confirmed', async (t) => {
  const world = await startTestBank(t);
  const cases = [
    ['ada', 'dormant-with-phone', 'DETAILS_UNCONFIRMED'],
    ['ben', 'retake', 'DETAILS_UNCONFIRMED'],
    ['emily', 'address-migration', undefined],
  ] as const;

  for (const [name, scenario, errorCode] of cases) {
    await world.practice.scenario(name, scenario);
    assert.equal((await open(world, name)).error?.errorCode, errorCode, scenario);
    const id = world.bank.state.customers[CAST[name].id]?.personalDetailsConfirmations.at(-1)?.id;
    const api = world.as(name);
    const input = `personalDetailsConfirmationId: "${id}"`;
    await api.read(
      scenario === 'retake'
        ? `mutation { submitRetake(input: { ${input}, ${await scanCard(api, CAST[name].id)} }) { id } }`
        : `mutation { confirmPersonalDetails(input: { ${input} }) { id } }`,
    );
    assert.equal((await open(world, name)).deposit.status, 'OPENED');
  }
});

test('an opened deposit is pushed, and stands under the same id in the notification centre', async (t) => {
  const world = await startTestBank(t);
  const { state } = world.bank;
  Object.assign(state.customers[CAST.ada.id] ?? {}, { pushNotification: { token: 'phone', channel: 'FCM' } });

  const { deposit } = await open(world, 'ada');
  const { notificationId, data } = state.notifications.at(-1) ?? {};

  assert.deepEqual(data, { id: deposit.id });
  assert.deepEqual(state.inbox[0]?.data, { id: deposit.id, messageCode: 'TD_ACCOUNT_OPEN', notificationId });
});

const HARD_CASES = [
  { amount: 1111, answer: 'PENDING_OPENING', soon: 'PENDING_OPENING', end: 'REJECTED', left: '25000.00' },
  { amount: 2222, answer: 'MUTATION_NOTIFICATION_TIMEOUT', soon: 'OPENED', end: 'OPENED', left: '22778.00' },
  { amount: 3333, answer: 'MUTATION_NOTIFICATION_TIMEOUT', soon: 'PENDING_OPENING', end: 'OPENED', left: '21667.00' },
  { amount: 4444, answer: 'PENDING_OPENING', soon: 'PENDING_OPENING', end: 'OPENED', left: '20556.00' },
];

for (const { amount, answer, soon, end, left } of HARD_CASES) {
  test(`${amount} is answered with ${answer} and ends ${end}`, async (t) => {
    const world = await startInJanuary(t);
    const request = { requestId: 'hard', amount };

    const { deposit, error } = await open(world, 'ben', request);
    assert.equal(deposit?.status ?? error.errorCode, answer);
    assert.equal((await open(world, 'ben', request)).deposit.status, soon);

    await world.practice.advanceClock({ seconds: 30 });
    assert.equal((await open(world, 'ben', request)).deposit.status, end);
    assert.equal(await mainBalance(world, 'ben'), left);
    const { timeDepositProducts } = await world.as('ben').read('{ timeDepositProducts { newFundBalance } }');
    assert.equal(timeDepositProducts.newFundBalance, Number(left));
  });
}

test('7777 sends its events before the answer, and the fault "silent" sends none', async (t) => {
  const world = await startTestBank(t);
  const events = await world.subscribe('ben');
  const reviewedTerms = await termsFor(world, 'ben');
  await world.practice.addFault({ kind: 'silent', operation: 'OpenTimeDeposit' });
  assert.ok((await send(world, 'ben', { reviewedTerms })).deposit);

  const { deposit } = await open(world, 'ben', { amount: 7777 });
  assert.equal(events.length, 2);
  assert.equal(events[1]?.payload.id, deposit.id);
});

/** The record that the customer sees when they tap what they were told last. */
async function openedByMessage({ bank, as }: TestBank, name: CastName) {
  const { transactionId } =
    bank.state.notifications.findLast(({ customerId }) => customerId === CAST[name].id)?.data ?? {};
  const record = '... on ActivityTimeDepositTransaction { timeDepositTransactionType }';
  const { customer } = await as(name).read(
    `query ($id: ID!) { customer { activityByOriginalId(originalId: $id) { ${record} } } }`,
    { id: transactionId },
  );
  return customer.activityByOriginalId.timeDepositTransactionType;
}

const MATURITIES = [
  { rewardType: 'CASH', renewalStrategy: 'NO_RENEWAL', paid: [73.15, 10000], after: { status: 'CLOSED' } },
  {
    rewardType: 'CASH',
    renewalStrategy: 'RENEW_PRINCIPAL',
    paid: [73.15],
    after: { status: 'OPENED', principalAmount: 10000, interestRate: 0.024 },
  },
  {
    rewardType: 'CASH',
    renewalStrategy: 'RENEW_PRINCIPAL_WITH_INTERESTS',
    paid: [],
    after: { principalAmount: 10073.15, maturityDate: '2027-07-29T16:00:00.000Z' },
  },
  { rewardType: 'ZEPHYR', renewalStrategy: 'NO_RENEWAL', paid: [10000], after: { status: 'CLOSED' } },
];

for (const { rewardType, renewalStrategy, paid, after } of MATURITIES) {
  test(`a ${rewardType} deposit with ${renewalStrategy} matures on its day`, async (t) => {
    const world = await startInJanuary(t);
    if (rewardType === 'ZEPHYR') linkZephyr(world.bank, CAST.ben.id, MEMBERSHIP);
    const { deposit } = await open(world, 'ben', { rewardType, renewalStrategy });

    await world.practice.advanceClock({ days: 88 });
    assert.deepEqual(await depositsOf(world, 'ben'), [deposit]);
    const warnings = world.bank.state.notifications.filter(
      ({ customerId, body }) => customerId === CAST.ben.id && /renews on 30 April 2027/.test(body.en),
    );
    assert.equal(warnings.length, after.status === 'CLOSED' ? 0 : 1, 'while it can still be changed');
    await world.practice.advanceClock({ days: 1 });

    assert.partialDeepStrictEqual((await depositsOf(world, 'ben'))[0], after);
    const mainId = mainAccountOf(world.bank, CAST.ben.id).id;
    const payouts = world.bank.state.activities.filter(
      ({ originalId, toAccountId }) => originalId === deposit.id && toAccountId === mainId,
    );
    assert.deepEqual(
      payouts.map(({ amount }) => Number(amount)),
      paid,
    );
    assert.equal((await world.practice.balances('ben')).miles, rewardType === 'ZEPHYR' ? 600 : 0);
    if (after.status === 'CLOSED') assert.equal(await openedByMessage(world, 'ben'), 'MATURITY_WITHDRAWAL');
  });
}

test('a deposit that renews on the day its customer joins KivPlus earns the bonus', async (t) => {
  beginAt(t, '2027-02-01T04:00:00Z');
  const world = await startTestBank(t);
  const { id: to } = mainAccountOf(world.bank, CAST.ben.id);
  post(world.bank, { from: BankAccounts.otherBanks, to, unit: 'HKD', amount: 1_100_000 });
  await open(world, 'ben', { productId: 'HKD-1-MONTH', renewalStrategy: 'RENEW_PRINCIPAL' });
  await world.practice.advanceClock({ days: 28 });
  assert.partialDeepStrictEqual(await depositsOf(world, 'ben'), [
    { startDate: '2027-02-28T16:00:00.000Z', interestRate: 0.019 },
  ]);
});
