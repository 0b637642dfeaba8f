import { createAction, createReducer } from '@reduxjs/toolkit';
import type { AccountApplicationStatus } from '#/core/graphql/schema.generated';
import { defineSetters } from '#/core/state/defineSetters';
import type { CloseCreditStep, TransferPositiveBalanceStep } from './closureSteps';

/** As of the last credit limit check. Screens read the account itself. */
type Balances = {
  availableBalance: number;
  outstandingBalance: number;
  creditSpentBalance: number;
  creditLimit: number;
};

type Closure = {
  currentCloseCreditStep: CloseCreditStep | null;
  stepHistory: CloseCreditStep[];
  errorCodes: string[];
  /** When the bank took the closure on. */
  closedAt: string | null;
};

export type CreditState = Balances &
  Closure & {
    creditId: string | null;
    /** The decision that is shown after account opening. */
    creditStatus: AccountApplicationStatus | null;
    submittedAt: string | null;
    creditLimitAfterCardActivation: number | null;
    currentTransferPositiveBalanceStep: TransferPositiveBalanceStep | null;
    /** Since the login. Every notice tray follows it at once. */
    dismissedNotices: string[];
    areCreditTermsAndKeyFactsAgreed: boolean;
    wereCreditTermsAndKeyFactsAgreedAtLeastOnce: boolean;
    /** The text that was agreed to. The content service may have a newer one since. */
    agreedCreditTermsVersion: string | null;
    /** The newest credit application is undecided and came with a loan application at account opening. */
    isCreditPendingWithLoanOnboarding: boolean;
  };

declare module '#/core/state/types' {
  interface RootState {
    credit: CreditState;
  }
}

const noBalances: Balances = { availableBalance: 0, outstandingBalance: 0, creditSpentBalance: 0, creditLimit: 0 };
const noClosure: Closure = { currentCloseCreditStep: null, stepHistory: [], errorCodes: [], closedAt: null };

const initialState: CreditState = {
  ...noBalances,
  ...noClosure,
  creditId: null,
  creditStatus: null,
  submittedAt: null,
  creditLimitAfterCardActivation: null,
  currentTransferPositiveBalanceStep: null,
  dismissedNotices: [],
  areCreditTermsAndKeyFactsAgreed: false,
  wereCreditTermsAndKeyFactsAgreedAtLeastOnce: false,
  agreedCreditTermsVersion: null,
  isCreditPendingWithLoanOnboarding: false,
};

const { setter, applySetter } = defineSetters<CreditState>('CREDIT');

export const setIsCreditPendingWithLoanOnboarding = setter(
  'SET_IS_CREDIT_PENDING_WITH_LOAN_ONBOARDING',
  'isCreditPendingWithLoanOnboarding',
);
export const setCreditId = setter('SET_CREDIT_ID', 'creditId');
export const setCreditStatus = setter('SET_CREDIT_STATUS', 'creditStatus');
export const setSubmittedAt = setter('SET_SUBMITTED_AT', 'submittedAt');
export const setDismissedNotices = setter('SET_DISMISSED_NOTICES', 'dismissedNotices');
export const setTransferPositiveBalanceStep = setter('SET_TRANSFER_STEP', 'currentTransferPositiveBalanceStep');

export const setAgreedCreditTermsVersion = setter('SET_AGREED_CREDIT_TERMS_VERSION', 'agreedCreditTermsVersion');

export const setBalance = createAction<Balances>('CREDIT/SET_BALANCE');
export const setCreditLimit =
  createAction<Pick<CreditState, 'creditLimit' | 'creditLimitAfterCardActivation'>>('CREDIT/SET_CREDIT_LIMIT');
export const setAreCreditTermsAndKeyFactsAgreed = createAction<boolean>(
  'CREDIT/SET_ARE_CREDIT_TERMS_AND_KEY_FACTS_AGREED',
);
/** They have changed, so they are to be read and agreed to again. */
export const forgetCreditTerms = createAction('CREDIT/FORGET_CREDIT_TERMS');
export const updateClosure = createAction<Partial<Closure>>('CREDIT/UPDATE_CLOSURE');
/** With true the account is closed, and what was known of it goes too. */
export const resetCreditClosureFlow = createAction<boolean>('CREDIT/RESET_CLOSURE_FLOW');

const merge = (state: CreditState, { payload }: { payload: Partial<CreditState> }) => ({ ...state, ...payload });

export const creditReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setBalance, merge)
    .addCase(setCreditLimit, merge)
    .addCase(updateClosure, merge)
    .addCase(setAreCreditTermsAndKeyFactsAgreed, (state, { payload }) => {
      state.areCreditTermsAndKeyFactsAgreed = payload;
      state.wereCreditTermsAndKeyFactsAgreedAtLeastOnce ||= payload;
    })
    .addCase(forgetCreditTerms, (state) => {
      state.areCreditTermsAndKeyFactsAgreed = false;
      state.wereCreditTermsAndKeyFactsAgreedAtLeastOnce = false;
      state.agreedCreditTermsVersion = null;
    })
    .addCase(resetCreditClosureFlow, (state, { payload: isClosed }) => ({
      ...state,
      ...noClosure,
      ...(isClosed && { ...noBalances, creditId: null }),
    }))
    .addDefaultCase(applySetter),
);
