/*
 * Keeps the orders of a shop that is paid by FPS code. An order's id travels as the reference in
 * its code, and `isPaid` looks for an accepted payment with that same reference. Whether an order
 * is paid is not stored on it but worked out from the bank's payments at each call.
 */
import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import type { Bank } from '../../frame/bank.ts';
import { later, MINUTE } from '../../frame/time.ts';
import { OUTSIDERS } from '../payees/outsiders.ts';
import { COFFEE_SHOP, fpsCode } from './sampleCodes.ts';

export interface ShopOrder {
  /** Also the merchant reference of its payment. */
  readonly id: string;
  readonly amount: string;
  readonly expiresAt: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    shopOrders: ShopOrder[];
  }
}

const TIME_TO_PAY = 10 * MINUTE;

export function placeShopOrder(bank: Bank, amount: string): ShopOrder {
  const id = `MT-${randomUUID().slice(0, 8).toUpperCase()}`;
  // '48.5' is stored as '48.50'. `isPaid` compares decimals, not text, so a payment of '48.5'
  // still matches.
  const order = { id, amount: new Decimal(amount).toFixed(2), expiresAt: later(bank.clock.now(), TIME_TO_PAY) };
  bank.state.shopOrders.push(order);
  return order;
}

/** The shop goes by the money that has arrived, not by what the customer's browser says on its way back. */
export const isPaid = (bank: Bank, { id, amount }: ShopOrder): boolean =>
  bank.state.payments.some(
    ({ state, order }) =>
      state === 'ACCEPTED' &&
      order.merchantReference === id &&
      order.recipient.accountNumber === OUTSIDERS.shop.accountNumber &&
      order.currency === 'HKD' &&
      new Decimal(order.amount).eq(amount),
  );

export const paymentObjectOf = ({ id, amount, expiresAt }: ShopOrder) => ({
  payload: fpsCode({ proxy: COFFEE_SHOP, amount, expiresAt, reference: id }),
});
