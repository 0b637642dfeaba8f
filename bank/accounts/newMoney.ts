import { Decimal } from 'decimal.js';
import { type Activity, type ActivityOf, findActivity, isKind, recordsOf } from '../activities/activities.ts';
import { BankAccounts, CREDIT_ACCOUNT_PREFIX } from '../activities/ledger.ts';
import { hasLeft, isSettled } from '../activities/summaries.ts';
import type { Bank } from '../frame/bank.ts';
import { addDays, dayOf, startOfDay } from '../frame/time.ts';
import { type Currency, isCurrency } from '../fx/rates.ts';
import { isOwnName } from '../payments/sameName/sameNameLimit.ts';
import { accountsOf } from './accounts.ts';
import { openPurse, type Remainder } from './purse.ts';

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
  /** For the total alone, which an exchange leaves as it was, whatever it cost. */
  isInAllCurrencies?: boolean;
}

const isLoan = isKind('ActivityLoCDisbursementTransaction');
const isExchange = isKind('ActivityFxConversionTransaction');

/** Interest, rewards and loans are Kiv's own money, and what another customer pays was here before. */
const OUTSIDE: readonly string[] = [BankAccounts.otherBanks, BankAccounts.merchants];

/**
 * The money that came into Kiv from outside, less what has gone out or was used since. What a payment or a bonus has
 * used, it uses no longer than that money would have been new. Whatever rewards new funds asks here.
 */
export function newMoneyOf(bank: Bank, customerId: string, question: Question) {
  const { days, since = '', until = bank.clock.now().toISOString(), uses = [], isInAllCurrencies } = question;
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

  function placeOf(accountId: string): string | undefined {
    if (accountId.startsWith(CREDIT_ACCOUNT_PREFIX)) return 'credit line';
    return bank.state.sharedAccounts.some(({ id }) => id === accountId) ? accountId : undefined;
  }

  /** New money stays new in another currency. */
  function exchange(activity: ActivityOf<'ActivityFxConversionTransaction'>, bought: Currency) {
    const { timestamp: at, amount, sellCurrency: currency, sellAmount } = activity;
    const price = Decimal.div(amount, sellAmount);
    const sold = purse.use({ at, currency, left: new Decimal(sellAmount) });
    for (const part of sold) purse.put({ at: part.at, currency: bought, left: part.left.times(price) });
  }

  function receive(activity: Activity, money: Remainder) {
    const place = placeOf(activity.fromAccountId);
    if (isLoan(activity)) purse.lend(money);
    else if (place) purse.takeBack(money, place);
    else if (OUTSIDE.includes(activity.fromAccountId) && !isOldRefund(activity)) purse.put(money, partnerOf(activity));
  }

  // A transfer to its number, and not a move: the record names only where the money waits for the payee.
  const sentToShared = new Map(
    bank.state.payments
      .filter(({ order }) => order.customerId === customerId && order.recipient.sharedAccountId)
      .map(({ id, order }) => [id, order.recipient.sharedAccountId]),
  );

  function follow(activity: Activity) {
    const { timestamp: at, fromAccountId: from, currencyCode: currency } = activity;
    const to = sentToShared.get(activity.originalId) ?? activity.toAccountId;
    if (!isCurrency(currency)) return;
    const money = { at, currency, left: new Decimal(activity.amount) };
    if (isExchange(activity)) {
      if (isSettled(activity) && !isInAllCurrencies) exchange(activity, currency);
    } else if (own.has(to)) {
      if (isSettled(activity)) receive(activity, money);
    } else if (own.has(from) && to !== BankAccounts.markets) {
      // What is invested stays at Kiv.
      if (hasLeft(activity)) purse.pay(money, partnerOf(activity), placeOf(to));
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
