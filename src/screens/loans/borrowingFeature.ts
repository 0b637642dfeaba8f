/*
 * Registers the borrowing area with the app: the parameters its routes take, the screens behind
 * them, and its handlers for errors and server events. Screens, error table and event handlers sit
 * behind dynamic imports inside functions, so none of those modules is loaded until its function
 * is called. A new screen needs an entry both in the route parameters and in the route table
 * below.
 */
import type { Feature } from '#/core/features/feature';
import type {
  CurrencyCode,
  LoanDetailsResponseTypeEnum,
  SimulatedInstallmentBreakdownInput,
} from '#/core/graphql/schema.generated';
import { routesOf } from '#/core/navigation/routesOf';
import type { LoanType } from '#/domain/loans/loanTypes';

/**
 * The detail and early repayment routes mostly pass this id on, and the screen finds its loan by
 * it.
 */
type OfLoan = { locId: string };
export type EarlyRepaymentParams = OfLoan & { name: string; transactionCurrency: CurrencyCode };

/**
 * Declaration merging adds these names to the app-wide route map, so a navigation call with
 * missing or wrong parameters fails to compile. Routes marked undefined take no parameters.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    LoanHubHome: undefined;
    LoanOnCardListV2: undefined;
    LoanClosedBorrowings: undefined;
    CashLoanDetails: OfLoan & { loanType: LoanDetailsResponseTypeEnum };
    SplitPurchaseDetails: OfLoan;
    BalanceTransferDetails: OfLoan;
    MerchantInstalmentDetails: OfLoan;
    LoanApplicationScreen: OfLoan;
    CashLocEarlyRepayment: EarlyRepaymentParams & { loanType: LoanDetailsResponseTypeEnum };
    SplitPurchaseEarlyRepayment: EarlyRepaymentParams & {
      loanType: LoanDetailsResponseTypeEnum;
      transactionCategory: string;
    };
    BalanceTransferEarlyRepayment: EarlyRepaymentParams;
    /**
     * A union on isPending: the amount and both due dates must come along when it is true and are
     * absent otherwise, so check isPending before reading them.
     */
    PaymentHolidaysBTEarlyRepaymentResult:
      | { isPending: true; amount: number; currentPaymentDueDate: string; newPaymentDueDate: string }
      | { isPending?: false };
    LoanOnCardPreviewInstalmentBreakdownScreen: OfLoan;
    LoanOnCardFetchInstalmentBreakdownScreen: SimulatedInstallmentBreakdownInput & { loanType: LoanType };
  }
}

/**
 * Used by both events and catchUp. The module system evaluates the import once, so both work with
 * the same module.
 */
const changes = () => import('./borrowings/loanChanges');

export const borrowingFeature: Feature = {
  name: 'borrowing',
  routes: {
    LoanHubHome: {
      load: async () => (await import('./hub/BorrowingHubScreenProxy')).BorrowingHubScreenProxy,
    },
    ...routesOf(async () => (await import('./borrowings/screens')).screens, {
      LoanOnCardListV2: {},
      LoanClosedBorrowings: {},
    }),
    ...routesOf(async () => (await import('./details/screens')).screens, {
      CashLoanDetails: {},
      SplitPurchaseDetails: {},
      BalanceTransferDetails: {},
      MerchantInstalmentDetails: {},
      LoanApplicationScreen: {},
      CashLocEarlyRepayment: {},
      SplitPurchaseEarlyRepayment: {},
      BalanceTransferEarlyRepayment: {},
      PaymentHolidaysBTEarlyRepaymentResult: {},
    }),
    ...routesOf(async () => (await import('./breakdown/screens')).screens, {
      LoanOnCardPreviewInstalmentBreakdownScreen: {},
      LoanOnCardFetchInstalmentBreakdownScreen: { stacks: ['LoggedInStack', 'LoanPostOnboardingStack'] },
    }),
  },
  errors: async () => (await import('./earlyRepayment/LoanServicingErrors')).LoanServicingErrors,
  // Resolves to the table of handlers, whereas catchUp below runs the reread itself and resolves
  // when that has finished.
  events: async () => (await changes()).loanChanges,
  catchUp: async () => (await changes()).rereadLoans(),
};
