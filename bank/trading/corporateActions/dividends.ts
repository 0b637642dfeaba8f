import { Decimal } from 'decimal.js';
import { book } from '../../activities/activities.ts';
import { BankAccounts } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { credited } from '../../frame/rounding.ts';
import { addDays, addMonths, firstOfMonth, HOUR, later, startOfDay } from '../../frame/time.ts';
import { toHkd } from '../../fx/rates.ts';
import { findCashAccount } from '../../investments/cash/cashAccount.ts';
import { yearlyDividendOf } from '../../investments/explore/marketFigures.ts';
import { findInstrument, type Instrument } from '../../investments/instruments/catalogue.ts';
import { priceOf } from '../../investments/instruments/prices.ts';
import { isYetToBeListed } from '../ipos/offerings.ts';
import { isTradingDay } from '../market/calendar.ts';
import { tellOfDividend } from './notifications.ts';

declare module '../../frame/domain.ts' {
  interface BankState {
    /** The day on which the next cash dividends are paid. */
    nextDividendDay: string;
  }
}

declare module '../../activities/kinds.ts' {
  interface ActivityKinds {
    ActivityInvestmentCashDividend: {
      corporateAction: {
        cashDistribution: { ric: string; netAmount: string; currency: string; netAmountHkd?: string };
      };
    };
  }
}

const MONTHS_BETWEEN = 3;
/** Withheld from dividends of US stocks. */
export const US_TAX = '0.3';

const sumOfCodes = (text: string) => [...text].reduce((total, letter) => total + letter.charCodeAt(0), 0);

/** In any one month, a third of the stocks that pay dividends at all. */
export const paysIn = (instrument: Instrument, day: string) =>
  yearlyDividendOf(instrument).gt(0) &&
  sumOfCodes(instrument.ric) % MONTHS_BETWEEN === Number(day.slice(5, 7)) % MONTHS_BETWEEN;

export function dividendOf(bank: Bank, instrument: Instrument, quantity: Decimal.Value): Decimal {
  const rate = yearlyDividendOf(instrument).div(100).times(MONTHS_BETWEEN).div(12);
  const perShare = priceOf(bank, instrument.ric).times(rate).toDecimalPlaces(4);
  const kept = instrument.market === 'US' ? Decimal.sub(1, US_TAX) : 1;
  return credited(perShare.times(quantity).times(kept));
}

function pay(bank: Bank, customerId: string, instrument: Instrument, quantity: string) {
  const account = findCashAccount(bank, customerId);
  const amount = dividendOf(bank, instrument, quantity);
  if (!account || amount.lte(0)) return;
  const { ric, currency, ticker, nameEn, nameZh } = instrument;
  const activity = book(
    bank,
    { from: BankAccounts.markets, to: account.id, unit: currency, amount },
    {
      __typename: 'ActivityInvestmentCashDividend',
      customerId,
      category: 'InvestCorporateAction',
      movement: 'CREDIT',
      corporateAction: {
        cashDistribution: {
          ric,
          netAmount: amount.toFixed(),
          currency,
          netAmountHkd: currency === 'HKD' ? undefined : toHkd(amount, currency).toFixed(2),
        },
      },
      keywords: [ticker, nameEn, nameZh ?? ''],
    },
  );
  tellOfDividend(bank, activity, { en: nameEn, zh: nameZh ?? nameEn });
}

const PAYMENT_DAY = 18;

/** The 18th, or the next day on which both markets trade. */
function paymentDayOf(day: string): string {
  const markets = ['HK', 'US'] as const;
  let candidate = `${day.slice(0, 8)}${PAYMENT_DAY}`;
  while (!markets.every((market) => isTradingDay(market, candidate))) candidate = addDays(candidate, 1);
  return candidate;
}

export function nextDividendDayAfter(today: string): string {
  const day = paymentDayOf(today);
  return day > today ? day : paymentDayOf(addMonths(firstOfMonth(today), 1));
}

function payAll(bank: Bank, day: string) {
  bank.state.nextDividendDay = nextDividendDayAfter(day);
  for (const { customerId, ric, quantity } of [...bank.state.positions]) {
    const instrument = findInstrument(ric);
    const isPaying = instrument && paysIn(instrument, day) && !isYetToBeListed(bank, ric);
    if (isPaying) pay(bank, customerId, instrument, quantity);
  }
}

export function* dueDividends(bank: Bank): Iterable<DueWork> {
  const day = bank.state.nextDividendDay;
  yield { at: later(startOfDay(day), 10 * HOUR), run: () => payAll(bank, day) };
}
