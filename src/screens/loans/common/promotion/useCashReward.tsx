/*
 * Works out the reward for a price and holds the open state of its drawer. The caller gets the
 * mapped promotion, the drawer as an element to render, and the function that opens it. Calling
 * showDrawer has no visible effect unless the drawer is part of the caller's output.
 */
import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { LoanPricingFragment } from '../pricing/pricing.generated';
import { CashRewardDrawer } from './CashRewardDrawer';
import { mapEligiblePromotions } from './mapEligiblePromotions';
import type { EligiblePromotionFragment } from './promotions.generated';

const navigateToCashLoanPromotionTnCs = () => NavigationService.navigateWithParams(Routes.CashLoanPromotionLegalScreen);

/** What a price earns, with the drawer that explains it. */
export function useCashReward(
  pricing: LoanPricingFragment | undefined,
  eligiblePromotions: readonly EligiblePromotionFragment[] | undefined,
) {
  const fallback = useTranslation()('loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.title');
  const translate = useDynamicTranslation();
  const { isVisible, show, hide } = useIsVisible();
  const promotion = mapEligiblePromotions({
    pricing,
    eligiblePromotions,
    // Adapts the dynamic translator to the mapper's shape, with the drawer's title as the fallback
    // for keys that come from the bank.
    t: (key, params) => translate(key, { fallback }, params),
  });

  // Visibility lives in this hook and not in the route, so navigating alone would leave the drawer
  // marked as open.
  function showTerms() {
    hide();
    navigateToCashLoanPromotionTnCs();
  }

  const drawer = (
    <CashRewardDrawer
      {...promotion}
      isVisible={isVisible}
      onDismiss={hide}
      onBackButtonPress={hide}
      onPressTnCLink={showTerms}
    />
  );
  return { promotion, drawer, showDrawer: show };
}
