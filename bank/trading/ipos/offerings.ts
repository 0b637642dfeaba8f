import { Decimal } from 'decimal.js';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { DAYS_OF_REST } from '../../frame/seasons.ts';
import { waitingIn } from '../../frame/tallies.ts';
import { addDays, HOUR, later, startOfDay } from '../../frame/time.ts';
import { findInstrument, instrumentOf } from '../../investments/instruments/catalogue.ts';
import { toGrid } from '../../investments/instruments/priceGrid.ts';
import { priceOf } from '../../investments/instruments/prices.ts';
import { nextTradingDay, previousTradingDay, tradingDayFrom } from '../market/calendar.ts';

export interface Offering {
  readonly id: string;
  readonly ric: string;
  readonly productNameEn: string;
  readonly productNameZh: string;
  readonly boardLotSize: number;
  readonly minOfferPrice: string;
  readonly maxOfferPrice: string;
  /** Of a first offer. Kept from customers until the allotment. */
  readonly finalPrice: string;
  /** The share of the lots applied for that is allotted. */
  readonly allottedShare: string;
  readonly applicationStartDatetime: string;
  readonly deadlineDatetime: string;
  readonly allotmentDate: string;
  readonly listingDate: string;
  readonly globalShares: number | null;
  readonly hasProspectus: boolean;
  /** The day on which the company offers new shares again. */
  returnsOn?: string;
  /** The company is listed already, so its new shares follow the market. */
  isFurther?: true;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    ipoOfferings: Offering[];
  }
}

type Row = readonly [
  ric: string,
  minPrice: string,
  maxPrice: string,
  allottedShare: string,
  /** When applications close, in trading days from the bank's first day. */
  deadline: number,
  globalShares: number | null,
  id?: string,
];

const ROWS: readonly Row[] = [
  ['09318.HK', '8.8', '10.5', '0.5', 5, 62_400_000, '2026HKEX000000000500'],
  // Its lots cost 1,111 each.
  ['09327.HK', '1.111', '1.111', '1', 7, 240_000_000],
  ['09341.HK', '22.5', '26.8', '0.2', 1, 38_750_000],
  ['09356.HK', '5.2', '6.05', '1', 3, 181_200_000],
  ['09364.HK', '12.3', '14.6', '0.4', 6, 95_600_000],
  ['09372.HK', '48', '56.5', '0', 8, 20_125_000],
  ['09385.HK', '2.36', '2.98', '1', 4, null],
  ['09390.HK', '18.2', '21.4', '0.5', 2, 54_000_000],
  ['09283.HK', '3.4', '4.1', '0.5', -1, 120_000_000],
  ['09276.HK', '6.8', '7.9', '0.5', -3, 88_000_000],
  ['09269.HK', '2.1', '2.55', '0', -3, 76_500_000],
  ['09254.HK', '4.5', '5.3', '1', -24, 150_000_000],
  ['09403.HK', '7.1', '8.4', '0.5', 13, 66_000_000],
  ['09416.HK', '15.6', '18', '0.4', 18, 41_300_000],
  ['09428.HK', '3.05', '3.7', '1', 24, 110_000_000],
];

/** Of a further offer, as shares of the market's price when it opens. */
const FURTHER_RANGE = { minimum: '0.92', maximum: '1.08' };

const DAYS_OPEN = 16;
const DAYS_TO_ALLOTMENT = 2;
const DAYS_TO_LISTING = 3;
const MOST_LOTS = [1, 2, 3, 4, 5, 6, 7, 8, 10, 15, 20, 30, 40, 50];

/** Noon in Hong Kong, when applications close. */
const noonOf = (day: string) => later(startOfDay(day), 12 * HOUR);

/** Allotments are told and new shares arrive at nine, before the market opens. */
export const morningOf = (day: string) => later(startOfDay(day), 9 * HOUR);

function datesOf(deadline: string, today: string) {
  const allotmentDate = nextTradingDay('HK', deadline, DAYS_TO_ALLOTMENT);
  const listingDate = nextTradingDay('HK', allotmentDate, DAYS_TO_LISTING);
  return {
    applicationStartDatetime: morningOf(tradingDayFrom('HK', addDays(deadline, -DAYS_OPEN))),
    deadlineDatetime: noonOf(deadline),
    allotmentDate,
    listingDate,
    returnsOn: addDays(listingDate > today ? listingDate : today, DAYS_OF_REST),
  };
}

function tradingDaysFrom(today: string, count: number): string {
  let day = today;
  for (let left = count; left < 0; left++) day = previousTradingDay('HK', day);
  return nextTradingDay('HK', day, Math.max(count, 0));
}

export function firstOfferings(bank: Bank): Offering[] {
  const today = bank.clock.today();
  return ROWS.flatMap(([ric, minOfferPrice, maxOfferPrice, allottedShare, days, globalShares, id]) => {
    const company = findInstrument(ric);
    if (!company) return [];
    return {
      id: id ?? `ipo-${ric.slice(0, 5)}`,
      ric,
      productNameEn: company.nameEn,
      productNameZh: company.nameZh ?? company.nameEn,
      boardLotSize: company.lotSize,
      minOfferPrice,
      maxOfferPrice,
      finalPrice: company.openingPrice,
      allottedShare,
      ...datesOf(tradingDaysFrom(today, days), today),
      globalShares,
      hasProspectus: globalShares !== null,
    };
  });
}

function furtherOfferOf(bank: Bank, { ric, ...offering }: Offering): Offering {
  const company = instrumentOf(ric);
  const price = priceOf(bank, ric);
  return {
    ...offering,
    ric,
    isFurther: true,
    productNameEn: `${company.nameEn} (further offer)`,
    productNameZh: `${company.nameZh ?? company.nameEn}（增發新股）`,
    minOfferPrice: toGrid(company, price.times(FURTHER_RANGE.minimum)).toFixed(),
    maxOfferPrice: toGrid(company, price.times(FURTHER_RANGE.maximum)).toFixed(),
  };
}

/** Known from the allotment on. New shares of a listed company cost what its shares do, within the offer's range. */
export function finalPriceOf(bank: Bank, offering: Offering): Decimal {
  const { ric, isFurther, finalPrice, minOfferPrice, maxOfferPrice, allotmentDate } = offering;
  if (!isFurther) return new Decimal(finalPrice);
  return priceOf(bank, ric, morningOf(allotmentDate)).clamp(minOfferPrice, maxOfferPrice);
}

const returningIn = waitingIn<Offering>(({ returnsOn }) => returnsOn);

/** Companies come round, so that there is always something to apply for. */
export function* dueOfferings(bank: Bank): Iterable<DueWork> {
  for (const [offering, returnsOn] of returningIn(bank.state.ipoOfferings)) {
    yield {
      at: morningOf(returnsOn),
      run() {
        offering.returnsOn = undefined;
        bank.changed(offering);
        const deadline = nextTradingDay('HK', addDays(returnsOn, DAYS_OPEN - 1));
        const name = offering.id.replace(/-\d{8}$/, '');
        const dates = datesOf(deadline, returnsOn);
        bank.state.ipoOfferings.push({
          ...furtherOfferOf(bank, offering),
          ...dates,
          // The company's shares are traded already, and so are these once they are allotted.
          listingDate: dates.allotmentDate,
          id: `${name}-${deadline.replaceAll('-', '')}`,
        });
      },
    };
  }
}

/** Nothing for companies that were there before the bank. */
export const firstListingOf = ({ state }: Bank, ric: string): string | undefined =>
  state.ipoOfferings.find((offering) => offering.ric === ric)?.listingDate;

/** The instant of its first listing. Companies that were there before the bank have prices from any time. */
export function pricedSince(bank: Bank, ric: string): string {
  const day = firstListingOf(bank, ric);
  return day ? morningOf(day) : '';
}

/** New shares are traded from their first listing on. */
export const isYetToBeListed = (bank: Bank, ric: string): boolean =>
  pricedSince(bank, ric) > bank.clock.now().toISOString();

/** Applications are paid at the highest price. What the final price leaves over comes back. */
export const amountFor = ({ boardLotSize, maxOfferPrice }: Offering, lots: number) =>
  Decimal.mul(maxOfferPrice, boardLotSize * lots);

export const optionsOf = (offering: Offering) =>
  MOST_LOTS.map((numberOfLots) => ({
    numberOfLots,
    offerShares: numberOfLots * offering.boardLotSize,
    applicationAmount: amountFor(offering, numberOfLots),
  }));
