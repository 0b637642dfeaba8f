import { Decimal } from 'decimal.js';

const FACTOR = 2;
const round = (amount: Decimal) => amount.toDecimalPlaces(2).toNumber();

/** What the plan makes of a month's earnings. */
export const toKivPlusEarnings = (amount: number) => round(new Decimal(amount).times(FACTOR));

/** How much more that is in a year. */
export const toAnnualKivPlusEarnings = (amount: number) => round(new Decimal(amount).times(FACTOR - 1).times(12));
