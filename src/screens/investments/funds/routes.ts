/*
 * Declares the params of the fund screens and the table of their routes. The screens sit behind a
 * dynamic import, and what is imported from their folders above is types only, so loading this
 * module does not pull in their code.
 */
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { routesOf } from '#/core/navigation/routesOf';
import type { OrderSchedule } from '#/domain/funds/orderSchedule';
import type { TradeScreenParams } from './common/gates/useFundTradeActions';
import type { FundDocument } from './documents/fundDocuments';
import type { FundsFilters } from './lists/search/useFundsFiltersState';
import type { FundSale } from './orders/sell/useFundSellOrderConfirmationItems';

/**
 * Merges the fund routes into the app's shared route params, which is what types
 * `ScreenProps<'MutualFundSell'>` and the like.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    MutualFundDetails: { isin: string };
    MutualFundBuy: TradeScreenParams & {
      /** Opens on the monthly plan. */
      isRecurring?: boolean;
    };
    /** With `daysOfMonth` it tells of a plan. */
    MutualFundBuySuccess: {
      isin: string;
      fundName: string;
      shareClass: string;
      currency: CurrencyCode;
      amount: number;
      daysOfMonth?: number[];
      /**
       * Unlike `daysOfMonth` this cannot be left out: without dates the caller passes `null`.
       */
      orderSchedule: OrderSchedule | null;
    };
    MutualFundSell: TradeScreenParams;
    /**
     * The same type that the row-building hook takes, so the success screen can pass its params
     * straight on.
     */
    MutualFundSellSuccess: FundSale;
    MutualFundDocument: { isin: string; document: FundDocument };
    MutualFundInvestmentAgreement: undefined;
    /** All funds, or those that the filters leave. */
    MutualFundSearchResults: Partial<FundsFilters> | undefined;
    MutualFundHoldings: undefined;
  }
}

/**
 * Shared by both success pages. `as const` keeps the animation as the literal 'fade' instead of
 * widening it to any string.
 */
const fade = { options: { animation: 'fade' } } as const;

export const mutualFundRoutes = routesOf(async () => (await import('./screens')).screens, {
  MutualFundDetails: { isHeavy: true },
  MutualFundBuy: {},
  MutualFundBuySuccess: fade,
  MutualFundSell: {},
  MutualFundSellSuccess: fade,
  MutualFundDocument: {},
  MutualFundInvestmentAgreement: {},
  MutualFundSearchResults: {},
  MutualFundHoldings: {},
});
