import { Decimal } from 'decimal.js';
import { isDefined } from '#/components/strings/isDefined';
import { RemittanceFeeType } from '#/core/graphql/schema.generated';
import type { RemitQuote } from '../remitSlice';

export type FeeFields = Partial<
  Pick<
    RemitQuote,
    'sourceAmount' | 'feeAmount' | Extract<keyof RemitQuote, `${string}Fee${'Amount' | 'Rate' | 'Type'}`>
  > & {
    promotionalFxFeeDiscountDetails: { override?: number | null; adjustment?: number | null } | null;
    kivPlusFxFeeDiscount: { discountRate?: number | null } | null;
  }
>;

type Figure = number | null | undefined;
type FeeType = RemittanceFeeType | null | undefined;

const add = (...figures: Figure[]) => Decimal.sum(...figures.map((figure) => figure ?? 0)).toNumber();
const without = (sum: number, figure: Figure) => Decimal.sub(sum, figure ?? 0).toNumber();

export const getFixAmountRate = (amount: Figure, sourceAmount: Figure): number =>
  sourceAmount ? (amount ?? 0) / sourceAmount : 0;

const rateOf = (type: FeeType, amount: Figure, rate: Figure, sourceAmount: Figure) =>
  type === RemittanceFeeType.Fixed || type === RemittanceFeeType.Quote
    ? getFixAmountRate(amount, sourceAmount)
    : (rate ?? 0);

export const getRemitFeeRate = (fees: FeeFields) =>
  rateOf(fees.remittanceFeeType, fees.remittanceFeeAmount, fees.remittanceFeeRate, fees.sourceAmount);

export const getRecipientFeeRate = (fees: FeeFields) =>
  rateOf(fees.recipientFeeType, fees.recipientFeeAmount, fees.recipientFeeRate, fees.sourceAmount);

/** A fee without a type counts for nothing. */
const sumFees = (fees: FeeFields, exchange: Figure, remittance: Figure, recipient: Figure) =>
  add(exchange, fees.remittanceFeeType ? remittance : 0, fees.recipientFeeType ? recipient : 0);

const getListedFees = (fees: FeeFields) =>
  sumFees(fees, fees.fxFeeAmount, fees.remittanceFeeAmount, fees.recipientFeeAmount);

/** The bank's own total counts, since it may charge a fee that has no field here. */
export const getFeeSum = (fees: FeeFields) => fees.feeAmount ?? getListedFees(fees);

export const getOriginalFeeSum = (fees: FeeFields) =>
  without(add(getFeeSum(fees), fees.originalFxFeeAmount), fees.fxFeeAmount);

export const getFeeRateSum = (fees: FeeFields) =>
  add(
    sumFees(fees, fees.fxFeeRate, getRemitFeeRate(fees), getRecipientFeeRate(fees)),
    getFixAmountRate(without(getFeeSum(fees), getListedFees(fees)), fees.sourceAmount),
  );

export const getOriginalFeeRateSum = (fees: FeeFields) =>
  without(add(getFeeRateSum(fees), fees.originalFxFeeRate), fees.fxFeeRate);

/** A rate that is null gives nothing; one that is merely left out counts as 0. */
export function getPromotionalFeePercentage({
  originalFxFeeRate,
  fxFeeRate = 0,
  promotionalFxFeeDiscountDetails: details,
}: FeeFields): number | undefined {
  if (!originalFxFeeRate || fxFeeRate === null || !isDefined(details?.override ?? details?.adjustment))
    return undefined;
  return Decimal.sub(1, Decimal.div(fxFeeRate, originalFxFeeRate))
    .times(100)
    .toDecimalPlaces(2, Decimal.ROUND_HALF_UP)
    .toNumber();
}

export function hasKivPlusFeeDiscount({ kivPlusFxFeeDiscount }: FeeFields): boolean {
  const rate = kivPlusFxFeeDiscount?.discountRate ?? 0;
  return rate > 0 && rate <= 1;
}

type FeeInfo = {
  feeRate: number;
  feeAmount: number;
  originalFeeRate?: number;
  originalFeeAmount?: number;
  promotionalFeePercentage?: number;
  hasKivPlusFeeDiscount?: boolean;
};

export function useFeeInfo(quote: FeeFields = {}): FeeInfo {
  const charged = { feeRate: getFeeRateSum(quote), feeAmount: getFeeSum(quote) };
  if (!quote.originalFxFeeAmount && !quote.originalFxFeeRate) return charged;
  return {
    ...charged,
    originalFeeRate: getOriginalFeeRateSum(quote),
    originalFeeAmount: getOriginalFeeSum(quote),
    promotionalFeePercentage: getPromotionalFeePercentage(quote),
    hasKivPlusFeeDiscount: hasKivPlusFeeDiscount(quote),
  };
}
