import { Decimal } from 'decimal.js';
import { formatDecimal, type Numeric, toDecimal } from './decimalText';

const UNKNOWN = '--';

/** From a number in percent: 3.5 gives "3.50%". */
export function formatPercentage(percent: Numeric | null | undefined, decimalPlaces = 2): string {
  const figure = formatDecimal(percent, decimalPlaces);
  return figure ? `${figure}%` : UNKNOWN;
}

/** From a fraction, with fixed places: 0.035 gives "3.50%". */
export function floatToPercentage(fraction: Numeric | null | undefined, decimalPlaces = 2): string {
  return formatPercentage(toDecimal(fraction)?.times(100), decimalPlaces);
}

/** From a fraction, without trailing zeros: 0.035 gives "3.5%". */
export function floatToPercent(fraction: Numeric | null | undefined, maxDecimalPlaces = 4): string {
  const percent = toDecimal(fraction)?.times(100).toDecimalPlaces(maxDecimalPlaces);
  return formatPercentage(percent, percent?.decimalPlaces());
}

/** 0.035 gives 3.5. */
export function floatToPercentNumber(fraction: Numeric): number {
  return new Decimal(fraction).times(100).toNumber();
}
