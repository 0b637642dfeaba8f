/*
 * Plays the life of share offerings through on a bank of its own for each test: applying,
 * changing, allotment, refund, listing and further offers. Requests go in as GraphQL under a
 * customer's name, while results are read partly from the answers and partly straight from the
 * bank's state. Time moves only when a test advances the clock, so the order of requests and
 * advances is what each test is about. Amounts follow from the offerings' rows, lot sizes and a
 * flat fee of 20, mostly for 09318.HK (400 shares a lot) and 09327.HK (1,111 HKD a lot).
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Decimal } from 'decimal.js';
import { findActivity } from '../../activities/activities.ts';
import { balanceOf, placeHold } from '../../activities/ledger.ts';
import { spendingByCategory } from '../../activities/summaries.ts';
import { CAST } from '../../customer/cast.ts';
import { addMonths, DAY, MINUTE, SECOND } from '../../frame/time.ts';
import { cashAccountOf } from '../../investments/cash/cashAccount.ts';
import { historicalPrices, priceRecordsOf } from '../../investments/charts/priceHistory.ts';
import { findInstrument } from '../../investments/instruments/catalogue.ts';
import { setPrice } from '../../investments/instruments/prices.ts';
import { quoteOf } from '../../investments/instruments/quotes.ts';
import { instrumentHoldingsOf } from '../../investments/portfolio/holdingValues.ts';
import { startTestBank, type TestBank } from '../../testing/startTestBank.ts';
import { availableOf, holdingOf } from '../holdings/holdings.ts';
import { nextTradingDay } from '../market/calendar.ts';
import { isYetToBeListed, morningOf } from './offerings.ts';

const LIST = `query ($statuses: [InvestmentIpoStatus!]!) {
  investmentIpos(input: { statuses: $statuses }) {
    items {
      status isProcessing ipo { id ric finalPrice listingDate narrativeEn }
      application { numberOfLotsApplied numberOfSharesAllotted allottedAmount refundAmount }
    }
  }
}`;
const APPLY = `mutation ($ipoId: ID!, $shares: Int!) {
  createInvestmentIpoApplication(input: { ipoId: $ipoId, numberOfSharesApplied: $shares }) { ipoId outcome }
}`;
const SELL = `mutation {
  createInvestmentOrderV2(input: {
    ric: "09318.HK", ticker: "9318", exchangeCountryCode: HK, orderDirection: SELL, orderType: MARKET
    sharesQuantity: 400, isOddLotOrder: false
  }) { id }
}`;
/**
 * Takes the new total and not the difference: 10,000 after 8,000 means 2,000 more shares.
 */
const CHANGE = `mutation ($ipoId: ID!, $shares: Int!) {
  modifyInvestmentIpoApplicationMock(ipoId: $ipoId, input: { offerShares: $shares }) { numberOfSharesApplied }
}`;
/**
 * These are the five values that an item's status can take. The first test compares them sorted,
 * so their order here has no meaning.
 */
const ALL = ['AVAILABLE', 'APPLIED', 'CLOSED_PROCESSING', 'POST_ALLOTMENT', 'LISTED'];

/**
 * Money on hold is already taken off: an application or a placeHold lowers this number at once,
 * before anything is paid out.
 */
const cashOf = ({ bank }: TestBank, name: keyof typeof CAST) =>
  balanceOf(bank, cashAccountOf(bank, CAST[name].id).id, 'HKD').toNumber();

/**
 * Reads through the API as that customer, so an offering that has closed without their taking part
 * is missing from the result.
 */
async function itemsOf(bank: TestBank, name: keyof typeof CAST, statuses = ALL) {
  const { investmentIpos } = await bank.as(name).read(LIST, { statuses });
  return investmentIpos.items;
}

test('Ada has an offering in each status, seven of them to apply for', async (t) => {
  const bank = await startTestBank(t);
  const statuses = (await itemsOf(bank, 'ada')).map(({ status }: { status: string }) => status);
  // Eight offerings close within one to eight trading days, and Ada has applied to one of them,
  // 09390. Those that close in 13, 18 and 24 trading days don't count yet, because applications
  // start about 16 calendar days before the deadline.
  assert.equal(statuses.filter((status: string) => status === 'AVAILABLE').length, 7);
  assert.deepEqual([...new Set(statuses)].sort(), [...ALL].sort());
});

test('an application holds its money, is allotted, refunds the rest, and becomes a holding on the day of the listing', async (t) => {
  const bank = await startTestBank(t);
  const ipoId = '2026HKEX000000000500';
  const before = cashOf(bank, 'carmen');
  // Four lots of 400 shares. Half of the lots are allotted for this offering, which gives 2 lots
  // or 800 shares.
  const shares = 4 * 400;

  await bank.as('carmen').read(APPLY, { ipoId, shares });
  // The hold is at the highest price plus the fee: 1,600 × 10.5 = 16,800, and 20 makes 16,820.
  assert.equal(cashOf(bank, 'carmen'), before - shares * 10.5 - 20);
  // One application stands already, so a second for the same offering is refused, even for a
  // single lot.
  assert.equal(await bank.as('carmen').errorCode(APPLY, { ipoId, shares: 400 }), 'ERR_INVEST_IPO_002');
  const find = async () =>
    (await itemsOf(bank, 'carmen')).find((item: { ipo: { id: string } }) => item.ipo.id === ipoId);
  // Until the application is shown, the item goes by the lots from before it. There were none, and
  // so the offering still reads as available.
  assert.equal((await find()).status, 'AVAILABLE');
  // It isn't shown yet, but nobody reads that they haven't applied.
  const [applied] = await itemsOf(bank, 'carmen', ['APPLIED']);
  assert.deepEqual([applied?.ipo.id, applied?.isProcessing], [ipoId, true]);
  // Six seconds take the clock past the moment from which the application is shown.
  bank.bank.clock.advance(6 * SECOND);
  assert.equal((await find()).status, 'APPLIED');

  const { allotmentDate = '' } = bank.bank.state.ipoOfferings.find(({ id }) => id === ipoId) ?? {};
  // Stops exactly at nine on the day of allotment. The listing is three trading days later, so the
  // next checks see shares that are allotted but not yet traded.
  bank.bank.clock.advance(Date.parse(morningOf(allotmentDate)) - bank.bank.clock.now().getTime());
  // The 800 shares count at the final price of 9.96, which is 7,968, but none of them is available
  // to sell.
  assert.partialDeepStrictEqual(
    instrumentHoldingsOf(bank.bank, CAST.carmen.id).find(({ ric }) => ric === '09318.HK'),
    { isUnlisted: true, available: new Decimal(0), value: new Decimal(7968) },
  );
  assert.ok(isYetToBeListed(bank.bank, '09318.HK'));
  // She holds 800 shares and sells only 400, so the refusal comes from the missing listing and not
  // from the quantity.
  assert.equal(await bank.as('carmen').errorCode(SELL), 'ERR_INVEST_OMS_114');
  // Thirty days go well past the listing, so the work due on that morning has run by the next
  // line.
  bank.bank.clock.advance(30 * DAY);
  assert.ok(!isYetToBeListed(bank.bank, '09318.HK'));
  const arrived = bank.bank.state.notifications.findLast(({ data }) => data.ipoId === ipoId);
  assert.match(arrived?.body.en ?? '', /^Your 800 shares are in your investment account/);
  const { status, application } = await find();
  assert.equal(status, 'LISTED');
  // The refund is what was applied for less what was allotted: 16,800 − 7,968 = 8,832. The fee of
  // 20 is in neither number.
  assert.deepEqual(application, {
    numberOfLotsApplied: 4,
    numberOfSharesAllotted: 800,
    allottedAmount: 7968,
    refundAmount: 16_800 - 7968,
  });
  const holding = holdingOf(bank.bank, CAST.carmen.id, '09318.HK');
  assert.deepEqual([holding?.available.toNumber(), holding?.cost.toNumber()], [800, 7968]);
  // Only some kinds of activity have an ipoId, hence the test with "in" before the customer is
  // compared.
  const moved = bank.bank.state.activities.filter(
    (activity) => 'ipoId' in activity && activity.customerId === CAST.carmen.id,
  );
  assert.deepEqual(
    moved.map(({ movement, amount, status }) => `${movement} ${amount} ${status}`),
    ['DEBIT 16820 COMPLETED', 'CREDIT 8832 COMPLETED'],
  );
  const period = { from: '2000-01-01', to: bank.bank.clock.today() };
  // The refund is set against the payment: 16,820 − 8,832 = 7,988, which is the 7,968 for the
  // shares and the fee of 20.
  assert.equal(spendingByCategory(moved, period)[0]?.totalAmount.toNumber(), 7988);
});

test('a prospectus that an offering names can be read', async (t) => {
  const bank = await startTestBank(t);
  // An offering without a prospectus gives null, which becomes an empty list and so drops out of
  // the flatMap.
  const addresses = (await itemsOf(bank, 'ada')).flatMap(
    ({ ipo }: { ipo: { narrativeEn: string | null } }) => ipo.narrativeEn ?? [],
  );
  // The address names the content host. Only its path is kept and asked of the test's own server.
  // A PDF begins with the five characters checked below.
  const answer = await fetch(new URL(new URL(addresses[0]).pathname, bank.url));
  assert.equal((await answer.text()).slice(0, 5), '%PDF-');
});

test('new shares have no prices from before their listing', async (t) => {
  const { bank } = await startTestBank(t);
  const instrument = findInstrument('09318.HK') ?? assert.fail();
  // Reads closes, all-time record and 52-week range afresh at each call, so the same question can
  // be asked before and after the listing.
  const known = () => {
    const dateFrom = addMonths(bank.clock.today(), -12);
    const { highPrice52Weeks, lowPrice52Weeks } = quoteOf(bank, instrument);
    return {
      closes: historicalPrices(bank, instrument, { dateFrom, interval: 'DAILY' }).length,
      record: priceRecordsOf(bank, instrument).highPrices.recordAllTime?.toNumber(),
      range: [highPrice52Weeks, lowPrice52Weeks].map((price) => price?.toNumber()),
    };
  };
  assert.deepEqual(known(), { closes: 0, record: undefined, range: [undefined, undefined] });
  // The first offering found for the ric is the one that lists it.
  const { listingDate = '' } = bank.state.ipoOfferings.find(({ ric }) => ric === instrument.ric) ?? {};
  const secondDay = nextTradingDay('HK', listingDate);
  // Five in the afternoon in Hong Kong is after the close, so the second day counts too: two
  // closes, both still at 9.96, the price of the issue.
  bank.clock.advance(Date.parse(`${secondDay}T17:00:00+08:00`) - bank.clock.now().getTime());
  assert.deepEqual(known(), { closes: 2, record: 9.96, range: [9.96, 9.96] });
});

test('a change needs only the extra money, and a refused one leaves the application as it was', async (t) => {
  const bank = await startTestBank(t);
  const ipoId = 'ipo-09327';
  await bank.as('carmen').read(APPLY, { ipoId, shares: 8000 });
  const from = cashAccountOf(bank.bank, CAST.carmen.id).id;
  // Leaves exactly 2,222 free, the price of two more lots at 1,111. Going from 8,000 to 10,000
  // shares costs just that, with no second fee.
  placeHold(bank.bank, { from, unit: 'HKD', amount: cashOf(bank, 'carmen') - 2222 });

  // Seven more lots would need 7,777. The refusal must not touch the hold that stands, so the cash
  // is still 2,222 afterwards.
  assert.equal(await bank.as('carmen').errorCode(CHANGE, { ipoId, shares: 15_000 }), 'ERR_INVEST_IPO_003');
  assert.equal(cashOf(bank, 'carmen'), 2222);
  await bank.as('carmen').read(CHANGE, { ipoId, shares: 10_000 });
  assert.equal(cashOf(bank, 'carmen'), 0);

  // Whom no product suits any more can only make an application smaller.
  await bank.practice.scenario('carmen', 'cautious');
  // There is no free cash for this either, but the answer is about suitability, so that is checked
  // before the money.
  assert.equal(await bank.as('carmen').errorCode(CHANGE, { ipoId, shares: 15_000 }), 'ERR_IAMS_147');
  // Going back from 10 lots to 8 is allowed and frees the 2,222 again.
  await bank.as('carmen').read(CHANGE, { ipoId, shares: 8000 });
  assert.equal(cashOf(bank, 'carmen'), 2222);
});

test('a change from an older window replaces no number that the customer has not seen', async (t) => {
  const bank = await startTestBank(t);
  const ipoId = 'ipo-09327';
  // Sends the number that the customer had in front of her along with the new one. Undefined means
  // that the change went through.
  const changeFrom = (reviewed: number, shares: number) =>
    bank.as('carmen').errorCode(
      `mutation ($ipoId: ID!, $input: ModifyInvestmentIpoApplicationInput!) {
        modifyInvestmentIpoApplicationMock(ipoId: $ipoId, input: $input) { ipoId }
      }`,
      { ipoId, input: { offerShares: shares, reviewedShares: reviewed } },
    );
  await bank.as('carmen').read(APPLY, { ipoId, shares: 8000 });
  bank.bank.clock.advance(MINUTE);
  assert.equal(await changeFrom(8000, 10_000), undefined);
  // The registrar still shows the earlier number.
  assert.equal(await changeFrom(8000, 15_000), undefined);
  bank.bank.clock.advance(MINUTE);
  // By now 15,000 is shown, so a window that still says 8,000 is out of date and its change is
  // refused.
  assert.equal(await changeFrom(8000, 10_000), 'ERR_INVEST_IPO_006');
});

test('a listed company offers further shares at the price of the market', async (t) => {
  const bank = await startTestBank(t);
  const ric = '09283.HK';
  // Both offers share the ric, and the first one stays in the list, so isFurther has to tell them
  // apart.
  const furtherOffer = () => bank.bank.state.ipoOfferings.find((one) => one.ric === ric && one.isFurther);
  setPrice(bank.bank, ric, 8);
  // The further offer is added when the company's rest is over. Sixty days bound the loop if none
  // appears.
  for (let days = 0; days < 60 && !furtherOffer(); days++) bank.bank.clock.advance(DAY);
  const offering = furtherOffer();
  assert.ok(offering);
  // The range is 92% and 108% of the price at that moment: 8 × 0.92 = 7.36 and 8 × 1.08 = 8.64.
  assert.deepEqual([offering.minOfferPrice, offering.maxOfferPrice], ['7.36', '8.64']);

  const advanceTo = (time: string) =>
    bank.bank.clock.advance(Math.max(0, Date.parse(time) - bank.bank.clock.now().getTime()));
  // Around a weekend it is known some days before it opens.
  advanceTo(offering.applicationStartDatetime);
  const shares = offering.boardLotSize * 2;
  await bank.as('carmen').read(APPLY, { ipoId: offering.id, shares });
  // Within the range of 7.36 to 8.64, so the final price is the market's 8.2 itself and isn't
  // clamped.
  setPrice(bank.bank, ric, 8.2);
  advanceTo(morningOf(offering.allotmentDate));
  const item = (await itemsOf(bank, 'carmen')).find(({ ipo }: { ipo: { id: string } }) => ipo.id === offering.id);
  assert.deepEqual([item.ipo.finalPrice, item.ipo.listingDate], [8.2, offering.allotmentDate]);
  const holding = holdingOf(bank.bank, CAST.carmen.id, ric);
  assert.equal(holding?.cost.div(holding.quantity).toNumber(), 8.2);
  // Shares of a further offer can be sold on the day of allotment, whereas those of a first offer
  // wait for the listing.
  assert.equal(availableOf(bank.bank, CAST.carmen.id, ric).toNumber(), holding?.quantity.toNumber());
  const told = bank.bank.state.notifications.findLast(({ customerId, data }) => {
    return customerId === CAST.carmen.id && data.ipoId === offering.id;
  });
  assert.match(told?.body.en ?? '', /sell them from today/);
});

test('lots, deadline and permission are checked again, and an id is carried out once', async (t) => {
  const bank = await startTestBank(t);
  const apply = (name: keyof typeof CAST, ipoId: string, shares: number) =>
    bank.as(name).errorCode(APPLY, { ipoId, shares });
  // In order: 1,500 shares are no whole number of lots of 1,000, the deadline of 09283 has passed,
  // and Ben may not apply at all.
  assert.equal(await apply('ada', 'ipo-09327', 1500), 'ERR_INVEST_IPO_005');
  assert.equal(await apply('ada', 'ipo-09283', 500), 'ERR_INVEST_IPO_001');
  assert.equal(await apply('ben', 'ipo-09327', 1000), 'ERR_IAMS_140');

  const before = cashOf(bank, 'carmen');
  // The same request id goes in twice. The cash shows that it was charged once: 8,888 and the fee
  // of 20.
  for (const _ of [1, 2]) await bank.as('carmen').send(APPLY, { ipoId: 'ipo-09327', shares: 8000 }, 'one-request');
  assert.equal(cashOf(bank, 'carmen'), before - 8888 - 20);
});

test('an application that is rejected later gives its money back and can be made again', async (t) => {
  const bank = await startTestBank(t);
  const before = cashOf(bank, 'carmen');
  await bank.as('carmen').read(APPLY, { ipoId: 'ipo-09327', shares: 1000 });
  assert.equal(cashOf(bank, 'carmen'), before - 1131);
  bank.bank.clock.advance(5 * SECOND);
  // The fee comes back as well: the whole 1,131, one lot at 1,111 and 20.
  assert.equal(cashOf(bank, 'carmen'), before);
  // With an application still standing this would be refused, so it also shows that the rejected
  // one no longer counts.
  await bank.as('carmen').read(APPLY, { ipoId: 'ipo-09327', shares: 8000 });
});

test('an application is given up at the deadline when new shares no longer suit the customer', async (t) => {
  const bank = await startTestBank(t);
  const before = cashOf(bank, 'carmen');
  await bank.as('carmen').read(APPLY, { ipoId: 'ipo-09327', shares: 8000 });
  await bank.practice.scenario('carmen', 'cautious');
  // A change of answers alone gives nothing back: 8,888 and the fee stay on hold until the
  // deadline.
  assert.equal(cashOf(bank, 'carmen'), before - 8908, 'she can still change her answers');
  const { deadlineDatetime = '' } = bank.bank.state.ipoOfferings.find(({ id }) => id === 'ipo-09327') ?? {};
  bank.bank.clock.advance(Date.parse(deadlineDatetime) - bank.bank.clock.now().getTime());
  // At least the earlier cash, so other money that comes in before the deadline does no harm.
  assert.ok(cashOf(bank, 'carmen') >= before);
  const { data, body } = bank.bank.state.notifications.at(-1) ?? assert.fail();
  assert.match(body.en, /Your money is back.*no longer suits/);
  // The offering has nothing more to say to her.
  assert.equal(findActivity(bank.bank, data.activityId)?.status, 'REJECTED');
});

test('there are always new shares to apply for', async (t) => {
  const bank = await startTestBank(t);
  // Looks once every 14 days over 20 weeks, long after the first offerings have closed, so the
  // later finds depend on companies that return.
  for (let fortnight = 0; fortnight < 10; fortnight++) {
    bank.bank.clock.advance(14 * DAY);
    const [item] = await itemsOf(bank, 'carmen', ['AVAILABLE']);
    assert.ok(item, `Nothing is offered after ${fortnight + 1} fortnights.`);
  }
});
