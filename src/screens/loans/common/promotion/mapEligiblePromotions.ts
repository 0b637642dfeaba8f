/*
 * Combines the customer's promotions with the current price into the values that the banner and
 * the drawer show. It is a pure function, with the translator passed in, so it can run without
 * React.
 */
import './texts';
import { formatCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { LoanPromotionTypes } from '#/domain/loans/loanTypes';
import type { LoanPricingFragment } from '../pricing/pricing.generated';
import type { EligiblePromotionFragment } from './promotions.generated';

type Inputs = {
  pricing: Pick<LoanPricingFragment, 'promotionId' | 'promotionDetails'> | undefined;
  eligiblePromotions: readonly (EligiblePromotionFragment | null)[] | undefined;
  /** It takes the bank's own keys too. */
  t: (key: string, params?: { amount: string }) => string;
};

export type MappedPromotion = ReturnType<typeof mapEligiblePromotions>;

export function mapEligiblePromotions({ pricing, eligiblePromotions, t }: Inputs) {
  const promotion = eligiblePromotions?.find((entry) => entry?.promotionId === LoanPromotionTypes.CASH_REBATE);
  const details = pricing?.promotionDetails;
  const discount = details?.maxRebateAmount ?? 0;
  // The first check matters when both sides are missing, as undefined would equal undefined. A
  // rebate of 1200 under another promotionId is not eligible.
  const isEligible = Boolean(promotion) && promotion?.promotionId === pricing?.promotionId && discount > 0;
  // The amount goes into the bank's title without decimals. If that title is empty, the general
  // text stands in.
  return {
    hasPromotion: Boolean(promotion),
    isEligible,
    discount,
    apr: details && details.maxInterestRateDiscount > 0 ? details.maxInterestRateDiscount : undefined,
    tiers: promotion?.promotionDetails?.cashRebateRewardTable?.tiers ?? [],
    bannerTitle:
      isEligible && details?.bannerTitle
        ? t(details.bannerTitle, { amount: formatCurrency(discount, CurrencyCode.HKD, undefined, 0) })
        : t('loanOnCard.cashLoc.calculator.cashLoanPromotionBanner.adjustAmount.title'),
  };
}
