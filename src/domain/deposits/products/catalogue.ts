import { CurrencyCode, TimeDepositProductStatus, TimeDepositProductTenorUnit } from '#/core/graphql/schema.generated';
import { getTimeDepositProductFirstTier } from './interestRate';
import type { NewFundBonusRateTier, Tenor, TimeDepositProduct } from './types';

export const ACTIVE_PRODUCTS = { filter: { status: TimeDepositProductStatus.Active } };

const UNIT_RANK = { [TimeDepositProductTenorUnit.Day]: 0, [TimeDepositProductTenorUnit.Month]: 1 };

export function compareTenors(first: Tenor, second: Tenor): number {
  return UNIT_RANK[first.tenorUnit] - UNIT_RANK[second.tenorUnit] || first.tenor - second.tenor;
}

/** Offered only after a currency exchange. */
export function isExchangeOffer({ denomination, tenorUnit }: Tenor & { denomination: CurrencyCode }): boolean {
  return denomination === CurrencyCode.USD && tenorUnit === TimeDepositProductTenorUnit.Day;
}

function withAscendingBonusTiers(product: TimeDepositProduct): TimeDepositProduct {
  const [first, ...others] = product.interestRateTiers;
  if (!first) return product;
  const newFundBonusRateTiers = [...first.newFundBonusRateTiers].sort(
    (a, b) => a.lowerBalanceBoundary - b.lowerBalanceBoundary,
  );
  return { ...product, interestRateTiers: [{ ...first, newFundBonusRateTiers }, ...others] };
}

/** Shortest term first, each with its bonus tiers in the order that `getTimeDepositInterestRate` relies on. */
export function sortProducts(products: readonly TimeDepositProduct[]): TimeDepositProduct[] {
  return products.map(withAscendingBonusTiers).sort(compareTenors);
}

/** Nothing uses it yet. */
export function sortTimeDepositNewFundTiers(tiers: readonly NewFundBonusRateTier[]): NewFundBonusRateTier[] {
  const upperEnd = (tier: NewFundBonusRateTier) => tier.upperBalanceBoundary ?? Number.MAX_VALUE;
  return [...tiers].sort((a, b) => upperEnd(a) - upperEnd(b));
}

type UpToTier = NewFundBonusRateTier & { upToRate: number };

/** One tier for each lower boundary, with the best bonus that any product pays from there. */
export function getUpToTiers(products: readonly TimeDepositProduct[]): UpToTier[] {
  const tiers = new Map<number, UpToTier>();
  for (const product of products) {
    for (const tier of getTimeDepositProductFirstTier(product)?.newFundBonusRateTiers ?? []) {
      const bestSoFar = tiers.get(tier.lowerBalanceBoundary)?.upToRate ?? 0;
      tiers.set(tier.lowerBalanceBoundary, { ...tier, upToRate: Math.max(bestSoFar, tier.rate) });
    }
  }
  return [...tiers.values()];
}
