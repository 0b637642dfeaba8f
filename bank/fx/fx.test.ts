/*
 * Tests exchange from quote to booked money, on a fresh bank for each test. Most steps go through
 * the same queries a customer would send, while prices, limits and stored orders are also checked
 * directly in the bank. The practice tools set rates, move the clock and read balances, so that
 * expiry and market moves happen at a known moment. The expected amounts depend on the starting
 * rates and balances of the test customers, so a change there breaks figures here.
 */
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../accounts/accounts.ts';
import { daysInYear } from '../accounts/interest.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import { isExchangeOffer } from '../deposits/exchangeOffer.ts';
import { interestOn, PRODUCTS } from '../deposits/products.ts';
import { addDays, HOUR } from '../frame/time.ts';
import { startTestBank, type TestBank } from '../testing/startTestBank.ts';
import { obstacleTo } from './deal.ts';
import { midRate, type Pair } from './market.ts';
import { amountsOf, exchangeLimitsOf, priceOf } from './pricing.ts';
import { HKD_PER_UNIT } from './rates.ts';

/**
 * Rates for this pair are Hong Kong dollars for one US dollar, so a lower rate is better for the
 * buyer.
 */
const PAIR = { sellCurrency: 'HKD', buyCurrency: 'USD' };
const QUOTE = 'mutation($input: RequestFxV2Input!) { requestFXV2(input: $input) { quoteId rate } }';
const ORDER =
  'mutation($id: ID!, $input: FxOrderInput!) { orderFx(requestId: $id, origin: EXCHANGE, input: $input) { orderUUID } }';
const LIMIT =
  'mutation($id: ID!, $input: CreateLimitOrderInput!) { createLimitOrder(requestId: $id, input: $input) { id } }';
const CANCEL = 'mutation($id: ID!) { cancelLimitOrder(orderId: $id) { status } }';

/**
 * Both sides are the same account: an exchange here moves money between two currencies inside it.
 */
function accountsOf({ bank }: TestBank, name: CastName) {
  const { id } = mainAccountOf(bank, CAST[name].id);
  return { fromAccountId: id, toAccountId: id };
}

/**
 * The name decides only who asks for the quote. The accounts are always those of ada, so a quote
 * of ben differs from a good order in nothing but its owner. The amounts fit a rate of 7.795: 100
 * dollars for 779.50.
 */
async function quotedOrder(setting: TestBank, name: CastName = 'ada') {
  const input = { ...PAIR, pricingMode: 'MARKUP', markupCategory: 'STANDARD', quoteType: 'EXCHANGE' };
  const { quoteId, rate } = (await setting.as(name).read(QUOTE, { input })).requestFXV2;
  return {
    ...PAIR,
    ...accountsOf(setting, 'ada'),
    quoteId,
    price: { rate },
    inputType: 'BUY',
    buyAmount: 100,
    sellAmount: 779.5,
  };
}

// Covers the price check, the owner of the quote and of the account, a repeated request, a second
// use and expiry.
test('an order is held to the bank’s own quote, which counts once', async (t) => {
  const setting = await startTestBank(t);
  const order = (input: object, id = randomUUID()) => setting.as('ada').errorCode(ORDER, { id, input });
  const input = await quotedOrder(setting);

  // Each row changes one aspect of a good order. The two large orders keep the quoted rate,
  // 100,000 × 7.795 = 779,500, so they pass the price check and are refused for their size or the
  // balance instead. None of these refusals may use up the quote, because the good order below
  // still needs it.
  for (const [change, code] of [
    [{ sellAmount: 779.49 }, 'ERR_FXTRD_001'],
    [{ price: { rate: 7 }, sellAmount: 700 }, 'ERR_FXTRD_001'],
    [{ buyCurrency: 'GBP' }, 'ERR_FXTRD_001'],
    [{ buyAmount: -100, sellAmount: -779.5 }, 'ERR_FXTRD_001'],
    [{ buyAmount: 100_000, sellAmount: 779_500 }, 'ERR_FXTRD_003'],
    [{ buyAmount: 200_000, sellAmount: 1_559_000 }, 'ERR_FXTRD_004'],
    [{ fromAccountId: accountsOf(setting, 'ben').fromAccountId }, 'FORBIDDEN'],
    [{ quoteId: (await quotedOrder(setting, 'ben')).quoteId }, 'ERR_FXTRD_002'],
  ] as const) {
    assert.equal(await order({ ...input, ...change }), code, JSON.stringify(change));
  }

  // The market moves after the quote was given, yet the order must still go through at the quoted
  // price.
  await setting.practice.setRate('USD', 7.85);
  const id = randomUUID();
  // The same request id twice is one order and gives no error the second time. A new id with the
  // same quote fails, as the quote is spent.
  assert.deepEqual(
    [await order(input, id), await order(input, id), await order(input)],
    [undefined, undefined, 'ERR_FXTRD_002'],
  );
  const find = `{ fxOrderOfRequest(requestId: "${id}") { orderUUID } }`;
  assert.notEqual((await setting.as('ada').read(find)).fxOrderOfRequest, null);
  assert.equal((await setting.as('ben').read(find)).fxOrderOfRequest, null);
  // The three attempts took 779.50 once and added 100 dollars once.
  assert.partialDeepStrictEqual((await setting.practice.balances('ada')).main, { HKD: '185641.00', USD: '12400.00' });

  await setting.practice.setRate('USD', 7.7825);
  const late = await quotedOrder(setting);
  // A quote lives 40 seconds, 30 to show and 10 to arrive, so after 41 it is gone.
  await setting.practice.advanceClock({ seconds: 41 });
  assert.equal(await order(late), 'ERR_FXTRD_002');
});

test('a deposit of days takes only dollars that were just bought, and takes them once', async (t) => {
  const setting = await startTestBank(t);
  const ada = setting.as('ada');
  async function buy() {
    // 1500 dollars at 7.795 cost 11,692.50. The amounts must fit the quote exactly or the order is
    // refused.
    const input = { ...(await quotedOrder(setting)), buyAmount: 1500, sellAmount: 11_692.5 };
    await ada.read(ORDER, { id: randomUUID(), input });
  }
  async function deposit(amount: number) {
    const { fromAccountId } = accountsOf(setting, 'ada');
    const order = { productId: 'USD-7-DAY', fromAccountId, amount, rewardType: 'CASH' };
    const send = async (reviewedTerms: object) => {
      const input = { ...order, requestId: randomUUID(), reviewedTerms };
      const query = 'mutation($input: OpenTimeDepositInput!) { openTimeDeposit(input: $input) { id } }';
      return (await ada.send(query, { input })).error?.additionalData;
    };
    // The first attempt sends terms that cannot be right, to learn the real ones from the refusal.
    // If that refusal brings terms, they are sent back as reviewed; if not, its reason is the
    // result.
    const first = await send({ interestRate: 1, interestAmount: 1, maturityDate: '2000-01-01T00:00:00.000Z' });
    return (first.terms ? await send(first.terms) : first)?.reason ?? 'OPENED';
  }

  assert.equal(await deposit(1000), 'NOT_JUST_EXCHANGED');
  await buy();
  // One cent more than was bought is refused and uses nothing up. The full 1500 then opens a
  // deposit, after which nothing of that purchase is left for another 1000.
  assert.deepEqual(
    [await deposit(1500.01), await deposit(1500), await deposit(1000)],
    ['NOT_JUST_EXCHANGED', 'OPENED', 'NOT_JUST_EXCHANGED'],
  );
  await buy();
  // One second past an hour, a purchase no longer counts as just made.
  await setting.practice.advanceClock({ seconds: 3601 });
  assert.equal(await deposit(1000), 'NOT_JUST_EXCHANGED');
});

// Guards the product rates against a round trip: exchange, deposit, exchange back. If it ended
// with 100,000 or more, customers could earn from the bank without any risk.
test('dollars that are bought only for a deposit of days, and sold after it, cost more than it earns', async (t) => {
  const { bank } = await startTestBank(t);
  // With SELL the amount is what is given away, so the result is what comes back after the bank's
  // margin.
  const change = (pair: Pair, amount: Decimal.Value) =>
    amountsOf(priceOf(bank, CAST.ada.id, pair), pair, 'SELL', amount).buyAmount;
  for (const { baseRate, highTicketBonus, tenor } of PRODUCTS.filter(isExchangeOffer)) {
    const bought = change({ sellCurrency: 'HKD', buyCurrency: 'USD' }, 100_000);
    const interest = interestOn(bought, Decimal.add(baseRate, highTicketBonus), tenor, daysInYear('USD'));
    const left = change({ sellCurrency: 'USD', buyCurrency: 'HKD' }, bought.plus(interest));
    assert.ok(left.lt(100_000), `${left} after ${tenor} days`);
  }
});

test('the price for a deposit is only for Hong Kong dollars into a currency that has deposits', async (t) => {
  const { as } = await startTestBank(t);
  const query = 'mutation($input: RequestFxV2Input!) { requestFXV2(input: $input) { rate fee } }';
  // Only the first row sells Hong Kong dollars for a currency that has a deposit product. The
  // others each miss one of these conditions or both.
  for (const [sellCurrency, buyCurrency, isGiven] of [
    ['HKD', 'USD', true],
    ['USD', 'HKD', false],
    ['USD', 'GBP', false],
    ['HKD', 'EUR', false],
  ] as const) {
    // The same kind is sent as fee and as markup category, so one input serves both pricing modes.
    for (const pricingMode of ['FEE', 'MARKUP']) {
      const priceFor = async (kind: string) => {
        const input = {
          sellCurrency,
          buyCurrency,
          pricingMode,
          quoteType: 'EXCHANGE',
          markupCategory: kind,
          fee: kind,
        };
        const { rate, fee } = (await as('ben').read(query, { input })).requestFXV2;
        // The full cost of one unit, so that a fee and a markup can be compared: a rate of 7.8
        // with a fee of 0.005 costs 7.839.
        return rate * (1 + fee);
      };
      // Where the deposit price is not given, asking for it must bring no gain over the standard
      // price.
      const isCheaper = (await priceFor('TIME_DEPOSIT')) < (await priceFor('STANDARD'));
      assert.equal(isCheaper, isGiven, `${sellCurrency} into ${buyCurrency}, ${pricingMode}`);
    }
  }
});

test('the price for a deposit is given again once the money is in one', async (t) => {
  const setting = await startTestBank(t);
  const ada = setting.as('ada');
  async function buy() {
    const terms = { pricingMode: 'FEE', markupCategory: 'TIME_DEPOSIT', fee: 'TIME_DEPOSIT', quoteType: 'EXCHANGE' };
    const query = 'mutation($input: RequestFxV2Input!) { requestFXV2(input: $input) { quoteId rate fee } }';
    const { quoteId, rate, fee } = (await ada.read(query, { input: { ...PAIR, ...terms } })).requestFXV2;
    const amounts = { buyAmount: 1000, sellAmount: 7782.5, inputType: 'BUY' };
    const input = { ...PAIR, ...accountsOf(setting, 'ada'), ...amounts, quoteId, price: { rate, feeAmount: 0 } };
    // Only a quote without a fee is used. One with a fee is just looked at, so the amount still to
    // be deposited stays at 1000.
    if (fee === 0) await ada.read(ORDER, { id: randomUUID(), input });
    return fee;
  }
  // The first purchase gets the deposit price. Its 1000 dollars are not deposited yet, so the
  // second quote has a fee.
  const [first, second] = [await buy(), await buy()];
  const { state, clock } = setting.bank;
  // An existing deposit serves as the pattern for the two below; the test fails here if the bank
  // starts without one.
  const [deposit = assert.fail()] = state.timeDeposits;
  const placed = { customerId: CAST.ada.id, currencyCode: 'USD', principalAmount: '1000', status: 'OPENED' } as const;
  const startDay = clock.today();
  // Opened 30 days before the purchase, so it cannot hold the new dollars and the third quote
  // still has a fee.
  state.timeDeposits.push({ ...deposit, ...placed, id: 'renewed', startDay, openedOn: addDays(startDay, -30) });
  const third = await buy();
  // Opened on the day of the purchase with the same 1000, it leaves nothing undeposited, and the
  // fee is 0 again.
  state.timeDeposits.push({ ...deposit, ...placed, id: 'new', startDay, openedOn: startDay });
  assert.deepEqual([first, second > 0, third > 0, await buy()], [0, true, true, 0]);
});

test('quotes that were gathered before buy no more at the price for a deposit', async (t) => {
  const setting = await startTestBank(t);
  const ada = setting.as('ada');
  const terms = { pricingMode: 'MARKUP', markupCategory: 'TIME_DEPOSIT', quoteType: 'EXCHANGE' };
  const quotes: { quoteId: string; rate: number }[] = [];
  // Both quotes are taken before either is used, so both get the deposit price. Using the first
  // must remove the second, or the limit could be passed by collecting quotes.
  for (const _ of [1, 2]) quotes.push((await ada.read(QUOTE, { input: { ...PAIR, ...terms } })).requestFXV2);
  const outcomes: unknown[] = [];
  for (const { quoteId, rate } of quotes) {
    // Rounded to cents, as an unrounded product could differ from the bank's own amount and be
    // refused for its price.
    const amounts = { buyAmount: 1000, sellAmount: Number((1000 * rate).toFixed(2)), inputType: 'BUY' };
    const input = { ...PAIR, ...accountsOf(setting, 'ada'), ...amounts, quoteId, price: { rate } };
    outcomes.push(await ada.errorCode(ORDER, { id: randomUUID(), input }));
  }
  assert.deepEqual(outcomes, [undefined, 'ERR_FXTRD_002']);
});

test('a member of KivPlus pays less, with either kind of price', async (t) => {
  const { bank } = await startTestBank(t);
  for (const pricingMode of ['FEE', 'MARKUP'] as const) {
    for (const buyCurrency of ['USD', 'THB', 'JPY'] as const) {
      // Compares the rate with the fee added, since one pricing mode may charge through the fee
      // and the other through the rate.
      const [member, other] = (['carmen', 'ben'] as const).map((name) => {
        const { rate, fee } = priceOf(bank, CAST[name].id, { sellCurrency: 'HKD', buyCurrency }, { pricingMode });
        return Number(rate) * (1 + Number(fee));
      });
      assert.ok(Number(member) < Number(other), `${buyCurrency} ${pricingMode}`);
    }
  }
});

test('the least and the most that can be exchanged are allowed, and nothing beyond them', async (t) => {
  const setting = await startTestBank(t);
  const { minExchangeLimit: least, maxExchangeLimit: most } = exchangeLimitsOf('HKD');
  const deal = {
    ...accountsOf(setting, 'ada'),
    customerId: CAST.ada.id,
    sellCurrency: 'HKD',
    buyCurrency: 'USD',
  } as const;
  // The limits themselves are allowed. At the upper one the obstacle is the balance, which shows
  // that the limit let it through; one cent further the limit itself refuses.
  for (const [sellAmount, obstacle] of [
    [least.minus('0.01'), 'BELOW_MINIMUM'],
    [least, undefined],
    [most, 'INSUFFICIENT_BALANCE'],
    [most.plus('0.01'), 'ABOVE_MAXIMUM'],
  ] as const) {
    // The bought amount and the rate need not fit together, because the comparison with a quote
    // happens in checkOrder and not in obstacleTo.
    const amounts = { sellAmount: sellAmount.toFixed(), buyAmount: '1', rate: '7.8' };
    assert.equal(obstacleTo(setting.bank, { ...deal, ...amounts }), obstacle, amounts.sellAmount);
  }
});

test('limit orders fill at their target or better, fail without money, expire and are capped', async (t) => {
  const setting = await startTestBank(t);
  const { as, bank, practice } = setting;
  const place = (name: CastName, change: object) =>
    as(name).send(LIMIT, {
      id: randomUUID(),
      input: {
        ...PAIR,
        ...accountsOf(setting, name),
        inputType: 'BUY',
        amount: 2000,
        targetRate: 7.76,
        expiry: addDays(bank.clock.today(), 1),
        ...change,
      },
    });

  assert.equal((await place('carmen', {})).error.errorCode, 'ERR_FXTRD_101');
  assert.equal((await place('ben', { targetRate: 7.795 })).error.errorCode, 'ERR_FXTRD_102');
  // Whoever pays a fee on other exchanges pays the margin on this one: the mid rate is no price.
  await practice.scenario('ben', 'flag:fx_pricing_v2');
  // A target just above the mid rate is accepted and can still be cancelled, so it was not filled
  // at once.
  const early = await place('ben', { targetRate: Number(HKD_PER_UNIT.USD) + 0.001 });
  await as('ben').read(CANCEL, { id: early.data.createLimitOrder.id });
  await practice.scenario('ben', 'flag:fx_pricing_v2');

  const ids: string[] = [];
  // One order for each ending: filled, failed for lack of money, expired because 7.5 is never
  // reached, and cancelled before the rate moves.
  for (const change of [{}, {}, { targetRate: 7.5 }, {}])
    ids.push((await place('ben', change)).data.createLimitOrder.id);
  assert.equal(await as('ada').errorCode(CANCEL, { id: ids[3] }), 'FORBIDDEN');
  await as('ben').read(CANCEL, { id: ids[3] });

  // 7.7 is below the target of 7.76 but above 7.5. The first order buys 2000 dollars, and the
  // 9575.40 left cannot pay for a second, which would cost over 15,000.
  await practice.setRate('USD', 7.7);
  assert.partialDeepStrictEqual((await practice.balances('ben')).main, { HKD: '9575.40', USD: '2000.00' });
  assert.equal(await as('ben').errorCode(CANCEL, { id: ids[0] }), 'ERR_FXTRD_001');
  const statuses = () => ids.map((id) => bank.state.fxLimitOrders.find((order) => order.id === id)?.status);
  // The expiry day itself still counts: the order is active one day later and expires only on the
  // day after.
  await practice.advanceClock({ days: 1 });
  assert.equal(statuses()[2], 'ACTIVE', 'on its last day');
  await practice.advanceClock({ days: 1 });
  assert.deepEqual(statuses(), ['SUCCESSFUL', 'ON_ERROR', 'EXPIRED', 'CANCELLED']);
  // An order that ends by itself tells the customer once. One that the customer cancelled tells
  // nothing.
  const told = bank.state.notifications.filter(({ messageCode }) => messageCode === 'FX_LIMIT_ORDER_ENDED');
  assert.deepEqual(
    ids.map((id) => told.filter(({ data }) => data.id === id).length),
    [1, 1, 1, 0],
  );
});

// The rate for a past instant must stay the same after time goes on and a push changes the current
// one; otherwise the rate history would be rewritten.
test('rates stand still unless they are to move, and a push leaves the past alone', async (t) => {
  for (const hasMovingRates of [false, true]) {
    const { bank, practice } = await startTestBank(t, { hasMovingRates });
    bank.clock.advance(5 * HOUR);
    const at = bank.clock.now().toISOString();
    const rate = midRate(bank, 'GBP', at).toFixed();
    // One of them may just be back where it began.
    const hasMoved = (['GBP', 'EUR', 'JPY'] as const).some((one) => !midRate(bank, one, at).eq(HKD_PER_UNIT[one]));
    assert.equal(hasMoved, hasMovingRates);

    bank.clock.advance(HOUR);
    await practice.scenario('ada', 'rates-up');
    assert.equal(midRate(bank, 'GBP', at).toFixed(), rate);
  }
});

test('a KivPlus member pays less where a promotion sets the markup too', async (t) => {
  const { bank } = await startTestBank(t);
  for (const [sellCurrency, buyCurrency, markupCategory] of [
    ['HKD', 'JPY', 'STANDARD'],
    ['CHF', 'JPY', 'STANDARD'],
    ['HKD', 'USD', 'TIME_DEPOSIT'],
  ] as const) {
    // With MARKUP the margin is compared through the rate alone.
    const terms = { pricingMode: 'MARKUP', markupCategory } as const;
    const rateFor = (name: CastName) => Number(priceOf(bank, CAST[name].id, { sellCurrency, buyCurrency }, terms).rate);
    assert.ok(rateFor('carmen') < rateFor('ada'), `${sellCurrency} into ${buyCurrency}, ${markupCategory}`);
  }
});
