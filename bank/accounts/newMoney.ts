import { Decimal } from 'decimal.js';
import type { Activity } from '../activities/activities.ts';
import { BankAccounts, sum } from '../activities/ledger.ts';
import { hasLeft, isSettled } from '../activities/summaries.ts';
import type { Bank } from '../frame/bank.ts';
import { addDays, dayOf, startOfDay } from '../frame/time.ts';
import { type Currency, isCurrency } from '../fx/rates.ts';
import { accountsOf } from './accounts.ts';

/** What is left of money that came in, or of a payment that no money has made up for since. */
interface Remainder {
  readonly at: string;
  left: Decimal;
}

/** New money earns a bonus from then on. */
export interface Use {
  readonly currency: Currency;
  readonly amount: string;
  readonly at: string;
}

interface Question {
  /** For so many days money is new. */
  days: number;
  since?: string;
  until?: string;
  uses?: readonly Use[];
}

/** Interest, rewards and loans are Kiv's own money, and what another customer pays was here before. */
const OUTSIDE: readonly string[] = [BankAccounts.otherBanks, BankAccounts.merchants];

const totalOf = (remainders: readonly Remainder[]) => sum(remainders.map(({ left }) => left));

/** Takes as much as there is, the oldest first, and gives the parts. */
function take(remainders: readonly Remainder[], amount: Decimal): Remainder[] {
  let wanted = amount;
  return remainders.flatMap((each) => {
    const left = Decimal.min(each.left, wanted);
    each.left = each.left.minus(left);
    wanted = wanted.minus(left);
    return left.isZero() ? [] : { at: each.at, left };
  });
}

/** One currency of a customer's. */
function openPurse(days: number) {
  let came: Remainder[] = [];
  let went: Remainder[] = [];

  function expire(at: string) {
    const first = startOfDay(addDays(dayOf(at), -days));
    const counts = (each: Remainder) => each.left.gt(0) && each.at >= first;
    came = came.filter(counts);
    went = went.filter(counts);
  }

  return {
    /** Money that only left and returned is not new. */
    put({ at, left }: Remainder) {
      expire(at);
      const madeUp = totalOf(take(went, left));
      came.push({ at, left: left.minus(madeUp) });
      // What was exchanged may have come before the rest.
      came.sort((a, b) => a.at.localeCompare(b.at));
    },
    pay(at: string, amount: Decimal) {
      expire(at);
      const paid = totalOf(take(came, amount));
      went.push({ at, left: amount.minus(paid) });
    },
    use(at: string, amount: Decimal) {
      expire(at);
      return take(came, amount);
    },
    count(at: string) {
      expire(at);
      return { newMoney: totalOf(came), toMakeUp: totalOf(went) };
    },
  };
}

/**
 * The money that came into Kiv from outside, less what has gone out or was used since. What a payment or a bonus has
 * used, it uses no longer than that money would have been new. Whatever rewards new funds asks here.
 */
export function newMoneyOf(bank: Bank, customerId: string, question: Question) {
  const { days, since = '', until = bank.clock.now().toISOString(), uses = [] } = question;
  const own = new Map(accountsOf(bank, customerId).map(({ id, kind }) => [id, kind]));
  const purses = new Map<Currency, ReturnType<typeof openPurse>>();
  const purseOf = (currency: Currency) => {
    const purse = purses.get(currency) ?? openPurse(days);
    purses.set(currency, purse);
    return purse;
  };

  const activities = bank.state.activities.filter((activity) => activity.customerId === customerId);

  /** What a merchant gives back is as old as the purchase. */
  function isOldRefund(activity: Activity) {
    if (activity.__typename !== 'ActivityRefundCardTransaction') return false;
    const purchase = activities.find(({ id }) => id === activity.relatedActivityId);
    const first = startOfDay(addDays(dayOf(activity.timestamp), -days));
    return purchase !== undefined && (purchase.timestamp < since || purchase.timestamp < first);
  }

  function follow(activity: Activity) {
    const { timestamp: at, fromAccountId: from, toAccountId: to, currencyCode: currency, amount } = activity;
    if (!isCurrency(currency)) return;
    if (activity.__typename === 'ActivityFxConversionTransaction') {
      // New money stays new in another currency. What was exchanged out of Ramplet was in use.
      if (!isSettled(activity) || own.get(from) === 'bonusInterest') return;
      const price = Decimal.div(amount, activity.sellAmount);
      const sold = purseOf(activity.sellCurrency).use(at, new Decimal(activity.sellAmount));
      for (const part of sold) purseOf(currency).put({ at: part.at, left: part.left.times(price) });
    } else if (own.has(to) && OUTSIDE.includes(from)) {
      if (isSettled(activity) && !isOldRefund(activity)) purseOf(currency).put({ at, left: new Decimal(amount) });
    } else if (own.has(from) && !own.has(to) && to !== BankAccounts.markets) {
      // What is invested stays at Kiv.
      if (hasLeft(activity)) purseOf(currency).pay(at, new Decimal(amount));
    }
  }

  const events = [
    ...activities.map((activity) => ({ at: activity.timestamp, run: () => follow(activity) })),
    ...uses.map(({ at, currency, amount }) => ({ at, run: () => purseOf(currency).use(at, new Decimal(amount)) })),
  ];
  for (const { at, run } of events.sort((a, b) => a.at.localeCompare(b.at))) if (at >= since && at <= until) run();
  return (currency: Currency) => purseOf(currency).count(until);
}
