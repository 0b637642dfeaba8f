import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ProductRef } from '#/core/graphql/schema.generated';
import { withPayload } from '#/core/state/actionHelpers';
import { defineSetters } from '#/core/state/defineSetters';
import { withoutLastStep, withStep } from '#/core/state/flow/flowState';
import {
  CardActivationInitialState,
  type CardActivationState,
  type CardActivationSteps,
} from './activation/activationFlow';
import { CardReplacementInitialState, type CardReplacementState, cardReplacementReducer } from './cardReplacement';
import { ApplePayStatus, GooglePaySupportStatus } from './phoneWallet/walletStatus';

type CardsState = {
  /** The card is being handed to a wallet. */
  isLoadingApi: boolean;
  errorMessage: string | null;
  activationFlowState: CardActivationState;
  cardReplacement: CardReplacementState;
  /** Of the card that came with a new account, until its welcome page closes. */
  mainCardNumber: string | null;
  cardType?: ProductRef;
  googlePayStatus: GooglePaySupportStatus;
  applePayStatus: ApplePayStatus;
  forceWalletVerification: boolean;
  /** The step-up requests of card payments that this phone has opened already. */
  rdxTransactions: string[];
  /** From the acceptance of the fallback's terms until its success message closes. */
  authFallbackTnCAcceptance: boolean;
};

declare module '#/core/state/types' {
  interface RootState {
    cards: CardsState;
  }
}

const initialState: CardsState = {
  isLoadingApi: false,
  errorMessage: null,
  activationFlowState: CardActivationInitialState,
  cardReplacement: CardReplacementInitialState,
  mainCardNumber: null,
  googlePayStatus: GooglePaySupportStatus.Loading,
  applePayStatus: ApplePayStatus.Loading,
  forceWalletVerification: false,
  rdxTransactions: [],
  authFallbackTnCAcceptance: false,
};

const { setter, applySetter } = defineSetters<CardsState>('CARDS');

export const setIsLoadingApi = setter('SET_IS_LOADING_API', 'isLoadingApi');
export const setApplePayStatus = setter('SET_APPLE_PAY_STATUS', 'applePayStatus');
export const setGooglePayStatus = setter('SET_GOOGLE_PAY_STATUS', 'googlePayStatus');
export const setRdxTransactions = setter('SET_RDX_TRANSACTIONS', 'rdxTransactions');
export const setAuthFallbackTnCAcceptance = setter('SET_AUTH_FALLBACK_TNC_ACCEPTANCE', 'authFallbackTnCAcceptance');
export const setMainCardNumber = setter('SET_MAIN_CARD_NUMBER', 'mainCardNumber');
export const setCardType = setter('SET_CARD_TYPE', 'cardType');
export const setForceWalletVerification = setter('SET_FORCE_WALLET_VERIFICATION', 'forceWalletVerification');

export const setActivationStep = createAction(
  'CARDS/SET_ACTIVATION_STEP',
  (nextStep: CardActivationSteps, previousStep: CardActivationSteps) => withPayload({ nextStep, previousStep }),
);
/** Undoes the last move forward. */
export const popActivationStepHistory = createAction('CARDS/POP_ACTIVATION_STEP_HISTORY');
export const resetFlow = createAction('CARDS/RESET_FLOW');

export const cardsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setActivationStep, (state, { payload }) => {
      state.activationFlowState = withStep(state.activationFlowState, payload.nextStep, payload.previousStep);
    })
    .addCase(popActivationStepHistory, (state) => {
      const flow = state.activationFlowState;
      state.activationFlowState = {
        ...withoutLastStep(flow),
        currentStep: flow.stepHistory.at(-1) ?? flow.currentStep,
      };
    })
    .addCase(resetFlow, (state) => {
      state.activationFlowState = CardActivationInitialState;
    })
    .addDefaultCase((state, action) => {
      applySetter(state, action);
      state.cardReplacement = cardReplacementReducer(state.cardReplacement, action);
    }),
);
