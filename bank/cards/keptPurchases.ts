import { Decimal } from 'decimal.js';
import { type Activity, isKind } from '../activities/activities.ts';
import { sum } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import type { Period } from '../frame/seasons.ts';
import type { Purchase } from './spend.ts';

export interface KeptPurchase {
  readonly purchase: Purchase;
  /** What the merchant has not given back, now or after the period. */
  readonly kept: Decimal;
}

const isPurchase = isKind('ActivityMerchantCardTransaction');
const isRefund = isKind('ActivityRefundCardTransaction');

/**
 * What a customer bought by card and kept, oldest first. Whatever rewards spending counts it here: cash, transfers,
 * bills and declined payments are none, and a refund takes its part off the purchase that it belongs to.
 */
export function keptPurchases(bank: Bank, customerId: string, period?: Partial<Period>): KeptPurchase[] {
  const { from = '', until = '9' } = period ?? {};
  const theirs = bank.state.activities.filter((activity: Activity) => activity.customerId === customerId);
  const refunds = Map.groupBy(theirs.filter(isRefund), ({ relatedActivityId }) => relatedActivityId);
  return theirs
    .filter(isPurchase)
    .filter(({ status, timestamp }) => status === 'COMPLETED' && timestamp >= from && timestamp < until)
    .sort((a, b) => a.timestamp.localeCompare(b.timestamp))
    .map((purchase) => {
      const refunded = sum(refunds.get(purchase.id)?.map(({ amount }) => amount) ?? []);
      return { purchase, kept: Decimal.sub(purchase.amount, refunded) };
    });
}

export const spentByCard = (bank: Bank, customerId: string, period?: Partial<Period>): Decimal =>
  sum(keptPurchases(bank, customerId, period).map(({ kept }) => kept));

export const keptOf = (bank: Bank, customerId: string, purchaseId: string): Decimal =>
  keptPurchases(bank, customerId).find(({ purchase }) => purchase.id === purchaseId)?.kept ?? new Decimal(0);
