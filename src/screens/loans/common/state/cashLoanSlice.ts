/*
 * Holds the Redux state of the cash loan flow: consents, the outcome of the application and flags
 * that other screens read. Fields that are simply replaced get generated setters, which the
 * reducer's default case applies. Only changes that touch several fields at once have a case of
 * their own. A flow is meant to begin and end with resetFlow, while resetSubmission clears just
 * enough for another try from the same page.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type {
  CashLoanApplicationRejectionReason,
  LoanOfferOrigin,
  LoanStatusV2,
} from '#/core/graphql/schema.generated';
import { defineSetters } from '#/core/state/defineSetters';
import type { LoanOnCardLegalScreens } from '#/domain/loans/loanTypes';
import { LoanNoticeStatus } from './LoanNoticeStatus';

export type LoanOfferCreatedInfo = {
  offerId: string;
  origin: LoanOfferOrigin;
  customerId: string;
  creditAccountId: string;
  originationLoanId?: string;
};

/** The application or early repayment on the credit line that is under way. */
type CashLoanState = {
  firstInstalmentDate: string | null;
  isKeyFactsStatementAccepted: boolean;
  isLoadingApi: boolean;
  isTermsAndConditionsAccepted: boolean;
  legalScreen: LoanOnCardLegalScreens | null;
  loanStatus: LoanStatusV2 | null;
  loanRejectionReason: CashLoanApplicationRejectionReason | null;
  locId: string | null;
  repaidEarlyRepaymentDate: string | null;
  /** The hub's queries were dropped from the cache. Whoever reads again resets it. */
  shouldRefetchData: boolean;
  isLoanUnderVerification: boolean;
  latestLoanApplicationStatus: LoanNoticeStatus;
  loanOfferCreatedInfo: LoanOfferCreatedInfo | null;
  isIncomeUpdated: boolean;
};

/**
 * Adds the slice to the type of the root state. It does not mount the reducer, which has to sit
 * under the same key, cashLoan.
 */
declare module '#/core/state/types' {
  interface RootState {
    cashLoan: CashLoanState;
  }
}

/**
 * Also the base of resetFlow, so a field added here is cleared between applications unless that
 * case carries it over.
 */
const initialState: CashLoanState = {
  firstInstalmentDate: null,
  isKeyFactsStatementAccepted: false,
  isLoadingApi: false,
  isTermsAndConditionsAccepted: false,
  legalScreen: null,
  loanStatus: null,
  loanRejectionReason: null,
  locId: null,
  repaidEarlyRepaymentDate: null,
  shouldRefetchData: false,
  isLoanUnderVerification: false,
  latestLoanApplicationStatus: LoanNoticeStatus.APPLICATION_NOT_UNDER_VERIFY,
  loanOfferCreatedInfo: null,
  isIncomeUpdated: true,
};

/**
 * Each setter ties an action name to one field of the state. The key is checked against
 * CashLoanState, and such a field needs no case in the reducer.
 */
const { setter, applySetter } = defineSetters<CashLoanState>('CASH_LOAN');

export const setIsLoadingApi = setter('SET_IS_LOADING_API', 'isLoadingApi');
export const setLocId = setter('SET_LOC_ID', 'locId');
export const setFirstInstalmentDate = setter('SET_FIRST_INSTALMENT_DATE', 'firstInstalmentDate');
export const setRepaidEarlyRepaymentDate = setter('SET_REPAID_EARLY_REPAYMENT_DATE', 'repaidEarlyRepaymentDate');
export const setLoanOfferCreated = setter('SET_LOAN_OFFER_CREATED', 'loanOfferCreatedInfo');
export const setShouldRefetchData = setter('SET_SHOULD_REFETCH_DATA', 'shouldRefetchData');
export const setLegalScreen = setter('SET_LEGAL_SCREEN', 'legalScreen');
export const setIsKeyFactsStatementAccepted = setter('SET_IS_KEY_FACTS_ACCEPTED', 'isKeyFactsStatementAccepted');
export const setIsTermsAndConditionsAccepted = setter('SET_IS_TERMS_ACCEPTED', 'isTermsAndConditionsAccepted');
export const setIsLoanUnderVerification = setter('SET_IS_LOAN_UNDER_VERIFICATION', 'isLoanUnderVerification');
export const setLatestLoanApplicationStatus = setter('SET_LATEST_APPLICATION_STATUS', 'latestLoanApplicationStatus');

/**
 * Writes the status and the reason together. Leaving out the reason stores null, so the reason for
 * an earlier rejection can't linger beside a new status. The payload's keys are the state's own
 * field names, because the reducer spreads it as it is.
 */
export const setLoanStatus = createAction(
  'CASH_LOAN/SET_LOAN_STATUS',
  (loanStatus: LoanStatusV2 | null, reason?: CashLoanApplicationRejectionReason | null) => ({
    payload: { loanStatus, loanRejectionReason: reason ?? null },
  }),
);

/** After a refusal: the customer stays on the confirmation, and keeps the consents. */
export const resetSubmission = createAction('CASH_LOAN/RESET_SUBMISSION');

/** When a flow opens and when it is left, so that consents belong to one application. */
export const resetFlow = createAction('CASH_LOAN/RESET_FLOW');

/**
 * On resetFlow two values survive, as they concern more than one application: whether data must be
 * read again, and the latest application status. The default case has to stay last, since the
 * builder accepts no further cases after it; it receives every action that the cases above don't
 * match.
 */
export const cashLoanReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setLoanStatus, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(resetSubmission, (state) => ({ ...state, isLoadingApi: false, loanStatus: null, locId: null }))
    .addCase(resetFlow, (state) => ({
      ...initialState,
      shouldRefetchData: state.shouldRefetchData,
      latestLoanApplicationStatus: state.latestLoanApplicationStatus,
    }))
    .addDefaultCase(applySetter),
);
