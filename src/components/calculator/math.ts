import { Decimal } from 'decimal.js';

/** The remainder between 0 and `n`, for a negative number too. Nothing uses it yet. */
export function positiveModulo(a: number, n: number): number {
  return ((a % n) + n) % n;
}

/** Nothing uses it yet. */
export function isZeroValue(value: number): boolean {
  return value === 0;
}

/** 0 for an empty list. Nothing uses it yet. */
export function medianValue(values: readonly number[]): number {
  const sorted = [...values].sort((a, b) => a - b);
  const middle = (sorted.length - 1) / 2;
  return Decimal.add(sorted[Math.floor(middle)] ?? 0, sorted[Math.ceil(middle)] ?? 0)
    .div(2)
    .toNumber();
}
