/*
 * Declares the basket screens and the params each one takes, and registers them with the
 * navigation. The type block and the route table use the same names, so a new screen needs an
 * entry in both.
 */
import type { InvestmentBasketTemplateSource } from '#/core/graphql/schema.generated';
import { routesOf } from '#/core/navigation/routesOf';

type Template = { source: InvestmentBasketTemplateSource; name: string };

declare module '#/core/navigation/routes' {
  interface RouteParams {
    InvestmentsAssetBasketThemesList: undefined;
    InvestmentsAssetBasketTopInvestorsList: undefined;
    InvestmentsAssetBasketDetailScreen: Template;
    /** With `investmentRuleId` it changes that plan. */
    InvestmentsAssetBasketOrderScreen: Template & { investmentRuleId?: string };
    /**
     * Holds all fields of `BasketOrderSummary`, because the success screen hands its params to the
     * row hook as they are.
     */
    InvestmentsAssetBasketOrderSuccessScreen: {
      basketName: string;
      frequencyLabel: string;
      orderAmount?: number;
      orderCurrencyLabel: string;
      isRecurring: boolean;
      isEditMode: boolean;
    };
  }
}

/**
 * The screens are imported inside a function, so loading the routes does not load them.
 */
export const basketRoutes = routesOf(async () => (await import('./screens')).screens, {
  InvestmentsAssetBasketThemesList: {},
  InvestmentsAssetBasketTopInvestorsList: {},
  InvestmentsAssetBasketDetailScreen: {},
  InvestmentsAssetBasketOrderScreen: {},
  InvestmentsAssetBasketOrderSuccessScreen: {},
});
