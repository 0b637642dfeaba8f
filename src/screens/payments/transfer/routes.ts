import type { PaymentRailStatusColorCodeEnum } from '#/core/graphql/schema.generated';
import type { PaymentSteps } from '#/store/payments/PaymentSteps';
import type { SyncData } from '#/store/payments/paymentsSlice';

export type PaymentFlowParams = {
  syncStep: PaymentSteps;
  syncData?: SyncData;
  fpsStatusColor?: PaymentRailStatusColorCodeEnum;
  /** For analytics. */
  entryPoint?: string;
  payObjUrl?: string;
  callbackUrl?: string;
  isAppToApp?: boolean;
};
