/**
 * Finds the first entry with exactly this denomination; a missing list gives undefined.
 */
export function getInterestRateTiers<Tiers extends { denomination: string }>(
  denomination: string,
  tiers: readonly Tiers[] | null | undefined,
): Tiers | undefined {
  return tiers?.find((entry) => entry.denomination === denomination);
}
