/*
 * Rounds through `Decimal` and returns plain numbers, either to a count of decimal places or to a
 * multiple of a step. The two narrower helpers only fix the arguments, so the sign of zero is
 * settled in the general ones.
 */
import { Decimal } from 'decimal.js';
import type { Numeric } from './decimalText';

/**
 * Down and up follow the number line, not the distance from zero: -1,500 rounded down to a step of
 * 1,000 is -2,000.
 */
const STEP_ROUNDING = {
  nearest: Decimal.ROUND_HALF_UP,
  down: Decimal.ROUND_FLOOR,
  up: Decimal.ROUND_CEIL,
} as const;

export function roundToPrecision(
  value: Numeric,
  decimalPlaces: number,
  rounding: Decimal.Rounding = Decimal.ROUND_HALF_UP,
): number {
  // Adding zero turns a negative zero into a plain one.
  return new Decimal(value).toDecimalPlaces(decimalPlaces, rounding).toNumber() + 0;
}

export function formatNumberToTwoDecimals(value: Numeric): number {
  return roundToPrecision(value, 2);
}

export function roundToStep(value: Numeric, step: number, mode: keyof typeof STEP_ROUNDING = 'nearest'): number {
  return new Decimal(value).toNearest(step, STEP_ROUNDING[mode]).toNumber() + 0;
}

export function roundDownToThousands(amount: Numeric): number {
  return roundToStep(amount, 1000, 'down');
}
