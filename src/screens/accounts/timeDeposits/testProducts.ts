/*
 * Builds deposit products with fixed defaults, so that a test states just the values it cares
 * about. The small tier and terms builders produce the nested pieces, which are passed into
 * tieredProduct or openingProduct as overrides.
 */
import type { TimeDepositProduct, TimeDepositProductV5 } from '#/domain/deposits/products/types';

// Products for this feature's tests.

type RateTier = TimeDepositProduct['interestRateTiers'][number];

export const bonusTier = (lowerBalanceBoundary: number, upperBalanceBoundary: number | null, rate: number) =>
  ({ __typename: 'NewFundBonusRateTier', lowerBalanceBoundary, upperBalanceBoundary, rate }) as const;

/**
 * Without a second argument the terms carry miles and an interest rate of 0.
 */
export const milesTerms = (zephyrPerUnitDenomination: number, interestRate = 0) =>
  ({
    __typename: 'TimeDepositZephyrTerms',
    zephyrPerUnitDenomination,
    effectiveRewards: { __typename: 'TimeDepositZephyrRewards', interestRate },
  }) as const;

/**
 * Overrides are shallow. The tier argument is merged into the single default tier, but
 * interestRateTiers given in others replaces the whole array, and the tier argument with it.
 */
export const tieredProduct = (tier: Partial<RateTier>, others?: Partial<TimeDepositProduct>): TimeDepositProduct => ({
  __typename: 'TimeDepositProduct',
  id: 'product',
  denomination: 'HKD',
  tenor: 3,
  tenorUnit: 'MONTH',
  minAmount: 1000,
  interestRateTiers: [
    { __typename: 'TimeDepositRateTier', baseRate: 0, bonusRate: 0, newFundBonusRateTiers: [], ...tier },
  ],
  zephyrReward: null,
  ...others,
});

export const cashTier = (lowerBalanceBoundary: number, effectiveRate: number) =>
  ({ __typename: 'TimeDepositCashTier', lowerBalanceBoundary, effectiveRate }) as const;

/**
 * Passing null keeps cashReward null, while an empty object gives a reward whose parts are all
 * null. The start time, 16:00 UTC, is midnight of the next day in Hong Kong.
 */
export const openingProduct = (
  cashReward: Partial<NonNullable<TimeDepositProductV5['cashReward']>> | null,
  others?: Partial<TimeDepositProductV5>,
): TimeDepositProductV5 => ({
  __typename: 'TimeDepositProductV5',
  id: 'product',
  denomination: 'HKD',
  tenor: 3,
  tenorUnit: 'MONTH',
  minAmount: 1000,
  startDate: '2027-01-30T16:00:00.000Z',
  interestCalculationDaysInAYear: 365,
  interestPayoutMode: 'MATURITY',
  earlyClosureFee: { __typename: 'TimeDepositClosureFee', yearlyRate: 0.01, minimumAmount: 500 },
  cashReward: cashReward && {
    __typename: 'TimeDepositCashReward',
    upToTotalRate: null,
    existingFundsRate: null,
    newFunds: null,
    highTicket: null,
    ...cashReward,
  },
  zephyrReward: null,
  ...others,
});
