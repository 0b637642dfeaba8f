/*
 * Turns a product and its plan id into a translated plan name, by first reducing the id to a tier
 * shared by the products.
 */
import './texts';
import '../../policies/texts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { InsuranceProduct, Plan, TIER_NAMES, TravelPlanCode, toPlan } from '#/domain/insurance/insuranceConstants';
import { mapGQLHomePlan } from '../../common/mapGQLHomePlan';
import { getTravelPlanId } from '../../common/travelPlanCodes';

/**
 * Home plans have codes of their own: H2 stands for the same tier as Plan.B2.
 */
const HOME_TIERS = { H1: Plan.B1, H2: Plan.B2, H3: Plan.B3 } as const;

function findTier(product: string, planId: string | null | undefined) {
  if (product === InsuranceProduct.PERSONAL_ACCIDENT)
    return { name: 'personalAccident', tier: toPlan(planId) } as const;
  if (product === InsuranceProduct.TRAVEL) {
    // Only ids found among the travel codes are converted; others leave the tier undefined.
    const isCode = Object.values(TravelPlanCode).some((code) => code === planId);
    return { name: 'travel', tier: isCode ? getTravelPlanId(planId) : undefined } as const;
  }
  // Products not handled above also end here, without a tier.
  const homePlan = product === InsuranceProduct.HOME ? mapGQLHomePlan(planId) : null;
  return { name: 'home', tier: homePlan ? HOME_TIERS[homePlan] : undefined } as const;
}

export function getPolicyListPlanName(
  product: string,
  planId: string | null | undefined,
  t: TranslationFunction,
): string {
  const { name, tier } = findTier(product, planId);
  // Without a tier the name is empty, which ProductLines leaves out of the row.
  return tier ? t(`insurance.policyList.${name}.plan.${TIER_NAMES[tier]}Plan`) : '';
}
