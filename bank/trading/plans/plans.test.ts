import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { CAST } from '../../customer/cast.ts';
import { DAY, SECOND } from '../../frame/time.ts';
import { cashAccountOf } from '../../investments/cash/cashAccount.ts';
import { beginAt } from '../../testing/beginAt.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { ADA_BASKET } from '../baskets/baskets.ts';
import { addUnits, availableOf, holdingOf } from '../holdings/holdings.ts';
import { nextRunOf, purchasesAt, singleRunOf } from './runDays.ts';

const CREATE = `mutation ($input: CreateInvestmentRuleInput!) { createInvestmentRule(input: $input) { id runDate } }`;
const CHANGE = `mutation ($input: EditInvestmentRuleInput!) { editInvestmentRule(input: $input) { id } }`;

test('runs on each of its days, moved to the next trading day, and on the last day of a short month', () => {
  const cases = [
    // The 1st of January is a holiday, and the 2nd and 3rd of 2027 are a weekend.
    [[1, 15], '2026-12-20T00:00:00.000Z', '2027-01-04T14:30:00.000Z'],
    [[1, 15], '2027-01-04T14:30:00.000Z', '2027-01-15T14:30:00.000Z'],
    [[31], '2027-02-10T00:00:00.000Z', '2027-03-01T14:30:00.000Z'],
    [[31], '2027-04-10T00:00:00.000Z', '2027-04-30T13:30:00.000Z'],
  ] as const;
  for (const [daysOfMonth, after, run] of cases) assert.equal(nextRunOf('US', { daysOfMonth }, after), run);
});

test('two days that a weekend or a short month moves to one opening are two purchases', () => {
  const monday = '2027-01-25T14:30:00.000Z';
  const lastOfApril = '2027-04-30T13:30:00.000Z';
  const cases = [
    [[23, 24], monday, 2],
    [[23, 25, 26], monday, 2],
    [[26], monday, 0],
    [[30, 31], lastOfApril, 2],
  ] as const;
  for (const [daysOfMonth, run, count] of cases) assert.equal(purchasesAt('US', { daysOfMonth }, run), count);
});

test('a day that had passed when it was chosen buys nothing, though the market has been closed since', async (t) => {
  beginAt(t, '2027-01-04T04:00:00Z');
  const { bank, as } = await startTestBank(t);
  const input = {
    requestId: 'sunday',
    frequency: 'MONTHLY',
    tmAccountId: cashAccountOf(bank, CAST.ada.id).id,
    runDate: bank.clock.now().toISOString(),
    productType: 'SECURITIES_US',
    productCode: 'LMCH.P',
    orderSide: 'BUY',
    amount: 20,
    currency: 'USD',
    daysOfMonth: [16, 17],
  };
  const runTo = (instant: string) => bank.clock.advance(Date.parse(instant) - bank.clock.now().getTime());
  const plan = () => bank.state.investmentPlans.find(({ requestId }) => requestId === 'sunday');
  const change = (daysOfMonth: number[]) =>
    as('ada').read(CHANGE, { input: { id: plan()?.id, amount: 20, daysOfMonth } });

  // The 16th and 17th of January 2027 are a weekend, and the Monday after them is a holiday in New York.
  runTo('2027-01-17T04:00:00.000Z');
  await as('ada').read(CREATE, { input });
  await change([15, 16, 17]);
  assert.equal(plan()?.runsAt, '2027-01-19T14:30:00.000Z');
  runTo('2027-01-18T04:00:00.000Z');
  await change([16, 17, 18]);
  runTo('2027-01-20T00:00:00.000Z');
  assert.equal(plan()?.executions.length, 2, 'for the 17th and the 18th');
  assert.equal(plan()?.runsAt, '2027-02-16T14:30:00.000Z');
});

test('an order for one purchase belongs to the next day from nine in the evening', () => {
  assert.equal(singleRunOf('US', '2027-01-12T12:59:59.000Z'), '2027-01-12T14:30:00.000Z');
  assert.equal(singleRunOf('US', '2027-01-12T13:00:00.000Z'), '2027-01-13T14:30:00.000Z');
  assert.equal(singleRunOf('US', '2027-01-15T13:00:00.000Z'), '2027-01-19T14:30:00.000Z');
});

test('a plan buys for its amount until it is cancelled, is made once per request, and misses a day without cash', async (t) => {
  const { bank, as } = await startTestBank(t);
  const ada = as('ada');
  const input = {
    requestId: 'plan',
    frequency: 'MONTHLY',
    tmAccountId: cashAccountOf(bank, CAST.ada.id).id,
    runDate: bank.clock.now().toISOString(),
    productType: 'SECURITIES_US',
    productCode: 'LMCH.P',
    orderSide: 'BUY',
    amount: 5000,
    currency: 'USD',
    daysOfMonth: [20],
  };
  const { createInvestmentRule: plan } = await ada.read(CREATE, { input });
  assert.deepEqual((await ada.read(CREATE, { input })).createInvestmentRule, plan);
  assert.equal(await ada.errorCode(CREATE, { input: { ...input, requestId: 'y', daysOfMonth: [0] } }), 'UNKNOWN_ERROR');
  const carmens = { requestId: 'z', tmAccountId: cashAccountOf(bank, CAST.carmen.id).id };
  assert.equal(await ada.errorCode(CREATE, { input: { ...input, ...carmens } }), 'FORBIDDEN');

  const owned = () => holdingOf(bank, CAST.ada.id, 'LMCH.P')?.cost.toNumber() ?? 0;
  const runTo = (instant: string) => bank.clock.advance(Date.parse(instant) - bank.clock.now().getTime() + 10 * SECOND);
  runTo(plan.runDate);
  assert.ok(owned() > 4999.9 && owned() <= 5000, `It bought for ${owned()}.`);

  // 3,000 dollars are left, less the fee.
  bank.clock.advance(36 * DAY);
  const record = bank.state.investmentPlans.find(({ id }) => id === plan.id);
  assert.deepEqual(
    record?.executions.map(({ failure }) => failure),
    [undefined, 'ERR_INVEST_OMS_104'],
  );
  assert.ok(owned() <= 5000);
  // Her main account has plenty, and in another currency.
  const missed = bank.state.notifications.filter(({ messageCode }) => messageCode === 'INVESTMENT_PLAN_MISSED');
  assert.match(missed.at(-1)?.body.en ?? '', /There wasn’t enough USD in your investment cash\.$/);

  await ada.read(`mutation { cancelInvestmentRule(id: "${plan.id}") { status } }`);
  assert.equal(
    await ada.errorCode(CHANGE, { input: { id: plan.id, amount: 20, daysOfMonth: [15] } }),
    'ERR_INVEST_OMS_118',
  );
  bank.clock.advance(36 * DAY);
  assert.equal(record?.executions.length, 2);
  assert.equal(
    await as('carmen').errorCode(`mutation { cancelInvestmentRule(id: "${plan.id}") { status } }`),
    'FORBIDDEN',
  );
});

test('a plan keeps to the amounts of its product, and a virtual asset has one plan', async (t) => {
  const { bank, as } = await startTestBank(t);
  bank.state.investmentPlans = [];
  const terms = {
    frequency: 'MONTHLY',
    tmAccountId: cashAccountOf(bank, CAST.ada.id).id,
    runDate: bank.clock.now().toISOString(),
    orderSide: 'BUY',
    currency: 'USD',
    daysOfMonth: [20],
  };
  for (const [productType, productCode, amount, outcome] of [
    ['SECURITIES_US', 'LMCH.P', 9.99, 'ERR_INVEST_OMS_113'],
    ['SECURITIES_US', 'LMCH.P', 10, undefined],
    ['SECURITIES_US', 'LMCH.P', 10, undefined],
    ['DIGITAL_ASSET', 'BTCUSD.DA', 49.99, 'ERR_INVEST_OMS_121'],
    ['DIGITAL_ASSET', 'BTCUSD.DA', 50, undefined],
    ['DIGITAL_ASSET', 'BTCUSD.DA', 50, 'ERR_IAMS_099'],
    ['DIGITAL_ASSET', 'ETHUSD.DA', 50_000.01, 'ERR_INVEST_OMS_121'],
    ['DIGITAL_ASSET', 'ETHUSD.DA', 50_000, undefined],
  ] as const) {
    const input = { ...terms, requestId: randomUUID(), productType, productCode, amount };
    assert.equal(await as('ada').errorCode(CREATE, { input }), outcome, `${productCode} for ${amount}`);
  }
});

test('a plan for a virtual asset runs while its customer is away, but none is made from there', async (t) => {
  const { bank, as, practice } = await startTestBank(t);
  const plan = bank.state.investmentPlans.find(({ id }) => id === 'plan-ada-BTCUSD.DA') ?? assert.fail();
  await practice.scenario('ada', 'in-japan');
  const input = {
    requestId: 'away',
    frequency: 'MONTHLY',
    tmAccountId: plan.accountId,
    runDate: bank.clock.now().toISOString(),
    productType: 'DIGITAL_ASSET',
    productCode: 'ETHUSD.DA',
    orderSide: 'BUY',
    amount: 50,
    currency: 'USD',
    daysOfMonth: [20],
  };
  assert.equal(await as('ada').errorCode(CREATE, { input }), 'ERR_INVEST_OMS_122');
  bank.clock.advance(Date.parse(plan.runsAt) - bank.clock.now().getTime());
  assert.deepEqual(
    plan.executions.map(({ failure }) => failure),
    [undefined],
  );
});

test('an order for one purchase that has been carried out is not cancelled any more, and one that could not be has ended', async (t) => {
  const { bank, as, practice } = await startTestBank(t);
  const input = {
    frequency: 'ONE_TIME',
    tmAccountId: cashAccountOf(bank, CAST.ada.id).id,
    runDate: bank.clock.now().toISOString(),
    productType: 'BASKET',
    productCode: ADA_BASKET,
    orderSide: 'BUY',
    amount: 300,
    currency: 'USD',
    daysOfMonth: [],
  };
  const order = async (requestId: string) =>
    (await as('ada').read(CREATE, { input: { ...input, requestId } })).createInvestmentRule;
  const run = ({ runDate }: { runDate: string }) =>
    bank.clock.advance(Date.parse(runDate) - bank.clock.now().getTime() + SECOND);

  const bought = await order('bought');
  run(bought);
  const cancel = `mutation { cancelInvestmentRule(id: "${bought.id}") { status } }`;
  assert.equal(await as('ada').errorCode(cancel), 'ERR_INVEST_OMS_108');

  const refused = await order('refused');
  await practice.scenario('ada', 'cautious');
  run(refused);
  assert.equal(bank.state.investmentPlans.find(({ id }) => id === refused.id)?.status, 'CANCELLED');
});

test('purchases that fail at one opening are told once', async (t) => {
  const { bank, as } = await startTestBank(t);
  const input = {
    requestId: 'daily',
    frequency: 'MONTHLY',
    tmAccountId: cashAccountOf(bank, CAST.ada.id).id,
    runDate: bank.clock.now().toISOString(),
    productType: 'SECURITIES_US',
    productCode: 'LMCH.P',
    orderSide: 'BUY',
    amount: 90_000,
    currency: 'USD',
    daysOfMonth: Array.from({ length: 31 }, (_, index) => index + 1),
  };
  await as('ada').read(CREATE, { input });
  bank.clock.advance(8 * DAY);
  const { executions = [] } = bank.state.investmentPlans.find(({ requestId }) => requestId === 'daily') ?? {};
  const openings = new Set(executions.map(({ at }) => at));
  assert.ok(openings.size > 0 && openings.size < executions.length);
  const told = bank.state.notifications.filter(({ messageCode }) => messageCode === 'INVESTMENT_PLAN_MISSED');
  assert.equal(told.length, openings.size);
});

for (const [scenario, reason] of [
  ['bad-email', /You need a verified email address/],
  ['lives-abroad', /home address outside Hong Kong/],
  ['cautious', /no longer suits your investment profile/],
] as const) {
  test(`a purchase of Bitcoin that is missed by a plan after ${scenario} says why`, async (t) => {
    const { bank, practice } = await startTestBank(t);
    await practice.scenario('ada', scenario);
    bank.clock.advance(31 * DAY);
    const missed = bank.state.notifications.filter(({ messageCode }) => messageCode === 'INVESTMENT_PLAN_MISSED');
    assert.match(missed.find(({ body }) => body.en.includes('“Bitcoin”'))?.body.en ?? '', reason);
  });
}

test('whoever sells all that they have of what a plan buys hears that it goes on', async (t) => {
  // While New York trades.
  beginAt(t, '2027-01-11T15:00:00Z');
  const { bank, as } = await startTestBank(t);
  async function sell(ric: string, sharesQuantity = availableOf(bank, CAST.ada.id, ric).toNumber()) {
    const order = { ric, sharesQuantity, ticker: '', exchangeCountryCode: 'US', isOddLotOrder: false };
    const { preview } = await as('ada').read(
      'mutation ($input: CreateInvestmentOrderInput!) { preview: createInvestmentOrderV2(input: $input) { id } }',
      { input: { ...order, orderDirection: 'SELL', orderType: 'MARKET' } },
    );
    await as('ada').read(
      'mutation ($input: ConfirmInvestmentOrderInput!) { confirmInvestmentOrder(input: $input) { id } }',
      {
        input: { requestId: randomUUID(), orderId: preview.id },
      },
    );
    bank.clock.advance(10 * SECOND);
    return bank.state.notifications.at(-1)?.body.en ?? '';
  }
  assert.match(await sell('BTCUSD.DA', 0.01), /^You sold 0\.01 Bitcoin .* no interest\.$/);
  assert.match(await sell('BTCUSD.DA'), /^You sold .* Your monthly plan will still buy more\.$/);
  assert.match(await sell('WYVN.O'), /^You sold .* Your monthly plan will still buy more\.$/, 'with its basket');
  addUnits(bank, CAST.ada.id, 'GENR.O', 1000, 1);
  assert.match(await sell('GENR.O'), /^You sold 1,500 .* no interest\.$/, 'no plan buys it');
});
