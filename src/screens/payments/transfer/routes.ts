import type { Feature } from '#/core/features/feature';
import type { PaymentRailStatusColorCodeEnum } from '#/core/graphql/schema.generated';
import type { PaymentSteps } from '#/domain/payments/transfers/PaymentSteps';
import type { SyncData } from '#/domain/payments/transfers/paymentsSlice';
import type { QrActions } from '../codes/QrActions';

export type PaymentFlowParams = {
  syncStep: PaymentSteps;
  syncData?: SyncData;
  /** As the caller knew it, until the flow has read it again. */
  fpsStatusColor?: PaymentRailStatusColorCodeEnum;
  /** For analytics. */
  entryPoint?: string;
  defaultAction?: QrActions;
  /** The text of a payment code that the caller has read already. */
  paymentObject?: string;
  payObjUrl?: string;
  callbackUrl?: string;
  isAppToApp?: boolean;
};

declare module '#/core/navigation/routes' {
  interface RouteParams {
    PaymentFlow: PaymentFlowParams;
  }
}

export const transferRoutes: Feature['routes'] = {
  PaymentFlow: {
    load: async () => (await import('./flow/PaymentFlowScreen')).PaymentFlowScreen,
    takesNewParams: true,
  },
};
