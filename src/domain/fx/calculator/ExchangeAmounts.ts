import { Decimal } from 'decimal.js';
import { getNumberOfDecimalPlaces } from '#/components/numbers/money';
import type { FxInputType } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { FX_LOG_TAGS } from '../fxLogTags';

export type ExchangeAmounts = {
  /** The fee is part of it. */
  sellAmount: number | undefined;
  buyAmount: number | undefined;
  feeAmount: number;
  originalFeeAmount?: number;
  inputType: FxInputType;
  moreThanStandardFee?: boolean;
};

const QUOTIENT_PLACES = 20;

/** The usual 20 digits would round products before their time. */
export const Exact = Decimal.clone({ precision: 60, rounding: Decimal.ROUND_HALF_UP });

export const divide = (dividend: Decimal.Value, divisor: Decimal.Value) =>
  Exact.div(dividend, divisor).toDecimalPlaces(QUOTIENT_PLACES);

export const roundTo = (currency: string, amount: Decimal.Value) =>
  new Exact(amount).toDecimalPlaces(getNumberOfDecimalPlaces(currency)).toNumber();

export function isRateDefined(rate: number | null | undefined): rate is number {
  if (rate === 0) Logger.error('FX rate provided by BE is 0', {}, FX_LOG_TAGS);
  return Boolean(rate);
}
