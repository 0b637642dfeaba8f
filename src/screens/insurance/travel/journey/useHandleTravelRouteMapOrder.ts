/**
 * Lists the screens of the journey with the one before and after each; `undefined` marks the first
 * screen's `prev` and the last one's `next`.
 */
const ROUTE_ORDER = {
  TravelInsuranceProductDetailScreen: { next: 'TravelInsuranceTravelerDetailScreen', prev: undefined },
  TravelInsuranceTravelerDetailScreen: {
    next: 'TravelInsuranceAddOnScreen',
    prev: 'TravelInsuranceProductDetailScreen',
  },
  TravelInsuranceAddOnScreen: { next: undefined, prev: 'TravelInsuranceTravelerDetailScreen' },
} as const;

export type TravelStep = keyof typeof ROUTE_ORDER;

export const useHandleTravelRouteMapOrder = () => ROUTE_ORDER;
