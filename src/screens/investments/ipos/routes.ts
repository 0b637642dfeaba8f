/*
 * Declares the parameters of the five offering screens and registers their routes. The screens
 * come through a dynamic import, so their code is loaded on demand.
 */
import { routesOf } from '#/core/navigation/routesOf';
import type { IpoItem } from './ipoStatuses';
import type { SubscriptionOption } from './subscription/useIPOSubscriptionState';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    InvestmentsIpoHub: undefined;
    InvestmentsIpoDetail: { ipoId: string };
    InvestmentsIpoProspectus: { fileUrl: string };
    InvestmentsIPOSubscription: { ipoId: string };
    /**
     * The success screen is handed the whole item and the chosen option, while the form and the
     * detail screen get an id.
     */
    InvestmentsIPOSubscriptionSuccess: {
      ipoDetails: IpoItem;
      selectedSubscriptionOption: SubscriptionOption;
      estimatedAmount: number;
      /** Set by a change to an earlier application. */
      isEditMode?: boolean;
    };
  }
}

/**
 * The keys have to match those of the screens object.
 */
export const ipoRoutes = routesOf(async () => (await import('./screens')).screens, {
  InvestmentsIpoHub: {},
  InvestmentsIpoDetail: {},
  InvestmentsIpoProspectus: {},
  InvestmentsIPOSubscription: {},
  InvestmentsIPOSubscriptionSuccess: { options: { animation: 'fade' } },
});
