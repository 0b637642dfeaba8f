/*
 * Builds the chart signals of an instrument from its technical summary, without storing them.
 * signalEventsOf decides per term whether there are signals and which way each one points, then
 * eventOf turns a term and an index into a dated event with price, expiry and target. Pattern and
 * accuracy are drawn from seededNumber by ric, term and index, while the dates count back from the
 * bank's today and so move with its clock.
 */
import { Decimal } from 'decimal.js';
import type { Bank } from '../../frame/bank.ts';
import type { TradingSignalPattern, TradingSignalTerm } from '../../frame/schema.generated.ts';
import { addDays } from '../../frame/time.ts';
import { previousTradingDay, sessionOf } from '../../trading/market/calendar.ts';
import type { Instrument } from '../instruments/catalogue.ts';
import { toGrid } from '../instruments/priceGrid.ts';
import { priceOf } from '../instruments/prices.ts';
import { technicalSummaryOf } from '../instruments/quotes.ts';
import { seededNumber } from '../instruments/seededNumber.ts';

const BULLISH: readonly TradingSignalPattern[] = [
  'GOLDEN_CROSS',
  'DOUBLE_BOTTOM',
  'ASCENDING_TRIANGLE',
  'BULLISH_ENGULFING',
];
const BEARISH: readonly TradingSignalPattern[] = [
  'DEATH_CROSS',
  'DOUBLE_TOP',
  'DESCENDING_TRIANGLE',
  'BEARISH_ENGULFING',
];

/** How many days back a term's signals lie, how long they hold, and how far the price should go. */
const TERMS = {
  SHORT: { summary: 'shortTerm', ages: [3, 19, 44, 71], lifetime: 30, reach: 0.04 },
  MEDIUM: { summary: 'mediumTerm', ages: [12, 61, 148, 265], lifetime: 120, reach: 0.09 },
  LONG: { summary: 'longTerm', ages: [35, 170, 390, 610], lifetime: 300, reach: 0.16 },
} as const;

const fraction = (value: number) => new Decimal(value).toDecimalPlaces(2);

function eventOf(bank: Bank, instrument: Instrument, term: TradingSignalTerm, index: number, isBullish: boolean) {
  const { ages, lifetime, reach } = TERMS[term];
  const { ric, market } = instrument;
  const purpose = `${term} signal ${index}`;
  const today = bank.clock.today();
  const date = previousTradingDay(market, addDays(today, -(ages[index] ?? 0)));
  const price = priceOf(bank, ric, sessionOf(market, date).closesAt);
  const patterns = isBullish ? BULLISH : BEARISH;
  const expiryDate = addDays(date, lifetime);
  // Dates compare as text here. A signal still holds on its expiry date: a SHORT one of 2027-03-01
  // expires on 2027-03-31 and counts as expired from 2027-04-01.
  const isExpired = expiryDate < today;
  // A bearish share is subtracted, so there the larger move gives the lower bound. SHORT at a
  // price of 100 aims at 96 between 94.8 and 97.2, or at 104 between 102.8 and 105.2 when bullish,
  // before toGrid.
  const moved = (share: number) => toGrid(instrument, price.times(1 + (isBullish ? share : -share)));
  return {
    id: `${ric}-${term}-${date}`,
    pattern: patterns[Math.floor(seededNumber(ric, purpose) * patterns.length)] ?? 'GOLDEN_CROSS',
    isBullish,
    term,
    date,
    price,
    expiryDate,
    isExpired,
    accuracy: fraction(0.48 + seededNumber(ric, `${purpose} accuracy`) * 0.42),
    targetPrice: isExpired
      ? null
      : {
          price: moved(reach),
          lower: moved(isBullish ? reach * 0.7 : reach * 1.3),
          upper: moved(isBullish ? reach * 1.3 : reach * 0.7),
        },
  };
}

/** The newest of a term points where its score does, and the others alternate. */
export function signalEventsOf(bank: Bank, instrument: Instrument) {
  const summary = technicalSummaryOf(instrument);
  if (!summary) return [];
  return (['SHORT', 'MEDIUM', 'LONG'] as const)
    .flatMap((term) => {
      const { score } = summary[TERMS[term].summary];
      if (score === 0) return [];
      // A score above zero makes indexes 0 and 2 bullish and 1 and 3 bearish; one below zero turns
      // this round.
      return TERMS[term].ages.map((_, index) =>
        eventOf(bank, instrument, term, index, score > 0 === (index % 2 === 0)),
      );
    })
    .sort((a, b) => b.date.localeCompare(a.date));
}
