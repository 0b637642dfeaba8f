import { TimeDepositInterestType } from '#/core/graphql/schema.generated';
import { calculateEarning } from './earning';
import { calculateZephyrEarned } from './miles';
import type { TimeDepositProductV5 } from './types';

export function paysReward(product: TimeDepositProductV5, rewardType: TimeDepositInterestType): boolean {
  return Boolean(rewardType === TimeDepositInterestType.Cash ? product.cashReward : product.zephyrReward);
}

export type CashTenor = { effectiveRate: number; upToTotalRate: number; isNewFunds: boolean; isHighTicket: boolean };

/** The cash rate for an amount. Both better tiers need new funds that cover all of it. */
export function getCashTenor({ cashReward }: TimeDepositProductV5, amount: number, newFundsAmount: number): CashTenor {
  const isCovered = amount > 0 && amount <= newFundsAmount;
  const tier = [cashReward?.highTicket, cashReward?.newFunds].find(
    (candidate) => isCovered && candidate && amount >= candidate.lowerBalanceBoundary,
  );
  const effectiveRate = tier?.effectiveRate ?? cashReward?.existingFundsRate ?? 0;

  return {
    effectiveRate,
    upToTotalRate: cashReward?.upToTotalRate ?? effectiveRate,
    isNewFunds: Boolean(tier),
    isHighTicket: Boolean(tier) && tier === cashReward?.highTicket,
  };
}

/** Counted from the bank's day, since a phone's clock may be wrong. */
export function getEarningAtRate(product: TimeDepositProductV5, amount: number, rate: number) {
  const { interestCalculationDaysInAYear: daysInYear, startDate } = product;
  return calculateEarning({ amount, rate, term: product, daysInYear, startDate });
}

/** What the amount would earn with each of the two rewards. */
export function getEffectiveRewards(product: TimeDepositProductV5, amount: number, newFundsAmount: number) {
  const { effectiveRate } = getCashTenor(product, amount, newFundsAmount);

  return {
    interestPayoutMode: product.interestPayoutMode,
    cash: {
      isSupported: paysReward(product, TimeDepositInterestType.Cash),
      earnedInterest: getEarningAtRate(product, amount, effectiveRate).earnedInterest,
    },
    zephyr: {
      isSupported: paysReward(product, TimeDepositInterestType.Zephyr),
      zephyrAmount: calculateZephyrEarned(amount, product) ?? 0,
    },
  };
}

export type EffectiveRewards = ReturnType<typeof getEffectiveRewards>;
