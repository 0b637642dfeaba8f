/*
 * Works out what a fund class pays per unit on a payment day and books it to each holder's cash
 * account. payDividends records the day in fundsPaidOn, from which dueDividends derives the next
 * run, so each payment sets up the one after it. What a customer has received so far is summed
 * from the booked activities, with no separate total to keep in step.
 */
import type { Decimal } from 'decimal.js';
import { book, recordsOfKind } from '../activities/activities.ts';
import { BankAccounts, sum } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import { credited } from '../frame/rounding.ts';
import { addMonths, firstOfMonth, HOUR, later, startOfDay } from '../frame/time.ts';
import { cashAccountOf } from '../investments/cash/cashAccount.ts';
import { tellOfDividend } from '../trading/corporateActions/notifications.ts';
import { type Fund, paysDividends } from './catalogue.ts';
import { fundHoldingsOf } from './holdings.ts';
import { launchDateOf, NAV_DIGITS, navOn } from './navs.ts';
import { isMonthly, lastPaidOn, paymentDayOf, paysOn } from './paymentDays.ts';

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
/** For one unit. */
const dividendOn = (fund: Fund, day: string): Decimal =>
  navOn(fund, day)
    .times(fund.group.dividendYield)
    .div(isMonthly(fund) ? 12 : 4)
    .toDecimalPlaces(NAV_DIGITS);

export function lastDividendOf(bank: Bank, fund: Fund) {
  if (!paysDividends(fund) || fund.isNew) return null;
  const date = lastPaidOn(fund, bank.clock.today());
  // A payment day before the launch never paid anything, so it gives null rather than an invented
  // dividend.
  return date < launchDateOf(fund.group) ? null : { unit: dividendOn(fund, date), date, currency: fund.currency };
}

export function dividendsPaidTo(bank: Bank, customerId: string, fund: Fund): Decimal | null {
  if (!paysDividends(fund)) return null;
  const paid = recordsOfKind(bank, 'ActivityMutualFundDividend').filter(
    (dividend) => dividend.customerId === customerId && dividend.isin === fund.isin,
  );
  return sum(paid.map(({ amount }) => amount));
}

/** To everybody who holds units on that day. */
export function payDividends(bank: Bank, day: string): void {
  // dueDividends counts on from this day; left unchanged, the same month would fall due again.
  bank.state.fundsPaidOn = day;
  // The Set keeps a customer with several orders from being paid once per order.
  for (const customerId of new Set(bank.state.fundOrders.map((order) => order.customerId))) {
    for (const { fund, units } of fundHoldingsOf(bank, customerId)) {
      // At a unit value of 12 and a yearly yield of 0.05, a monthly class pays 12 × 0.05 / 12 =
      // 0.05 a unit, so 200 units bring 10.
      const amount = credited(dividendOn(fund, day).times(units));
      // Skips classes that don't pay on this day and amounts that round down to nothing.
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
  // Going by the first of the month makes a last payment on 2027-03-22 lead to April, whatever day
  // it fell on.
  const day = paymentDayOf(addMonths(firstOfMonth(bank.state.fundsPaidOn), 1));
  return [{ at: later(startOfDay(day), PAYMENT_TIME), run: () => payDividends(bank, day) }];
}
