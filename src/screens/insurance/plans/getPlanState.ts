import { PlanSelectState } from '#/domain/insurance/insuranceEnums';

/** A customer who holds a plan can choose no other, above or below it. */
export function getPlanState(plan: string, currentPlan?: string | null): PlanSelectState {
  if (!currentPlan) return PlanSelectState.AVAILABLE;
  return plan === currentPlan ? PlanSelectState.CURRENT : PlanSelectState.UNAVAILABLE;
}
