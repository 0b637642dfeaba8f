/*
 * Runs a test bank for one customer and asserts which virtual asset orders and limits it accepts,
 * and what its quotes show. Orders go in over GraphQL in two steps: a preview that yields an id,
 * and a confirmation that names it. A limit that has filled up in between is caught at the second
 * step. Each test starts its own bank, so it can change answers, positions or prices directly, and
 * it moves the clock on where a confirmed order has to trade.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { CAST } from '../../customer/cast.ts';
import { addDays, addMonths, DAY, later, MINUTE, SECOND } from '../../frame/time.ts';
import { intradayPrices } from '../../investments/charts/priceHistory.ts';
import { findInstrument } from '../../investments/instruments/catalogue.ts';
import { priceOf, setPrice } from '../../investments/instruments/prices.ts';
import { saveAnswers } from '../../investments/profile/answers.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { holdingOf } from '../holdings/holdings.ts';
import { exposureLimitOf } from './exposure.ts';
import { noteReadiness } from './readiness.ts';

const PREVIEW = `mutation ($input: CreateInvestmentOrderInput!) { createInvestmentOrderV2(input: $input) { id } }`;
const CONFIRM = `mutation ($input: ConfirmInvestmentOrderInput!) { confirmInvestmentOrder(input: $input) { id } }`;
const QUOTE =
  '{ vaQuote(input: { ric: "BTCUSD.DA" }) { openPrice todayLowPrice todayHighPrice lowPrice52Weeks highPrice52Weeks } }';
const LIMIT = `mutation ($input: RaiseCryptoLimitInput!) {
  raiseCryptoLimit(input: $input) { unlockedExposureLimitPreviewUsd { amount } exposureLimitPreviewUsd { amount } }
}`;

/**
 * Whatever comes in rest is spread last and so replaces the defaults: limit() turns the market
 * order into a limit order, and another ric and ticker change the asset.
 */
const order = (orderDirection: 'BUY' | 'SELL', sharesQuantity: number, rest = {}) => ({
  input: {
    orderDirection,
    sharesQuantity,
    orderType: 'MARKET',
    exchangeCountryCode: 'HK',
    ticker: 'BTC',
    ric: 'BTCUSD.DA',
    isOddLotOrder: false,
    ...rest,
  },
});

const limit = (amount: number) => ({ orderType: 'LIMIT', priceLimit: { amount, currency: 'USD' } });

test('an order has to fit the asset, the customer and the limit', async (t) => {
  const { as } = await startTestBank(t);
  const ada = as('ada');
  // The edge of the price range still passes: 61,480 less 12,296 is 49,184. Buying 0.000161 fails
  // because even a step more, 0.000162, is worth 9.96 dollars and so not above ten. Selling
  // 0.12995 would leave 0.00005, below the least that can be sold. Codes 102 and 105 are not
  // thrown by checkVirtualAssetOrder; its check of the rest lets a sale of more than is held pass.
  const outcomes = [
    // At 61,480 dollars: a step too fine, too few coins, a dollar short of ten, and 20 per cent from the market.
    [order('BUY', 0.0100001), 'ERR_INVEST_OMS_102'],
    [order('BUY', 0.00009), 'ERR_INVEST_OMS_121'],
    // What exactly ten dollars buy, rounded down, and a step less.
    [order('BUY', 0.000162), undefined],
    [order('BUY', 0.000161), 'ERR_INVEST_OMS_121'],
    [order('BUY', 0.01, limit(49_184)), undefined],
    [order('BUY', 0.01, limit(49_183.99)), 'ERR_INVEST_OMS_121'],
    // She accepts a loss of 20 per cent a year.
    [order('BUY', 0.01, { ric: 'ETHUSD.DA', ticker: 'ETH' }), undefined],
    [order('BUY', 10, { ric: 'SKNUSD.DA', ticker: 'SKN' }), 'ERR_INVEST_OMS_122'],
    // She holds 0.13 coins: all of them can go, or all but the least that can be sold, and no less.
    [order('SELL', 0.13), undefined],
    [order('SELL', 0.1299), undefined],
    [order('SELL', 0.12995), 'ERR_INVEST_OMS_078'],
    [order('SELL', 0.0001), undefined],
    [order('SELL', 0.14), 'ERR_INVEST_OMS_105'],
  ] as const;
  for (const [variables, code] of outcomes) {
    // An accepted preview resolves to undefined, so both kinds of row go through the same
    // assertion.
    const outcome = code ? ada.errorCode(PREVIEW, variables) : ada.read(PREVIEW, variables).then(() => undefined);
    assert.equal(await outcome, code, JSON.stringify(variables));
  }
});

test('two sales together leave no rest that is too small to sell', async (t) => {
  const { as } = await startTestBank(t);
  const ada = as('ada');
  // At 65,000, above the market of 61,480, this sale stays open and holds back 0.06 of the 0.13
  // coins. Of the 0.07 left, selling 0.06995 would strand 0.00005, while selling 0.07 leaves
  // nothing, which is allowed.
  const { createInvestmentOrderV2: first } = await ada.read(PREVIEW, order('SELL', 0.06, limit(65_000)));
  await ada.read(CONFIRM, { input: { requestId: 'first', orderId: first.id } });
  assert.equal(await ada.errorCode(PREVIEW, order('SELL', 0.06995)), 'ERR_INVEST_OMS_078');
  await ada.read(PREVIEW, order('SELL', 0.07));
});

test('the change and the range of a day are those of its chart, over 24 hours', async (t) => {
  const { bank, as } = await startTestBank(t, { hasMovingRates: true });
  const { vaQuote: quote } = await as('ada').read(QUOTE);
  const datetimeTo = bank.clock.now().toISOString();
  const chart = intradayPrices(bank, findInstrument('BTCUSD.DA') ?? assert.fail(), {
    interval: 'FIVE_MINUTES',
    datetimeFrom: later(datetimeTo, -DAY),
    datetimeTo,
  }).map(({ price }) => price.toNumber());
  assert.equal(quote.openPrice, chart[0]);
  // The chart has a point for every five minutes, so the low and the high of the day only have to
  // enclose its points.
  assert.ok(Math.min(...chart) >= quote.todayLowPrice && Math.max(...chart) <= quote.todayHighPrice);
});

test('the range of a year is the same a minute later', async (t) => {
  const { bank, as } = await startTestBank(t);
  const range = async () => {
    const { vaQuote } = await as('ada').read(QUOTE);
    return [vaQuote.lowPrice52Weeks, vaQuote.highPrice52Weeks];
  };
  const earlier = await range();
  bank.clock.advance(MINUTE);
  assert.deepEqual(await range(), earlier);
});

test('the limit follows from the profile, counts open orders, and holds back a purchase', async (t) => {
  const { bank, as } = await startTestBank(t);
  const ada = as('ada');
  const { id } = CAST.ada;
  const { allowed, unlocked, used } = exposureLimitOf(bank, id);
  assert.deepEqual([allowed, unlocked, used].map(Number), [90_000, 40_000, 9987.86]);

  // The upper bound is what the profile allows. The lower one is the 9,987.86 in use rounded up to
  // a full thousand, so 10,000 is accepted below and 9,000 is not.
  assert.equal(await ada.errorCode(LIMIT, { input: { amount: 90_001 } }), 'ERR_INVEST_OMS_124');
  assert.equal(await ada.errorCode(LIMIT, { input: { amount: 9000 } }), 'ERR_INVEST_OMS_124');
  // The order matters, since the last amount stays in force: 11,000 leaves 1,012.14, and 0.02
  // coins cost 1,229.60.
  for (const amount of [90_000, 10_000, 11_000]) await ada.read(LIMIT, { input: { amount } });
  assert.equal(await ada.errorCode(PREVIEW, order('BUY', 0.02)), 'ERR_INVEST_OMS_123');

  // Both previews pass because an unconfirmed one uses up nothing. Confirming the first takes
  // 614.80 and leaves 397.34, too little for the second.
  const { createInvestmentOrderV2: preview } = await ada.read(PREVIEW, order('BUY', 0.01));
  const { createInvestmentOrderV2: second } = await ada.read(PREVIEW, order('BUY', 0.01));
  await ada.read(CONFIRM, { input: { requestId: 'first', orderId: preview.id } });
  assert.equal(
    await ada.errorCode(CONFIRM, { input: { requestId: 'second', orderId: second.id } }),
    'ERR_INVEST_OMS_123',
  );
  bank.clock.advance(10 * SECOND);
  assert.equal(holdingOf(bank, id, 'BTCUSD.DA')?.quantity.toFixed(), '0.14');
});

test('a purchase that the limit allowed is carried out, however the market moves since', async (t) => {
  const { bank, as } = await startTestBank(t);
  const { id } = CAST.ada;
  // As for whoever has never chosen a limit, and may hold less than the first one.
  delete bank.state.virtualAssetLimits[id];
  // With a smaller net worth the answers allow less than before, and exposureLimitOf takes the
  // lower of that and the first limit.
  saveAnswers(bank, id, [{ question: 'TOTAL_NET_WORTH', answer: '200000', version: 1 }]);
  bank.state.positions = [];
  const price = priceOf(bank, 'BTCUSD.DA');
  // Rounding mode 1 is down. A quantity rounded up could cost more than what remains, and the
  // preview would be refused.
  const quantity = exposureLimitOf(bank, id).remaining.div(price).toDecimalPlaces(6, 1).toNumber();
  const { createInvestmentOrderV2: preview } = await as('ada').read(PREVIEW, order('BUY', quantity));
  await as('ada').read(CONFIRM, { input: { requestId: 'all', orderId: preview.id } });
  // The purchase is now worth more than the limit. It still trades, because exceedsCutLimit looks
  // at the worth only after the answers have lowered what is allowed.
  setPrice(bank, 'BTCUSD.DA', price.times(1.02));
  bank.clock.advance(10 * SECOND);
  assert.equal(holdingOf(bank, id, 'BTCUSD.DA')?.quantity.toNumber(), quantity);
});

test('nobody buys from abroad, before reading the disclosure, or from 60 on without experience', async (t) => {
  const { bank, as, practice } = await startTestBank(t);
  // Each obstacle gives the same code, so the accepted orders in between show that the one just
  // set up is what blocks the purchase.
  const buy = () => as('ada').errorCode(PREVIEW, order('BUY', 0.01));
  await practice.scenario('ada', 'in-japan');
  assert.equal(await buy(), 'ERR_INVEST_OMS_122');
  // Sales return before the checks of place and suitability.
  await as('ada').read(PREVIEW, order('SELL', 0.01));
  await practice.scenario('ada', 'in-hong-kong');
  await as('ada').read(PREVIEW, order('BUY', 0.01));

  noteReadiness(bank, CAST.ada.id, { hasAcceptedDisclosure: false });
  assert.equal(await buy(), 'ERR_INVEST_OMS_122');

  noteReadiness(bank, CAST.ada.id, { hasAcceptedDisclosure: true, hasTradingExperience: false });
  const ada = bank.state.customers[CAST.ada.id] ?? assert.fail();
  // Whoever was born on this date turns 60 today. Born a day later, the customer is still 59 and
  // needs no experience.
  const turned60 = addMonths(bank.clock.today(), -60 * 12);
  ada.dateOfBirth = addDays(turned60, 1);
  assert.equal(await buy(), undefined);
  ada.dateOfBirth = turned60;
  assert.equal(await buy(), 'ERR_INVEST_OMS_122');
});
