/*
 * Declares the parameters of the enablement routes and registers the routes with their screens.
 * The declaration extends the app's route types, so navigation to these names is typed, while
 * enablementRoutes supplies the values at runtime.
 */
import type { InvestmentExchangeCountryCode, InvestmentOrderDirection } from '#/core/graphql/schema.generated';
import type { RouteName } from '#/core/navigation/routes';
import { routesOf } from '#/core/navigation/routesOf';
import type { AssetsSelected } from '../profile/hub/productSelection';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    /** Opened by the gate before a purchase, which it then resumes. */
    InvestmentsCryptoDerivativesEnablementFlow: {
      /**
       * These four flags decide the steps; the three fields after them identify the purchase to
       * resume.
       */
      requireCryptoEtfPermission: boolean;
      requireDerivativesEtfPermission: boolean;
      requireSufficientLiquidityQuestion: boolean;
      requireTradingExperienceQuestion: boolean;
      ric: string;
      tradeDirection: InvestmentOrderDirection;
      exchangeCountryCode: InvestmentExchangeCountryCode;
    };
    /** With `originRoute`, the end leads back there and not to the customer's profile. */
    InvestmentsAssetEnablementStartScreen: { assetsSelected: AssetsSelected; originRoute?: RouteName };
    InvestmentsAssetEnablementScreen: {
      assetsSelected: AssetsSelected;
      requireSufficientLiquidityQuestion: boolean;
      originRoute?: RouteName;
    };
  }
}

/**
 * The import sits inside a function, so the screens load when it is called and not with this
 * module. The keys match those of the screens object.
 */
export const enablementRoutes = routesOf(async () => (await import('./screens')).screens, {
  InvestmentsCryptoDerivativesEnablementFlow: {},
  InvestmentsAssetEnablementStartScreen: {},
  InvestmentsAssetEnablementScreen: {},
});
