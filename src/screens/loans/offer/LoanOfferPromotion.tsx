/*
 * Shows a cash reward banner above the terms of a priced loan offer when the promotion is
 * eligible, and opens the reward's drawer on a press.
 */
import type { LoanPricingFragment } from '../common/pricing/pricing.generated';
import { LoanPromotionBanner } from '../common/promotion/LoanPromotionBanner';
import { useCashReward } from '../common/promotion/useCashReward';
import { useGetEligiblePromotions } from '../common/promotion/useGetEligiblePromotions';

export function LoanOfferPromotion({ pricing }: { pricing: LoanPricingFragment }) {
  // The drawer is rendered outside the eligibility check below, so a banner that goes away doesn't
  // take it along.
  const { promotion, drawer, showDrawer } = useCashReward(pricing, useGetEligiblePromotions({}).data);
  return (
    <>
      {promotion.isEligible && (
        <LoanPromotionBanner
          title={promotion.bannerTitle}
          hasLeftIcon={false}
          textType="Label2MediumGrey700"
          theme="lightGrey"
          onPress={showDrawer}
        />
      )}
      {drawer}
    </>
  );
}
