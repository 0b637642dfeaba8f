/*
 * Defines the order of the home insurance steps and finds the one in front. The lookup follows the
 * navigation state down to its innermost active route, then checks that name against the order. A
 * name outside the map counts as the product page.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';

/**
 * Keep the entries in journey order and `next` and `prev` in agreement: the progress bar reads the
 * key order, while the footer and step provider read `next`.
 */
const ROUTE_ORDER = {
  HomeInsuranceProductDetailScreen: { next: 'HomeInsurancePolicyPeriodSelectionScreen', prev: undefined },
  HomeInsurancePolicyPeriodSelectionScreen: {
    next: 'HomeInsurancePropertyAddressScreen',
    prev: 'HomeInsuranceProductDetailScreen',
  },
  HomeInsurancePropertyAddressScreen: {
    next: 'HomeInsuranceCorrespondenceAddressScreen',
    prev: 'HomeInsurancePolicyPeriodSelectionScreen',
  },
  HomeInsuranceCorrespondenceAddressScreen: { next: undefined, prev: 'HomeInsurancePropertyAddressScreen' },
} as const;

export type HomeStep = keyof typeof ROUTE_ORDER;

export const useHandleHomeRouteMapOrder = () => ROUTE_ORDER;

type State = NavigationState | PartialState<NavigationState>;

export function getActiveRouteName(navigationState: State | undefined): string | undefined {
  // A partial state may lack an index; the first route is then taken.
  const route = navigationState?.routes[navigationState.index ?? 0];
  return route?.state ? getActiveRouteName(route.state) : route?.name;
}

const isHomeStep = (name: string | undefined): name is HomeStep => name !== undefined && name in ROUTE_ORDER;

/** Until the journey's own stack has moved, the state may not name its first step. */
export function getCurrentStep(state: State | undefined): HomeStep {
  const name = getActiveRouteName(state);
  return isHomeStep(name) ? name : 'HomeInsuranceProductDetailScreen';
}
