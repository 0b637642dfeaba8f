/*
 * Runs the fund business against a test bank, mostly by sending orders through GraphQL as one of
 * the cast and then moving the clock past the cut-off or the settlement. What follows is checked
 * in the bank's state and in what the customer can query. Many tests begin on the same Friday, so
 * that settlement has to cross a weekend. The helpers buy and sell return the error beside the
 * order, which lets a test expect a refusal as easily as a success.
 */
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { Decimal } from 'decimal.js';
import { accountsOf } from '../accounts/accounts.ts';
import { fundFromOtherBank } from '../accounts/transfers.ts';
import { movementsOf } from '../activities/ledger.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import { addMonths, DAY, HOUR, MINUTE } from '../frame/time.ts';
import { worthInHkd } from '../fx/market.ts';
import { cashAccountOf } from '../investments/cash/cashAccount.ts';
import { saveAnswers } from '../investments/profile/answers.ts';
import { beginAt } from '../testing/beginAt.ts';
import { startTestBank, type TestBank } from '../testing/startTestBank.ts';
import { FUNDS, findFund, fundsOf, paysDividends } from './catalogue.ts';
import { lastDealingDayBefore } from './dealingDays.ts';
import { lastDividendOf } from './dividends.ts';
import { findFundHolding, fundHoldingsOf } from './holdings.ts';
import { navHistoryOf, navOn, returnOver, yearlyReturnsOf } from './navs.ts';
import { checkFundPlan, redeem, subscribe, subscribeByPlan } from './orders.ts';
import { lastPaymentDay } from './paymentDays.ts';
import { searchFunds } from './search.ts';

const ORDER = 'id activityId status amount units placementTime executionDate settlementDate';
const BUY = `mutation ($input: MutualFundSubscriptionInput!) { createMutualFundSubscriptionOrder(input: $input) { ${ORDER} } }`;
const SELL = `mutation ($input: MutualFundRedemptionInput!) { createMutualFundRedemptionOrder(input: $input) { ${ORDER} } }`;
const CANCEL = `mutation ($input: CancelMutualFundOrderInput!) { cancelMutualFundOrder(input: $input) { status } }`;
const HOLDING = `query ($isin: ID!) { mutualFundHolding(isin: $isin) { totalUnits tradableUnits averageCost } }`;
const CASH = '{ investmentBalanceV2 { balances { balanceCurrency buyingPower } } }';

/** A Friday morning in Hong Kong. */
function startOnFriday(t: TestContext, time = '10:00') {
  // The clock is set before the bank starts, so that the bank comes up on this day. The time given
  // is Hong Kong time.
  beginAt(t, `2027-04-09T${time}:00+08:00`);
  return startTestBank(t);
}

/**
 * The defaults make a valid purchase for Ada. Her cash account stays the default whoever buys, so
 * a purchase for someone else must bring its own tmAccountId, or it is refused. The spread comes
 * last and can replace any default, the random requestId included.
 */
async function buy({ as, bank }: TestBank, name: CastName, input: object = {}) {
  const { data, error } = await as(name).send(BUY, {
    input: {
      requestId: randomUUID(),
      isin: 'KVGLBTECHD01',
      amount: 5000,
      currency: 'HKD',
      tmAccountId: cashAccountOf(bank, CAST.ada.id).id,
      reviewedFeeRate: 0.01,
      ...input,
    },
  });
  // A refused order leaves `order` undefined or null and fills `error`, so each test looks at the
  // side it expects.
  return { order: data?.createMutualFundSubscriptionOrder, error };
}

const sell = async ({ as }: TestBank, input: object) => {
  const { data, error } = await as('ada').send(SELL, { input: { requestId: randomUUID(), ...input } });
  return { order: data?.createMutualFundRedemptionOrder, error };
};

async function hkdOf({ as }: TestBank) {
  const { balances } = (await as('ada').read(CASH)).investmentBalanceV2;
  return balances.find((balance: { balanceCurrency: string }) => balance.balanceCurrency === 'HKD').buyingPower;
}
const holdingOf = async ({ as }: TestBank, isin: string) => (await as('ada').read(HOLDING, { isin })).mutualFundHolding;

test('a purchase holds its cash, and buys units at the value of its day', async (t) => {
  const world = await startOnFriday(t);
  const before = await hkdOf(world);
  const requestId = randomUUID();
  const { order } = await buy(world, 'ada', { requestId });
  assert.equal(order.status, 'OPEN_ORDER');
  assert.equal(order.executionDate.slice(0, 10), '2027-04-09');
  assert.equal(order.settlementDate.slice(0, 10), '2027-04-13', 'two dealing days on, over a weekend');

  // The same requestId is sent twice on purpose: it must lead to the same order, and the next line
  // shows that 5000 was held once, not twice.
  assert.equal((await buy(world, 'ada', { requestId })).order.id, order.id);
  assert.equal(await hkdOf(world), before - 5000);
  // The units have no price yet, so until execution there is no holding at all.
  assert.equal(await holdingOf(world, 'KVGLBTECHD01'), null);

  // From 10:00 to 22:00, past the cut-off and the execution of the same day.
  world.bank.clock.advance(12 * HOUR);
  const { units } = world.bank.state.fundOrders.at(-1) ?? {};
  const { totalUnits, averageCost } = await holdingOf(world, 'KVGLBTECHD01');
  assert.equal(totalUnits, Number(units));
  // The fee of 40 comes out of the 5000, so 4960 buys units. Units and average cost are both
  // rounded, hence a margin instead of an exact match.
  assert.ok(Math.abs(totalUnits * averageCost - 4960) < 0.1, 'without the fee of 40');
  // The held cash becomes the payment, so execution must not lower the buying power a second time.
  assert.equal(await hkdOf(world), before - 5000);
});

test('a purchase costs no more than the fee that was reviewed', async (t) => {
  const world = await startOnFriday(t);
  const reviewed = { reviewedFeeRate: 0.003 };
  // A fee of 40 on 5000 is a rate of 0.008, above the 0.003 that was reviewed.
  assert.equal((await buy(world, 'ada', reviewed)).error.errorCode, 'ERR_MF_113');
  // Only the customer's tier changes, so the second purchase shows that the limit is held against
  // the customer's own rate.
  world.bank.state.feeTiers[CAST.ada.id] = 'TIER_4';
  assert.equal((await buy(world, 'ada', reviewed)).order.status, 'OPEN_ORDER');
});

test('an order that was reviewed before the cut-off is not placed for another day', async (t) => {
  const world = await startOnFriday(t, '14:29');
  // Placed at 14:29, one minute before the cut-off, so the reviewed date is still this Friday.
  const reviewed = { reviewedExecutionDate: (await buy(world, 'ada')).order.executionDate };
  // The default is evaluated only if Ada holds no fund, and then fails the test at once.
  const [{ fund } = assert.fail()] = fundHoldingsOf(world.bank, CAST.ada.id);
  const codes = async () =>
    [await buy(world, 'ada', reviewed), await sell(world, { isin: fund.isin, units: 1, ...reviewed })].map(
      ({ error }) => error?.errorCode,
    );
  assert.deepEqual(await codes(), [undefined, undefined]);
  // Now 14:31: the same orders would run on the next dealing day, which no longer matches the
  // reviewed date, and both sides are refused.
  world.bank.clock.advance(2 * MINUTE);
  assert.deepEqual(await codes(), ['ERR_MF_114', 'ERR_MF_114']);
});

test('an order after the cut-off waits for the next dealing day, and can be cancelled until then', async (t) => {
  // Exactly 14:30 already counts as after the cut-off, so the order runs on Monday the 12th.
  const world = await startOnFriday(t, '14:30');
  const before = await hkdOf(world);
  const [first, second] = [(await buy(world, 'ada')).order, (await buy(world, 'ada')).order];
  assert.equal(first.executionDate.slice(0, 10), '2027-04-12');

  const cancel = (activityId: string) =>
    world.as('ada').send(CANCEL, { input: { requestId: randomUUID(), activityId } });
  assert.equal((await cancel(first.activityId)).data.cancelMutualFundOrder.status, 'CANCELLED');
  // Both purchases had held 5000 each; cancelling one releases its half and leaves the other held.
  assert.equal(await hkdOf(world), before - 5000);

  // Monday 14:31, one minute past the cut-off of the day on which the second order runs.
  world.bank.clock.advance(3 * DAY + MINUTE);
  assert.equal((await cancel(second.activityId)).error.errorCode, 'ERR_MF_112');
});

test('a sale takes its units at once, and pays when it settles', async (t) => {
  const world = await startOnFriday(t);
  const isin = 'KVUSLEADUA01';
  // Lists what has actually moved on the dollar account, so a sale shows up here only once it is
  // paid.
  const paid = () =>
    movementsOf(world.bank, cashAccountOf(world.bank, CAST.ada.id).id, 'USD').map(({ amount }) => amount);
  const { totalUnits } = await holdingOf(world, isin);
  const { order } = await sell(world, { isin, units: 20 });
  // Units have four decimals; toFixed removes the noise of subtracting floating-point numbers.
  assert.equal((await holdingOf(world, isin)).tradableUnits, Number((totalUnits - 20).toFixed(4)));
  // After the first sale totalUnits - 20 can still be sold, so this asks for exactly one unit too
  // many.
  assert.equal((await sell(world, { isin, units: totalUnits - 19 })).error.errorCode, 'ERR_MF_110');

  const realised = async () => {
    const { portfolioSummary: summary } = await world
      .as('ada')
      .read('{ portfolioSummary { realizedPnl unrealizedPnl totalPnl } }');
    // The three figures are rounded separately, so their sum may be a cent out.
    assert.ok(Math.abs(summary.totalPnl - summary.realizedPnl - summary.unrealizedPnl) < 0.011, 'the total is the sum');
    return summary.realizedPnl;
  };
  const before = await realised();
  // A day later the sale is executed but not settled: the units are gone and the profit is
  // realised, yet no money has moved.
  world.bank.clock.advance(DAY);
  assert.equal((await holdingOf(world, isin)).totalUnits, Number((totalUnits - 20).toFixed(4)));
  const { amount = '' } = world.bank.state.fundOrders.find(({ id }) => id === order.id) ?? {};
  assert.ok(!paid().includes(amount));
  assert.notEqual(await realised(), before);

  // Until then it is the customer's all the same, but buys nothing and cannot leave.
  const { investmentBalanceV2 } = await world
    .as('ada')
    .read(
      '{ investmentBalanceV2(input: { currency: USD }) { balances { buyingPower transferableOut incoming total hkdEquivalent } } }',
    );
  const [{ buyingPower, transferableOut, incoming, total, hkdEquivalent }] = investmentBalanceV2.balances;
  // The proceeds show as incoming, and what may leave equals the buying power, so they count in
  // neither of the two.
  assert.deepEqual([incoming, transferableOut], [Number(amount), buyingPower]);
  assert.ok(total >= buyingPower + incoming);
  assert.equal(hkdEquivalent, worthInHkd(world.bank, total, 'USD').toNumber());
  // Seven days after the order, which is past settlement, the same amount appears among the
  // movements.
  world.bank.clock.advance(6 * DAY);
  assert.ok(paid().includes(amount));

  // Less than one unit is sold only as the rest.
  await sell(world, { isin, units: Number((totalUnits - 20.5).toFixed(4)) });
  // The sale before this leaves totalUnits - 20 - (totalUnits - 20.5) = 0.5 units. Selling 0.4 is
  // below one unit and would leave a remainder; 0.5 is below one unit too, but is all that is
  // left.
  assert.equal((await sell(world, { isin, units: 0.4 })).error.errorCode, 'ERR_MF_110');
  assert.equal((await sell(world, { isin, units: 0.5 })).order.status, 'OPEN_ORDER');
});

test('a plan pays its own fee, half that of a single purchase', async (t) => {
  const { bank } = await startOnFriday(t);
  const accountId = cashAccountOf(bank, CAST.ada.id).id;
  const order = { isin: 'KVGLBTECHD01', currency: 'HKD', amount: new Decimal(5000), accountId };
  const single = subscribe(bank, CAST.ada.id, order);
  // On 5000 the single purchase costs 0.8%, which is 40, and the plan 0.4%, which is 20. Fees are
  // kept as strings, so they are compared as such.
  assert.deepEqual([single.fee, subscribeByPlan(bank, CAST.ada.id, { ...order, ruleId: 'plan' }).fee], ['40', '20']);

  // The fee buys no units.
  bank.clock.advance(5 * DAY);
  // The order is looked up again after the clock has moved, since units and price are known only
  // from execution on.
  const { units = 0, price = 0 } = bank.state.fundOrders.find(({ id }) => id === single.id) ?? {};
  assert.ok(Decimal.mul(units, price).minus(4960).abs().lt(0.05));
});

test('a plan is paid from the investment cash, and from no other account', async (t) => {
  const { bank } = await startOnFriday(t);
  const plan = { isin: 'KVGLBTECHD01', currency: 'HKD', amount: 500 };
  const [main] = accountsOf(bank, CAST.ada.id, 'main');
  assert.ok(main);
  // The same plan passes with the investment cash account, so the refusal below can only come from
  // the account.
  checkFundPlan(bank, CAST.ada.id, { ...plan, accountId: cashAccountOf(bank, CAST.ada.id).id });
  assert.throws(() => checkFundPlan(bank, CAST.ada.id, { ...plan, accountId: main.id }), { errorCode: 'FORBIDDEN' });
});

test('neither units nor a sale on its way let the investment account close', async (t) => {
  const { bank } = await startOnFriday(t);
  const { id } = CAST.frankie;
  const account = cashAccountOf(bank, id);
  const { isin } = findFund('KVHKDMMFHA01');
  // Asks through the bank's list of domains, the way that other parts reach investmentsOf, rather
  // than calling the fund functions directly.
  const found = () => bank.domains.find(({ name }) => name === 'funds')?.investmentsOf?.(bank, id);
  assert.deepEqual(found(), { isInvested: false, hasOpenOrders: false });

  // The cash has to arrive before the purchase, which would otherwise be refused for want of
  // money.
  fundFromOtherBank(bank, account, 'HKD', '500');
  saveAnswers(bank, id, [{ question: 'MF_KNOWLEDGE_AND_EXPERIENCE', answer: 'EXPERIENCE', version: 1 }]);
  subscribe(bank, id, { isin, currency: 'HKD', amount: new Decimal(500), accountId: account.id });
  assert.deepEqual(found(), { isInvested: false, hasOpenOrders: true });
  // Five days take the purchase through execution and settlement. An order that was merely
  // executed would still count as open.
  bank.clock.advance(5 * DAY);
  assert.deepEqual(found(), { isInvested: true, hasOpenOrders: false });

  const units = findFundHolding(bank, id, isin)?.units ?? new Decimal(0);
  redeem(bank, id, { isin, units });
  // One day executes the sale of all units without settling it: nothing is held, but money is
  // still to come.
  bank.clock.advance(DAY);
  assert.deepEqual(found(), { isInvested: false, hasOpenOrders: true });
});

// On Sunday the 20th the December payment has moved to Monday the 21st, so the last one is still
// that of November.
test('dividends are paid on dealing days', () => {
  // The 20th of December 2026 is a Sunday.
  assert.deepEqual(['2026-12-20', '2026-12-21', '2027-01-20'].map(lastPaymentDay), [
    '2026-11-20',
    '2026-12-21',
    '2027-01-20',
  ]);
});

test('a unit is worth as much less after a dividend as it paid, beside the class that keeps its earnings', async (t) => {
  const { bank } = await startTestBank(t);
  for (const fund of FUNDS.filter((one) => paysDividends(one) && !one.isNew)) {
    // The partner is a class of the same fund in the same currency that pays nothing. Market moves
    // affect both alike and cancel out in the ratio of their values, which leaves the effect of
    // the dividend.
    const keeping = fundsOf(fund.group).find((one) => one.currency === fund.currency && !paysDividends(one));
    if (!keeping) continue;
    const { unit, date } = lastDividendOf(bank, fund) ?? assert.fail(fund.isin);
    const ratioOn = (day: string) => navOn(fund, day).div(navOn(keeping, day));
    // If the ratio goes from 1 to 0.995, the fall is 1 / 0.995 - 1, about 0.00503. A dividend of
    // 0.05 on a unit value of 10 is 0.005, and the two agree to within 1%, where 20% is allowed.
    const fall = ratioOn(lastDealingDayBefore(date)).div(ratioOn(date)).minus(1);
    const paid = unit.div(navOn(fund, date));
    assert.ok(fall.div(paid).minus(1).abs().lt(0.2), `${fund.isin}: ${fall} for ${paid}`);
  }
});

test('each class that pays out every month does so once, and its holder is told and sees it in the position', async (t) => {
  const world = await startOnFriday(t);
  const { bank, as } = world;
  const ofCarmen = { isin: 'KVASIHYBHD01', tmAccountId: cashAccountOf(bank, CAST.carmen.id).id };
  // Carmen buys into a fund that Ada holds as well, so the run has more than one holder to pay for
  // the same class.
  assert.ok((await buy(world, 'carmen', ofCarmen)).order);
  const received = async () =>
    (await as('ada').read('{ mutualFundHolding(isin: "KVASIHYBHD01") { totalDividends } }')).mutualFundHolding
      .totalDividends;
  const before = await received();
  // Takes the clock to 23 April, past the payment day on the 20th.
  bank.clock.advance(14 * DAY);
  // Timestamps are compared as text, which works because they begin with the year, month and day.
  // This leaves out dividends from before the test began.
  const paid = bank.state.activities.filter(
    (activity) =>
      activity.__typename === 'ActivityMutualFundDividend' &&
      activity.customerId === CAST.ada.id &&
      activity.timestamp > '2027-04-09',
  );
  // The list is compared whole, so a class that paid twice would appear twice and fail the test.
  assert.deepEqual(paid.map((activity) => 'isin' in activity && activity.isin).sort(), [
    'KVASIHYBHD01',
    'KVBALINCHD01',
    'KVGLBBNDHD01',
    'KVHKDIVIHD01',
  ]);
  const told = bank.state.notifications.map(({ data }) => data.activityId);
  for (const { id } of paid) assert.equal(told.filter((activityId) => activityId === id).length, 1);

  const ofFund = paid.find((activity) => 'isin' in activity && activity.isin === 'KVASIHYBHD01');
  // The total grows by exactly the amount booked, as both come from the same activity.
  assert.equal(new Decimal(await received()).minus(before).toFixed(), ofFund?.amount);
});

test('a fund in dollars has its place by its worth in Hong Kong dollars', async (t) => {
  const { as } = await startOnFriday(t);
  const { mutualFundHoldingList } = await as('carmen').read(
    '{ mutualFundHoldingList(input: { page: 0 }) { fundHoldings { currency fundValue fundValueHkd } } }',
  );
  const [first, second] = mutualFundHoldingList.fundHoldings;
  assert.equal(first.currency, 'USD');
  // The dollar fund has the smaller figure in its own currency but the greater worth in Hong Kong
  // dollars, so sorting by fundValue would put the two the other way round.
  assert.ok(first.fundValue < second.fundValue && first.fundValueHkd > second.fundValueHkd);
});

test('the bank checks an order again, whatever the app lets through', async (t) => {
  const world = await startOnFriday(t);
  const account = (name: CastName) => cashAccountOf(world.bank, CAST[name].id).id;
  // All these purchases are refused, so none holds cash that a later case would miss. Ben changes
  // nothing and fails because the default account is Ada's. A million and a cent gives the code
  // for the amount rather than for missing cash, so the fund's limits are checked before the
  // balance.
  const cases = [
    ['ada', { amount: 99.99 }, 'ERR_MF_108'],
    ['ada', { amount: 20000.01 }, 'ERR_MF_109'],
    // The most that the fund takes, which she doesn't have, and a cent more.
    ['ada', { amount: 1_000_000 }, 'ERR_MF_109'],
    ['ada', { amount: 1_000_000.01 }, 'ERR_MF_108'],
    ['ada', { currency: 'USD' }, 'ERR_MF_108'],
    ['ada', { isin: 'KVCLNENGUA01', currency: 'USD' }, 'ERR_MF_103'],
    ['ada', { isin: 'KVRET045HA01' }, 'ERR_MF_105'],
    ['ada', { tmAccountId: account('carmen') }, 'FORBIDDEN'],
    ['ben', {}, 'FORBIDDEN'],
    ['ada', { amount: 5555 }, 'ERR_MF_111'],
  ] as const;
  for (const [name, input, code] of cases) {
    assert.equal((await buy(world, name, input)).error?.errorCode, code, JSON.stringify(input));
  }
  // The smallest amount accepted, one cent above the first case.
  assert.equal((await buy(world, 'ada', { amount: 100 })).error, undefined);

  await world.practice.scenario('ada', 'fund-ineligible');
  assert.equal((await buy(world, 'ada')).error.errorCode, 'ERR_MF_106');
  await world.practice.scenario('ada', 'cautious');
  assert.equal((await buy(world, 'ada')).error.errorCode, 'ERR_IAMS_147');
  // A cautious profile stops purchases but not sales: a customer can still get out of a fund.
  assert.equal((await sell(world, { isin: 'KVGLBTECHA01', units: 1 })).error, undefined);
  await world.practice.scenario('carmen', 'funds-closed');
  // Carmen uses her own account here, so that the refusal comes from the closed trading and not
  // from a foreign account.
  const carmens = { tmAccountId: account('carmen') };
  assert.equal((await buy(world, 'carmen', carmens)).error.errorCode, 'ERR_MF_101');
});

// The first entry is only a label for the test's name; it is never run as a scenario, because only
// the rejected cases apply one.
for (const [change, outcome, told] of [
  ['nothing has changed', 'EXECUTED', /^You bought/],
  ['fund-ineligible', 'REJECTED', /didn’t buy.*no longer suits your investment profile/],
  ['cautious', 'REJECTED', /didn’t buy.*no longer suits your investment profile/],
] as const) {
  test(`an open purchase is asked about again at the cut-off (${change}): ${outcome}`, async (t) => {
    const world = await startOnFriday(t);
    const before = await hkdOf(world);
    const { activityId } = (await buy(world, 'ada')).order;
    if (outcome === 'REJECTED') await world.practice.scenario('ada', change);
    // The change of profile alone doesn't touch the order, which stays open until the cut-off.
    assert.equal(world.bank.state.fundOrders.at(-1)?.status, 'OPEN_ORDER');
    world.bank.clock.advance(12 * HOUR);
    assert.equal(world.bank.state.fundOrders.at(-1)?.status, outcome);
    // An executed purchase has used its cash, while a rejected one must give all of it back.
    assert.equal((await hkdOf(world)) < before, outcome === 'EXECUTED');
    // Searches from the end, as an order may have several notifications and the outcome is in the
    // latest.
    const news = world.bank.state.notifications.findLast(({ data }) => data.activityId === activityId);
    assert.match(news?.body.en ?? '', told);
  });
}

test('a fund is found by its whole ISIN, and by a part of its name in either language', async (t) => {
  const { bank } = await startTestBank(t);
  const found = (text: string) =>
    searchFunds(bank, { orderBy: 'RETURN_DESC', returnPeriod: 'ONE_YEAR', text }).map(({ id }) => id);
  // The ISIN is in small letters and ends in a space, so case and surrounding blanks must not
  // matter. Each text has to find this one group and no other.
  assert.deepEqual(['kvglbtechd01 ', 'global tech', '環球科技'].map(found), [['GLBTEC'], ['GLBTEC'], ['GLBTEC']]);
});

test('a chart of a year ends at the return that the lists give for a year', async (t) => {
  const { bank } = await startOnFriday(t);
  const fund = findFund('KVGLBMLTHA01');
  // A Friday, a Saturday and a Sunday: on the last two the latest unit value is older than the day
  // itself.
  for (const day of ['2027-04-09', '2027-05-01', '2028-01-02']) {
    // Moves the date without running the timers in between, so the bank does none of the work that
    // would have fallen due.
    t.mock.timers.setTime(new Date(`${day}T10:00:00+08:00`).getTime());
    const history = navHistoryOf(bank, fund, addMonths(day, -12));
    // The last value over the first, less one, in per cent: from 10 to 10.8 gives 8.
    const change = new Decimal(history.at(-1)?.nav ?? 0)
      .div(history[0]?.nav ?? 1)
      .sub(1)
      .mul(100);
    // A missing return makes the whole expression undefined, which fails the assertion instead of
    // passing unnoticed.
    assert.ok(returnOver(bank, fund, 'ONE_YEAR')?.sub(change).abs().lt(0.02), `${day}: ${change}`);
  }
});

test('the return of a year that ended on a Sunday is that of its last unit value', async (t) => {
  beginAt(t);
  const { bank } = await startTestBank(t);
  // A class without dividends carries all its growth in the unit value, so two values are enough
  // to work out its return.
  const fund = FUNDS.find((each) => !paysDividends(each) && !each.isNew) ?? assert.fail();
  // 31 December 2023 was a Sunday and 31 December 2022 a Saturday, so both ends of the year fall
  // back to the Friday before.
  const change = navOn(fund, '2023-12-29').div(navOn(fund, '2022-12-30')).minus(1).times(100);
  assert.ok(
    change
      .minus(yearlyReturnsOf(bank, fund)['2023'] ?? 0)
      .abs()
      .lt(0.02),
  );
});
