import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { BillPaymentSteps } from '#/store/billPayment/billPaymentFlow';
import { type BillSyncData, billPaymentReducer } from '#/store/billPayment/billPaymentSlice';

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
  routes: routesOf(async () => (await import('./screens')).screens, {
    BillPaymentActionScreen: {},
    BillPaymentFlow: {},
    AddBillPayee: {},
    BillPayeeDetail: {},
    EditBillPayee: {},
    BillPaymentRules: {},
    EditBillPayment: {},
  }),
};
