/*
 * Prices a loan from its tariff and checks that a price the customer reviewed still holds.
 * priceLoan turns the terms into a schedule and derives the yearly rates and the total from it, so
 * all figures rest on the same instalments. checkReviewedPricing then compares such a price with
 * the customer's copy. Amounts and rates travel as decimal strings, which avoids floating-point
 * error.
 */
import { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import { BankError } from '../../frame/BankError.ts';
import { settled } from '../../frame/rounding.ts';
import { aprOf } from './apr.ts';
import { monthlyInterestOf, monthlyRepaymentOf, type ScheduleTerms, scheduleOf } from './schedule.ts';
import { flatRateOf, type LoanKind, TARIFFS } from './tariffs.ts';

export interface Pricing {
  readonly tenor: number;
  /**
   * A fraction, not a percentage: '0.05' stands for 5%.
   */
  readonly apr: string;
  readonly aprWithoutFees: string;
  /** The monthly flat rate. */
  readonly interestRate: string;
  readonly initialFee: string;
  /** A month's interest. */
  readonly monthlyFee: string;
  readonly monthlyRepaymentAmount: string;
  readonly totalRepaymentAmount: string;
  /**
   * priceLoan leaves this and promotionDetails unset.
   */
  readonly promotionId?: string;
  readonly promotionDetails?: {
    readonly maxRebateAmount: string;
    readonly maxInterestRateDiscount: string;
    /** Keys of texts, which take the rebate as `amount`. */
    readonly bannerTitle: string;
    readonly bannerText: string;
  };
}

export const outsideTariff = () => new BankError('ERR_LOC_102_001', 'The bank does not lend on these terms.');

export function checkTariff(kind: LoanKind, amount: Decimal.Value, tenor: number): void {
  const { minAmount, maxAmount, tenors } = TARIFFS[kind];
  const value = new Decimal(amount);
  // Both limits are themselves allowed. An amount with a third decimal place, such as 12000.005,
  // is refused, and the tenor must be one of those listed.
  if (value.lt(minAmount) || value.gt(maxAmount) || value.decimalPlaces() > 2 || !tenors.includes(tenor)) {
    throw outsideTariff();
  }
}

/** What the schedule of a priced loan is made from. */
export const scheduleTermsOf = (
  kind: LoanKind,
  principal: Decimal.Value,
  { tenor, interestRate, initialFee }: Pick<Pricing, 'tenor' | 'interestRate' | 'initialFee'>,
): ScheduleTerms => ({ principal, tenor, interestRate, initialFee, holidayMonths: TARIFFS[kind].holidayMonths });

/** A promotion may name its own `interestRate`. */
export function priceLoan(
  kind: LoanKind,
  amount: Decimal.Value,
  tenor: number,
  interestRate = flatRateOf(kind, amount),
): Pricing {
  // Comes first, so no schedule is made for terms outside the tariff.
  checkTariff(kind, amount, tenor);
  // A tariff without a one-time fee gives '0', and the rate without fees is then simply the apr.
  const initialFee = settled(Decimal.mul(amount, TARIFFS[kind].initialFeeRate ?? 0)).toFixed();
  const terms = scheduleTermsOf(kind, amount, { tenor, interestRate, initialFee });
  const schedule = scheduleOf(terms);
  const withFees = schedule.map(({ month, total }) => ({ month, amount: total }));
  // A function, so the second series of payments is built only when there is a fee to take out.
  const withoutFees = () => schedule.map(({ month, total, fee }) => ({ month, amount: Decimal.sub(total, fee) }));
  const apr = aprOf(amount, withFees);
  return {
    tenor,
    interestRate,
    initialFee,
    apr,
    aprWithoutFees: initialFee === '0' ? apr : aprOf(amount, withoutFees()),
    monthlyFee: monthlyInterestOf(terms).toFixed(),
    monthlyRepaymentAmount: monthlyRepaymentOf(terms).toFixed(),
    totalRepaymentAmount: sum(schedule.map(({ total }) => total)).toFixed(),
  };
}

/**
 * The figures that must match. aprWithoutFees, promotionId and the banner texts are not compared.
 */
const FIGURES = [
  'apr',
  'interestRate',
  'initialFee',
  'monthlyFee',
  'monthlyRepaymentAmount',
  'totalRepaymentAmount',
] as const;

type ReviewedPricing = Record<(typeof FIGURES)[number], Decimal.Value> & {
  tenor: number;
  promotionDetails?: { maxRebateAmount: Decimal.Value } | null;
};

/**
 * A missing or null promotion counts as a rebate of 0, so leaving it out equals having none.
 */
const rebateOf = ({ promotionDetails }: Pick<ReviewedPricing, 'promotionDetails'>) =>
  new Decimal(promotionDetails?.maxRebateAmount ?? 0);

export const priceChanged = () =>
  new BankError('ERR_LOC_102_002', 'The price is not the one that the customer reviewed.');

/** A better price is refused too: the customer gets what they confirmed, or is asked again. */
export function checkReviewedPricing(reviewed: ReviewedPricing, pricing: Pricing): void {
  // Compares by value, not by text, so a reviewed 2033.60 equals '2033.6'. There is no tolerance:
  // a cent of difference is a changed price.
  const isAsReviewed =
    reviewed.tenor === pricing.tenor &&
    FIGURES.every((figure) => new Decimal(reviewed[figure]).eq(pricing[figure])) &&
    rebateOf(reviewed).eq(rebateOf(pricing));
  if (!isAsReviewed) throw priceChanged();
}
