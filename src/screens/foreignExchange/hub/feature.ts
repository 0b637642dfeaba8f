import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { SavedRate } from '#/domain/accounts/depositsSlice';
import type { RecurringOrderFragment } from '#/domain/fx/recurringOrders/recurringOrders.generated';
import type { ExecutionRow } from '../recurringOrders/ExecutionList';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    ForeignExchangeHub: undefined;
    ForeignExchangeHubV2: undefined;
    ForeignExchangeAccounts: undefined;
    FcyCustomization: undefined;
    ForeignExchangeRateDetail: {
      initSellCurrency: string;
      initBuyCurrency: string;
      showExchangeButton: boolean;
      /** Brings the figure of the screen behind up to date. */
      getLatestRate?: () => unknown;
      replacedPair?: SavedRate;
    };
    SavedRatesCustomization: undefined;
    ForeignExchangeRecurringConfirmation: RecurringOrderFragment & { onClose?: () => void };
    ForeignExchangeRecurringOrderList: undefined;
    ForeignExchangeRecurringOrderDetail: { id: string };
    ForeignExchangeRecurringExecutionDetail: { data: ExecutionRow };
  }
}

const prefetch = async () => (await import('./prefetchHub')).prefetchHub();

export const foreignExchangeHubFeature: Feature = {
  name: 'foreignExchangeHub',
  routes: routesOf(async () => (await import('./screens')).screens, {
    ForeignExchangeHub: { prefetch },
    ForeignExchangeHubV2: { prefetch },
    ForeignExchangeAccounts: {},
    FcyCustomization: {},
    ForeignExchangeRateDetail: {},
    SavedRatesCustomization: {},
    ForeignExchangeRecurringConfirmation: { stacks: ['ForeignExchangeStack'], options: { animation: 'fade' } },
    ForeignExchangeRecurringOrderList: {},
    ForeignExchangeRecurringOrderDetail: {},
    ForeignExchangeRecurringExecutionDetail: {},
  }),
  errors: async () => (await import('../rates/SaveRateErrors')).SaveRateErrors,
  push: {
    FX_PRICE_ALERT: async () => (await import('./pushHandlers')).priceAlertPushHandler,
    FX_LIMIT_ORDER_ENDED: async () => (await import('./pushHandlers')).limitOrderPushHandler,
    FX_RECURRING_ORDER_FAILED: async () => (await import('./pushHandlers')).recurringOrderPushHandler,
  },
};
