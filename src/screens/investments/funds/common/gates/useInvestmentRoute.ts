import { useRoute } from '@react-navigation/native';
import { type RouteName, Routes } from '#/core/navigation/routes';

/** These stand for the whole stack: which of them shows depends on the customer. */
const ENTRANCE_SCREENS: ReadonlySet<string> = new Set([
  'InvestmentsHub',
  'InvestmentsOffboardingSubmitted',
  'InvestmentsApplicationApproved',
  'InvestmentsSignupStatus',
  'InvestmentsSignupIntro',
]);

/** Where a flow that starts on this screen leads back to. */
export function useInvestmentRoute(): RouteName {
  const { name } = useRoute();
  return ENTRANCE_SCREENS.has(name) ? Routes.InvestmentsStack : (name as RouteName);
}
