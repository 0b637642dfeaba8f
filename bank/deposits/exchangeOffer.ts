/*
 * Decides whether a deposit that runs for days is larger than the customer's recent exchanges
 * allow. It compares completed purchases of the currency within the last hour with the deposits
 * already made from them.
 */
import { Decimal } from 'decimal.js';
import { recordsOf } from '../activities/activities.ts';
import type { Bank } from '../frame/bank.ts';
import { dayOf, HOUR, later } from '../frame/time.ts';
import type { Product } from './products.ts';

const OFFERED_FOR = HOUR;

/** Deposits that run for days are only for money that was just exchanged. */
export const isExchangeOffer = ({ tenorUnit }: Pick<Product, 'tenorUnit'>) => tenorUnit === 'DAY';

/** They take it once. */
export function exceedsExchangeOffer(bank: Bank, customerId: string, product: Product, amount: Decimal): boolean {
  if (!isExchangeOffer(product)) return false;
  // The negative duration moves the time back by an hour.
  const since = later(bank.clock.now(), -OFFERED_FOR);
  const recent = recordsOf(bank, customerId, { from: since });

  const bought = bank.state.fxOrders
    .filter(({ buyCurrency }) => buyCurrency === product.denomination)
    .filter(({ activityId }) => recent.some(({ id, status }) => id === activityId && status === 'COMPLETED'))
    .map(({ buyAmount }) => buyAmount);
  const placed = bank.state.timeDeposits
    .filter((deposit) => isExchangeOffer(deposit) && deposit.status !== 'REJECTED')
    .filter(({ id }) => recent.some(({ originalId }) => originalId === id))
    .filter(({ startDay }) => startDay >= dayOf(since))
    .map(({ principalAmount }) => principalAmount);
  // With 1,000 bought and 600 placed, another 400 fits and 401 doesn't. The leading 0 gives the
  // sum a value when nothing was bought.
  return Decimal.sum(amount, ...placed).gt(Decimal.sum(0, ...bought));
}
