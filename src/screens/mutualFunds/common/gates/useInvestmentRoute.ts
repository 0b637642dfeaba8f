import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes } from '#/core/navigation/routes';

/** These stand for the whole stack: which of them shows depends on the customer. */
const ENTRANCE_SCREENS: ReadonlySet<string> = new Set([
  'InvestmentsHub',
  'InvestmentsOffboardingSubmitted',
  'InvestmentsApplicationApproved',
  'InvestmentsSignupStatus',
  'InvestmentsSignupIntro',
]);

export function getInvestmentRoute(): RouteName {
  const route = NavigationService.getCurrentRouteName();
  return !route || ENTRANCE_SCREENS.has(route) ? Routes.InvestmentsStack : (route as RouteName);
}

/** Where a flow that starts here leads back to. */
export const useInvestmentRoute = getInvestmentRoute;
