import { createContext, type ReactNode, useState } from 'react';
import { Plan } from '#/domain/insurance/insuranceConstants';
import { useJourneyContext } from '../../common/useJourneyContext';

export type PlanChoice = { plan: Plan; setPlan: (plan: Plan) => void };

const PlanSelectTravelContext = createContext<PlanChoice | undefined>(undefined);

export function PlanSelectProvider({ children }: { children: ReactNode }) {
  const [plan, setPlan] = useState<Plan>(Plan.B2);
  return <PlanSelectTravelContext value={{ plan, setPlan }}>{children}</PlanSelectTravelContext>;
}

export const useTravelPlan = () => useJourneyContext(PlanSelectTravelContext, 'useTravelPlan', 'PlanSelectProvider');
