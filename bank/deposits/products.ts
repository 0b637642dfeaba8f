import { Decimal } from 'decimal.js';
import { daysInYear } from '../accounts/interest.ts';
import type { Bank } from '../frame/bank.ts';
import { addDays, addMonths, daysBetween, startOfDay } from '../frame/time.ts';
import type { Currency } from '../fx/rates.ts';
import { membershipsOf } from '../rewards/memberships.ts';
import { earlyClosureFeeIn } from './earlyClosureFee.ts';

export type TenorUnit = 'DAY' | 'MONTH';
export type RewardType = 'CASH' | 'ZEPHYR';

type Row = [
  denomination: Currency,
  tenor: number,
  tenorUnit: TenorUnit,
  baseRate: string,
  newFundsBonus: string,
  highTicketBonus: string,
  milesPerUnit?: string,
];

/** The one table behind every offer and every booking. */
const RATE_TABLE: Row[] = [
  ['HKD', 1, 'MONTH', '0.018', '0.004', '0.006'],
  ['HKD', 3, 'MONTH', '0.024', '0.006', '0.009', '0.06'],
  ['HKD', 6, 'MONTH', '0.025', '0.006', '0.009', '0.125'],
  ['HKD', 12, 'MONTH', '0.026', '0.006', '0.009', '0.25'],
  ['USD', 7, 'DAY', '0.045', '0.01', '0.015'],
  ['USD', 14, 'DAY', '0.04', '0.01', '0.015'],
  ['USD', 1, 'MONTH', '0.03', '0.004', '0.006'],
  ['USD', 3, 'MONTH', '0.034', '0.005', '0.008', '0.6'],
  ['USD', 6, 'MONTH', '0.035', '0.005', '0.008', '1.25'],
  ['USD', 12, 'MONTH', '0.033', '0.005', '0.008'],
  ['GBP', 1, 'MONTH', '0.028', '0.003', '0.005'],
  ['GBP', 3, 'MONTH', '0.031', '0.004', '0.006'],
  ['GBP', 6, 'MONTH', '0.032', '0.004', '0.006'],
  ['GBP', 12, 'MONTH', '0.031', '0.004', '0.006'],
];

export const MIN_AMOUNT = '1000';
const HIGH_TICKET_AMOUNT = '400000';
const KIVPLUS_BONUS = '0.001';

export const PRODUCTS = RATE_TABLE.map(
  ([denomination, tenor, tenorUnit, baseRate, newFundsBonus, highTicketBonus, milesPerUnit]) => ({
    id: `${denomination}-${tenor}-${tenorUnit}`,
    denomination,
    tenor,
    tenorUnit,
    baseRate,
    newFundsBonus,
    highTicketBonus,
    milesPerUnit,
  }),
);

export type Product = (typeof PRODUCTS)[number];

export const findProduct = (productId: string) => PRODUCTS.find(({ id }) => id === productId);

/** Deposits that run for days are for money that was just exchanged, which it is only once. */
export const canRenew = ({ tenorUnit }: { tenorUnit: TenorUnit }) => tenorUnit !== 'DAY';

const segmentBonus = (bank: Bank, customerId: string) =>
  membershipsOf(bank, customerId).kivPlusPlan ? KIVPLUS_BONUS : '0';

function cashRates(bank: Bank, customerId: string, product: Product) {
  const existingFunds = Decimal.add(product.baseRate, segmentBonus(bank, customerId));
  return {
    existingFunds,
    newFunds: existingFunds.plus(product.newFundsBonus),
    highTicket: existingFunds.plus(product.highTicketBonus),
  };
}

/** Has the fields of both `TimeDepositProduct` and `TimeDepositProductV5`. */
export function offerOf(bank: Bank, customerId: string, product: Product) {
  const rates = cashRates(bank, customerId, product);
  return {
    ...product,
    minAmount: MIN_AMOUNT,
    startDate: startOfDay(bank.clock.today()),
    interestCalculationDaysInAYear: daysInYear(product.denomination),
    interestPayoutMode: 'MATURITY' as const,
    earlyClosureFee: earlyClosureFeeIn(product.denomination),
    interestRateTiers: [
      {
        baseRate: product.baseRate,
        bonusRate: segmentBonus(bank, customerId),
        newFundBonusRateTiers: [
          { lowerBalanceBoundary: 0, upperBalanceBoundary: HIGH_TICKET_AMOUNT, rate: product.newFundsBonus },
          { lowerBalanceBoundary: HIGH_TICKET_AMOUNT, rate: product.highTicketBonus },
        ],
      },
    ],
    cashReward: {
      upToTotalRate: rates.highTicket,
      existingFundsRate: rates.existingFunds,
      newFunds: { effectiveRate: rates.newFunds, lowerBalanceBoundary: 0 },
      highTicket: { effectiveRate: rates.highTicket, lowerBalanceBoundary: HIGH_TICKET_AMOUNT },
    },
    zephyrReward: product.milesPerUnit
      ? {
          zephyrPerUnitDenomination: product.milesPerUnit,
          effectiveRewards: { interestRate: 0 },
        }
      : null,
  };
}

const Exact = Decimal.clone({ precision: 50 });

/** Each rounding step is the one that the app shows its customers, so that both agree to the cent. */
export function interestOn(amount: Decimal.Value, rate: Decimal.Value, days: number, yearLength: number): Decimal {
  return Exact.div(rate, yearLength)
    .toDecimalPlaces(20, Decimal.ROUND_HALF_UP)
    .times(amount)
    .toDecimalPlaces(5, Decimal.ROUND_UP)
    .times(days)
    .toDecimalPlaces(2, Decimal.ROUND_DOWN);
}

export interface Placement {
  customerId: string;
  product: Product;
  amount: Decimal;
  rewardType: RewardType;
  hasNewFundsRate: boolean;
}

/** What a deposit that starts today earns by its maturity. */
export function termsOf(bank: Bank, { customerId, product, amount, rewardType, hasNewFundsRate }: Placement) {
  const startDay = bank.clock.today();
  const maturityDay = (product.tenorUnit === 'DAY' ? addDays : addMonths)(startDay, product.tenor);
  const period = { startDay, maturityDay, principalAmount: amount.toFixed() };
  if (rewardType === 'ZEPHYR') {
    const miles = amount
      .times(product.milesPerUnit ?? 0)
      .floor()
      .toNumber();
    return { ...period, interestRate: '0', interestAmount: '0', zephyrReward: miles };
  }

  const rates = cashRates(bank, customerId, product);
  const newFundsRate = amount.gte(HIGH_TICKET_AMOUNT) ? rates.highTicket : rates.newFunds;
  const rate = hasNewFundsRate ? newFundsRate : rates.existingFunds;
  const days = daysBetween(startDay, maturityDay);
  const interest = interestOn(amount, rate, days, daysInYear(product.denomination));
  return { ...period, interestRate: rate.toFixed(), interestAmount: interest.toFixed(), zephyrReward: null };
}

export type Terms = ReturnType<typeof termsOf>;
