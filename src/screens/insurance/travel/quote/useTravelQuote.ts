import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { Plan } from '#/domain/insurance/insuranceConstants';
import { refreshQuotes } from '../../common/refreshQuotes';
import { useRegion } from '../journey/RegionSelectProvider';
import { useTravelDuration } from '../journey/TravelDurationTypeProvider';
import { useTravelAddOns } from '../journey/TravelInsuranceAddOnProvider';
import { useDetailQuoteValues } from '../journey/TravelInsuranceDetailQuoteProvider';
import { usePartyProblem } from '../journey/usePartyProblem';
import { TravelQuoteDocument, useTravelQuoteQuery } from '../travel.generated';
import { formatQueryValues } from './formatQueryValues';

/**
 * The price of the trip as it stands, for footer and confirmation alike; given `barePlan`, that of this plan without
 * add-ons. There is no `quote` while a changed answer is being priced.
 */
export function useTravelQuote(barePlan?: Plan) {
  const values = useDetailQuoteValues();
  const { isRegionChosen } = useRegion();
  const { isAnnualTravel } = useTravelDuration();
  const offers = useTravelAddOns();
  const isAnnualTravelAutoRenewalEnabled = useIsCustomerFeatureFlagEnabled('insurance_annual_travel_auto_renewal');
  const problem = usePartyProblem();

  // Annual cover has no add-ons. The choice is kept for a change back to a single trip.
  const hasAddOns = !isAnnualTravel && !barePlan;
  const input = formatQueryValues({
    ...values,
    planId: barePlan ?? values.planId,
    addOnIds: hasAddOns ? values.addOnIds : [],
    isAnnualTravel,
    isAnnualTravelAutoRenewalEnabled,
  });
  const canBePriced = Boolean(input.effectiveDate && input.expiryDate) && isRegionChosen && !problem;
  // Without the offers, a chosen add-on would drop out of price and policy unseen.
  const waitsForAddOns = canBePriced && hasAddOns && offers.isChoiceOpen;

  const { data, isLoading, hasError, refetch } = useQueryState(
    useTravelQuoteQuery({ variables: { input }, skip: !canBePriced || waitsForAddOns, fetchPolicy: 'network-only' }),
    ({ travelQuote }) => travelQuote,
  );
  const isPricing = waitsForAddOns ? offers.isLoading : isLoading;
  const hasFailed = waitsForAddOns ? offers.hasError : canBePriced && hasError;
  return {
    input,
    quote: canBePriced && !isPricing && !waitsForAddOns && !hasFailed ? data : undefined,
    isLoading: isPricing,
    hasError: hasFailed,
    refetch: () => (waitsForAddOns ? offers.refetch() : Promise.all([refetch(), refreshQuotes(TravelQuoteDocument)])),
  };
}

export type TravelPricing = ReturnType<typeof useTravelQuote>;
