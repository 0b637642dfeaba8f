import { Decimal } from 'decimal.js';

const LEADING_NUMBER = /^-?\d+(\.\d+)?/;

/**
 * The number that a text begins with, for settings that editors keep among the texts: "50,000 HKD" is fifty thousand.
 * Nothing when it begins with none.
 */
export function leadingNumber(text = ''): number | undefined {
  const [figure] = text.replaceAll(',', '').trim().match(LEADING_NUMBER) ?? [];
  return figure === undefined ? undefined : new Decimal(figure).toNumber();
}
