import { Decimal } from 'decimal.js';

/** How texts write the figures that the bank applies, so that neither can change alone. */
export const inPercent = (rate: Decimal.Value): string => `${Decimal.mul(rate, 100).toFixed()}%`;

/** With separators, and with cents only where there are any. */
export const grouped = (amount: Decimal.Value): string => Number(amount).toLocaleString('en');

export const inHkd = (amount: Decimal.Value): string =>
  `${Number(amount).toLocaleString('en', { minimumFractionDigits: 2 })} HKD`;
