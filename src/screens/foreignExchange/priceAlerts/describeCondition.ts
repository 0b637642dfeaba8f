/*
 * Puts what an alert waits for into words, as a rate or as a signed percentage.
 */
import { Decimal } from 'decimal.js';
import { amountWithCurrency } from '#/components/numbers/money';
import { FxPriceAlertDirection } from '#/core/graphql/schema.generated';
import type { PriceAlertFragment } from './priceAlerts.generated';

export type AlertTerms = Pick<
  PriceAlertFragment,
  'buyCurrency' | 'sellCurrency' | 'priceAlertType' | 'expirationType'
> &
  Partial<Pick<PriceAlertFragment, 'referenceRate' | 'targetRate' | 'targetPercentageChange' | 'direction'>>;

/** "7.7500 HKD" or "+3%". */
export function describeCondition(
  { targetRate, targetPercentageChange, direction, sellCurrency }: AlertTerms,
  decimalPlaces = 0,
): string {
  // Without a target rate it is a percentage alert; any direction other than down, a missing one
  // included, gets a plus.
  if (!targetRate) return `${direction === FxPriceAlertDirection.Down ? '−' : '+'}${targetPercentageChange}%`;
  // The larger count wins: with 4 asked for, 7.75 gets 4 places and 7.12345 gets 5.
  return amountWithCurrency(targetRate, sellCurrency, Math.max(decimalPlaces, new Decimal(targetRate).decimalPlaces()));
}
