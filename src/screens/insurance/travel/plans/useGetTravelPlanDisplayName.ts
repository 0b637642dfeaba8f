import { useTranslation } from '#/core/texts/useTranslation';
import { type Plan, toPlan } from '../../common/insuranceConstants';
import './texts';

export const TRAVEL_TIERS = { B1: 'basic', B2: 'value', B3: 'max' } as const satisfies Record<Plan, string>;

export function useGetTravelPlanDisplayName(planId: string | undefined): string {
  const plan = toPlan(planId);
  return useTranslation()(`insurance.travel.planName.${plan ? TRAVEL_TIERS[plan] : 'generic'}`);
}
