import { Decimal } from 'decimal.js';
import { toHongKongTime } from '#/components/dates/hongKongTime';
import { TimeDepositProductTenorUnit } from '#/core/graphql/schema.generated';
import { getTimeDepositInterestRate } from './interestRate';
import type { Tenor, TimeDepositProduct } from './types';

/** The usual 20 digits would round between the steps that are meant to. */
export const ExactDecimal = Decimal.clone({ precision: 50 });

type Placement = { amount: number; rate: number; term: Tenor; daysInYear: number; startDate?: string };

/** What a deposit that starts today, or on `startDate`, earns. The bank rounds alike, so the two agree to the cent. */
export function calculateEarning({ amount, rate, term, daysInYear, startDate }: Placement) {
  const start = toHongKongTime(startDate).startOf('day');
  const maturity = start.add(term.tenor, term.tenorUnit === TimeDepositProductTenorUnit.Day ? 'day' : 'month');
  const interest = ExactDecimal.div(rate, daysInYear)
    .toDecimalPlaces(20, Decimal.ROUND_HALF_UP)
    .times(amount)
    .toDecimalPlaces(5, Decimal.ROUND_UP)
    .times(maturity.diff(start, 'day'))
    .toDecimalPlaces(2, Decimal.ROUND_DOWN);

  return {
    earnedInterest: interest.toNumber(),
    amountWithInterest: interest.plus(amount).toNumber(),
    startDate: start.toISOString(),
    maturityDate: maturity.toISOString(),
  };
}

type EarningQuestion = {
  amount?: number;
  product?: TimeDepositProduct;
  newFundBalance?: number;
  /** Anything but "cash" earns the rate that comes with miles. */
  rewardTypes?: string;
  daysInYear?: number;
};

/** `totalInterestRate` is the cash rate, whichever reward is asked about. */
export function getTimeDepositEarning({
  amount,
  product,
  newFundBalance,
  rewardTypes = 'cash',
  daysInYear = 365,
}: EarningQuestion) {
  if (amount === undefined || !product) return undefined;
  const { totalInterestRate } = getTimeDepositInterestRate(product, newFundBalance, amount);
  const rate = rewardTypes === 'cash' ? totalInterestRate : (product.zephyrReward?.effectiveRewards.interestRate ?? 0);
  return { ...calculateEarning({ amount, rate, term: product, daysInYear }), totalInterestRate };
}
