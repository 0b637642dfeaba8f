/*
 * Registers the credit screens with the navigator in two halves: parameter types merged into the
 * shared RouteParams interface, and a runtime table of loaders and options. Screen code sits
 * behind dynamic imports, grouped by the module that holds it, so building the table loads none of
 * it. Nothing here ties the two halves together, so a new route name has to be added to both.
 */
import { routesOf } from '#/core/navigation/routesOf';
import type { CreditRepaymentHomeTab } from '#/domain/credit/repayment/CreditRepaymentHomeTab';
import type { AmountOption } from '#/domain/credit/repayment/RecurringRepaymentOptions';
import type { RepaymentRuleRow } from '#/domain/credit/repayment/useRecurringRepaymentRules';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    CreditRepaymentHome: { tab?: CreditRepaymentHomeTab } | undefined;
    CreditRepayment: { amountOption?: AmountOption } | undefined;
    CreditPaymentFlow: undefined;
    /**
     * toAccount is required, so typed callers must name the account to be repaid; the rule to
     * start from may be left out.
     */
    CreditRecurringRepayment: { toAccount: { id: string }; defaultRecurringRepayment?: RepaymentRuleRow };
    CreditRules: undefined;
    LoanOnCardLoanDocumentScreen: { locId: string };
    CreditAccountHome: undefined;
    CreditAccountHomeV2: undefined;
    CreditAccountDetails: undefined;
    CreditBoost: undefined;
    CreditOverlayBanner: undefined;
    NoticeTrayList: undefined;
    RepaymentCalculator: undefined;
    TransferPositiveBalanceFlow: undefined;
    CloseCreditAccountFlow: undefined;
  }
}

/**
 * The groups are spread into one object, so route names must be unique across them: a later group
 * would silently replace an earlier entry of the same name.
 */
export const creditRoutes = {
  LoanOnCardLoanDocumentScreen: {
    load: async () => (await import('./loanDocument/LoanOnCardLoanDocumentScreen')).LoanOnCardLoanDocumentScreen,
  },
  ...routesOf(async () => (await import('./home/screens')).screens, {
    CreditAccountHome: {},
    CreditAccountHomeV2: { prefetch: async () => (await import('./home/prefetchCreditHome')).prefetchCreditHome() },
    CreditBoost: {},
    CreditOverlayBanner: { options: { animation: 'fade' } },
    NoticeTrayList: { animation: 'slide_from_bottom' },
  }),
  ...routesOf(async () => (await import('./details/screens')).screens, {
    CreditAccountDetails: {},
    RepaymentCalculator: {},
    TransferPositiveBalanceFlow: {},
    CloseCreditAccountFlow: {},
  }),
  ...routesOf(async () => (await import('./repayment/screens')).screens, {
    CreditRepaymentHome: {
      // The import sits inside the function, so the prefetch module is loaded only when a prefetch
      // is asked for.
      prefetch: async () => (await import('./home/prefetchCreditHome')).prefetchRepaymentHome(),
    },
    CreditRepayment: {},
    CreditPaymentFlow: {},
    CreditRecurringRepayment: {},
    CreditRules: {},
  }),
};
