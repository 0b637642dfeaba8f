import { Decimal } from 'decimal.js';

interface Tariff {
  readonly minAmount: number;
  readonly maxAmount: number;
  /** Numbers of monthly instalments, ascending. */
  readonly tenors: readonly number[];
  /** The monthly flat rate, a fraction of the principal, from each amount upwards. Ascending. */
  readonly rates: readonly (readonly [fromAmount: number, rate: string])[];
  /** A fraction of the principal, charged with the first instalment. */
  readonly initialFeeRate?: string;
  /** Months without an instalment at the start. */
  readonly holidayMonths?: number;
  /** A fraction of the outstanding principal. */
  readonly earlyRepaymentFeeRate: string;
}

const months = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);

/** Loans that serve the same end stand side by side in the app, so neither costs more than the other. */
const RATES = {
  forCash: [
    [0, '0.0028'],
    [50_000, '0.0022'],
    [100_000, '0.0019'],
    [200_000, '0.0016'],
    [400_000, '0.0013'],
  ],
  forOtherDebts: [
    [0, '0.0024'],
    [50_000, '0.0018'],
    [200_000, '0.0016'],
    [400_000, '0.0013'],
  ],
  forSpending: [
    [0, '0.0025'],
    [20_000, '0.002'],
    [100_000, '0.0019'],
    [200_000, '0.0016'],
    [400_000, '0.0013'],
  ],
} satisfies Record<string, Tariff['rates']>;

const CASH: Tariff = {
  minAmount: 5_000,
  maxAmount: 800_000,
  tenors: months(3, 60),
  rates: RATES.forCash,
  earlyRepaymentFeeRate: '0.02',
};

const SPLIT: Tariff = {
  minAmount: 500,
  maxAmount: 800_000,
  tenors: [3, 6, 12, 18, 24, 36],
  rates: RATES.forSpending,
  earlyRepaymentFeeRate: '0.02',
};

const DEBT_RELIEF: Tariff = {
  minAmount: 1_000,
  maxAmount: 2_000_000,
  tenors: [24, 36, 48, 60],
  rates: [[0, '0.001']],
  earlyRepaymentFeeRate: '0',
};

const TABLE = {
  CASH,
  TOP_UP: CASH,
  SPLIT_PURCHASE: SPLIT,
  SPLIT_STATEMENT: { ...SPLIT, minAmount: 1_000 },
  BALANCE_TRANSFER: {
    ...CASH,
    minAmount: 1_000,
    tenors: [3, 6, 12, 18, 24, 36, 48, 60],
    rates: RATES.forOtherDebts,
  },
  PAYMENT_HOLIDAYS: {
    minAmount: 1_000,
    maxAmount: 300_000,
    tenors: [2, 3, 6],
    rates: [[0, '0']],
    initialFeeRate: '0.025',
    holidayMonths: 2,
    earlyRepaymentFeeRate: '0',
  },
  MERCHANT_INSTALMENT: { ...SPLIT, tenors: [3, 6, 12, 24], rates: [[0, '0']], earlyRepaymentFeeRate: '0' },
  DEBT_RELIEF_PLAN: DEBT_RELIEF,
  INSTALMENT_LOAN: {
    minAmount: 5_000,
    maxAmount: 1_000_000,
    tenors: [6, 12, 18, 24, 36, 48, 60],
    rates: RATES.forCash,
    earlyRepaymentFeeRate: '0.02',
  },
  BALANCE_CONSOLIDATION: {
    minAmount: 10_000,
    maxAmount: 2_000_000,
    tenors: [6, 12, 18, 24, 36, 48, 60, 72],
    rates: RATES.forOtherDebts,
    earlyRepaymentFeeRate: '0.02',
  },
  PERSONAL_DEBT_RELIEF_PLAN: DEBT_RELIEF,
} satisfies Record<string, Tariff>;

export type LoanKind = keyof typeof TABLE;

/** The one table behind every price that the bank quotes, offers, prints or books. */
export const TARIFFS: Record<LoanKind, Tariff> = TABLE;

/**
 * To six places. Just below an amount from which the rate falls, it is as much lower as keeps the loan from costing more
 * interest than that larger one.
 */
export function flatRateOf(kind: LoanKind, amount: Decimal.Value): string {
  const { rates } = TARIFFS[kind];
  const ofAmount = rates.findLast(([from]) => new Decimal(amount).gte(from))?.[1] ?? '0';
  const ofLarger = rates
    .filter(([from]) => new Decimal(amount).lt(from))
    .map(([from, rate]) => Decimal.mul(from, rate).div(amount).toDecimalPlaces(6, Decimal.ROUND_DOWN));
  return Decimal.min(ofAmount, ...ofLarger).toFixed();
}

/** No loan of this kind costs more in a month, as a fraction of its principal. */
export const highestRateOf = (kind: LoanKind): Decimal => Decimal.max(...TARIFFS[kind].rates.map(([, rate]) => rate));
