/*
 * Declares the parameters of the stock order routes and registers the routes with their screens.
 */
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import type { InvestmentExchangeCountryCode, InvestmentOrderDirection } from '#/core/graphql/schema.generated';
import { routesOf } from '#/core/navigation/routesOf';
import type { EditModeParams } from './form/EditModeParams';

/**
 * Merges these routes into the app-wide RouteParams, for the type checker alone.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    InvestmentsTradeScreen: {
      ric: string;
      tradeDirection: InvestmentOrderDirection;
      exchangeCountryCode?: InvestmentExchangeCountryCode;
      /** The open order that is changed. */
      editModeParams?: EditModeParams;
    };
    /** With `ruleId`, that plan is changed. */
    InvestmentsStockRecurringOrderScreen: { ric: string; ruleId?: string };
    /**
     * The sender builds the rows beforehand, with the payer already in them.
     */
    InvestmentsStockRecurringOrderSuccess: { keyValues: readonly KeyValueItemType[]; isEditMode: boolean };
  }
}

/**
 * The dynamic import puts off loading the screens until the function is called. The keys here must
 * match those in screens.ts.
 */
export const stockOrderRoutes = routesOf(async () => (await import('./screens')).screens, {
  InvestmentsTradeScreen: {},
  InvestmentsStockRecurringOrderScreen: {},
  InvestmentsStockRecurringOrderSuccess: { options: { animation: 'fade' } },
});
