/*
 * Chooses the currency to promote from the products on offer, and finds the highest total rate for
 * a currency.
 */
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';

type RateTier = { baseRate: number; bonusRate: number; newFundBonusRateTiers: readonly { rate: number }[] };
type Product = { denomination: string; interestRateTiers: readonly RateTier[] };

/** The currencies on offer take turns, an hour each. */
export function getPromotedDenomination(
  products: readonly Product[] | undefined,
  now = new Date(),
): string | undefined {
  // The set keeps the order of first appearance, so the turns follow the order of the products.
  const denominations = [...new Set(products?.map(({ denomination }) => denomination))];
  // With no products the remainder is NaN, and the lookup gives undefined.
  return denominations[now.getUTCHours() % denominations.length];
}

export function getTimeDepositMaxRate(denomination: string, products: readonly Product[] = []): number {
  const rates = products
    .filter((product) => product.denomination === denomination)
    .flatMap(({ interestRateTiers }) => interestRateTiers)
    .map((tier) => highPrecisionSumValues([tier.baseRate, tier.bonusRate, tier.newFundBonusRateTiers[0]?.rate ?? 0]));
  // The 0 keeps the result from being -Infinity when no tier matches.
  return Math.max(0, ...rates);
}
