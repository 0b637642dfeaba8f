/*
 * Converts the accepted loss between percent and fraction in decimal arithmetic, as 0.07 * 100 in
 * plain numbers gives 7.000000000000001.
 */
import { Decimal } from 'decimal.js';

type Value = number | string | null | undefined;

function calculate(value: Value, work: (amount: Decimal) => Decimal): number {
  // Empty text and null count as 0, and unreadable text gives NaN.
  const amount = value === undefined ? Number.NaN : Number(value);
  return Number.isNaN(amount) ? amount : work(new Decimal(amount)).toNumber();
}

/** The customer enters 20 percent, and the bank keeps 0.2. */
export const serializeMaxLossPercentage = (value: Value) => calculate(value, (amount) => amount.div(100));
export const deserializeMaxLossPercentage = (value: Value) => calculate(value, (amount) => amount.times(100));
