import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import type { NewFundBonusRateTier, TimeDepositProduct } from './types';

export const getTimeDepositProductFirstTier = (product: TimeDepositProduct | undefined) =>
  product?.interestRateTiers[0];

/** The lower boundary belongs to a tier, the upper one does not. An upper boundary of 0 means none. */
export function getTimeDepositTierByAmount(tiers: readonly NewFundBonusRateTier[], amount: number) {
  return tiers.find(
    ({ lowerBalanceBoundary, upperBalanceBoundary }) =>
      lowerBalanceBoundary <= amount && (!upperBalanceBoundary || amount < upperBalanceBoundary),
  );
}

function getNewFundBonus(tiers: readonly NewFundBonusRateTier[], newFundBalance: number, amount?: number): number {
  if (amount && amount > newFundBalance) return 0;
  const reached = tiers.filter(({ lowerBalanceBoundary }) => lowerBalanceBoundary <= newFundBalance);
  const tier = amount === undefined ? reached.at(-1) : getTimeDepositTierByAmount(reached, amount);
  return tier?.rate ?? 0;
}

/**
 * The bonus for new funds is paid only when they cover the whole amount. Without an amount, the rate is
 * the best that the new funds reach.
 */
export function getTimeDepositInterestRate(
  product: TimeDepositProduct | undefined,
  newFundBalance = 0,
  amount?: number,
) {
  const { baseRate = 0, bonusRate = 0, newFundBonusRateTiers = [] } = getTimeDepositProductFirstTier(product) ?? {};
  const newFundBonus = getNewFundBonus(newFundBonusRateTiers, newFundBalance, amount);

  return {
    baseInterestRate: baseRate,
    segmentBonusInterestRate: bonusRate,
    newFundBonusInterestRate: newFundBonus,
    totalBonusInterestRate: highPrecisionSumValues([bonusRate, newFundBonus]),
    totalInterestRate: highPrecisionSumValues([baseRate, bonusRate, newFundBonus]),
  };
}
