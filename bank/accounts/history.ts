/*
 * Fills an account with a plausible past that ends at a chosen balance. stepsOf plans dated steps,
 * each with its effect on the balance and a function that books it, but books nothing itself.
 * seedHistory adds up the effects, books a first deposit for the difference, and then runs the
 * steps in order of time with the bank's clock set to each one's moment.
 */
import { Decimal } from 'decimal.js';
import { authorise, book, type Description } from '../activities/activities.ts';
import { BankAccounts, sum } from '../activities/ledger.ts';
import { MERCHANT_LOGOS } from '../cards/merchantCategories.ts';
import type { Bank } from '../frame/bank.ts';
import { addDays, addMonths, DAY, firstOfMonth, HOUR, later, startOfDay } from '../frame/time.ts';
import { payEarning } from '../rewards/earnings.ts';
import { monthlyLimitOf } from '../rewards/programme/earning.ts';
import type { Account } from './accounts.ts';
import { creditInterest } from './interest.ts';
import { payToOtherBank, receiveFromOtherBank } from './transfers.ts';

/** One thing that happened to a seeded account in Hong Kong dollars. */
interface Step {
  at: string;
  /**
   * Signed effect of run on the balance: positive for money in, negative for money out. It must
   * agree with what run books, because the first deposit is worked out from it.
   */
  change: Decimal;
  run(): void;
}

export interface Lifestyle {
  months: number;
  salary: string;
  rent: string;
  toFamily: string;
  interest: string;
  /** Money from the customer's other bank, six days ago. */
  newFunds?: string;
  /** A card purchase that the merchant has not settled yet. */
  pendingPurchase?: string;
  /** What the other purchases earn for each dollar. */
  cashbackRate?: string;
  hasUnlimitedCashback?: boolean;
}

/**
 * The amounts are the usual ones, before a month's factor. The days stay below 29, so they exist
 * in February too.
 */
const PURCHASES: [dayOfMonth: number, merchant: string, category: string, amount: string][] = [
  [2, 'Harbour Fresh Market', 'Groceries', '642.30'],
  [4, 'Pier Seven Coffee', 'FoodDrinks', '48'],
  [6, 'City Transit Top-up', 'TransportAuto', '500'],
  [8, 'Lumen Mobile', 'BillsUtilities', '238'],
  [11, 'Golden Dumpling House', 'FoodDrinks', '386'],
  [13, 'Peak Yoga Studio', 'Wellness', '780'],
  [16, 'Harbour Fresh Market', 'Groceries', '518.90'],
  [19, 'Lantern Cinema', 'Entertainment', '240'],
  [22, 'Paper & Thread', 'Shopping', '1290'],
  [25, 'Noodle Lane', 'FoodDrinks', '172'],
];

/** Makes one month's purchases differ from the next, alike in every run. */
const MONTHLY_FACTORS = ['1', '0.9', '1.3', '1.1', '0.8'];

function stepsOf(bank: Bank, account: Account, lifestyle: Lifestyle): Step[] {
  const { customerId } = account;
  const now = bank.clock.now();
  // Half past twelve, counted from the start of the day.
  const noon = (day: string) => later(startOfDay(day), 12.5 * HOUR);
  const purchase = (merchant: string, category: string): Description => ({
    __typename: 'ActivityMerchantCardTransaction',
    customerId,
    movement: 'DEBIT',
    merchant,
    merchantLogo: MERCHANT_LOGOS.get(merchant),
    category,
  });
  const toMerchant = (amount: Decimal.Value) =>
    ({ from: account.id, to: BankAccounts.merchants, unit: 'HKD', amount }) as const;

  const steps: Step[] = [];
  const credit = (at: string, amount: Decimal.Value, run: () => void) =>
    steps.push({ at, change: new Decimal(amount), run });
  const debit = (at: string, amount: Decimal.Value, run: () => void) =>
    steps.push({ at, change: new Decimal(amount).negated(), run });
  const receive = (at: string, amount: string, name?: string, category?: string) =>
    credit(at, amount, () => receiveFromOtherBank(bank, account, { amount, name, category }));
  const pay = (at: string, amount: string, name: string, category: string, phone?: string) =>
    debit(at, amount, () => payToOtherBank(bank, account, { amount, name, category, phone }));

  const { months, salary, rent, toFamily, interest, newFunds, pendingPurchase } = lifestyle;
  const { cashbackRate = 0, hasUnlimitedCashback } = lifestyle;
  // The purchase is booked first because its id ties the cashback to it. An undefined limit is
  // passed for unlimited cashback.
  function buy(amount: Decimal, cashback: Decimal, description: Description) {
    const { id } = book(bank, toMerchant(amount), description);
    if (cashback.isZero()) return;
    const limit = hasUnlimitedCashback ? undefined : monthlyLimitOf(bank, customerId);
    payEarning(bank, { id, customerId, amount }, 'cashback', cashback, limit);
  }

  // Zero is the current month, so the steps are made from the newest month backwards and need the
  // sort at the end.
  for (let monthsAgo = 0; monthsAgo < months; monthsAgo += 1) {
    const month = addMonths(firstOfMonth(bank.clock.today()), -monthsAgo);
    const on = (dayOfMonth: number) => noon(addDays(month, dayOfMonth - 1));
    const factor = MONTHLY_FACTORS[monthsAgo % MONTHLY_FACTORS.length] ?? 1;

    credit(startOfDay(month), interest, () => creditInterest(bank, account, 'HKD', interest));
    pay(on(1), rent, 'Evergreen Properties', 'Rent');
    pay(on(3), toFamily, 'Mum', 'PeerTransfer', '+852 55500201');
    // The current month gets no salary, even when the 27th has passed.
    if (monthsAgo > 0) receive(on(27), salary, 'Paper Lantern Studio', 'Salary');
    for (const [day, merchant, category, usualAmount] of PURCHASES) {
      // In the month with factor 0.9, 642.30 becomes 578.07 and is rounded to 578.1. At a cashback
      // rate of 0.01 that earns 5.781, cut to 5.78, so the step's change is -572.32: one step
      // covers both the purchase and its cashback.
      const amount = Decimal.mul(usualAmount, factor).toDecimalPlaces(1);
      const cashback = amount.times(cashbackRate).toDecimalPlaces(2, Decimal.ROUND_DOWN);
      debit(on(day), amount.minus(cashback), () => buy(amount, cashback, purchase(merchant, category)));
    }
  }
  if (newFunds) receive(later(now, -6 * DAY), newFunds);
  if (pendingPurchase) {
    const description = purchase('Bamboo Books', 'Shopping');
    // Counted in full as money out, although it is only authorised, with a time two days ahead.
    debit(later(now, -2 * HOUR), pendingPurchase, () =>
      authorise(bank, toMerchant(pendingPurchase), description, later(now, 2 * DAY)),
    );
  }
  // What lies later in the current month has not happened yet, and counting it would distort the
  // first deposit. Comparing the times as text puts them in order as long as they share one
  // format.
  return steps.filter(({ at }) => new Date(at) <= now).sort((a, b) => a.at.localeCompare(b.at));
}

/** Books the months of a life, after a first deposit that makes them add up to today's balance. */
export function seedHistory(bank: Bank, account: Account, balance: string, lifestyle: Lifestyle) {
  const steps = stepsOf(bank, account, lifestyle);
  // If the balance should be 10,000 and the steps add up to 4,000, the first deposit is 6,000.
  const amount = Decimal.sub(balance, sum(steps.map(({ change }) => change)));
  // With three months this goes back two from the current one, to the earliest month that stepsOf
  // plans.
  const firstDay = addMonths(firstOfMonth(bank.clock.today()), 1 - lifestyle.months);
  // Ten hours before that month begins, so the deposit precedes its first step, the interest at
  // midnight.
  bank.clock.at(later(startOfDay(firstDay), -10 * HOUR), () => receiveFromOtherBank(bank, account, { amount }));
  for (const { at, run } of steps) bank.clock.at(at, run);
}
