import { createAction, createReducer } from '@reduxjs/toolkit';
import type {
  InvestmentAccountStatus,
  InvestmentIpoStatus,
  InvestmentPermission,
  InvestmentPermissionBlockReason,
} from '#/core/graphql/schema.generated';
import { withPayload } from '#/core/state/actionHelpers';
import { defineSetters } from '#/core/state/defineSetters';
import { initialSignupState, type SignupState, signupReducer } from '#/domain/investments/signupState';
import { initialOffboardingState, type OffboardingState, offboardingReducer } from './offboardingState';
import { initialTransferOutState, type TransferOutState, transferOutReducer } from './transferOutState';

export type InvestmentPermissionBlock = {
  permissionName: InvestmentPermission;
  reasonCode: InvestmentPermissionBlockReason;
};

/** What an IPO shows once the bank has taken the application in. */
export type IpoExpectation = { expectedStatus: InvestmentIpoStatus } | { expectedAppliedLots: number };

export type InvestmentsState = {
  accountId: string | null;
  accountStatus: InvestmentAccountStatus | null;
  usTrading: boolean;
  /** Why the account could not be read. */
  errorMessage: string | null;
  isLoading: boolean;
  hasInvestmentHoldingOrPendingOrder: boolean;
  signup: SignupState;
  /** Nothing uses it yet. */
  postOnboard: { hasViewedInvestmentsHome: boolean };
  offboarding: OffboardingState;
  transferOut: TransferOutState;
  /** Null until they have been read. */
  permissionBlocks: readonly InvestmentPermissionBlock[] | null;
  investmentHubSelectedTab: string;
  /** Whoever came for a new plan finds its switch on in each order form, until they have one or look at something else. */
  startsPlans: boolean;
  /** Nothing uses it yet. */
  va: { bypassGeoLocationBlock: boolean };
  editQuestionAnswer: { maxLossEducationAcknowledged: boolean };
  /** Applications just sent, which show as processing until the bank's list has them. */
  orderProcessingIpoIds: ({ ipoId: string } & IpoExpectation)[];
  /** Nothing fills it yet. */
  recentlyCancelledIpoActivityIds: { activityId: string }[];
};

declare module '#/core/state/types' {
  interface RootState {
    investments: InvestmentsState;
  }
}

export const investmentsInitialState: InvestmentsState = {
  accountId: null,
  accountStatus: null,
  usTrading: false,
  errorMessage: null,
  isLoading: false,
  hasInvestmentHoldingOrPendingOrder: false,
  signup: initialSignupState,
  postOnboard: { hasViewedInvestmentsHome: false },
  offboarding: initialOffboardingState,
  transferOut: initialTransferOutState,
  permissionBlocks: null,
  investmentHubSelectedTab: 'Home',
  startsPlans: false,
  va: { bypassGeoLocationBlock: false },
  editQuestionAnswer: { maxLossEducationAcknowledged: false },
  orderProcessingIpoIds: [],
  recentlyCancelledIpoActivityIds: [],
};

const { setter, applySetter } = defineSetters<InvestmentsState>('INVESTMENTS');

export const setIsLoading = setter('SET_IS_LOADING', 'isLoading');
export const setAccountId = setter('SET_ACCOUNT_ID', 'accountId');
export const setAccountStatus = setter('SET_ACCOUNT_STATUS', 'accountStatus');
export const setUsTrading = setter('SET_US_TRADING', 'usTrading');
export const setErrorMessage = setter('SET_ERROR_MESSAGE', 'errorMessage');
export const setPermissionBlocks = setter('SET_PERMISSION_BLOCKS', 'permissionBlocks');
export const setInvestmentHubSelectedTab = setter('SET_INVESTMENT_HUB_SELECTED_TAB', 'investmentHubSelectedTab');
export const setStartsPlans = setter('SET_STARTS_PLANS', 'startsPlans');

export const resetInvestmentHubSelectedTab = createAction('INVESTMENTS/RESET_INVESTMENT_HUB_SELECTED_TAB');
export const setMaxLossEducationAcknowledged = createAction(
  'INVESTMENTS/SET_MAX_LOSS_EDUCATION_ACKNOWLEDGED',
  withPayload<boolean>,
);
export const resetEditQuestionAnswerState = createAction('INVESTMENTS/RESET_EDIT_QUESTION_ANSWER_STATE');

export const addOrderProcessingIpoId = createAction(
  'INVESTMENTS/ADD_ORDER_PROCESSING_IPO_ID',
  (ipoId: string, expectation: IpoExpectation) => withPayload({ ipoId, ...expectation }),
);
/** Once the bank's list shows what was expected. */
export const removeOrderProcessingIpoId = createAction(
  'INVESTMENTS/REMOVE_ORDER_PROCESSING_IPO_ID',
  withPayload<string>,
);

export const investmentsReducer = createReducer(investmentsInitialState, (builder) =>
  builder
    .addCase(resetInvestmentHubSelectedTab, (state) => {
      state.investmentHubSelectedTab = investmentsInitialState.investmentHubSelectedTab;
      state.startsPlans = investmentsInitialState.startsPlans;
    })
    .addCase(setMaxLossEducationAcknowledged, (state, { payload }) => {
      state.editQuestionAnswer.maxLossEducationAcknowledged = payload;
    })
    .addCase(resetEditQuestionAnswerState, (state) => {
      state.editQuestionAnswer = investmentsInitialState.editQuestionAnswer;
    })
    .addCase(addOrderProcessingIpoId, (state, { payload }) => {
      state.orderProcessingIpoIds.push(payload);
    })
    .addCase(removeOrderProcessingIpoId, (state, { payload }) => {
      state.orderProcessingIpoIds = state.orderProcessingIpoIds.filter(({ ipoId }) => ipoId !== payload);
    })
    .addDefaultCase((state, action) => {
      applySetter(state, action);
      state.signup = signupReducer(state.signup, action);
      state.offboarding = offboardingReducer(state.offboarding, action);
      state.transferOut = transferOutReducer(state.transferOut, action);
    }),
);
