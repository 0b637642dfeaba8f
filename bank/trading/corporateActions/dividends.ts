import { Decimal } from 'decimal.js';
import { book } from '../../activities/activities.ts';
import { BankAccounts } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { credited } from '../../frame/rounding.ts';
import { toHkd } from '../../fx/rates.ts';
import { findCashAccount } from '../../investments/cash/cashAccount.ts';
import { findInstrument, type Instrument, searchWordsOf } from '../../investments/instruments/catalogue.ts';
import { nextDividendDayAfter, payoutOn, paysIn, quarterlyRateOf } from '../../investments/instruments/payouts.ts';
import { priceOf } from '../../investments/instruments/prices.ts';
import { isYetToBeListed } from '../ipos/offerings.ts';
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

/** Withheld from dividends of US stocks. */
export const US_TAX = '0.3';

export function dividendOf(bank: Bank, instrument: Instrument, quantity: Decimal.Value): Decimal {
  const perShare = priceOf(bank, instrument.ric).times(quarterlyRateOf(instrument)).toDecimalPlaces(4);
  const kept = instrument.market === 'US' ? Decimal.sub(1, US_TAX) : 1;
  return credited(perShare.times(quantity).times(kept));
}

function pay(bank: Bank, customerId: string, instrument: Instrument, quantity: string) {
  const account = findCashAccount(bank, customerId);
  const amount = dividendOf(bank, instrument, quantity);
  if (!account || amount.lte(0)) return;
  const { ric, currency, nameEn, nameZh } = instrument;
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
      keywords: searchWordsOf(ric),
    },
  );
  tellOfDividend(bank, activity, { en: nameEn, zh: nameZh ?? nameEn });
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
  yield { at: payoutOn(day), run: () => payAll(bank, day) };
}
