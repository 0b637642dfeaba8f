import { Decimal } from 'decimal.js';
import { printedAmount, printedMoney } from '../documents/printed.ts';

/** How texts write the figures that the bank applies, so that neither can change alone. */
export const inPercent = (rate: Decimal.Value): string => `${Decimal.mul(rate, 100).toFixed()}%`;

/** With separators, and with cents only where there are any. */
export const grouped = (amount: Decimal.Value): string => printedAmount(amount, 'HKD').replace('.00', '');

export const inHkd = (amount: Decimal.Value): string => printedMoney(amount, 'HKD');
