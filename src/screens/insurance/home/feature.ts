/*
 * Registers the home insurance journey with its reducer, its routes and their parameter types. The
 * screens come through a dynamic import, while the reducer is imported directly and is at hand as
 * soon as the feature is registered.
 */
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import { homeInsuranceReducer } from './journey/homeInsuranceSlice';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    HomeInsuranceStack: StackParams<'HomeInsuranceProductDetailScreen'>;
    HomeInsuranceProductDetailScreen: undefined;
    HomeInsurancePolicyPeriodSelectionScreen: undefined;
    HomeInsurancePropertyAddressScreen: undefined;
    HomeInsuranceCorrespondenceAddressScreen: undefined;
  }
}

/**
 * The const assertion keeps the literal route name in the type, which would otherwise widen to
 * string.
 */
const stacks = ['HomeInsuranceStack'] as const;

export const homeInsuranceFeature: Feature = {
  name: 'homeInsurance',
  reducers: { homeInsurance: homeInsuranceReducer },
  routes: routesOf(async () => (await import('./screens')).screens, {
    HomeInsuranceStack: {},
    HomeInsuranceProductDetailScreen: { stacks },
    HomeInsurancePolicyPeriodSelectionScreen: { stacks },
    HomeInsurancePropertyAddressScreen: { stacks },
    HomeInsuranceCorrespondenceAddressScreen: { stacks },
  }),
};
