/*
 * Shows one plan card per tier in a carousel, in the order of `ORDERED_PLAN_TIERS`. The cards
 * share the caller's choice, so picking one deselects the others.
 */
import '../../plans/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { ORDERED_PLAN_TIERS, Plan, TIER_NAMES } from '#/domain/insurance/insuranceConstants';
import { InsurancePlanCarousel } from '../../plans/card/InsurancePlanCarousel';
import { InsurancePlanCarouselItem } from '../../plans/card/InsurancePlanCarouselItem';
import { PersonalAccidentInsurancePlanCard, type PlanChoice } from './PersonalAccidentInsurancePlanCard';

/**
 * Built once outside the component, so the carousel gets the same list on each render.
 */
const ITEMS = ORDERED_PLAN_TIERS.map((planId) => ({ planId }));

/**
 * Falling back to B2 only sets the opening position; nothing is selected by it.
 */
export function PersonalAccidentInsurancePlanCarousel(choice: PlanChoice) {
  const t = useTranslation();
  return (
    <InsurancePlanCarousel
      data={ITEMS}
      defaultIndex={ORDERED_PLAN_TIERS.indexOf(choice.selectedPlanId ?? Plan.B2)}
      renderItem={({ item: { planId }, ...position }) => (
        <InsurancePlanCarouselItem {...position} displayText={t(`insurance.plans.tier.${TIER_NAMES[planId]}`)}>
          <PersonalAccidentInsurancePlanCard {...choice} planId={planId} />
        </InsurancePlanCarouselItem>
      )}
    />
  );
}
