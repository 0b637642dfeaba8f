/*
 * Derives the calculator's limits and starting values, all zero while no bounds are given.
 */
import { roundToStep } from '#/components/numbers/rounding';

type Range = { min: number; max: number };

export const AMOUNT_STEP = 1000;

export function getStartingValues(bounds?: { amountRange: Range; tenorRange: Range & { default: number } }) {
  const { min: minAmount = 0, max: maxAmount = 0 } = bounds?.amountRange ?? {};
  const { min: minTenor = 0, max: maxTenor = 0, default: defaultTenor = 0 } = bounds?.tenorRange ?? {};
  const midpoint = roundToStep((minAmount + maxAmount) / 2, AMOUNT_STEP, 'nearest');
  // Rounding can step outside a narrow range: 10,200 to 10,400 has its midpoint at 10,300, which
  // rounds to 10,000 and is raised to 10,200.
  const defaultAmount = Math.min(maxAmount, Math.max(minAmount, midpoint));
  return { minAmount, maxAmount, defaultAmount, minTenor, maxTenor, defaultTenor };
}

export type StartingValues = ReturnType<typeof getStartingValues>;
