/*
 * Checks the catalogue, the price grid, and above all that prices, quotes and charts agree with
 * one another. Most tests set the bank's clock to a chosen moment and compare figures that are
 * obtained in different ways, such as a day's range and the points of its chart. Times are in UTC,
 * so Hong Kong's session from 09:30 to 16:00 reads 01:30 to 08:00.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Decimal } from 'decimal.js';
import { startTestBank } from '../../testing/startTestBank.ts';
import { historicalPrices, intradayPrices, priceRecordsOf } from '../charts/priceHistory.ts';
import { findInstrument, instrumentsOf } from './catalogue.ts';
import { isOnGrid, stepAbove, stepBelow, toGrid } from './priceGrid.ts';
import { historyOf, priceOf, setPrice } from './prices.ts';
import { quoteOf } from './quotes.ts';

/**
 * `assert.fail` never returns, so the result is an `Instrument` without undefined.
 */
const instrument = (ric: string) => findInstrument(ric) ?? assert.fail(`${ric} is missing.`);

test('finds Hong Kong codes with and without their zeros', () => {
  // Strict equality on objects: both spellings have to reach the very same entry.
  assert.equal(instrument('700.HK'), instrument('00700.hk'));
  assert.equal(instrument('00700.HK').ticker, '700');
});

test('keeps prices on the grid on both sides of every boundary', () => {
  const share = instrument('00005.HK');
  // The step changes at each of these prices. At 10 it is 0.01 downwards and 0.02 upwards, so one
  // step size for both directions would fail.
  for (const [price, below, above] of [
    ['0.25', '0.249', '0.255'],
    ['10', '9.99', '10.02'],
    ['100', '99.95', '100.1'],
  ] as const) {
    assert.equal(stepBelow(share, new Decimal(price)).toFixed(), below);
    assert.equal(stepAbove(share, new Decimal(price)).toFixed(), above);
  }
  assert.equal(toGrid(share, new Decimal('20.07')).toFixed(), '20.05');
  // Below one dollar a US price moves by 0.0001.
  assert.equal(stepBelow(instrument('GENR.O'), new Decimal(1)).toFixed(), '0.9999');
});

test('opens every instrument at a price that it can trade at', () => {
  for (const market of ['HK', 'US', 'DA'] as const) {
    // Collects the offenders, so that a failure names their codes. New listings are not among
    // them, since `instrumentsOf` leaves them out.
    const off = instrumentsOf(market).filter((one) => !isOnGrid(one, new Decimal(one.openingPrice)));
    assert.deepEqual(
      off.map(({ ric }) => ric),
      [],
    );
  }
});

test('a price that was set holds from then on, and the past stays as it was', async (t) => {
  const { bank } = await startTestBank(t);
  const from = new Date(bank.clock.now().getTime() - 5 * 86_400_000).toISOString();
  // Equal ends ask for a single point. It is a function because the same moment is read before and
  // after the price is set.
  const pastOf = () => historyOf(bank, '00700.HK', { from, to: from, interval: 1 })[0]?.price.toFixed();

  const past = pastOf();
  assert.equal(priceOf(bank, '00700.HK').toFixed(), '385.2');
  // Set under the short code and read under the full one, so both have to lead to the same price.
  setPrice(bank, '700.HK', 300);
  assert.equal(priceOf(bank, '00700.HK').toFixed(), '300');
  assert.equal(pastOf(), past);
});

test('a day opens at its first price, and its range holds the whole chart', async (t) => {
  const { bank } = await startTestBank(t, { hasMovingRates: true });
  // One moment within Hong Kong's session, one after its close, and a Saturday, when New York's
  // latest session is Friday's.
  for (const [ric, now, datetimeFrom, datetimeTo] of [
    ['00700.HK', '2026-03-10T03:07:00.000Z', '2026-03-10T01:30:00.000Z', '2026-03-10T08:00:00.000Z'],
    ['00700.HK', '2026-03-10T12:00:00.000Z', '2026-03-10T01:30:00.000Z', '2026-03-10T08:00:00.000Z'],
    ['FRNT.O', '2026-03-14T09:00:00.000Z', '2026-03-13T13:30:00.000Z', '2026-03-13T20:00:00.000Z'],
  ] as const) {
    bank.clock.at(now, () => {
      const { openPrice, todayHighPrice, todayLowPrice } = quoteOf(bank, instrument(ric));
      assert.ok(openPrice && todayHighPrice && todayLowPrice);
      const chart = intradayPrices(bank, instrument(ric), { interval: 'FIVE_MINUTES', datetimeFrom, datetimeTo });
      assert.equal(openPrice.toFixed(), chart[0]?.price.toFixed(), now);
      const isInRange = ({ price }: { price: Decimal }) => price.lte(todayHighPrice) && price.gte(todayLowPrice);
      // The minimum length keeps `every` from passing on an empty chart. The shortest one, from
      // 09:30 to 11:07 in Hong Kong, spans 19 full intervals.
      assert.ok(chart.length > 15 && chart.every(isInRange), now);
    });
  }
});

test('before the opening, the change and the records belong to the session that the chart still shows', async (t) => {
  const { bank } = await startTestBank(t, { hasMovingRates: true });
  const share = instrument('00700.HK');
  // This is 07:23 on 11 March in Hong Kong, before the opening. The session still shown is that of
  // 10 March, so its change counts from the close of 9 March.
  bank.clock.at('2026-03-10T23:23:00.000Z', () => {
    const dayBefore = '2026-03-09T08:00:00.000Z';
    assert.equal(quoteOf(bank, share).closePrice?.toFixed(), priceOf(bank, share.ric, dayBefore).toFixed());
    // The sessions of 4, 5, 6 and 9 March, which together with 10 March make up the five days of
    // the record.
    const week = {
      interval: 'FIFTEEN_MINUTES',
      datetimeFrom: '2026-03-04T01:30:00.000Z',
      datetimeTo: dayBefore,
    } as const;
    const prices = intradayPrices(bank, share, week).map(({ price }) => price);
    const { highPrices, lowPrices } = priceRecordsOf(bank, share);
    assert.ok(highPrices.record5Day?.gte(Decimal.max(...prices)) && lowPrices.record5Day?.lte(Decimal.min(...prices)));
  });
});

test('outside a session the price is that of the day’s line, and a chart has each of the market’s days once', async (t) => {
  const { bank } = await startTestBank(t, { hasMovingRates: true });
  // In Hong Kong it is already the morning of 1 January in the first and last rows. The stock's
  // latest day is still 31 December, but the virtual asset already has the new date. The middle
  // row is Friday evening in New York.
  for (const [ric, now, from, day] of [
    ['00241.HK', '2026-12-31T23:53:00.000Z', '2026-12-31T01:30:00.000Z', '2026-12-31'],
    ['BRMB.O', '2026-12-19T03:00:00.000Z', '2026-12-18T14:30:00.000Z', '2026-12-18'],
    ['BTCUSD.DA', '2026-12-31T23:53:00.000Z', undefined, '2027-01-01'],
  ] as const) {
    bank.clock.at(now, () => {
      const price = priceOf(bank, ric).toFixed();
      const year = historicalPrices(bank, instrument(ric), { interval: 'DAILY', dateFrom: '2026-06-01' });
      const days = year.map(({ time }) => time.slice(0, 10));
      // Checks three things at once: the last day, that no day comes twice, and that the last
      // point equals the current price.
      assert.deepEqual([days.at(-1), new Set(days).size, year.at(-1)?.price.toFixed()], [day, days.length, price]);
      if (!from) return;
      const line = { interval: 'FIVE_MINUTES', datetimeFrom: from, datetimeTo: now } as const;
      assert.equal(intradayPrices(bank, instrument(ric), line).at(-1)?.price.toFixed(), price);
    });
  }
});

test('no chart of a week or a year exceeds the range of the year, also over summer time', async (t) => {
  const { bank } = await startTestBank(t, { hasMovingRates: true });
  const [datetimeFrom, datetimeTo] = ['2026-12-24T01:30:00.000Z', '2026-12-31T05:00:00.000Z'];
  bank.clock.at(datetimeTo, () => {
    for (const share of [...instrumentsOf('HK', 'stock').slice(0, 5), instrument('ORRL.O'), instrument('SLTM.N')]) {
      const week = intradayPrices(bank, share, { interval: 'FIFTEEN_MINUTES', datetimeFrom, datetimeTo });
      // 52 weeks before 31 December 2026 is 1 January, so a chart from 5 January lies within the
      // range. It crosses both of New York's clock changes, which move the session by an hour in
      // UTC.
      const year = historicalPrices(bank, share, { interval: 'DAILY', dateFrom: '2026-01-05' });
      const prices = [...week, ...year].map(({ price }) => price);
      const { highPrice52Weeks, lowPrice52Weeks } = quoteOf(bank, share);
      assert.ok(highPrice52Weeks?.gte(Decimal.max(...prices)), share.ric);
      assert.ok(lowPrice52Weeks?.lte(Decimal.min(...prices)), share.ric);
    }
  });
});

test('the lowest price of a year is the same a minute later', async (t) => {
  const { bank } = await startTestBank(t);
  for (const ric of ['00700.HK', 'BTCUSD.DA']) {
    // The 52 weeks move on by a minute between the two readings. A low taken from points counted
    // back from now would land on other points each time and could differ.
    const lows = ['2026-03-10T03:07:00.000Z', '2026-03-10T03:08:00.000Z'].map((now) =>
      bank.clock.at(now, () => quoteOf(bank, instrument(ric)).lowPrice52Weeks?.toFixed()),
    );
    assert.equal(lows[1], lows[0], ric);
  }
});
