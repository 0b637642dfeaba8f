import { Decimal } from 'decimal.js';
import { type Activity, type ActivityOf, isKind } from '../activities/activities.ts';
import { sum } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import type { Period } from '../frame/seasons.ts';
import { indexOf, timelinesOf } from '../frame/tallies.ts';
import type { Purchase } from './spend.ts';

export interface KeptPurchase {
  readonly purchase: Purchase;
  /** What the merchant has not given back, now or after the period. */
  readonly kept: Decimal;
}

const isPurchase = isKind('ActivityMerchantCardTransaction');

/** What a merchant or the insurer gives back of a payment. A rebate names none. */
export const isRefund = (
  activity: Activity,
): activity is ActivityOf<'ActivityRefundCardTransaction' | 'ActivityInsurance'> =>
  activity.movement === 'CREDIT' &&
  (activity.__typename === 'ActivityRefundCardTransaction' || activity.__typename === 'ActivityInsurance');

const byCustomer = timelinesOf<Activity>((activity) => (isPurchase(activity) ? activity.customerId : undefined));
const byPayment = indexOf<Activity>((activity) => (isRefund(activity) ? activity.relatedActivityId : undefined));

export const refundsOf = (bank: Bank, paymentId: string) => byPayment(bank.state.activities, paymentId);

function describe(bank: Bank, purchase: Purchase): KeptPurchase {
  const refunded = sum(refundsOf(bank, purchase.id).map(({ amount }) => amount));
  return { purchase, kept: Decimal.sub(purchase.amount, refunded) };
}

/**
 * What a customer bought by card and kept, oldest first. Whatever rewards spending counts it here: cash, transfers,
 * bills and declined payments are none, and a refund takes its part off the purchase that it belongs to.
 */
export function keptPurchases(bank: Bank, customerId: string, period?: Partial<Period>): KeptPurchase[] {
  return byCustomer(bank.state.activities, customerId, period)
    .filter(isPurchase)
    .filter(({ status }) => status === 'COMPLETED')
    .map((purchase) => describe(bank, purchase));
}

export const spentByCard = (bank: Bank, customerId: string, period?: Partial<Period>): Decimal =>
  sum(keptPurchases(bank, customerId, period).map(({ kept }) => kept));

/** What merchants have yet to settle. It counts too where a reward is decided once, on a day that won't wait for them. */
export const unsettledByCard = (bank: Bank, customerId: string, period?: Partial<Period>): Decimal =>
  sum(
    byCustomer(bank.state.activities, customerId, period)
      .filter((activity) => isPurchase(activity) && activity.status === 'PENDING')
      .map(({ amount }) => amount),
  );

export function keptOf(bank: Bank, customerId: string, purchaseId: string): Decimal {
  const purchase = byCustomer(bank.state.activities, customerId)
    .filter(isPurchase)
    .find(({ id, status }) => id === purchaseId && status === 'COMPLETED');
  return purchase ? describe(bank, purchase).kept : new Decimal(0);
}
