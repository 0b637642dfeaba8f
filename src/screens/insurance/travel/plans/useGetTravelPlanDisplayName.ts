/*
 * Turns a plan id into the translated name of its tier, or the general name when `toPlan` finds no
 * plan.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { TIER_NAMES, toPlan } from '#/domain/insurance/insuranceConstants';
import './texts';

export function useGetTravelPlanDisplayName(planId: string | undefined): string {
  const plan = toPlan(planId);
  return useTranslation()(`insurance.travel.planName.${plan ? TIER_NAMES[plan] : 'generic'}`);
}
