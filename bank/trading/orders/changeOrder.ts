/*
 * Changes or cancels an order that is still open. A change takes two steps: changedOrder works out
 * a copy with the new terms and leaves the order alone, so a caller can compare the copy with what
 * the customer saw; modifyOrder then checks the copy and writes it into the order. The order
 * object is changed in place, and its hold is released before the checks and made anew after them.
 */
import { Decimal } from 'decimal.js';
import { restate } from '../../activities/activities.ts';
import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { InvestmentOrderChangeItemInput, ModifyInvestmentOrderInput } from '../../frame/schema.generated.ts';
import { checkMayTrade } from '../../investments/permissions/permissions.ts';
import { tierOf } from '../../investments/tiers/tierFees.ts';
import { sessionDayFrom } from '../market/orderDays.ts';
import { findVirtualAsset } from '../virtualAssets/assets.ts';
import { checkMeans, checkTerms } from './checkOrder.ts';
import { activityOf, endOrder } from './execution.ts';
import { costOf } from './orderCost.ts';
import { instrumentOfOrder, isOpenOrder, type Order, orderRefusal, unexecutedOf } from './orders.ts';
import { holdMeans, releaseMeans } from './placeOrder.ts';

const NUMBER = /^-?\d+(\.\d+)?$/;

function numberIn(value: string | undefined): Decimal {
  // The pattern goes first, since Decimal throws an error of its own for text that is no number.
  // It also turns away forms that Decimal would take, such as 1e3.
  if (!value || !NUMBER.test(value)) throw orderRefusal('PRICE_OUT_OF_RANGE');
  return new Decimal(value);
}

function changeOf(order: Order, { changeType, changeValue }: InvestmentOrderChangeItemInput): Partial<Order> {
  const [value] = changeValue.split(' ');
  if (changeType === 'PRICE_LIMIT') return { limit: numberIn(value).toFixed() };

  const delta = numberIn(value);
  const left = unexecutedOf(order).plus(delta);
  const becomesFraction = unexecutedOf(order).isInteger() && !left.isInteger();
  // With 500 ordered and 200 traded, a delta of -100 leaves 200 open and passes; -300 leaves
  // nothing and is refused. Whole shares cannot become a fraction, but a rest that is a fraction
  // already may stay one.
  if (delta.gt(0) || left.lte(0) || becomesFraction) throw orderRefusal('COST_QUANTITY_OUT_OF_RANGE');
  return { quantity: Decimal.add(order.quantity, delta).toFixed() };
}

type Change = Omit<ModifyInvestmentOrderInput, 'requestId' | 'orderId'>;

function validityOf(bank: Bank, order: Order, change: Change): Pick<Order, 'term' | 'expiryDate'> {
  const term = change.orderTerm ?? order.term;
  if (term === 'GTD') return { term, expiryDate: change.expiryDate ?? order.expiryDate };
  return { term, expiryDate: sessionDayFrom(instrumentOfOrder(order).market, bank.clock.now().toISOString()) };
}

/** The order as the changes would leave it, at the fees of today. It can shrink, but not grow. */
export function changedOrder(bank: Bank, order: Order, change: Change): Order {
  const isChangeable = isOpenOrder(order) && order.type === 'LIMIT' && !findVirtualAsset(order.ric);
  if (!isChangeable) throw orderRefusal('NOT_OPEN');
  // Each item is worked out from the order as it stands, not from the item before it, so of two
  // items of one type the last wins.
  const changes = (change.changeItems ?? []).map((item) => changeOf(order, item));
  const agreedTier = tierOf(bank, order.customerId);
  return Object.assign({ ...order, agreedTier }, ...changes, validityOf(bank, order, change));
}

export function modifyOrder(bank: Bank, customer: Customer, order: Order, changed: Order): void {
  checkMayTrade(bank, customer, { side: order.direction, ric: order.ric });
  // The old hold is released below, so a restored order must not point to it.
  const before = { ...order, holdId: undefined };
  // The new terms count from now, also where the market's price has stood for longer.
  const [, sentAt] = [order.sentAt ?? '', bank.clock.now().toISOString()].sort();
  releaseMeans(bank, order);
  try {
    checkTerms(bank, changed);
    checkMeans(bank, changed);
    Object.assign(order, changed, { holdId: undefined, sentAt });
  } catch (error) {
    Object.assign(order, before);
    throw error;
  } finally {
    // Runs after success and failure alike, so the order holds means again, for its new terms or
    // its restored ones.
    holdMeans(bank, order);
  }
  const activity = activityOf(bank, order);
  // Once a part has traded, the record says what that part came to.
  if (activity?.isNote) restate(bank, activity, activity.status, costOf(bank, order).total.toFixed());
}

export function cancelOrder(bank: Bank, order: Order): Order {
  if (order.status === 'CANCELLED') return order;
  if (!isOpenOrder(order)) throw orderRefusal('NOT_OPEN');
  endOrder(bank, order, 'CANCELLED');
  return order;
}
