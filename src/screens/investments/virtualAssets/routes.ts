import { routesOf } from '#/core/navigation/routesOf';
import type { ConfirmedRow, RecurringEditModeParams } from './confirmation/SubmitOrderParams';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    /** With `recurringEditModeParams` it changes that plan. */
    InvestmentsVABuyScreen: {
      symbol: string;
      defaultIsRecurring?: boolean;
      recurringEditModeParams?: RecurringEditModeParams;
    };
    InvestmentsVASellScreen: { symbol: string };
    InvestmentsVAOrderSuccessScreen: {
      kind: 'buy' | 'sell' | 'plan' | 'planChanged';
      isLimitOrder: boolean;
      keyValueItems: readonly ConfirmedRow[];
    };
  }
}

export const virtualAssetRoutes = routesOf(async () => (await import('./screens')).screens, {
  InvestmentsVABuyScreen: {},
  InvestmentsVASellScreen: {},
  InvestmentsVAOrderSuccessScreen: {},
});
