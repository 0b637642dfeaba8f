/*
 * Loads the add-ons offered for the current plan, region and dates, and keeps the ids the customer
 * has ticked. The raw ticks stay in state, while the add-ons handed out are those ticks checked
 * against the offers of the moment. A tick thus survives a change of trip and counts again once
 * its add-on is offered again.
 */
import { createContext, type ReactNode, useState } from 'react';
import { type QueryStatus, useQueryState } from '#/core/graphql/useQueryState';
import { useLocale } from '#/core/texts/useLocale';
import { getTravelPlanCode } from '../../common/travelPlanCodes';
import { useJourneyContext } from '../../common/useJourneyContext';
import { AddOnType } from '../addOns/AddOnType';
import { MAX_TRIP_DAYS } from '../dates/coverDays';
import { type TravelAddOnOfferFragment, useTravelAddOnsQuery } from '../travel.generated';
import { useDateRange } from './DateRangeSelectProvider';
import { useTravelPlan } from './PlanSelectProvider';
import { useRegion } from './RegionSelectProvider';

type TravelAddOns = QueryStatus & {
  offers: readonly TravelAddOnOfferFragment[];
  /** The ids that were chosen, as far as this plan, region and period still offer them. */
  addOns: readonly string[];
  /** Something was chosen, and the offers that say whether it still holds are on their way or failed to come. */
  isChoiceOpen: boolean;
  toggleAddOn: (id: string) => void;
};

const TravelAddOnsContext = createContext<TravelAddOns | undefined>(undefined);

export function TravelInsuranceAddOnProvider({ children }: { children: ReactNode }) {
  const locale = useLocale();
  const { region } = useRegion();
  const { plan } = useTravelPlan();
  const { startDate = '', endDate = '', tripDurationInDays } = useDateRange();
  const [chosen, setChosen] = useState<readonly string[]>([]);

  // The code asked for is that of a single trip, whatever duration type is set, because add-ons
  // belong to single trips.
  const trip = {
    planId: getTravelPlanCode(plan, false),
    travelRegion: region,
    effectiveDate: startDate,
    expiryDate: endDate,
  };
  // A length of 0 or one above `MAX_TRIP_DAYS` skips the query; exactly `MAX_TRIP_DAYS` still
  // loads.
  const isSingleTrip = tripDurationInDays > 0 && tripDurationInDays <= MAX_TRIP_DAYS;
  const { data, isLoading, refetch } = useQueryState(
    useTravelAddOnsQuery({ variables: { ...trip, locale }, skip: !isSingleTrip, fetchPolicy: 'network-only' }),
    ({ travelAddOns }) => travelAddOns,
  );
  // Empty during a load, so no tick is checked against offers that are being replaced.
  const offers = (isSingleTrip && !isLoading && data) || [];

  // The ids come out in the order of the offers, not of the taps: ticks b, a with offers a, b, c
  // give a, b. Add-ons of type `INCLUDED` are left out even when ticked.
  const addOns: TravelAddOns = {
    isLoading,
    hasError: isSingleTrip && !isLoading && !data,
    refetch,
    offers,
    addOns: offers
      .filter(({ addOnId, type }) => type !== AddOnType.INCLUDED && chosen.includes(addOnId))
      .map(({ addOnId }) => addOnId),
    isChoiceOpen: isSingleTrip && chosen.length > 0 && (isLoading || !data),
    // The updater form works from the latest ticks, so two quick taps both count.
    toggleAddOn: (id) =>
      setChosen((latest) => (latest.includes(id) ? latest.filter((other) => other !== id) : [...latest, id])),
  };
  return <TravelAddOnsContext value={addOns}>{children}</TravelAddOnsContext>;
}

export const useTravelAddOns = () =>
  useJourneyContext(TravelAddOnsContext, 'useTravelAddOns', 'TravelInsuranceAddOnProvider');
