/*
 * Registers the routes for asking for money and for paying a request. Screens and error handling
 * sit behind dynamic imports, so their code is loaded when first asked for.
 */
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { ApproveRequestData, ApproveRequestSteps } from '#/domain/payments/requests/approveRequestFlow';
import type { RequestPaymentData, RequestPaymentSteps } from '#/domain/payments/requests/requestPaymentFlow';
import type { SyncData } from '#/domain/payments/transfers/paymentsSlice';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    /**
     * This flow can be opened without any parameters, whereas `ApproveRequestFlow` must be told
     * the step to start at.
     */
    RequestPaymentFlow: { syncData?: SyncData<RequestPaymentData>; syncStep?: RequestPaymentSteps } | undefined;
    ApproveRequestFlow: { syncData?: SyncData<ApproveRequestData>; syncStep: ApproveRequestSteps };
  }
}

export const paymentRequestsFeature: Feature = {
  name: 'paymentRequests',
  errors: async () => (await import('./RequestErrors')).RequestErrors,
  routes: routesOf(async () => (await import('./screens')).screens, { RequestPaymentFlow: {}, ApproveRequestFlow: {} }),
};
