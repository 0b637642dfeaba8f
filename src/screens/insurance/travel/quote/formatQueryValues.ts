/*
 * Turns the answers of the journey into the input of the quote query. The duration type decides
 * the plan code and, with the feature flag, the renewal. `useTravelQuote` calls this on each
 * render, also before the trip is complete, so missing answers have to pass without an error.
 */
import type { Day } from '#/components/dates/hongKongTime';
import type { InsuredPersonInput, TravelQuoteInput } from '#/core/graphql/schema.generated';
import { InsuranceProduct, type Plan } from '#/domain/insurance/insuranceConstants';
import { getTravelPlanCode } from '../../common/travelPlanCodes';
import type { TravelRegions } from '../region/TravelRegions';
import { formatIdNumber, type Traveler } from '../travelers/Traveler';

export type DetailQuoteValues = {
  planId?: Plan;
  travelRegion: TravelRegions;
  travelInsuredPersons: readonly Traveler[];
  addOnIds: readonly string[];
  effectiveDate?: Day;
  expiryDate?: Day;
};

/**
 * A traveller without `personalId` stays in the list, with both id fields undefined.
 */
function formatTravelers(travelers: readonly Traveler[]): InsuredPersonInput[] {
  return travelers.map(({ fullName, dateOfBirth, ageGroup, personalId }) => ({
    fullName,
    dateOfBirth,
    ageGroup,
    idType: personalId?.idType,
    idNumber: personalId && formatIdNumber(personalId),
  }));
}

export function formatQueryValues(
  values: DetailQuoteValues & { isAnnualTravel: boolean; isAnnualTravelAutoRenewalEnabled: boolean },
): TravelQuoteInput {
  const { planId, isAnnualTravel } = values;
  // A missing plan or date becomes an empty string. Plan B2 is sent as T2 for a single trip and T5
  // for annual cover. Renewal needs annual cover as well as the flag, so a single trip doesn't
  // renew even with the flag on.
  return {
    productId: InsuranceProduct.TRAVEL,
    usePromotion: true,
    planId: planId ? getTravelPlanCode(planId, isAnnualTravel) : '',
    travelRegion: values.travelRegion,
    effectiveDate: values.effectiveDate ?? '',
    expiryDate: values.expiryDate ?? '',
    travelInsuredPersons: formatTravelers(values.travelInsuredPersons),
    addOnIds: [...values.addOnIds],
    isAutoRenew: isAnnualTravel && values.isAnnualTravelAutoRenewalEnabled,
  };
}
