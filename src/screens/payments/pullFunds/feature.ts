import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { PaymentRuleFragment } from '#/domain/payments/pulls/pullFunds.generated';
import type { PullFundsSyncData } from './flow/pullFundsSlice';
import { pullFundsReducer } from './flow/pullFundsSlice';

type FlowParams = { syncData?: PullFundsSyncData } | undefined;

declare module '#/core/navigation/routes' {
  interface RouteParams {
    PullFundsFlow: FlowParams;
    PullFundsFlowModal: FlowParams;
    EditPullFundsBankListScreen: undefined;
    RemoveFundsPullScreen: { ruleId: string };
    EditInwardEddaScreen: { paymentRuleData: PaymentRuleFragment };
  }
}

export const pullFundsFeature: Feature = {
  name: 'pullFunds',
  reducers: { pullFunds: pullFundsReducer },
  routes: routesOf(async () => (await import('./screens')).screens, {
    PullFundsFlow: {},
    PullFundsFlowModal: { animation: 'slide_from_bottom' },
    EditPullFundsBankListScreen: {},
    RemoveFundsPullScreen: {},
    EditInwardEddaScreen: {},
  }),
  errors: async () => (await import('./PullFundsErrors')).PullFundsErrors,
};
