import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { type Activity, findActivity, fulfil, note, withdraw } from '../../activities/activities.ts';
import { BankAccounts, balanceOf, sum } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import { SECOND } from '../../frame/time.ts';
import { cashAccountOf } from '../../investments/cash/cashAccount.ts';
import { setPrice } from '../../investments/instruments/prices.ts';
import { describeDependents } from '../../offboarding/endings.ts';
import { beginAt } from '../../testing/beginAt.ts';
import { startTestBank, until } from '../../testing/startTestBank.ts';
import { holdingOf } from '../holdings/holdings.ts';
import { groupAsBasketOrder, updateBasketOrder } from './basketOrders.ts';
import type { Basket } from './baskets.ts';

const BASKET = `mutation ($input: CreateAssetBasketInput!) { createAssetBasket(input: $input) { productCode } }`;
const ORDER = `mutation ($input: CreateInvestmentRuleInput!) { createInvestmentRule(input: $input) { id runDate heldAmount } }`;

const FEES = `query ($input: InvestmentPurchaseFeesInput!) { investmentPurchaseFees(input: $input) }`;

const basket = (...percentages: number[]) => ({
  input: {
    templateSource: 'THEMES',
    templateName: 'everyday brands',
    allocations: percentages.map((percentage, index) => ({ ric: ['HAZL.O', 'SLTM.N', 'QUIN.N'][index], percentage })),
  },
});

test('one amount buys every stock of a basket by its share, on the next trading day', async (t) => {
  const { bank, as } = await startTestBank(t);
  const ada = as('ada');
  for (const shares of [
    [33.33, 33.33, 33.33],
    [150, -50],
    [100, 0],
  ]) {
    assert.equal(await ada.errorCode(BASKET, basket(...shares)), 'UNKNOWN_ERROR');
  }
  const { createAssetBasket: created } = await ada.read(BASKET, basket(34, 33, 33));
  assert.deepEqual((await ada.read(BASKET, basket(34, 33, 33))).createAssetBasket, created);

  const { createAssetBasket: halves } = await ada.read(BASKET, basket(50, 50));
  const order = (requestId: string, amount: number, { productCode } = created) => ({
    input: {
      requestId,
      amount,
      frequency: 'ONE_TIME',
      tmAccountId: cashAccountOf(bank, CAST.ada.id).id,
      runDate: bank.clock.now().toISOString(),
      productType: 'BASKET',
      productCode,
      orderSide: 'BUY',
      currency: 'USD',
    },
  });
  // Each stock needs ten dollars.
  assert.equal(await ada.errorCode(ORDER, order('small', 19.99, halves)), 'ERR_INVEST_OMS_113');
  const { createInvestmentRule: least } = await ada.read(ORDER, order('least', 20, halves));
  await ada.read('mutation ($id: ID!) { cancelInvestmentRule(id: $id) { id } }', { id: least.id });
  assert.equal(await as('carmen').errorCode(ORDER, order('stolen', 300)), 'FORBIDDEN');

  // 8,000 dollars are there. What one order needs, its fees included, is not there for the next.
  const cash = () => balanceOf(bank, cashAccountOf(bank, CAST.ada.id).id, 'USD').toNumber();
  assert.equal(await ada.errorCode(ORDER, order('all', 8000)), 'ERR_INVEST_OMS_104');
  const { investmentPurchaseFees: fees } = await ada.read(FEES, {
    input: { amount: 5000, allocations: basket(34, 33, 33).input.allocations },
  });
  const { createInvestmentRule: first } = await ada.read(ORDER, order('first', 5000));
  assert.deepEqual([cash(), first.heldAmount], [8000 - 5000 - fees, 5000 + fees]);
  assert.equal(await ada.errorCode(ORDER, order('second', 5100)), 'ERR_INVEST_OMS_104');
  const endings = describeDependents(bank, { kind: 'buying', id: 'any', customerId: CAST.ada.id }, 'en');
  assert.ok(endings.some(({ title }) => title === 'Basket order for Everyday brands'));
  await ada.read('mutation ($id: ID!) { cancelInvestmentRule(id: $id) { id } }', { id: first.id });
  assert.equal(cash(), 8000);
  // The bank ends such orders by itself too, and no activity tells the app of the money.
  const isTold = () => bank.events.history().some(({ payloadType }) => payloadType === 'ActivityUpdatedEvent');
  await until(isTold, 'word of the money that is free again');

  const costOf = (ric: string) => holdingOf(bank, CAST.ada.id, ric)?.cost ?? new Decimal(0);
  const { createInvestmentRule: rule } = await ada.read(ORDER, order('basket', 300));
  bank.clock.advance(Date.parse(rule.runDate) - bank.clock.now().getTime() + 10 * SECOND);
  const bought = ['HAZL.O', 'SLTM.N', 'QUIN.N'].map((ric) => Math.round(costOf(ric).toNumber()));
  assert.deepEqual(bought, [102, 99, 99]);

  const { customer } = await ada.read(
    `query ($filter: ActivityFilter) { customer { activities(filter: $filter) { items {
      status amount ... on ActivityInvestmentBasketOrder { orders { amount } }
    } } } }`,
    { filter: { customFieldsMatchAny: { INVESTMENT_BASKET_ORDER_RULE_ID: rule.id } } },
  );
  assert.equal(customer.activities.items.length, 1);
  const [purchase] = customer.activities.items;
  const parts = purchase.orders.map(({ amount }: { amount: string }) => amount);
  assert.deepEqual([purchase.status, parts.length], ['COMPLETED', 3]);
  assert.equal(Number(purchase.amount).toFixed(2), sum(parts).toFixed(2));
});

test('money that waits for a basket stays on record, and the customer’s own', async (t) => {
  beginAt(t, '2027-04-24T04:00:00Z');
  const { bank, as } = await startTestBank(t);
  const main = mainAccountOf(bank, CAST.ada.id);
  const { createAssetBasket: created } = await as('ada').read(BASKET, basket(50, 50));
  const order = (requestId: string) => ({
    input: {
      requestId,
      amount: 2000,
      frequency: 'ONE_TIME',
      tmAccountId: main.id,
      runDate: bank.clock.now(),
      productType: 'BASKET',
      productCode: created.productCode,
      orderSide: 'BUY',
      currency: 'USD',
    },
  });
  const records = async (filter = {}) => {
    const { customer } = await as('ada').read(
      `query ($filter: ActivityFilter) { customer { activities(filter: $filter, first: 100) { items {
        ... on ActivityInvestmentBasketOrder { status amount orders { status } }
      } } } }`,
      { filter },
    );
    return customer.activities.items.flatMap(({ status, orders }: { status?: string; orders?: unknown[] }) =>
      orders ? [[status, orders.length]] : [],
    );
  };

  const listed = async () => {
    const { customer } = await as('ada').read(
      '{ customer { assets orderedFromDeposits mainAccount { totalBalanceInHKD } } }',
    );
    return {
      total: customer.assets,
      main: new Decimal(customer.mainAccount.totalBalanceInHKD).plus(customer.orderedFromDeposits).toFixed(),
      ordered: Number(customer.orderedFromDeposits) > 0,
    };
  };
  const before = await listed();
  const { createInvestmentRule: first } = await as('ada').read(ORDER, order('first'));
  assert.deepEqual(await listed(), { ...before, ordered: true });
  assert.deepEqual(await records({ accountIds: [main.id] }), [['PENDING', 0]]);
  await as('ada').read('mutation ($id: ID!) { cancelInvestmentRule(id: $id) { id } }', { id: first.id });
  const { createInvestmentRule: second } = await as('ada').read(ORDER, order('second'));
  bank.clock.advance(Date.parse(second.runDate) - bank.clock.now().getTime() + 10 * SECOND);
  assert.deepEqual(await records(), [
    ['COMPLETED', 2],
    ['CANCELLED', 0],
  ]);
});

test('a basket whose orders are all cancelled has cost nothing', async (t) => {
  const { bank } = await startTestBank(t);
  const customerId = CAST.ada.id;
  const from = cashAccountOf(bank, customerId).id;
  const place = (amount: string) =>
    note(
      bank,
      { from, to: BankAccounts.markets, unit: 'USD', amount },
      { __typename: 'ActivityInvestmentOrder', customerId, category: 'InvestStockTrading', movement: 'DEBIT' },
      'OPEN_ORDER',
    );
  const basketOf = (...orders: Activity[]) => {
    groupAsBasketOrder(
      bank,
      { templateSource: 'THEMES', templateName: 'clean energy' } as Basket,
      { id: 'plan', frequency: 'ONE_TIME' },
      orders.map(({ id }) => id),
    );
    return () => {
      const { parentId = '' } = orders[0] ?? {};
      updateBasketOrder(bank, parentId);
      const { status, amount } = findActivity(bank, parentId) ?? {};
      return [status, amount];
    };
  };

  const [first, second, third, fourth] = [place('100'), place('50'), place('70'), place('30')];
  const [nothing, half] = [basketOf(first, second), basketOf(third, fourth)];
  assert.deepEqual(nothing(), ['PENDING', '150']);
  for (const order of [first, second, third]) withdraw(bank, order, 'CANCELLED');
  fulfil(bank, fourth, 'EXECUTED');
  assert.deepEqual(
    [nothing(), half()],
    [
      ['CANCELLED', '150'],
      ['COMPLETED', '30'],
    ],
  );
});

test('an order for all the cash is carried out when cheaper shares bring higher fees', async (t) => {
  const { bank, as } = await startTestBank(t);
  const ada = as('ada');
  const cash = cashAccountOf(bank, CAST.ada.id).id;
  const allocations = [{ ric: 'SOLQ.O', percentage: 100 }];
  const { createAssetBasket: created } = await ada.read(BASKET, {
    input: { templateSource: 'THEMES', templateName: 'clean energy', allocations },
  });
  const { investmentPurchaseFees: fees } = await ada.read(FEES, { input: { amount: 7990, allocations } });
  const { createInvestmentRule: rule } = await ada.read(ORDER, {
    input: {
      requestId: 'everything',
      amount: Number((8000 - fees - 0.02).toFixed(2)),
      frequency: 'ONE_TIME',
      tmAccountId: cash,
      runDate: bank.clock.now().toISOString(),
      productType: 'BASKET',
      productCode: created.productCode,
      orderSide: 'BUY',
      currency: 'USD',
    },
  });
  setPrice(bank, 'SOLQ.O', 20);
  const before = holdingOf(bank, CAST.ada.id, 'SOLQ.O')?.cost ?? new Decimal(0);
  bank.clock.advance(Date.parse(rule.runDate) - bank.clock.now().getTime() + 10 * SECOND);
  const bought = (holdingOf(bank, CAST.ada.id, 'SOLQ.O')?.cost ?? new Decimal(0)).minus(before);
  assert.ok(bought.gt(7990) && bought.lt(8000), `It bought for ${bought}.`);
});
