/*
 * Divides in decimal arithmetic, and gives undefined for a missing value or a missing or zero
 * total.
 */
import { Decimal } from 'decimal.js';

export function getProgressRatio(value: number | null | undefined, total: number | null | undefined) {
  if (value === null || value === undefined || !total) return undefined;
  return new Decimal(value).dividedBy(total).toNumber();
}
