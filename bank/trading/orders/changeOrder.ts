import { Decimal } from 'decimal.js';
import type { Bank } from '../../frame/bank.ts';
import type { InvestmentOrderChangeItemInput, ModifyInvestmentOrderInput } from '../../frame/schema.generated.ts';
import { checkMeans, checkTerms } from './checkOrder.ts';
import { endOrder } from './execution.ts';
import { isOpenOrder, type Order, orderRefusal, unexecutedOf } from './orders.ts';
import { holdMeans, releaseMeans } from './placeOrder.ts';

const NUMBER = /^-?\d+(\.\d+)?$/;

function numberIn(value: string | undefined): Decimal {
  if (!value || !NUMBER.test(value)) throw orderRefusal('PRICE_OUT_OF_RANGE');
  return new Decimal(value);
}

function changeOf(order: Order, { changeType, changeValue }: InvestmentOrderChangeItemInput): Partial<Order> {
  const [value] = changeValue.split(' ');
  if (changeType === 'PRICE_LIMIT') return { limit: numberIn(value).toFixed() };

  const delta = numberIn(value);
  const left = unexecutedOf(order).plus(delta);
  const becomesFraction = unexecutedOf(order).isInteger() && !left.isInteger();
  if (delta.gt(0) || left.lte(0) || becomesFraction) throw orderRefusal('COST_QUANTITY_OUT_OF_RANGE');
  return { quantity: Decimal.add(order.quantity, delta).toFixed() };
}

/** The order as the changes would leave it. It can shrink, but not grow. */
export function changedOrder(order: Order, input: Omit<ModifyInvestmentOrderInput, 'requestId' | 'orderId'>): Order {
  if (!isOpenOrder(order) || order.type !== 'LIMIT') throw orderRefusal('NOT_OPEN');
  const { changeItems, orderTerm, expiryDate } = input;
  const changes = (changeItems ?? []).map((item) => changeOf(order, item));
  const term = { term: orderTerm ?? order.term, expiryDate: expiryDate ?? order.expiryDate };
  return Object.assign({ ...order }, ...changes, term);
}

export function modifyOrder(bank: Bank, order: Order, changed: Order): void {
  const before = { ...order, holdId: undefined };
  releaseMeans(bank, order);
  try {
    checkTerms(bank, changed);
    checkMeans(bank, changed);
    Object.assign(order, changed, { holdId: undefined });
  } catch (error) {
    Object.assign(order, before);
    throw error;
  } finally {
    holdMeans(bank, order);
  }
}

export function cancelOrder(bank: Bank, order: Order): Order {
  if (order.status === 'CANCELLED') return order;
  if (!isOpenOrder(order)) throw orderRefusal('NOT_OPEN');
  endOrder(bank, order, 'CANCELLED');
  return order;
}
