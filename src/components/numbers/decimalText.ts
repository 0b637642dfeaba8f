import { Decimal } from 'decimal.js';

/** A number, or the decimal text in which the bank sends one. */
export type Numeric = number | string | Decimal;

const DECIMAL_TEXT = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

/** Nothing for what is no finite number, so that "NaN" never reaches a screen. */
export function toDecimal(value: Numeric | null | undefined): Decimal | undefined {
  if (value === null || value === undefined) return undefined;
  if (typeof value === 'string' && !DECIMAL_TEXT.test(value)) return undefined;
  const decimal = new Decimal(value);
  return decimal.isFinite() ? decimal : undefined;
}

/** Groups the whole part in thousands and leaves the fraction as it is, "12." included. */
export function addCommas(value: string | number): string {
  const text = typeof value === 'number' ? (toDecimal(value)?.toFixed() ?? '') : value;
  return text.replace(/^([+-]?)([\d,]+)/, (_, sign: string, whole: string) => {
    return sign + whole.replaceAll(',', '').replace(/\B(?=(\d{3})+$)/g, ',');
  });
}

/** With thousands separators; without `decimalPlaces` the number keeps the places that it has. */
export function formatDecimal(
  value: Numeric | null | undefined,
  decimalPlaces?: number,
  rounding: Decimal.Rounding = Decimal.ROUND_HALF_UP,
): string {
  const decimal = toDecimal(value);
  if (!decimal) return '';
  const places = decimalPlaces ?? decimal.decimalPlaces();
  // Rounding first keeps -0.001 from being written as "-0.00".
  return addCommas(decimal.toDecimalPlaces(places, rounding).toFixed(places));
}
