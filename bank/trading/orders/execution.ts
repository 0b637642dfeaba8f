/*
 * Carries open orders to their end: it trades them, wholly or in part, lets them expire, or
 * rejects them. dueOrders names the moments at which something is due and the work to run then;
 * execute looks for obstacles and picks the price, and fillOrder trades and updates the order.
 * Each change of status goes through become, which keeps the activity in step with the order.
 * Means are released before a trade or an end, and held again when a part stays open.
 */
import { Decimal } from 'decimal.js';
import { findActivity, restate } from '../../activities/activities.ts';
import { canAfford } from '../../activities/ledger.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { type BankError, refusalBy } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { ActivityStatus } from '../../frame/schema.generated.ts';
import { cashAccountOf } from '../../investments/cash/cashAccount.ts';
import { momentOfPrice, priceOf } from '../../investments/instruments/prices.ts';
import { checkMayTrade } from '../../investments/permissions/permissions.ts';
import { reasonOf } from '../../notifications/reasons.ts';
import { updateBasketOrder } from '../baskets/basketOrders.ts';
import { trade } from '../holdings/trade.ts';
import { marketDayOf, nextTradingDay, sessionOf } from '../market/calendar.ts';
import { isOpen, openingFrom } from '../market/hours.ts';
import { findVirtualAsset } from '../virtualAssets/assets.ts';
import { checkOpenPurchase } from '../virtualAssets/orderRules.ts';
import { feesOn, notBelow, totalOfFees } from './fees.ts';
import { TOO_DEAR, tellOfOrder } from './notifications.ts';
import { amountOf } from './orderCost.ts';
import { instrumentOfOrder, isOpenOrder, type Order, unexecutedOf } from './orders.ts';
import { asTrade, holdMeans, releaseMeans } from './placeOrder.ts';

const PRICE_DIGITS = 5;

/** Trading days until the exchange pays for a sale. */
const SETTLEMENT_DAYS = { HK: 2, US: 1, DA: 0 };

const ACTIVITY_STATUS = {
  CONFIRMED: 'OPEN_ORDER',
  PARTIALLY_EXECUTED: 'PARTIALLY_EXECUTED',
  FILLED: 'EXECUTED',
  CANCELLED: 'CANCELLED',
  EXPIRED: 'EXPIRED',
  REJECTED: 'REJECTED',
} as const satisfies Partial<Record<Order['status'], ActivityStatus>>;

export const activityOf = (bank: Bank, { activityId }: Order) => findActivity(bank, activityId);

/**
 * Sets the status on the order and its activity together. An order that belongs to a basket
 * updates the basket instead of sending a message of its own.
 */
function become(bank: Bank, order: Order, status: keyof typeof ACTIVITY_STATUS, reason?: Wording) {
  order.status = status;
  const activity = activityOf(bank, order);
  if (activity) restate(bank, activity, ACTIVITY_STATUS[status]);
  if (activity?.parentId) updateBasketOrder(bank, activity.parentId);
  else tellOfOrder(bank, order, reason);
}

/** Gives back what the order held. What has traded stays so. A rejection may have a reason to tell. */
export function endOrder(
  bank: Bank,
  order: Order,
  status: 'CANCELLED' | 'EXPIRED' | 'REJECTED',
  reason?: Wording,
): void {
  releaseMeans(bank, order);
  become(bank, order, status, reason);
  bank.publish(order.customerId, 'InvestmentHoldingsUpdatedEvent', {});
}

function settlementOf(bank: Bank, order: Order): string | undefined {
  const { market } = instrumentOfOrder(order);
  const days = SETTLEMENT_DAYS[market];
  const today = marketDayOf(market, bank.clock.now());
  // With two settlement days and no holidays, a Hong Kong trade on a Thursday settles at Monday's
  // close. A market with none gives undefined.
  return days > 0 ? sessionOf(market, nextTradingDay(market, today, days)).closesAt : undefined;
}

/** Trades the rest of an order, or a part of it. */
export function fillOrder(bank: Bank, order: Order, price: Decimal, quantity = unexecutedOf(order)): void {
  const { customerId, direction, agreedTier } = order;
  const instrument = instrumentOfOrder(order);
  const activity = activityOf(bank, order);
  // Stops before means are released or anything has traded, so the order stays as it was.
  if (!activity) throw new Error(`Order ${order.id} has no activity.`);

  // Must come before canAfford, or the order's own hold would count against it.
  releaseMeans(bank, order);
  const amount = amountOf(direction, price, quantity);
  const executedQuantity = Decimal.add(order.executedQuantity, quantity);
  const executedAmount = Decimal.add(order.executedAmount, amount);
  const traded = { instrument, direction, quantity: executedQuantity, amount: executedAmount, agreedTier };
  // Fees are reckoned on all that has traded so far, not on each part alone, and this part pays
  // the difference. If 50 was charged before and the total is now 80, it pays 30. notBelow keeps
  // what was already charged as the floor.
  const fees = notBelow(order.fees, feesOn(bank, customerId, traded));
  const newFees = totalOfFees(fees).minus(totalOfFees(order.fees));

  // A market order that waited for the opening may have become too dear.
  const payer = order.accountId ?? cashAccountOf(bank, customerId).id;
  if (direction === 'BUY' && !canAfford(bank, payer, instrument.currency, amount.plus(newFees))) {
    endOrder(bank, order, 'REJECTED', TOO_DEAR);
    return;
  }

  trade(bank, { ...asTrade(order, quantity, amount, newFees), price, settlesAt: settlementOf(bank, order) }, activity);
  // The mean of all parts, weighted by their shares: 100 at 10 and then 50 at 13 give 1,650 / 150
  // = 11. It needs the quantity from before this part, so it must be set before executedQuantity.
  // For the first part both old figures are zero.
  order.averagePrice = Decimal.mul(order.averagePrice ?? 0, order.executedQuantity)
    .plus(price.times(quantity))
    .div(executedQuantity)
    .toDecimalPlaces(PRICE_DIGITS)
    .toFixed();
  order.executedQuantity = executedQuantity.toFixed();
  order.executedAmount = executedAmount.toFixed();
  order.fees = fees;
  if (unexecutedOf(order).isZero()) {
    become(bank, order, 'FILLED');
  } else {
    // Comes after the executed figures are updated, so the new hold is for the rest alone.
    holdMeans(bank, order);
    become(bank, order, 'PARTIALLY_EXECUTED');
  }
}

function isMet(bank: Bank, { ric, direction, limit }: Order): boolean {
  if (!limit) return true;
  const price = priceOf(bank, ric);
  // A limit is the worst price accepted, and the limit itself still trades: a purchase at 10
  // trades at 10 or less, a sale at 10 or more.
  return direction === 'BUY' ? price.lte(limit) : price.gte(limit);
}

/** What the customer may buy can have changed while the order was open: their answers, their home or their tax form. */
function obstacleTo(bank: Bank, order: Order): BankError | undefined {
  const { customerId, direction, ric } = order;
  const customer = bank.state.customers[customerId];
  // A sale is not hindered by what the customer may buy.
  if (!customer || direction === 'SELL') return undefined;
  return refusalBy(() => {
    checkMayTrade(bank, customer, { side: direction, ric });
    if (findVirtualAsset(ric))
      checkOpenPurchase(bank, customer, { ric, quantity: unexecutedOf(order) }, order.allowedExposure);
  });
}

function execute(bank: Bank, order: Order, opening: string) {
  if (order.isRejected) return endOrder(bank, order, 'REJECTED');
  const obstacle = obstacleTo(bank, order);
  if (obstacle) return endOrder(bank, order, 'REJECTED', reasonOf(obstacle));
  const hasWaited = opening !== order.sentAt;
  // A firm quote counts just for an order sent while the market was open, when the opening equals
  // the moment of sending. One that waited for the opening trades at the current price.
  fillOrder(bank, order, order.hasFirmQuote && !hasWaited ? new Decimal(order.quotedPrice) : priceOf(bank, order.ric));
}

export function* dueOrders(bank: Bank): Iterable<DueWork> {
  for (const order of bank.state.investmentOrders) {
    // Orders that have ended, or were not yet sent, have no work due.
    if (!isOpenOrder(order) || !order.sentAt) continue;
    const { market, isSuspended } = instrumentOfOrder(order);

    if (order.type === 'LIMIT') {
      // Yielded for each open limit order, whether or not its price is met, so one order can have
      // both an expiry and a trade due.
      yield { at: sessionOf(market, order.expiryDate).closesAt, run: () => endOrder(bank, order, 'EXPIRED') };
    }
    const opening = openingFrom(bank, market, order.sentAt);
    if (order.type === 'MARKET' || order.isRejected) yield { at: opening, run: () => execute(bank, order, opening) };
    else if (!isSuspended && isOpen(bank, market) && isMet(bank, order)) {
      // The later of the opening and the moment of the price, as the price may have been right
      // before the order was sent. Sorting puts undefined last, so without a moment the opening
      // stands in.
      const [, moment = opening] = [opening, momentOfPrice(bank, order.ric)].sort();
      yield { at: moment, run: () => execute(bank, order, opening) };
    }
  }
}
