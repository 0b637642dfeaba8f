/*
 * Registers the cash loan part of the app: a reducer for its state, the screens it opens and on
 * which stacks, and the loaders for its events and catch-up. The module augmentation gives each
 * route its params, so navigation calls are checked against the same names that the feature object
 * registers. The reducer is imported up front, while screens and event code come through dynamic
 * imports when their loaders are called.
 */
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { LoanErrorReason } from '#/domain/loans/loanErrorReasons';
import type { LoanOnCardLegalScreens, LoanType } from '#/domain/loans/loanTypes';
import type { PricedLoan } from './common/calculator/PricedLoan';
import { cashLoanReducer } from './common/state/cashLoanSlice';
import type { LoanOfferFragment } from './offer/offers.generated';

/** `isTaken`: as it stands, not as a start for the calculator. */
export type OfferedLoan = PricedLoan & { id: string; isTaken: boolean };

/**
 * Declaration merging adds these entries to the shared route map. A key here has to match a route
 * name in the feature below, so rename both together.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    CashLoc:
      | { onCompleteJourney?: () => void; offer?: OfferedLoan; startWith?: { amount: number; tenor: number } }
      | undefined;
    LoanOnCardErrorScreen: {
      reason: LoanErrorReason;
      /** What the bank gave, for a customer who cannot apply. */
      obstacles?: readonly string[];
      onDismiss?: () => void;
    };
    LoanOnCardCounterOfferScreen: { loanOfferId: string; onDismiss?: () => void };
    /**
     * `paramsType` tells the two forms apart: one carries the whole offer, the other only its id
     * and may also bring `onDismiss`.
     */
    LoanOnCardLoanOfferScreen:
      | { paramsType: 'loan_offer'; loanOffer: LoanOfferFragment }
      | { paramsType: 'loan_offer_id'; loanOfferId: string; onDismiss?: () => void };
    LoanOnCardLegalScreen: {
      legalScreenType: LoanOnCardLegalScreens;
      loanType: LoanType;
      /** The credit line's schedule of the general terms, in place of the loan's own. */
      isSchedule3TnC?: boolean;
      hasProgressButton?: boolean;
    };
  }
}

/**
 * Both `events` and `catchUp` go through this import. A module is evaluated once, so they work on
 * the same instance.
 */
const events = () => import('./common/events/loanEventSets');

export const cashLoanFeature: Feature = {
  name: 'cashLoan',
  reducers: { cashLoan: cashLoanReducer },
  routes: {
    ...routesOf(async () => (await import('./screens')).screens, {
      CashLoc: { stacks: ['LoggedInStack', 'LoanPostOnboardingStack'] },
      LoanOnCardErrorScreen: { stacks: 'all' },
      LoanOnCardCounterOfferScreen: {
        stacks: ['LoggedInStack', 'LoanPostOnboardingStack'],
        options: { animation: 'fade' },
      },
      LoanOnCardLoanOfferScreen: { stacks: ['LoggedInStack', 'LoanPostOnboardingStack'] },
    }),
    LoanOnCardLegalScreen: {
      // This screen comes from its own module instead of './screens', so its loader does not ask
      // for that bundle.
      load: async () => (await import('./common/legal/LoanOnCardLegalScreen')).LoanOnCardLegalScreen,
      stacks: 'all',
    },
  },
  events: async () => (await events()).loanOfferEvents,
  catchUp: async () => (await events()).rereadOffers(),
};
