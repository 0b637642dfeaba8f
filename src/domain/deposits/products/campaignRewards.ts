import { Decimal } from 'decimal.js';

export function getZephyrPhaseRewardAmount(amount: number, milesPerUnit: number, multiplier: number): number {
  return Decimal.mul(milesPerUnit, amount).truncated().times(multiplier).toNumber();
}

/** What an amount gains by growing by a factor: 1,000 by 1.5 gains 500. Nothing uses it yet. */
export function getCashTotalRewardAmount(amount: number, growthFactor: number): Decimal {
  return Decimal.sub(growthFactor, 1).times(amount);
}
