/*
 * Adds in `Decimal` and converts only the total, so 0.1 and 0.2 give 0.3.
 */
import { Decimal } from 'decimal.js';
import type { Numeric } from './decimalText';

export function highPrecisionSumValues(values: readonly Numeric[]): number {
  return values.reduce<Decimal>((sum, value) => sum.plus(value), new Decimal(0)).toNumber();
}
