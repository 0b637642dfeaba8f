import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { BankAccounts, balanceOf, heldOn, post } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import { DAY, dayOf, MINUTE, SECOND } from '../../frame/time.ts';
import { obstacleTo } from '../../fx/deal.ts';
import { cashAccountOf, cashBalanceOf } from '../../investments/cash/cashAccount.ts';
import { priceOf, setPrice } from '../../investments/instruments/prices.ts';
import { saveAnswers } from '../../investments/profile/answers.ts';
import { investmentAccountOf } from '../../investments/signUp/investmentAccounts.ts';
import { beginAt } from '../../testing/beginAt.ts';
import { startTestBank, type TestBank } from '../../testing/startTestBank.ts';
import { addUnits, availableOf, holdingOf } from '../holdings/holdings.ts';
import { isTradingDay, marketDayOf, nextTradingDay, sessionOf } from '../market/calendar.ts';
import { setMarketHours } from '../market/hours.ts';
import { sessionDayFrom } from '../market/orderDays.ts';
import { feesOn } from './fees.ts';
import { instrumentOfOrder } from './orders.ts';

const PREVIEW = `mutation ($input: CreateInvestmentOrderInput!) { createInvestmentOrderV2(input: $input) {
  id estimatedCost { amount currency } estimatedFees { totalAmount { amount } fees { name amount { amount } } }
} }`;
const CONFIRM = `mutation ($input: ConfirmInvestmentOrderInput!) { confirmInvestmentOrder(input: $input) { id status } }`;
const MODIFY = `mutation ($input: ModifyInvestmentOrderInput!) {
  modifyInvestmentOrder(input: $input) { sharesQuantity priceLimit { amount } }
}`;
const ESTIMATE = `query ($input: EstimateOrderCostInput!) { estimateOrderCost(input: $input) { tradingDay } }`;
const SIZE = { orderDirection: 'BUY', orderType: 'LIMIT', sharesQuantity: 500 };
const CALENDAR = `{ tradingCalendar(input: { exchangeCountryCode: HK }) { endDate } }`;
const MOVE = 'mutation ($input: OwnTransferInput!) { transferBetweenOwnAccounts(input: $input) { status } }';
const CANCEL = `mutation ($orderId: ID!) { cancelInvestmentOrder(orderId: $orderId) { status } }`;

const order = (ric: string, sharesQuantity: number, more: object = {}) => ({
  orderDirection: 'BUY',
  orderType: 'MARKET',
  exchangeCountryCode: ric.endsWith('.HK') ? 'HK' : 'US',
  ticker: '',
  ric,
  sharesQuantity,
  isOddLotOrder: false,
  ...more,
});
const limit = (amount: number, currency = 'HKD') => ({ orderType: 'LIMIT', priceLimit: { amount, currency } });

async function startMarket(t: Parameters<typeof startTestBank>[0]) {
  const testBank = await startTestBank(t);
  const { bank, as } = testBank;
  const ada = as('ada');
  const cash = cashAccountOf(bank, CAST.ada.id);
  return {
    ...testBank,
    ada,
    balance: (currency: 'HKD' | 'USD') => balanceOf(bank, cash.id, currency).toFixed(2),
    held: (currency: 'HKD' | 'USD') => heldOn(bank, cash.id, currency).toFixed(2),
    owned: (ric: string) => holdingOf(bank, CAST.ada.id, ric)?.quantity.toFixed() ?? '0',
    free: (ric: string) => availableOf(bank, CAST.ada.id, ric).toFixed(),
    statusOf: (id: string) => bank.state.investmentOrders.find((one) => one.id === id)?.status,
    async place(input: object) {
      const { createInvestmentOrderV2: preview } = await ada.read(PREVIEW, { input });
      await ada.read(CONFIRM, { input: { requestId: randomUUID(), orderId: preview.id } });
      return preview;
    },
  };
}

const pass = ({ bank }: Pick<TestBank, 'bank'>, ms: number) => bank.clock.advance(ms);

test('a purchase holds its cash, trades at the price that was shown, and costs what was estimated', async (t) => {
  const market = await startMarket(t);
  const [before, heldBefore] = [Number(market.balance('HKD')), Number(market.held('HKD'))];

  const preview = await market.place(order('66.HK', 500));
  assert.deepEqual(preview.estimatedCost, { amount: 13_575, currency: 'HKD' });
  assert.equal(preview.estimatedFees.totalAmount.amount, 30.73);
  assert.equal(market.balance('HKD'), (before - 13_605.73).toFixed(2));
  assert.equal(market.held('HKD'), (heldBefore + 13_605.73).toFixed(2));
  assert.equal(market.owned('00066.HK'), '0');

  setPrice(market.bank, '00066.HK', 30);
  pass(market, 4 * SECOND);
  assert.deepEqual([market.statusOf(preview.id), market.owned('00066.HK')], ['FILLED', '500']);
  assert.equal(market.balance('HKD'), (before - 13_605.73).toFixed(2));
  assert.equal(Number(market.held('HKD')), heldBefore);
});

test('a market order trades at the market’s price of its confirmation, and is reviewed again once that is far worse', async (t) => {
  const market = await startMarket(t);
  addUnits(market.bank, CAST.ada.id, '00066.HK', 1500, 40_000);
  const cases = [
    ['SELL', 27.1, 27.1],
    ['SELL', 30, 30],
    ['SELL', 27, 'ERR_INVEST_OMS_109'],
    ['BUY', 27.2, 27.2],
    ['BUY', 25, 25],
    ['BUY', 27.3, 'ERR_INVEST_OMS_109'],
  ] as const;
  for (const [orderDirection, priceThen, outcome] of cases) {
    setPrice(market.bank, '00066.HK', 27.15);
    const { createInvestmentOrderV2: preview } = await market.ada.read(PREVIEW, {
      input: order('00066.HK', 500, { orderDirection }),
    });
    pass(market, 10 * MINUTE);
    setPrice(market.bank, '00066.HK', priceThen);
    const input = { requestId: randomUUID(), orderId: preview.id };
    const code = await market.ada.errorCode(CONFIRM, { input });
    pass(market, 4 * SECOND);
    const placed = market.bank.state.investmentOrders.find(({ id }) => id === preview.id);
    assert.equal(code ?? Number(placed?.averagePrice), outcome, `${orderDirection} at ${priceThen}`);
    market.bank.state.investmentOrders = [];
  }
});

test('an order is reviewed again once its fees have risen, or its trading day is over', async (t) => {
  const market = await startMarket(t);
  const { bank, ada } = market;
  bank.state.feeTiers[CAST.ada.id] = 'TIER_4';
  const preview = async (input: object) => (await ada.read(PREVIEW, { input })).createInvestmentOrderV2.id;
  const confirm = (orderId: string) => ada.errorCode(CONFIRM, { input: { requestId: randomUUID(), orderId } });
  const reviewed = [await preview(order('HRTH.N', 1)), await preview(order('HRTH.N', 1, limit(20, 'USD')))];
  bank.state.feeTiers[CAST.ada.id] = 'TIER_1';
  assert.deepEqual([await confirm(reviewed[0]), await confirm(reviewed[1])], Array(2).fill('ERR_INVEST_OMS_116'));

  bank.state.feeTiers[CAST.ada.id] = 'TIER_4';
  const { id: orderId } = await market.place(order('HRTH.N', 2, limit(20, 'USD')));
  bank.state.feeTiers[CAST.ada.id] = 'TIER_1';
  const change = (reviewedFees: number) => ({
    input: {
      requestId: randomUUID(),
      orderId,
      changeItems: [{ changeType: 'QUANTITY_DELTA', changeValue: '-1' }],
      reviewedFees,
    },
  });
  assert.equal(await ada.errorCode(MODIFY, change(0.5)), 'ERR_INVEST_OMS_116');
  assert.equal(await ada.errorCode(MODIFY, change(1.5)), undefined);

  const { closesAt } = sessionOf('HK', sessionDayFrom('HK', bank.clock.now().toISOString()));
  pass(market, Date.parse(closesAt) - bank.clock.now().getTime() - MINUTE);
  const day = await preview(order('00066.HK', 500, limit(20)));
  const { endDate: expiryDate } = (await ada.read(CALENDAR)).tradingCalendar;
  const standing = await market.place(order('00066.HK', 500, { ...limit(20), orderTerm: 'GTD', expiryDate }));
  const { tradingDay } = (
    await ada.read(ESTIMATE, { input: { ...SIZE, ric: '00066.HK', orderId: standing.id, priceLimit: 20 } })
  ).estimateOrderCost;
  pass(market, 2 * MINUTE);
  assert.equal(await confirm(day), 'ERR_INVEST_OMS_115');
  const toDay = { requestId: randomUUID(), orderId: standing.id, orderTerm: 'DAY', reviewedDay: tradingDay };
  assert.equal(await ada.errorCode(MODIFY, { input: toDay }), 'ERR_INVEST_OMS_115');
});

test('a sale holds its shares, and its cash can leave when the exchange has paid', async (t) => {
  const market = await startMarket(t);
  const { bank } = market;
  bank.state.investmentPlans = [];
  const CASH = `{ investmentBalanceV2(input: { currency: USD }) { balances { buyingPower transferableOut incoming } } }`;
  const cash = async () => (await market.ada.read(CASH)).investmentBalanceV2.balances[0];

  const { id, estimatedFees } = await market.place(order('BRMB.O', 2.25, { orderDirection: 'SELL' }));
  assert.deepEqual([market.owned('BRMB.O'), market.free('BRMB.O')], ['6.25', '4']);
  pass(market, 4 * SECOND);
  assert.deepEqual([market.statusOf(id), market.owned('BRMB.O')], ['FILLED', '4']);

  const proceeds = Number((927.81 - estimatedFees.totalAmount.amount).toFixed(2));
  // An open order will be paid with the proceeds, which frees what it holds.
  const settled = Number(Decimal.add(8000, market.held('USD')));
  assert.deepEqual(await cash(), { buyingPower: 8000 + proceeds, transferableOut: settled, incoming: proceeds });
  // An exchange takes it out as a transfer does.
  const accounts = {
    fromAccountId: cashAccountOf(bank, CAST.ada.id).id,
    toAccountId: mainAccountOf(bank, CAST.ada.id).id,
  };
  const exchange = (sellAmount: number) =>
    obstacleTo(bank, {
      ...accounts,
      customerId: CAST.ada.id,
      sellCurrency: 'USD',
      buyCurrency: 'HKD',
      rate: '7.8',
      sellAmount,
      buyAmount: 60_000,
    });
  const tooMuch = Number((settled + 0.01).toFixed(2));
  assert.deepEqual([exchange(tooMuch), exchange(settled)], ['INSUFFICIENT_BALANCE', undefined]);
  const move = (amount: number) =>
    market.ada.errorCode(MOVE, { input: { ...accounts, requestId: randomUUID(), amount, currency: 'USD' } });
  assert.equal(await move(tooMuch), 'ERR_PAY_101');
  pass(market, 5 * DAY);
  // A dividend may have come in, too.
  const { buyingPower, transferableOut, incoming } = await cash();
  assert.ok(buyingPower >= 8000 + proceeds);
  assert.deepEqual([transferableOut, incoming], [buyingPower, 0]);
});

test('what is bought with the proceeds of a sale blocks no other money', async (t) => {
  const market = await startMarket(t);
  const { bank } = market;
  bank.state.investmentPlans = [];
  const CASH = `{ investmentBalanceV2(input: { currency: USD }) { balances {
    transferableOut incoming incomingBlocked defaultBlocked
  } } }`;
  const cash = async () => (await market.ada.read(CASH)).investmentBalanceV2.balances[0];
  bank.state.investmentOrders = [];
  bank.state.ledger.holds = [];
  const before = await cash();
  await market.place(order('BRMB.O', 6, { orderDirection: 'SELL' }));
  pass(market, 4 * SECOND);
  const { incoming } = await cash();
  const { id: orderId } = await market.place(order('BRMB.O', 2, limit(400, 'USD')));
  assert.deepEqual(await cash(), { ...before, incoming, incomingBlocked: Number(market.held('USD')) });
  await market.ada.read(CANCEL, { orderId });
  await market.place(order('BRMB.O', 2));
  pass(market, 4 * SECOND);
  const halfway = await cash();
  assert.ok(halfway.incoming > 0 && halfway.incoming < incoming - 800);
  assert.equal(halfway.transferableOut, before.transferableOut);
  await market.place(order('BRMB.O', 5));
  pass(market, 4 * SECOND);
  const after = await cash();
  assert.deepEqual(after, { ...before, transferableOut: Number(market.balance('USD')) });
});

test('all the cash buys shares even if the price rises a little before the confirmation', async (t) => {
  const market = await startMarket(t);
  const QUANTITY = `query ($input: EstimateOrderQuantityInput!) { estimateOrderQuantity(input: $input) { sharesQuantity } }`;
  const terms = { ric: 'BRMB.O', orderDirection: 'BUY', orderType: 'MARKET', includesFees: true };
  const { estimateOrderQuantity } = await market.ada.read(QUANTITY, {
    input: { ...terms, amount: Number(market.balance('USD')) },
  });
  const input = order('BRMB.O', estimateOrderQuantity.sharesQuantity);
  const { createInvestmentOrderV2: preview } = await market.ada.read(PREVIEW, { input });
  setPrice(market.bank, 'BRMB.O', 414.4);
  await market.ada.read(CONFIRM, { input: { requestId: randomUUID(), orderId: preview.id } });
  pass(market, 4 * SECOND);
  assert.equal(market.statusOf(preview.id), 'FILLED');
});

test('a fraction of a share says at which price it was bought', async (t) => {
  const market = await startMarket(t);
  const { id } = await market.place(order('BRMB.O', 0.0123));
  pass(market, 4 * SECOND);
  const { investmentOrder } = await market.ada.read(`query ($id: ID!) { investmentOrder(id: $id) { averagePrice } }`, {
    id,
  });
  assert.equal(investmentOrder.averagePrice, 412.36);
});

test('whatever is left of a share can be sold: its fees leave a cent, and less than a cent goes for nothing', async (t) => {
  const { bank, place, balance, owned, statusOf } = await startMarket(t);
  for (const [price, proceeds] of [
    [74, 0.01],
    [10, 0],
  ] as const) {
    setPrice(bank, 'CHAL.N', price);
    addUnits(bank, CAST.ada.id, 'CHAL.N', 0.0003, 0.02);
    const before = Number(balance('USD'));
    const { id } = await place(order('CHAL.N', 0.0003, { orderDirection: 'SELL' }));
    pass({ bank }, 4 * SECOND);
    assert.deepEqual([statusOf(id), owned('CHAL.N')], ['FILLED', '0']);
    assert.equal((Number(balance('USD')) - before).toFixed(2), proceeds.toFixed(2));
  }
});

test('the trading activity fee of a large sale stops at its maximum', async (t) => {
  const { bank } = await startMarket(t);
  const instrument = instrumentOfOrder({ ric: 'GENR.O' });
  const feeOf = (quantity: number) =>
    feesOn(bank, CAST.ada.id, {
      instrument,
      direction: 'SELL',
      quantity: new Decimal(quantity),
      amount: new Decimal(quantity),
    }).find(({ name }) => name === 'TRADING_ACTIVITY_FEE')?.amount;
  assert.deepEqual([feeOf(10), feeOf(49_000), feeOf(100_000)], ['0.01', '8.13', '8.3']);
});

test('a limit order waits for its price, changes, and gives back what it held', async (t) => {
  const market = await startMarket(t);
  const before = market.balance('HKD');
  const { id } = await market.place(order('00066.HK', 500, limit(25)));
  const change = (changeValue: string, changeType: string) => ({
    input: { requestId: randomUUID(), orderId: id, changeItems: [{ changeType, changeValue }] },
  });
  pass(market, 4 * SECOND);
  assert.equal(market.statusOf(id), 'CONFIRMED');

  const { modifyInvestmentOrder } = await market.ada.read(MODIFY, change('26.5 HKD', 'PRICE_LIMIT'));
  assert.deepEqual(modifyInvestmentOrder, { sharesQuantity: 500, priceLimit: { amount: 26.5 } });
  const afterChange = market.balance('HKD');
  assert.equal(await market.ada.errorCode(MODIFY, change('500', 'QUANTITY_DELTA')), 'ERR_INVEST_OMS_102');
  assert.equal(await market.ada.errorCode(MODIFY, change('26.51 HKD', 'PRICE_LIMIT')), 'ERR_INVEST_OMS_103');
  assert.equal(market.balance('HKD'), afterChange);

  await market.ada.read(CANCEL, { orderId: id });
  assert.equal(market.balance('HKD'), before);
  setPrice(market.bank, '00066.HK', 20);
  pass(market, 4 * SECOND);
  assert.deepEqual([market.statusOf(id), market.owned('00066.HK')], ['CANCELLED', '0']);
  assert.equal(await market.ada.errorCode(MODIFY, change('25 HKD', 'PRICE_LIMIT')), 'ERR_INVEST_OMS_108');

  const second = await market.place(order('00066.HK', 500, limit(18)));
  setPrice(market.bank, '00066.HK', 17.5);
  pass(market, 4 * SECOND);
  assert.deepEqual([market.statusOf(second.id), market.owned('00066.HK')], ['FILLED', '500']);

  const sale = await market.place(order('00066.HK', 500, { ...limit(18), orderDirection: 'SELL' }));
  pass(market, 4 * SECOND);
  assert.equal(market.statusOf(sale.id), 'CONFIRMED', 'the market pays less than the customer wants');
  setPrice(market.bank, '00066.HK', 18);
  pass(market, 4 * SECOND);
  assert.deepEqual([market.statusOf(sale.id), market.owned('00066.HK')], ['FILLED', '0']);
});

const answer = (question: 'INVESTMENT_OBJECTIVE' | 'TOTAL_NET_WORTH', given: string) => (bank: Bank) =>
  saveAnswers(bank, CAST.ada.id, [{ question, answer: given, version: 1 }]);

const obstacles: [string, string, (bank: Bank) => void, RegExp][] = [
  [
    'the tax form has ended',
    'BRMB.O',
    (bank) => Object.assign(investmentAccountOf(bank, CAST.ada.id) ?? {}, { usTrading: false }),
    /sign Form W-8BEN again. No Bramblewick/,
  ],
  [
    'the customer wants no loss any more',
    'BRMB.O',
    answer('INVESTMENT_OBJECTIVE', 'PRESERVE_CAPITAL_WITH_NO_LOSS'),
    /no longer suits your investment profile/,
  ],
  [
    'the limit has fallen below what it would take',
    'ETHUSD.DA',
    (bank) => {
      bank.state.positions = bank.state.positions.filter(({ ric }) => !ric.endsWith('.DA'));
      answer('TOTAL_NET_WORTH', '1000')(bank);
    },
    /virtual assets over your limit/,
  ],
];

for (const [name, ric, change, reason] of obstacles) {
  test(`an open order buys nothing once ${name}`, async (t) => {
    const market = await startMarket(t);
    const { bank } = market;
    const before = market.balance('USD');
    const price = priceOf(bank, ric).times(0.95).floor().toNumber();
    const { id } = await market.place(order(ric, 1, limit(price, 'USD')));
    change(bank);
    setPrice(bank, ric, price);
    pass(market, 4 * SECOND);
    assert.equal(market.statusOf(id), 'REJECTED');
    assert.equal(market.balance('USD'), before);
    assert.match(JSON.stringify(bank.state.notifications), reason);
  });
}

test('a change that was reviewed before another phone’s change is not made on top of it', async (t) => {
  const market = await startMarket(t);
  addUnits(market.bank, CAST.ada.id, '00066.HK', 1500, 40_000);
  const { id: orderId } = await market.place(order('00066.HK', 1500, { ...limit(30), orderDirection: 'SELL' }));
  const change = (changeItems: object[], reviewedShares: number, reviewedLimit: number) =>
    market.ada.errorCode(MODIFY, {
      input: { requestId: randomUUID(), orderId, changeItems, reviewedShares, reviewedLimit },
    });
  const fewer = [{ changeType: 'QUANTITY_DELTA', changeValue: '-500' }];
  const cheaper = [{ changeType: 'PRICE_LIMIT', changeValue: '29 HKD' }];
  assert.equal(await change(fewer, 1000, 30), undefined);
  assert.deepEqual(
    [await change(fewer, 1000, 30), await change(cheaper, 1500, 29)],
    Array(2).fill('ERR_INVEST_OMS_117'),
  );
  assert.equal(await change(cheaper, 1000, 29), undefined);
  assert.equal(await change(fewer, 500, 30), 'ERR_INVEST_OMS_117');
});

test('a changed order ends when its new term says, and its record shows what it may cost now', async (t) => {
  const market = await startMarket(t);
  setMarketHours(market.bank, true);
  const { endDate: expiryDate } = (await market.ada.read(CALENDAR)).tradingCalendar;
  const { id } = await market.place(order('00066.HK', 500, { ...limit(20), orderTerm: 'GTD', expiryDate }));
  const amount = () => market.bank.state.activities.find(({ originalId }) => originalId === id)?.amount;
  const [before, heldBefore] = [Number(amount()), Number(market.held('HKD'))];

  const change = { changeItems: [{ changeType: 'PRICE_LIMIT', changeValue: '21 HKD' }], orderTerm: 'DAY' };
  await market.ada.read(MODIFY, { input: { requestId: randomUUID(), orderId: id, ...change } });
  assert.equal((Number(amount()) - before).toFixed(2), (Number(market.held('HKD')) - heldBefore).toFixed(2));
  assert.ok(Number(amount()) > before);

  pass(market, 8 * DAY);
  assert.equal(market.statusOf(id), 'EXPIRED');
});

test('an order that is changed to the standing price trades from then on, not from when the price came about', async (t) => {
  const market = await startMarket(t);
  // An order for the day might end in the meantime.
  const { endDate: expiryDate } = (await market.ada.read(CALENDAR)).tradingCalendar;
  const { id } = await market.place(order('00066.HK', 500, { ...limit(25), orderTerm: 'GTD', expiryDate }));
  pass(market, DAY / 2);
  const changedAt = market.bank.clock.now().toISOString();
  const changeItems = [{ changeType: 'PRICE_LIMIT', changeValue: '27.15 HKD' }];
  await market.ada.read(MODIFY, { input: { requestId: randomUUID(), orderId: id, changeItems } });
  pass(market, 4 * SECOND);
  const { ric, at = '' } = market.bank.state.trades.at(-1) ?? {};
  assert.deepEqual([market.statusOf(id), ric, at >= changedAt], ['FILLED', '00066.HK', true]);
});

test('only the rest of a partly traded order is priced again, and whoever may not buy can just cancel it', async (t) => {
  const market = await startMarket(t);
  const open = market.bank.state.investmentOrders.find(({ status }) => status === 'PARTIALLY_EXECUTED');
  assert.ok(open?.limit);
  const left = Number(open.quantity) - Number(open.executedQuantity);
  const ESTIMATE = `query ($input: EstimateOrderCostInput!) {
    estimateOrderCost(input: $input) { estimatedCost { amount } totalDeltaCost { amount } }
  }`;
  const terms = { ric: open.ric, orderDirection: 'BUY', orderType: 'LIMIT', orderId: open.id, isOddLotOrder: false };
  const { estimateOrderCost } = await market.ada.read(ESTIMATE, { input: { ...terms, sharesQuantity: left } });
  assert.deepEqual(estimateOrderCost, {
    estimatedCost: { amount: Number((left * Number(open.limit)).toFixed(2)) },
    totalDeltaCost: { amount: 0 },
  });

  const FEES = `query ($input: EstimateOrderCostInput!) {
    estimateOrderCost(input: $input) { estimatedFees { fees { amount { amount } } } }
  }`;
  const { fees } = (await market.ada.read(FEES, { input: { ...terms, sharesQuantity: left / 2 } })).estimateOrderCost
    .estimatedFees;
  assert.ok(fees.every((fee: { amount: { amount: number } }) => fee.amount.amount >= 0));

  await market.practice.scenario('ada', 'cautious');
  const changeItems = [{ changeType: 'PRICE_LIMIT', changeValue: `${Number(open.limit) + 1} HKD` }];
  const input = { requestId: randomUUID(), orderId: open.id, changeItems };
  assert.equal(await market.ada.errorCode(MODIFY, { input }), 'ERR_IAMS_147');
  await market.ada.read(CANCEL, { orderId: open.id });

  const FIGURES = `query ($id: ID!) { investmentOrder(id: $id) {
    heldAmount { amount } estimatedCost { amount } estimatedFees { totalAmount { amount } }
  } }`;
  const { investmentOrder } = await market.ada.read(FIGURES, { id: open.id });
  const { estimatedCost, estimatedFees, heldAmount } = investmentOrder;
  const activity = market.bank.state.activities.find(({ id }) => id === open.activityId);
  assert.ok(activity);
  const paid = Number(activity.amount);
  assert.equal((estimatedCost.amount + estimatedFees.totalAmount.amount).toFixed(2), paid.toFixed(2));
  assert.equal(heldAmount, null);

  // On some days she has bought something else, too.
  market.bank.state.activities = [activity];
  const day = dayOf(activity.timestamp);
  const spending = await market.ada.read(
    `{ spendingByCategory(from: "${day}", to: "${day}", categories: ["InvestStockTrading"]) { totalAmount } }`,
  );
  assert.deepEqual(spending, { spendingByCategory: [{ totalAmount: paid }] });
});

test('a day order runs out at the close, and a market order waits for the opening', async (t) => {
  const market = await startMarket(t);
  setMarketHours(market.bank, true);
  const held = market.held('HKD');
  const day = await market.place(order('00066.HK', 500, limit(20)));
  const atMarket = await market.place(order('HRTH.N', 10));
  // Long enough for the longest holiday.
  pass(market, 8 * DAY);
  assert.deepEqual([market.statusOf(day.id), market.statusOf(atMarket.id)], ['EXPIRED', 'FILLED']);
  assert.ok(Number(market.held('HKD')) <= Number(held));
});

test('an order of the last seconds before the opening trades at the price of the opening', async (t) => {
  beginAt(t);
  const market = await startMarket(t);
  setMarketHours(market.bank, true);
  const { opensAt } = sessionOf('HK', nextTradingDay('HK', market.bank.clock.today()));
  pass(market, Date.parse(opensAt) - market.bank.clock.now().getTime() - SECOND);
  const { id } = await market.place(order('00066.HK', 500));
  pass(market, SECOND);
  setPrice(market.bank, '00066.HK', 28);
  pass(market, 4 * SECOND);
  assert.equal(market.bank.state.investmentOrders.find((one) => one.id === id)?.averagePrice, '28');
});

test('confirming again never orders twice, whatever the request', async (t) => {
  const market = await startMarket(t);
  const { createInvestmentOrderV2: preview } = await market.ada.read(PREVIEW, { input: order('HRTH.N', 10) });
  const confirm = (requestId: string) => market.ada.read(CONFIRM, { input: { requestId, orderId: preview.id } });
  const [first, again, other] = [await confirm('one'), await confirm('one'), await confirm('two')];
  assert.deepEqual([again, other], [first, first]);
  pass(market, 4 * SECOND);
  await confirm('three');
  pass(market, 4 * SECOND);
  assert.equal(market.owned('HRTH.N'), '10');
  assert.equal(
    await market.as('carmen').errorCode(CONFIRM, { input: { requestId: 'x', orderId: preview.id } }),
    'FORBIDDEN',
  );
});

test('a preview promises nothing: the cash may be spent by then, and its price does not last', async (t) => {
  const market = await startMarket(t);
  const preview = async (input: object) => (await market.ada.read(PREVIEW, { input })).createInvestmentOrderV2.id;
  const confirm = (orderId: string) => market.ada.errorCode(CONFIRM, { input: { requestId: randomUUID(), orderId } });
  // Her cash pays for one of them.
  const [first, second] = [await preview(order('00066.HK', 500)), await preview(order('00066.HK', 500))];
  const codes = [await confirm(first), await confirm(second)];
  assert.deepEqual(codes, [undefined, 'ERR_INVEST_OMS_104']);

  const late = await preview(order('HRTH.N', 1));
  pass(market, 15 * MINUTE);
  assert.equal(await confirm(late), 'ERR_INVEST_OMS_109');
});

test('refuses what the market, the rules or the customer’s means do not allow', async (t) => {
  const market = await startMarket(t);
  const sell = { orderDirection: 'SELL' };
  const cases = [
    ['half a lot', order('00066.HK', 250), 'ERR_INVEST_OMS_102'],
    ['too many lots', order('01177.HK', 3001 * 5000), 'ERR_INVEST_OMS_102'],
    ['a price between two steps', order('00066.HK', 500, limit(27.12)), 'ERR_INVEST_OMS_103'],
    ['a fraction of a whole-share stock', order('PLMB.O', 0.5), 'ERR_INVEST_OMS_102'],
    ['a market order where only limits count', order('COBT.N', 10), 'ERR_INVEST_OMS_106'],
    ['a purchase of rights', order('02989.HK', 2000, limit(0.63)), 'ERR_INVEST_OMS_106'],
    ['a suspended stock', order('00142.HK', 2000), 'ERR_INVEST_OMS_107'],
    ['more than the cash', order('00700.HK', 100), 'ERR_INVEST_OMS_104'],
    ['more than the shares', order('00700.HK', 300, sell), 'ERR_INVEST_OMS_105'],
    ['a purchase of an odd lot', order('00005.HK', 50, { isOddLotOrder: true }), 'ERR_INVEST_OMS_102'],
  ] as const;
  for (const [what, input, code] of cases) {
    assert.equal(await market.ada.errorCode(PREVIEW, { input }), code, what);
  }
  const odd = await market.place(order('00005.HK', 50, { ...sell, isOddLotOrder: true }));
  pass(market, 4 * SECOND);
  assert.deepEqual([market.statusOf(odd.id), market.owned('00005.HK')], ['FILLED', '400']);
  assert.equal(await market.as('frankie').errorCode(PREVIEW, { input: order('HRTH.N', 1) }), 'ERR_IAMS_141');
});

test('an order that trades after the customer’s fees have risen costs what they confirmed', async (t) => {
  const market = await startMarket(t);
  const { bank } = market;
  const cash = cashAccountOf(bank, CAST.ada.id).id;
  bank.state.feeTiers[CAST.ada.id] = 'TIER_4';
  const { id } = await market.place(order('00066.HK', 500, limit(27)));
  post(bank, { from: cash, to: BankAccounts.otherBanks, unit: 'HKD', amount: balanceOf(bank, cash, 'HKD') });
  bank.state.feeTiers[CAST.ada.id] = 'TIER_1';
  setPrice(bank, '00066.HK', 27);
  pass(market, 4 * SECOND);
  const placed = bank.state.investmentOrders.find((one) => one.id === id);
  assert.deepEqual([placed?.status, placed?.fees[0]?.amount], ['FILLED', '8']);
});

test('a change that has become too dear is refused, and leaves the order as it was', async (t) => {
  const market = await startMarket(t);
  const { bank } = market;
  const cash = cashAccountOf(bank, CAST.ada.id).id;
  bank.state.feeTiers[CAST.ada.id] = 'TIER_3';
  const { endDate: expiryDate } = (await market.ada.read(CALENDAR)).tradingCalendar;
  const { id } = await market.place(order('00066.HK', 500, { ...limit(25), orderTerm: 'GTD', expiryDate }));
  const held = market.held('HKD');
  post(bank, { from: cash, to: BankAccounts.otherBanks, unit: 'HKD', amount: balanceOf(bank, cash, 'HKD') });
  bank.state.feeTiers[CAST.ada.id] = 'TIER_1';
  const changeItems = [{ changeType: 'PRICE_LIMIT', changeValue: '26 HKD' }];
  const input = { requestId: randomUUID(), orderId: id, changeItems };
  assert.equal(await market.ada.errorCode(MODIFY, { input }), 'ERR_INVEST_OMS_104');
  assert.deepEqual([Number(market.held('HKD')), balanceOf(bank, cash, 'HKD').toNumber()], [Number(held), 0]);
});

test('money that the exchange still owes leaves by no detour over virtual assets or new shares', async (t) => {
  beginAt(t, '2027-04-20T04:00:00Z');
  const market = await startMarket(t);
  const { bank, ada } = market;
  const cash = cashAccountOf(bank, CAST.ada.id);
  const free = (currency: 'HKD' | 'USD') => cashBalanceOf(bank, cash, currency).transferableOut.toNumber();
  Object.assign(bank.state, { investmentPlans: [], investmentOrders: [] });
  bank.state.ledger.holds = [];
  post(bank, { from: BankAccounts.otherBanks, to: cash.id, unit: 'HKD', amount: '200000' });

  const settled = free('USD');
  await market.place(order('BRMB.O', 6, { orderDirection: 'SELL' }));
  for (const orderDirection of ['BUY', 'SELL']) {
    pass(market, 4 * SECOND);
    await market.place(order('BTCUSD.DA', 0.03, { orderDirection }));
  }
  pass(market, 4 * SECOND);
  assert.ok(free('USD') <= settled);

  const { investmentIpos } = await ada.read(
    '{ investmentIpos(input: { statuses: [AVAILABLE] }) { items { ipo { id boardLotSize } } } }',
  );
  const { id: ipoId, boardLotSize } = investmentIpos.items[0].ipo;
  const APPLY = `mutation ($ipoId: ID!, $shares: Int!) {
    createInvestmentIpoApplication(input: { ipoId: $ipoId, numberOfSharesApplied: $shares }) { ipoId }
  }`;
  await ada.read(APPLY, { ipoId, shares: 10 * boardLotSize });
  const left = free('HKD');
  addUnits(bank, CAST.ada.id, '00066.HK', 500, 10_000);
  await market.place(order('00066.HK', 500, { orderDirection: 'SELL' }));
  pass(market, 4 * SECOND);
  assert.equal(free('HKD'), left);
});

test('new shares that are not allotted set no proceeds free', async (t) => {
  beginAt(t, '2027-04-20T04:00:00Z');
  const market = await startMarket(t);
  const { bank, ada } = market;
  const cash = cashAccountOf(bank, CAST.ada.id);
  Object.assign(bank.state, { investmentPlans: [], investmentOrders: [] });
  post(bank, { from: BankAccounts.otherBanks, to: cash.id, unit: 'HKD', amount: '200000' });
  await ada.read(
    `mutation { createInvestmentIpoApplication(input: { ipoId: "ipo-09341", numberOfSharesApplied: 2000 }) { ipoId } }`,
  );
  bank.clock.advance(2 * DAY);
  addUnits(bank, CAST.ada.id, '00066.HK', 1000, 10_000);
  await market.place(order('00066.HK', 1000, { orderDirection: 'SELL' }));
  pass(market, 4 * SECOND);

  const before = cashBalanceOf(bank, cash, 'HKD');
  bank.clock.advance(DAY);
  const after = cashBalanceOf(bank, cash, 'HKD');
  const paid = before.total.minus(after.total);
  assert.ok(paid.gt(0) && paid.lt(before.incoming));
  assert.equal(after.incoming.toFixed(2), before.incoming.minus(paid).toFixed(2));
});

test('the sample customers have traded on days on which markets were open', async (t) => {
  beginAt(t, '2027-03-30T04:00:00Z');
  const { bank } = await startTestBank(t);
  const onDaysOff = bank.state.investmentOrders.filter((one) => {
    const { market } = instrumentOfOrder(one);
    return !isTradingDay(market, marketDayOf(market, one.createdAt));
  });
  assert.deepEqual(onDaysOff, []);
});
