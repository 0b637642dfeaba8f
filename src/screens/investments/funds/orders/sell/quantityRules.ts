/**
 * Decides whether a number of units can be sold and, if not, names the bound it breaks. The upper
 * bound is the holding that can be traded, and the lower one shrinks with that holding.
 */
export const OrderQuantityValidationErrorType = { MinSellable: 'minSellable', MaxSellable: 'maxSellable' } as const;
export type OrderQuantityValidationErrorType =
  (typeof OrderQuantityValidationErrorType)[keyof typeof OrderQuantityValidationErrorType];

/** Less than the smallest sale can only be sold as a whole. */
export const getMinSellable = (minimumUnits: number, tradableUnits: number) => Math.min(minimumUnits, tradableUnits);

export function findQuantityError(
  units: number | undefined,
  { minimumUnits, tradableUnits }: { minimumUnits: number; tradableUnits: number },
): OrderQuantityValidationErrorType | null {
  // No number yet is not an error, so a `null` result does not prove that there is something to
  // sell.
  if (units === undefined) return null;
  if (units > tradableUnits) return OrderQuantityValidationErrorType.MaxSellable;
  // With a minimum of 10 and 4 tradable units the floor is 4: selling 3 gives MinSellable, 4
  // passes, and 5 has already been caught as MaxSellable.
  return units < getMinSellable(minimumUnits, tradableUnits) ? OrderQuantityValidationErrorType.MinSellable : null;
}
