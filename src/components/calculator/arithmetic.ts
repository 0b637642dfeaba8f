/*
 * Does the sums on amounts held as text, which may contain thousands commas. `calculation` parses
 * both operands, lets `operate` work on them as `Decimal`, and rounds once at the end, so 0.1 +
 * 0.2 comes to 0.3.
 */
import { Decimal } from 'decimal.js';
import { roundToPrecision } from '#/components/numbers/rounding';

export const MAX_AMOUNT = 999_999_999;

/** How each operator is shown. */
export const OPERATORS = { '+': '+', '-': '-', '*': '×', '/': '÷' } as const;
export type Operator = keyof typeof OPERATORS;

export function removeComma(text: string): string {
  return text.replaceAll(',', '');
}

/**
 * Text such as "5." gives 5. Empty text gives NaN, which the caller has to deal with.
 */
export function toNumber(text: string): number {
  return Number.parseFloat(removeComma(text));
}

export function isDot(character: string): boolean {
  return character === '.';
}

/**
 * Text within the range comes back as it was, commas included. So does text that is no number,
 * since NaN fails both comparisons.
 */
export function fixWithinRange(text: string): string {
  if (toNumber(text) < 0) return '0';
  return toNumber(text) > MAX_AMOUNT ? String(MAX_AMOUNT) : text;
}

/**
 * Dividing by zero gives 0, and so does an unknown operator.
 */
function operate(left: Decimal, right: Decimal, operator: string): Decimal | number {
  switch (operator) {
    case '+':
      return left.plus(right);
    case '-':
      return left.minus(right);
    case '*':
      return left.times(right);
    case '/':
      return right.isZero() ? 0 : left.div(right);
    default:
      return 0;
  }
}

export function calculation(left: string, right: string, operator: string, decimalPlaces: number): number {
  return roundToPrecision(operate(new Decimal(toNumber(left)), new Decimal(toNumber(right)), operator), decimalPlaces);
}
