import { Decimal } from 'decimal.js';
import type { TimeDepositProductV5 } from '#/domain/deposits/products/types';

type BestOffer = { totalRate: number; lowerBoundary: number; amountToReach: number };

/** The highest cash rate on offer, and how far the amount is from earning it. The earlier product wins a tie. */
export function getHighestTDBestRate(amount: number, products: readonly TimeDepositProductV5[] = []) {
  let best: BestOffer | undefined;
  for (const { cashReward, minAmount } of products) {
    const totalRate = cashReward?.upToTotalRate ?? undefined;
    if (totalRate === undefined || (best && totalRate <= best.totalRate)) continue;
    const lowerBoundary = (cashReward?.highTicket ?? cashReward?.newFunds)?.lowerBalanceBoundary ?? minAmount;
    best = { totalRate, lowerBoundary, amountToReach: Math.max(0, Decimal.sub(lowerBoundary, amount).toNumber()) };
  }
  return best;
}
