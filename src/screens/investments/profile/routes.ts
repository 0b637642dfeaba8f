/*
 * Declares which parameters the profile screens take and builds their routes.
 */
import type { RouteName } from '#/core/navigation/routes';
import { routesOf } from '#/core/navigation/routesOf';
import type { ProductEligibility } from './eligibility/productEligibility';
import type { SelectedQuestionsConfig } from './update/questionOrder';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    /**
     * Can be opened without parameters, unlike the other two.
     */
    InvestmentsProfileHub: { autoOpenProfileEditor?: boolean } | undefined;
    InvestmentProfileUpdateFlowScreen: { selectedQuestions: SelectedQuestionsConfig; originRoute: RouteName };
    /** The products before and after the update. */
    InvestmentProfileUpdateSuccessScreen: {
      previous: readonly ProductEligibility[];
      current: readonly ProductEligibility[];
      originRoute: RouteName;
    };
  }
}

/**
 * The screens sit behind a dynamic import, so this module doesn't load them until the function is
 * called. The keys are the names declared in RouteParams.
 */
export const profileRoutes = routesOf(async () => (await import('./screens')).screens, {
  InvestmentsProfileHub: {},
  InvestmentProfileUpdateFlowScreen: {},
  InvestmentProfileUpdateSuccessScreen: { options: { animation: 'fade' } },
});
