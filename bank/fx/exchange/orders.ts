/*
 * Turns a quote into an exchange between two accounts. An order is checked against the bank's own
 * figures, uses up its quote, and is then either booked at once or recorded as pending with the
 * sold money on hold. Pending orders are offered as due work, and decide later books or rejects
 * them. The order keeps no status of its own: that is read from its activity, which must therefore
 * outlive it.
 */
import { randomUUID } from 'node:crypto';
import { ownAccount } from '../../accounts/accounts.ts';
import { type Activity, findActivity, restate } from '../../activities/activities.ts';
import { postExchange, recordExchange } from '../../activities/bookExchange.ts';
import type { Execution } from '../../activities/executePayment.ts';
import { placeHold, releaseHold } from '../../activities/ledger.ts';
import { followEnrolledBalance } from '../../deposits/ramplet.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { FxOrderInput } from '../../frame/schema.generated.ts';
import { notify } from '../../notifications/notify.ts';
import {
  announceDeal,
  type Deal,
  enableBoughtCurrency,
  exchangeOf,
  makeDeal,
  type Obstacle,
  obstacleTo,
  refusalOf,
} from '../deal.ts';
import { amountsOf } from '../pricing.ts';
import { findQuote, spendQuote } from './quotes.ts';

interface Order extends Deal {
  orderUUID: string;
  requestId: string;
  activityId: string;
  feeAmount: string;
  /**
   * Whether the account lacked the bought currency when the order was placed.
   */
  isNewDenomination: boolean;
  /** When it was made, if at the price for money that goes into a deposit. */
  depositPricedAt?: string;
  /** Until it is decided, what is sold is only held. */
  pending?: { until: string; isRejected: boolean; holdId: string };
}

declare module '../../frame/domain.ts' {
  interface BankState {
    fxOrders: Order[];
  }
}

/** Works the deal out from the bank's own quote. Any figure that differs from it is refused. */
export function checkOrder(
  bank: Bank,
  customerId: string,
  input: FxOrderInput,
): Obstacle | (Deal & { feeAmount: string }) {
  // Only live quotes of this customer are found, so an unknown, used or expired quote and one of
  // somebody else all end as QUOTE_EXPIRED.
  const quote = findQuote(bank, customerId, input.quoteId);
  if (!quote) return 'QUOTE_EXPIRED';

  const { inputType, fromAccountId, toAccountId } = input;
  const { buyCurrency, sellCurrency, rate } = quote;
  // Only the amount on the side named by inputType is taken from the customer; the other side and
  // the fee are worked out. Buying 100 at a rate of 7.795 without a fee must sell 779.50, so an
  // order that says 779.49 is a PRICE_MISMATCH.
  const amounts = amountsOf(quote, quote, inputType, inputType === 'SELL' ? input.sellAmount : input.buyAmount);
  const isAsQuoted =
    input.buyCurrency === buyCurrency &&
    input.sellCurrency === sellCurrency &&
    input.price.rate.eq(rate) &&
    amounts.feeAmount.eq(input.price.feeAmount ?? 0) &&
    amounts.sellAmount.eq(input.sellAmount) &&
    amounts.buyAmount.eq(input.buyAmount);
  if (!isAsQuoted) return 'PRICE_MISMATCH';

  const deal = {
    customerId,
    fromAccountId,
    toAccountId,
    buyCurrency,
    sellCurrency,
    rate,
    sellAmount: amounts.sellAmount.toFixed(),
    buyAmount: amounts.buyAmount.toFixed(),
    feeAmount: amounts.feeAmount.toFixed(),
  };
  // Limits, accounts and balance matter only once the price is right. Without an obstacle the
  // caller gets the bank's figures, not those of the input.
  return obstacleTo(bank, deal) ?? deal;
}

const originOf = (originalId: string) => ({ conversionTransactionType: 'MARKET_ORDER', originalId }) as const;

/**
 * Checks the order again even if validateFx accepted it, since the quote may have expired or the
 * balance changed in between.
 */
export function placeOrder({ bank, customer, pending }: Execution, requestId: string, input: FxOrderInput) {
  const deal = checkOrder(bank, customer.id, input);
  if (typeof deal === 'string') throw refusalOf(deal);
  const quote = findQuote(bank, customer.id, input.quoteId);
  if (quote) spendQuote(bank, quote);

  const orderUUID = randomUUID();
  // Asked before the deal is booked, because once the bought currency is enabled the answer would
  // be false.
  const isNewDenomination = !ownAccount(bank, customer.id, deal.toAccountId).currencies.includes(deal.buyCurrency);
  const sold = { from: deal.fromAccountId, unit: deal.sellCurrency, amount: deal.sellAmount };
  // A pending order moves no money yet: it is only recorded, and the hold placed below keeps the
  // sold amount from being spent.
  const activity = pending
    ? recordExchange(bank, exchangeOf(deal, originOf(orderUUID)), 'PENDING')
    : makeDeal(bank, deal, originOf(orderUUID));
  bank.state.fxOrders.push({
    ...deal,
    orderUUID,
    requestId,
    isNewDenomination,
    depositPricedAt: quote?.isForDeposit ? bank.clock.now().toISOString() : undefined,
    activityId: activity.id,
    pending: pending && { ...pending, holdId: placeHold(bank, sold) },
  });
  return { orderUUID };
}

function activityOf(bank: Bank, { activityId }: Order): Activity {
  const activity = findActivity(bank, activityId);
  if (!activity) throw new Error(`The record ${activityId} of an exchange is gone.`);
  return activity;
}

/**
 * Gives null for a request of another customer too, so nobody learns that it exists.
 */
export function orderOfRequest(bank: Bank, customerId: string, requestId: string) {
  const order = bank.state.fxOrders.find((each) => each.customerId === customerId && each.requestId === requestId);
  if (!order) return null;
  const { status, timestamp } = activityOf(bank, order);
  return { ...order, status, orderTimestamp: timestamp };
}

function notifyRejected(bank: Bank, { customerId, orderUUID, sellAmount, sellCurrency, buyCurrency }: Order) {
  const money = printedMoney(sellAmount, sellCurrency);
  notify(bank, customerId, 'PAYMENT_TRANSACTION', {
    title: { en: 'Exchange not made', zh: '未能完成兌換' },
    body: {
      en: `We couldn’t exchange ${money} for ${buyCurrency}. The money is still in your account.`,
      zh: `未能以 ${money} 兌換 ${buyCurrency}，款項仍在你的戶口。`,
    },
    data: { transactionId: orderUUID },
  });
}

/**
 * Clearing pending first keeps dueOrders from offering the order again. The hold goes before the
 * booking, or the same money would be held and taken at once. A rejected order only loses its
 * hold.
 */
function decide(bank: Bank, order: Order, { holdId, isRejected }: NonNullable<Order['pending']>) {
  order.pending = undefined;
  releaseHold(bank, holdId);
  if (!isRejected) {
    enableBoughtCurrency(bank, order);
    postExchange(bank, exchangeOf(order, originOf(order.orderUUID)));
    followEnrolledBalance(bank, order.fromAccountId);
  }
  restate(bank, activityOf(bank, order), isRejected ? 'FAILED' : 'COMPLETED');
  if (isRejected) notifyRejected(bank, order);
  announceDeal(bank, order);
}

/**
 * Pending is captured here because decide clears it on the order before using its values.
 */
export function* dueOrders(bank: Bank): Iterable<DueWork> {
  for (const order of bank.state.fxOrders) {
    const { pending } = order;
    if (pending) yield { at: pending.until, run: () => decide(bank, order, pending) };
  }
}
