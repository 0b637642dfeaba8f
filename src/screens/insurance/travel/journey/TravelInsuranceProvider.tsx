/*
 * Stacks the journey's providers around its screens, so that each of them can read and change the
 * same answers. The state sits in the providers, and this component only fixes their order.
 */
import type { ReactNode } from 'react';
import { DateRangeSelectProvider } from './DateRangeSelectProvider';
import { NumberOfTravelersProvider } from './NumberOfTravelersProvider';
import { PlanSelectProvider } from './PlanSelectProvider';
import { RegionSelectProvider } from './RegionSelectProvider';
import { TravelDurationTypeProvider } from './TravelDurationTypeProvider';
import { TravelFormValuesProvider } from './TravelFormValuesProvider';
import { TravelInsuranceAddOnProvider } from './TravelInsuranceAddOnProvider';
import { TravelInsuranceDetailQuoteProvider } from './TravelInsuranceDetailQuoteProvider';

/** All that the customer enters. It lives in memory, for as long as the journey is open. */
export function TravelInsuranceProvider({ children }: { children: ReactNode }) {
  // The order matters, as a provider can read only those above it. The add-ons need region, plan
  // and dates; the form values need these, the travellers and the add-ons; the quote values need
  // the form values and the add-ons.
  return (
    <RegionSelectProvider>
      <PlanSelectProvider>
        <DateRangeSelectProvider>
          <NumberOfTravelersProvider>
            <TravelInsuranceAddOnProvider>
              <TravelFormValuesProvider>
                <TravelInsuranceDetailQuoteProvider>
                  <TravelDurationTypeProvider>{children}</TravelDurationTypeProvider>
                </TravelInsuranceDetailQuoteProvider>
              </TravelFormValuesProvider>
            </TravelInsuranceAddOnProvider>
          </NumberOfTravelersProvider>
        </DateRangeSelectProvider>
      </PlanSelectProvider>
    </RegionSelectProvider>
  );
}
