import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    insurance_annual_travel_auto_renewal: true;
  }
}

declare module '#/core/navigation/routes' {
  interface RouteParams {
    TravelInsuranceProductDetailStack: undefined;
    TravelInsuranceProductDetailScreen: undefined;
    TravelInsuranceTravelerDetailScreen: undefined;
    TravelInsuranceAddOnScreen: undefined;
  }
}

const stacks = ['TravelInsuranceProductDetailStack'] as const;

export const travelInsuranceFeature: Feature = {
  name: 'travelInsurance',
  routes: routesOf(async () => (await import('./screens')).screens, {
    TravelInsuranceProductDetailStack: {},
    TravelInsuranceProductDetailScreen: { stacks },
    TravelInsuranceTravelerDetailScreen: { stacks },
    TravelInsuranceAddOnScreen: { stacks },
  }),
};
