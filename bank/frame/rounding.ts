import { Decimal } from 'decimal.js';

/**
 * The bank rounds every sum that it books with one of these two. A customer who gets money gets the unit below, and one
 * who gives it gives the unit above, so that no order is worth splitting or repeating.
 */
export const credited = (amount: Decimal, places = 2): Decimal => amount.toDecimalPlaces(places, Decimal.ROUND_DOWN);

export const charged = (amount: Decimal, places = 2): Decimal => amount.toDecimalPlaces(places, Decimal.ROUND_UP);

/** For what a contract or an authority has fixed once, such as an instalment or a levy: nobody can repeat that at will. */
export const settled = (amount: Decimal): Decimal => amount.toDecimalPlaces(2, Decimal.ROUND_HALF_UP);
