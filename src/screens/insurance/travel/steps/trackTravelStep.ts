import { EventTaggingAttributeName as Attribute } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import type { Plan } from '#/domain/insurance/insuranceConstants';
import {
  InsuranceSingleTravelMoEnageEventNames as Events,
  InsuranceTaggingAttributesList,
  InsuranceTaggingsAttributeMap,
  MoenagePlanValueMap,
  travelInsuranceTagging,
} from '../../common/insuranceTaggings';
import { moenageTravelCoverageMap, type TravelRegions, travelRegionMap } from '../region/TravelRegions';
import { inAgeGroup, type Traveler } from '../travelers/Traveler';
import { TravelerAgeGroup, TravelIdType } from '../travelers/TravelerAgeGroup';

type TrackedTrip = {
  region: TravelRegions;
  plan: Plan;
  tripDurationInDays: number;
  isAnnualTravel: boolean;
  travelerDetails: readonly Traveler[];
};

function describeTrip({ region, plan, tripDurationInDays, isAnnualTravel, travelerDetails }: TrackedTrip) {
  const { Annual, Single } = InsuranceTaggingsAttributeMap[Attribute.TravelType];
  const count = (ageGroup: TravelerAgeGroup) => String(inAgeGroup(travelerDetails, ageGroup).length);
  return {
    [Attribute.Coverage]: moenageTravelCoverageMap[travelRegionMap[region]],
    [InsuranceTaggingAttributesList.TravelType.key]: isAnnualTravel ? Annual : Single,
    [Attribute.TripDuration]: String(tripDurationInDays),
    [Attribute.NumberOfAdults]: count(TravelerAgeGroup.ADULT),
    [Attribute.NumberOfSeniors]: count(TravelerAgeGroup.SENIOR),
    [Attribute.NumberOfChildren]: count(TravelerAgeGroup.CHILD),
    [Attribute.Plan]: MoenagePlanValueMap[plan],
  };
}

export function trackTripDescribed(trip: TrackedTrip) {
  Tagger.track(travelInsuranceTagging[Events.START_TRAVEL_APPLICATION_TRPG], describeTrip(trip));
}

export function trackTravelersNamed(trip: TrackedTrip) {
  const count = (type: TravelIdType) =>
    String(trip.travelerDetails.filter(({ personalId }) => personalId?.idType === type).length);
  Tagger.track(travelInsuranceTagging[Events.PROCEED_WITH_TRAVELLER_DETAILS_TRPG], {
    ...describeTrip(trip),
    [Attribute.NumberOfHKID]: count(TravelIdType.HKID),
    [Attribute.NumberOfPassport]: count(TravelIdType.PASSPORT),
  });
}
