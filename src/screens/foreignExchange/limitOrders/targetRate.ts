import { Decimal } from 'decimal.js';
import { SIGNIFICANT_FIGURES } from '#/components/numbers/money';

export const LARGEST_RATE = 99_999;

/** Enough for the inverse to read as it was typed. */
const INVERSE_DIGITS = 12;

export function getMaxDecimalPlacesFromRate(rate: number | undefined): number {
  if (!rate || rate < 1) return SIGNIFICANT_FIGURES;
  return Math.max(0, SIGNIFICANT_FIGURES - String(Math.floor(rate)).length);
}

/** Turns "units sold for one bought" into the way round that the customer types it, and back. */
export const turnRate = (rate: number, isInverse: boolean) =>
  isInverse ? Decimal.div(1, rate).toSignificantDigits(INVERSE_DIGITS).toNumber() : rate;
