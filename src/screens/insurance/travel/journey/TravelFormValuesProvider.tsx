/*
 * Merges what the traveller, region, plan and date hooks return into one flat record and adds a
 * count of the add-ons. It keeps no state of its own, so the providers behind those hooks have to
 * sit above it.
 */
import { createContext, type ReactNode } from 'react';
import { useJourneyContext } from '../../common/useJourneyContext';
import { type DateRange, useDateRange } from './DateRangeSelectProvider';
import { type Travelers, useTravelers } from './NumberOfTravelersProvider';
import { type PlanChoice, useTravelPlan } from './PlanSelectProvider';
import { type RegionChoice, useRegion } from './RegionSelectProvider';
import { useTravelAddOns } from './TravelInsuranceAddOnProvider';

type TravelFormValues = Travelers & RegionChoice & PlanChoice & DateRange & { numberOfAddOns: number };

const TravelInsuranceContext = createContext<TravelFormValues | undefined>(undefined);

/** The whole trip as one record. */
export function TravelFormValuesProvider({ children }: { children: ReactNode }) {
  const travelers = useTravelers();
  const region = useRegion();
  const plan = useTravelPlan();
  const dates = useDateRange();
  const { addOns } = useTravelAddOns();
  // Later spreads win where two records share a key, so a new field in one of them must not reuse
  // a name from another.
  return (
    <TravelInsuranceContext value={{ ...travelers, ...region, ...plan, ...dates, numberOfAddOns: addOns.length }}>
      {children}
    </TravelInsuranceContext>
  );
}

export const useTravelFormValues = () =>
  useJourneyContext(TravelInsuranceContext, 'useTravelFormValues', 'TravelFormValuesProvider');
