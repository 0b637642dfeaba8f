import { Decimal } from 'decimal.js';
import { OrderAmountValidationErrorType } from '#/domain/funds/MutualFundOrderInstruction';
import type { FundProductDetailsFragment } from '../../common/fundProduct.generated';

type Limits = Pick<FundProductDetailsFragment, 'minimumAmount' | 'maximumAmount'>;

/** No amount yet is no mistake. */
export function findAmountError(amount: number | undefined, limits: Limits): OrderAmountValidationErrorType | null {
  if (amount === undefined) return null;
  if (amount < limits.minimumAmount) return OrderAmountValidationErrorType.UnderMinAmount;
  return amount > limits.maximumAmount ? OrderAmountValidationErrorType.OverMaxAmount : null;
}

/** The fee is part of the amount. Units only when there is a price to estimate them with. */
export function estimatePurchase(amount: number, feeRate: number, nav: number | undefined) {
  const fee = new Decimal(amount).times(feeRate).toDecimalPlaces(2, Decimal.ROUND_UP);
  const units = nav ? new Decimal(amount).minus(fee).div(nav).toDecimalPlaces(4, Decimal.ROUND_DOWN) : undefined;
  return { fee: fee.toNumber(), units: units?.toNumber() };
}
