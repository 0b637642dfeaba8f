/*
 * Visits travel and home insurance. The stack names serve two ends: as a route, where the stop
 * states which screen it reaches, and as `within` for screens opened inside the stack.
 */
import type { Tour } from '../Tour.ts';

const travel = 'TravelInsuranceProductDetailStack';
const home = 'HomeInsuranceStack';
const firstPage = { screen: 'HomeInsuranceProductDetailScreen' } as const;

/**
 * The tenth of next month lies ahead on any day of this month, provided the calendar opens on the
 * current one. The pattern leaves the month open, so it matches "10 June 2030" as well as "6月10日",
 * and the steps do not age.
 */
const annualCover: Tour[number]['steps'] = [
  { press: 'insurance.travel.travelDurationType.annualPlan' },
  { press: 'common.calendar.nextMonth' },
  { press: /^10 \w+ \d{4}$|月10日$/ },
  { press: 'insurance.travel.regionSelectModule.WORLDWIDE.title' },
];

export const tour: Tour = [
  { route: travel, reaches: 'TravelInsuranceProductDetailScreen' },
  { route: travel, name: 'annual', steps: annualCover, reaches: 'TravelInsuranceProductDetailScreen', isFlagged: true },
  { route: 'TravelInsuranceTravelerDetailScreen', within: travel },
  {
    route: 'TravelInsuranceTravelerDetailScreen',
    name: 'details',
    within: travel,
    steps: [{ press: /Tap to add|輕按填寫/ }],
  },
  {
    route: 'TravelInsuranceTravelerDetailScreen',
    name: 'saved travellers',
    within: travel,
    steps: [{ press: 'insurance.travelerDetailsList.addTraveler' }],
  },
  { route: 'TravelInsuranceAddOnScreen', within: travel },
  { route: home, params: firstPage, reaches: 'HomeInsuranceProductDetailScreen' },
  { route: 'HomeInsurancePolicyPeriodSelectionScreen', within: home },
  { route: 'HomeInsurancePropertyAddressScreen', within: home },
  { route: 'HomeInsuranceCorrespondenceAddressScreen', within: home },
];
