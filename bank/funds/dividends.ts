import type { Decimal } from 'decimal.js';
import { book } from '../activities/activities.ts';
import { BankAccounts } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import { credited } from '../frame/rounding.ts';
import { addMonths, firstOfMonth, HOUR, later, startOfDay } from '../frame/time.ts';
import { cashAccountOf } from '../investments/cash/cashAccount.ts';
import { tellOfDividend } from '../trading/corporateActions/notifications.ts';
import { dividendFrequencyOf, type Fund, paysDividends } from './catalogue.ts';
import { dealingDayFrom } from './dealingDays.ts';
import { fundHoldingsOf } from './holdings.ts';
import { launchDateOf, NAV_DIGITS, navOn } from './navs.ts';

declare module '../activities/kinds.ts' {
  interface ActivityKinds {
    ActivityMutualFundDividend: { isin: string };
  }
}

declare module '../frame/domain.ts' {
  interface BankState {
    /** The last day on which funds paid. */
    fundsPaidOn: string;
  }
}

const PAYMENT_TIME = 11 * HOUR;
const QUARTERLY_MONTHS = ['03', '06', '09', '12'];

/** The 20th, or the next dealing day. */
const paymentDayOf = (day: string) => dealingDayFrom(`${day.slice(0, 7)}-20`);

const paymentDayBefore = (day: string) => paymentDayOf(addMonths(firstOfMonth(day), -1));

/** On or before `day`. */
export function lastPaymentDay(day: string): string {
  const ofThisMonth = paymentDayOf(day);
  return ofThisMonth <= day ? ofThisMonth : paymentDayBefore(day);
}

const isMonthly = (fund: Fund) => dividendFrequencyOf(fund) === 'MONTHLY';

const paysOn = (fund: Fund, day: string) =>
  paysDividends(fund) && !fund.isNew && (isMonthly(fund) || QUARTERLY_MONTHS.includes(day.slice(5, 7)));

/** For one unit. */
const dividendOn = (fund: Fund, day: string): Decimal =>
  navOn(fund, day)
    .times(fund.group.dividendYield)
    .div(isMonthly(fund) ? 12 : 4)
    .toDecimalPlaces(NAV_DIGITS);

export function lastDividendOf(bank: Bank, fund: Fund) {
  if (!paysDividends(fund) || fund.isNew) return null;
  let date = lastPaymentDay(bank.clock.today());
  while (!paysOn(fund, date)) date = paymentDayBefore(date);
  return date < launchDateOf(fund.group) ? null : { unit: dividendOn(fund, date), date, currency: fund.currency };
}

/** To everybody who holds units on that day. */
export function payDividends(bank: Bank, day: string): void {
  bank.state.fundsPaidOn = day;
  for (const customerId of new Set(bank.state.fundOrders.map((order) => order.customerId))) {
    for (const { fund, units } of fundHoldingsOf(bank, customerId)) {
      const amount = credited(dividendOn(fund, day).times(units));
      if (!paysOn(fund, day) || amount.lte(0)) continue;
      const activity = book(
        bank,
        { from: BankAccounts.markets, to: cashAccountOf(bank, customerId).id, unit: fund.currency, amount },
        {
          __typename: 'ActivityMutualFundDividend',
          isin: fund.isin,
          customerId,
          category: 'InvestCorporateAction',
          movement: 'CREDIT',
          keywords: [fund.group.en, fund.group.zh, fund.isin],
        },
      );
      tellOfDividend(bank, activity, fund.group);
    }
  }
}

export function dueDividends(bank: Bank): DueWork[] {
  const day = paymentDayOf(addMonths(firstOfMonth(bank.state.fundsPaidOn), 1));
  return [{ at: later(startOfDay(day), PAYMENT_TIME), run: () => payDividends(bank, day) }];
}
