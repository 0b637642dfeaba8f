import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { BillPaymentSteps } from './flow/billPaymentFlow';
import { type BillSyncData, billPaymentReducer } from './flow/billPaymentSlice';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    BillPaymentActionScreen: undefined;
    /** `entryPoint` is for analytics. */
    BillPaymentFlow: { syncData?: BillSyncData; syncStep?: BillPaymentSteps; entryPoint?: string } | undefined;
    AddBillPayee: undefined;
    BillPayeeDetail: { billPayeeId: string };
    EditBillPayee: { billPayeeId: string };
    BillPaymentRules: undefined;
    EditBillPayment: { ruleId: string };
  }
}

export const billsFeature: Feature = {
  name: 'bills',
  reducers: { billPayment: billPaymentReducer },
  routes: {
    BillPaymentActionScreen: {
      load: async () => (await import('./hub/BillPaymentActionScreen')).BillPaymentActionScreen,
      prefetch: async () => (await import('./hub/prefetchBillsHub')).prefetchBillsHub(),
    },
    ...routesOf(async () => (await import('./screens')).screens, {
      BillPaymentFlow: {},
      AddBillPayee: {},
      BillPayeeDetail: {},
      EditBillPayee: {},
      BillPaymentRules: {},
      EditBillPayment: {},
    }),
  },
};
