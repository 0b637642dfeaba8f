import { Decimal } from 'decimal.js';
import { type Activity, findActivity, isKind, recordsOf } from '../activities/activities.ts';
import { BankAccounts, sum } from '../activities/ledger.ts';
import { hasLeft, isSettled } from '../activities/summaries.ts';
import type { Bank } from '../frame/bank.ts';
import { addDays, dayOf, startOfDay } from '../frame/time.ts';
import { type Currency, HKD_PER_UNIT, isCurrency } from '../fx/rates.ts';
import { isOwnName } from '../payments/sameName/sameNameLimit.ts';
import { accountsOf } from './accounts.ts';

/** What is left of money that came in, or of a payment that no money has made up for since. */
interface Remainder {
  readonly at: string;
  readonly currency: Currency;
  left: Decimal;
}

/** New money earns a bonus from then on. */
interface Use {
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

const isLoan = isKind('ActivityLoCDisbursementTransaction');

/** Interest, rewards and loans are Kiv's own money, and what another customer pays was here before. */
const OUTSIDE: readonly string[] = [BankAccounts.otherBanks, BankAccounts.merchants];

const convert = (amount: Decimal, from: Currency, to: Currency) =>
  from === to ? amount : amount.times(HKD_PER_UNIT[from]).div(HKD_PER_UNIT[to]);

const totalIn = (currency: Currency, remainders: readonly Remainder[]) =>
  sum(remainders.map(({ left, currency: held }) => convert(left, held, currency)));

/** Takes as much as there is, the oldest first, and gives the parts in the wanted currency. */
function take(remainders: readonly Remainder[], amount: Decimal, currency: Currency): Remainder[] {
  let wanted = amount;
  const taken: Remainder[] = [];
  for (const each of remainders) {
    if (wanted.isZero()) break;
    const left = Decimal.min(convert(each.left, each.currency, currency), wanted);
    if (left.isZero()) continue;
    each.left = each.left.minus(convert(left, currency, each.currency));
    wanted = wanted.minus(left);
    taken.push({ at: each.at, currency, left });
  }
  return taken;
}

/** All of a customer's money in one purse, so that what leaves in one currency is not new when it returns in another. */
function openPurse(isRecent: (then: string, now: string) => boolean) {
  let came: Remainder[] = [];
  let went: Remainder[] = [];
  let lent: Remainder[] = [];
  let lentAndSpent: (Remainder & { partner: string })[] = [];

  function expire(now: string) {
    const counts = ({ left, at }: Remainder) => left.gt(0) && isRecent(at, now);
    came = came.filter(counts);
    went = went.filter(counts);
    lent = lent.filter(({ left }) => left.gt(0));
    lentAndSpent = lentAndSpent.filter(counts);
  }

  const isIn = (currency: Currency) => (each: Remainder) => each.currency === currency;

  return {
    /** Money that only left and returned is not new, and stays lent if it was. */
    put({ at, currency, ...money }: Remainder, partner?: string) {
      expire(at);
      const returned = take(
        lentAndSpent.filter((each) => each.partner === partner),
        money.left,
        currency,
      );
      lent.push(...returned);
      const left = money.left.minus(totalIn(currency, returned));
      const madeUp = totalIn(currency, take(went, left, currency));
      came.push({ at, currency, left: left.minus(madeUp) });
      // What was exchanged may have come before the rest.
      came.sort((a, b) => a.at.localeCompare(b.at));
    },
    lend(money: Remainder) {
      lent.push(money);
    },
    /** Money lent by Kiv goes first, and matters only if it returns. New money of the same currency is next. */
    pay({ at, currency, left }: Remainder, partner: string) {
      expire(at);
      const borrowed = take(lent, left, currency);
      lentAndSpent.push(...borrowed.map((part) => ({ ...part, at, partner })));
      let unpaid = left.minus(totalIn(currency, borrowed));
      for (const source of [came.filter(isIn(currency)), came]) {
        unpaid = unpaid.minus(totalIn(currency, take(source, unpaid, currency)));
      }
      went.push({ at, currency, left: unpaid });
    },
    use({ at, currency, left }: Remainder) {
      expire(at);
      return take(came.filter(isIn(currency)), left, currency);
    },
    count(at: string, currency: Currency) {
      expire(at);
      return { newMoney: totalIn(currency, came.filter(isIn(currency))), toMakeUp: totalIn(currency, went) };
    },
  };
}

/**
 * The money that came into Kiv from outside, less what has gone out or was used since. What a payment or a bonus has
 * used, it uses no longer than that money would have been new. Whatever rewards new funds asks here.
 */
export function newMoneyOf(bank: Bank, customerId: string, question: Question) {
  const { days, since = '', until = bank.clock.now().toISOString(), uses = [] } = question;
  const own = new Set(accountsOf(bank, customerId).map(({ id }) => id));
  let oldest = { now: '', limit: '' };
  function isRecent(then: string, now: string) {
    // Asked for every remainder at the same moment.
    if (oldest.now !== now) oldest = { now, limit: startOfDay(addDays(dayOf(now), -days)) };
    return then >= since && then >= oldest.limit;
  }
  const purse = openPurse(isRecent);

  /** What a merchant gives back is as old as the purchase. */
  function isOldRefund(activity: Activity) {
    if (activity.__typename !== 'ActivityRefundCardTransaction') return false;
    const purchase = findActivity(bank, activity.relatedActivityId);
    return purchase !== undefined && !isRecent(purchase.timestamp, activity.timestamp);
  }

  /** From whom a payment may return: the customer's own account elsewhere, or the shop of that purchase. */
  function partnerOf(activity: Activity) {
    if (activity.__typename === 'ActivityRefundCardTransaction') return activity.relatedActivityId ?? activity.id;
    const isOwn = 'counterPartyName' in activity && isOwnName(bank, customerId, activity.counterPartyName);
    return isOwn ? customerId : activity.id;
  }

  function follow(activity: Activity) {
    const { timestamp: at, fromAccountId: from, toAccountId: to, currencyCode: currency } = activity;
    if (!isCurrency(currency)) return;
    const money = { at, currency, left: new Decimal(activity.amount) };
    if (activity.__typename === 'ActivityFxConversionTransaction') {
      // New money stays new in another currency.
      if (!isSettled(activity)) return;
      const price = money.left.div(activity.sellAmount);
      const sold = purse.use({ at, currency: activity.sellCurrency, left: new Decimal(activity.sellAmount) });
      for (const part of sold) purse.put({ at: part.at, currency, left: part.left.times(price) });
    } else if (own.has(to) && isLoan(activity)) {
      if (isSettled(activity)) purse.lend(money);
    } else if (own.has(to) && OUTSIDE.includes(from)) {
      if (isSettled(activity) && !isOldRefund(activity)) purse.put(money, partnerOf(activity));
    } else if (own.has(from) && !own.has(to) && to !== BankAccounts.markets) {
      // What is invested stays at Kiv.
      if (hasLeft(activity)) purse.pay(money, partnerOf(activity));
    }
  }

  // What came or went before then counts no more. Only a loan may still be unspent.
  const firstLoan = recordsOf(bank, customerId).find(isLoan);
  const [from] = [since, firstLoan?.timestamp ?? since].sort();
  const events = [
    ...recordsOf(bank, customerId, { from }).map((activity) => ({
      at: activity.timestamp,
      run: () => follow(activity),
    })),
    ...uses.map(({ at, currency, amount }) => ({
      at,
      run: () => purse.use({ at, currency, left: new Decimal(amount) }),
    })),
  ];
  for (const { at, run } of events.sort((a, b) => (a.at < b.at ? -1 : Number(a.at > b.at)))) if (at <= until) run();
  return (currency: Currency) => purse.count(until, currency);
}
