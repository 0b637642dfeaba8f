/*
 * Gathers the stock order screens under their route names, so that routes.ts can load them with
 * one dynamic import.
 */
import { InvestmentsTradeScreen } from './InvestmentsTradeScreen';
import { InvestmentsStockRecurringOrderScreen } from './plan/InvestmentsStockRecurringOrderScreen';
import { InvestmentsStockRecurringOrderSuccessScreen } from './plan/InvestmentsStockRecurringOrderSuccessScreen';

/**
 * Each key is a route name, which for the success screen differs from the component's name.
 */
export const screens = {
  InvestmentsTradeScreen,
  InvestmentsStockRecurringOrderScreen,
  InvestmentsStockRecurringOrderSuccess: InvestmentsStockRecurringOrderSuccessScreen,
};
