import type { RouteName } from '#/core/navigation/routes';
import { routesOf } from '#/core/navigation/routesOf';
import type { ConfirmedRow, RecurringEditModeParams } from './confirmation/SubmitOrderParams';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    InvestmentsVADetailsScreen: { ric: string; defaultIsRecurring?: boolean };
    InvestmentsVATradingExperienceScreen: { ric: string; defaultIsRecurring: boolean };
    InvestmentVATradeDisclosureScreen: { symbol: string; defaultIsRecurring: boolean };
    InvestmentsVAOnboardScreen: undefined;
    InvestmentsVAIncomeUpdateScreen: { originRoute?: RouteName } | undefined;
    InvestmentsVAIncomeUpdateSuccessScreen: { originRoute?: RouteName } | undefined;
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
  InvestmentsVADetailsScreen: { isHeavy: true },
  InvestmentsVATradingExperienceScreen: {},
  InvestmentVATradeDisclosureScreen: {},
  InvestmentsVAOnboardScreen: {},
  InvestmentsVAIncomeUpdateScreen: {},
  InvestmentsVAIncomeUpdateSuccessScreen: {},
  InvestmentsVABuyScreen: {},
  InvestmentsVASellScreen: {},
  InvestmentsVAOrderSuccessScreen: {},
});
