import type { Decimal } from 'decimal.js';
import { formatDecimal, type Numeric } from './decimalText';

/** How many significant figures an exchange rate is shown with. */
export const SIGNIFICANT_FIGURES = 5;

export const NO_BREAK_SPACE = '\u00a0';

const WHOLE_UNIT_CURRENCIES = new Set(['JPY', 'KRW', 'VND', 'CLP', 'ISK']);
const THREE_PLACE_CURRENCIES = new Set(['BHD', 'JOD', 'KWD', 'OMR', 'TND']);

export function getNumberOfDecimalPlaces(currency: string | null | undefined): number {
  if (WHOLE_UNIT_CURRENCIES.has(currency ?? '')) return 0;
  return THREE_PLACE_CURRENCIES.has(currency ?? '') ? 3 : 2;
}

/** The figure alone: "1,250.00". Empty when there is no amount. */
export function formatCurrency(
  amount: Numeric | null | undefined,
  currency: string | null | undefined,
  rounding?: Decimal.Rounding,
  decimalPlaces = getNumberOfDecimalPlaces(currency),
): string {
  return formatDecimal(amount, decimalPlaces, rounding);
}

/** "1,250.00 HKD", joined so that a line never breaks between the two. Empty when there is no amount. */
export function amountWithCurrency(
  amount: Numeric | null | undefined,
  currency: string | null | undefined,
  decimalPlaces?: number,
): string {
  const figure = formatCurrency(amount, currency, undefined, decimalPlaces);
  return figure && currency ? `${figure}${NO_BREAK_SPACE}${currency}` : figure;
}
