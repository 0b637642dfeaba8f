/*
 * Puts the trip into the shape that `formatQueryValues` takes, as the base for the quote input. It
 * stores nothing and only renames fields, for example `startDate` to `effectiveDate`.
 */
import { createContext, type ReactNode } from 'react';
import { useJourneyContext } from '../../common/useJourneyContext';
import type { DetailQuoteValues } from '../quote/formatQueryValues';
import { useTravelFormValues } from './TravelFormValuesProvider';
import { useTravelAddOns } from './TravelInsuranceAddOnProvider';

const TravelInsuranceDetailsContext = createContext<DetailQuoteValues | undefined>(undefined);

export function TravelInsuranceDetailQuoteProvider({ children }: { children: ReactNode }) {
  const { plan, region, travelerDetails, startDate, endDate } = useTravelFormValues();
  const { addOns } = useTravelAddOns();
  // `addOns` holds just the ids still offered, so a tick that no longer fits the trip doesn't get
  // into the quote. The dates may still be undefined here.
  const values = {
    planId: plan,
    travelRegion: region,
    travelInsuredPersons: travelerDetails,
    addOnIds: addOns,
    effectiveDate: startDate,
    expiryDate: endDate,
  };
  return <TravelInsuranceDetailsContext value={values}>{children}</TravelInsuranceDetailsContext>;
}

export const useDetailQuoteValues = () =>
  useJourneyContext(TravelInsuranceDetailsContext, 'useDetailQuoteValues', 'TravelInsuranceDetailQuoteProvider');
