/*
 * Splits an amount into the part covered by this month's free allowance and the part charged for,
 * using decimal arithmetic to avoid binary rounding errors. Without usage data every figure is
 * zero.
 */
import { Decimal } from 'decimal.js';
import type { FpsUsageAndStatusFragment } from '#/domain/credit/credit.generated';

type Usage = Omit<FpsUsageAndStatusFragment, '__typename' | 'hasThreshold' | 'promotional'>;

const NO_USAGE: Usage = {
  chargeRate: 0,
  fixedFee: 0,
  accumulatedAmountTransferredThisMonth: 0,
  monthlyFreeOfChargeTransferLimit: 0,
};

/**
 * What sending `amount` by FPS from the credit account costs today. In another month it costs between `minFee`,
 * with the whole allowance left, and `maxFee`, with none.
 */
export function getCreditUsageStatus(fpsUsageAndStatus: Usage | undefined, givenAmount = 0) {
  const usage = fpsUsageAndStatus ?? NO_USAGE;
  const amount = new Decimal(fpsUsageAndStatus ? givenAmount : 0);
  const allowance = usage.monthlyFreeOfChargeTransferLimit;
  // Stops at zero, or an overspent allowance would make more than the amount itself chargeable.
  const remaining = Decimal.max(Decimal.sub(allowance, usage.accumulatedAmountTransferredThisMonth), 0);
  const subjected = Decimal.max(amount.minus(remaining), 0);
  const isOverMonthlyLimit = amount.gt(allowance);
  // The fixed fee is a minimum, not an addition. With 10,000 free, 9,000 used, a rate of 0.01 and
  // a fixed fee of 5, sending 3,000 charges 2,000: `fee` is 20, `minFee` 0 and `maxFee` 30.
  const chargeOn = (part: Decimal) =>
    Decimal.max(usage.fixedFee ?? 0, part.times(usage.chargeRate).toDecimalPlaces(2, Decimal.ROUND_DOWN)).toNumber();

  return {
    remainingFreeLimit: remaining.toNumber(),
    subjectedAmount: subjected.toNumber(),
    isOverCurrentFreeLimit: subjected.gt(0),
    isOverMonthlyLimit,
    fee: subjected.gt(0) ? chargeOn(subjected) : 0,
    minFee: isOverMonthlyLimit ? chargeOn(amount.minus(allowance)) : 0,
    maxFee: chargeOn(amount),
  };
}
