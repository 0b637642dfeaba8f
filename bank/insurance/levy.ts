import { Decimal } from 'decimal.js';

const LEVY_RATE = '0.001';

export const toCents = (amount: Decimal) => amount.toDecimalPlaces(2, Decimal.ROUND_HALF_UP);

/** What the Insurance Authority takes on top of a premium. */
export const levyOn = (premium: Decimal) => toCents(premium.times(LEVY_RATE));
