import { toPlan } from '../common/insuranceConstants';
import { PlanSelectState } from '../common/insuranceEnums';

/** A customer who holds a plan can choose no other, above or below it. */
export function getPlanState(plan: string, currentPlan?: string | null): PlanSelectState {
  if (!currentPlan) return PlanSelectState.AVAILABLE;
  return toPlan(plan) === toPlan(currentPlan) ? PlanSelectState.CURRENT : PlanSelectState.UNAVAILABLE;
}
