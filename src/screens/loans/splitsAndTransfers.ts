/*
 * Registers the routes for splitting purchases and statements, topping up a loan, transferring a
 * balance and payment holidays. The type declaration says what params a route takes, and the
 * feature object says how to load its screen; both use the same route names.
 */
import type { Feature } from '#/core/features/feature';
import type { SplitPurchaseTransaction } from '#/domain/activities/detail/useSplitPurchase';
import type { OfferedLoan } from './feature';

declare module '#/core/navigation/routes' {
  // Merged into the app's own `RouteParams`, so navigation to these names is type-checked.
  interface RouteParams {
    /** Without a purchase it opens on the list of all that can be split. */
    SplitPurchaseLoc: SplitPurchaseTransaction | undefined;
    SplitStatementLoc: undefined;
    /**
     * The params may be missing altogether, so the screen has to bring its own defaults.
     */
    TopUpLoc: { onCompleteJourney?: () => void; offer?: OfferedLoan; isFromEarlyRepayment?: boolean } | undefined;
    CreditBalanceTransfer: undefined;
    PaymentHolidaysForBalanceTransfer: undefined;
  }
}

export const splitsAndTransfersFeature: Feature = {
  name: 'splitsAndTransfers',
  routes: {
    SplitPurchaseLoc: {
      // The dynamic import leaves the screen's module unloaded until `load` is called.
      load: async () => (await import('./splitPurchase/SplitPurchaseLocScreen')).SplitPurchaseLocScreen,
    },
    SplitStatementLoc: {
      load: async () => (await import('./splitStatement/SplitStatementLocScreen')).SplitStatementLocScreen,
    },
    TopUpLoc: { load: async () => (await import('./topUp/TopUpLocScreen')).TopUpLocScreen },
    CreditBalanceTransfer: {
      load: async () => (await import('./balanceTransfer/BalanceTransferApplication')).BalanceTransferApplication,
    },
    PaymentHolidaysForBalanceTransfer: {
      load: async () =>
        (await import('./paymentHolidays/PaymentHolidaysForBalanceTransferScreen'))
          .PaymentHolidaysForBalanceTransferScreen,
    },
  },
};
