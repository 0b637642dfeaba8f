import type { Feature } from '#/core/features/feature';
import { cashLoanReducer } from '#/store/cashLoan/cashLoanSlice';
import type { LoanOnCardLegalScreens, LoanType } from '#/store/cashLoan/loanTypes';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    LoanOnCardLegalScreen: {
      legalScreenType: LoanOnCardLegalScreens;
      loanType: LoanType;
      /** The credit line's schedule of the general terms, in place of the loan's own. */
      isSchedule3TnC?: boolean;
      hasProgressButton?: boolean;
    };
  }
}

export const cashLoanFeature: Feature = {
  name: 'cashLoan',
  reducers: { cashLoan: cashLoanReducer },
  routes: {
    LoanOnCardLegalScreen: {
      load: async () => (await import('./common/legal/LoanOnCardLegalScreen')).LoanOnCardLegalScreen,
      stacks: 'all',
    },
  },
  events: async () => (await import('./common/events/loanEventSets')).loanOfferEvents,
};
