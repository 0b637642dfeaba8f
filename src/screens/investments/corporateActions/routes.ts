/*
 * Declares the corporate action routes with their params and registers them with a loader for
 * their screens. The import sits inside a function, so the screens' code isn't loaded along with
 * the routes.
 */
import { routesOf } from '#/core/navigation/routesOf';
import type { CorporateAction } from './corporateActionStatuses';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    InvestmentsVoluntaryCorporateActionsHub: undefined;
    InvestmentsVoluntaryCorporateActionsDetail: Pick<CorporateAction, 'id' | 'ric' | 'type'>;
    /**
     * Takes the whole action and the figures of the order, so the success screen can draw its
     * summary from the params without a query.
     */
    InvestmentsVoluntaryCorporateActionsSubmissionSuccess: {
      corporateAction: CorporateAction;
      subscribedShares: number;
      fee: number;
      /** With the fee. */
      totalAmount: number;
    };
  }
}

export const corporateActionRoutes = routesOf(async () => (await import('./screens')).screens, {
  InvestmentsVoluntaryCorporateActionsHub: {},
  InvestmentsVoluntaryCorporateActionsDetail: {},
  InvestmentsVoluntaryCorporateActionsSubmissionSuccess: { options: { animation: 'fade' } },
});
