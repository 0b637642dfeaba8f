/*
 * Builds the price that travels with an order, out of the figures of the current quote. The
 * pricing mode picks one of two builders: one sends the rate with a fee, the other the marked-up
 * rate with its base rate. Both give undefined while their rate is missing, and the caller then
 * has no order to send.
 */
import { Decimal } from 'decimal.js';
import type { FxPriceInput } from '#/core/graphql/schema.generated';
import { FxPricingMode } from '#/core/graphql/schema.generated';
import type { ExchangeAmounts } from '../calculator/ExchangeAmounts';
import type { FeeInfo, MarkupInfo, MarkupRates } from '../calculator/priceInfo';

type Values = {
  pricingMode: FxPricingMode;
  inputData: ExchangeAmounts | undefined;
  feeInfo: FeeInfo;
  markupInfo: MarkupInfo;
  markupRates: MarkupRates;
  latestQuoteRate: number | undefined;
};

function withFee({ inputData, feeInfo, latestQuoteRate: rate }: Values): FxPriceInput | undefined {
  const { feeAmount = 0, originalFeeAmount = 0 } = inputData ?? {};
  const { fee, originalFee, hasFeeDiscount } = feeInfo;
  // Compared with undefined, so a fee of 0 still makes a price.
  if (rate === undefined || fee === undefined || originalFee === undefined) return undefined;

  // Decimal keeps the differences exact: 0.3 less 0.1 gives 0.2, where plain numbers give
  // 0.19999999999999998.
  const feeDiscount = {
    baseFee: originalFee,
    baseFeeAmount: originalFeeAmount,
    volumeBasedFeeRateDiscount: Decimal.sub(originalFee, fee).toNumber(),
    volumeBasedFeeDiscountAmount: Decimal.sub(originalFeeAmount, feeAmount).toNumber(),
  };
  return { rate, fee, feeAmount, ...(hasFeeDiscount && { feeDiscount }) };
}

function withMarkup({ markupInfo, markupRates: { rateFromMarkup: rate, baseRate } }: Values): FxPriceInput | undefined {
  if (rate === undefined) return undefined;
  const { markup, baseMarkup = 0, promotionalOverriddenMarkup } = markupInfo;
  const { volumeBasedMarkupDiscount = 0, kivPlusMarkupDiscount = 0, promotionalMarkupDiscount = 0 } = markupInfo;
  // One discount that is not zero brings in the whole group, zeros included; three zeros leave it
  // out. The override is tested against undefined instead, so an override of 0 is still sent.
  const discounts = { volumeBasedMarkupDiscount, kivPlusMarkupDiscount, promotionalMarkupDiscount };

  return {
    rate,
    markup,
    baseRate,
    ...(Object.values(discounts).some(Boolean) && { markupDiscount: { baseMarkup, ...discounts } }),
    ...(promotionalOverriddenMarkup !== undefined && { markupOverride: { baseMarkup, promotionalOverriddenMarkup } }),
  };
}

/** The price as the customer sees it, for the bank to hold against its quote. */
export const getValidationInputValues = (values: Values) =>
  values.pricingMode === FxPricingMode.Fee ? withFee(values) : withMarkup(values);
