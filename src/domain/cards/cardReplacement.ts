import { createAction, createReducer } from '@reduxjs/toolkit';
import {
  CardNamePreferences,
  type CardReplacementReason,
  type CardReplacementReasonV2,
  type ProductRef,
} from '#/core/graphql/schema.generated';

export const CardReplacementSteps = {
  REPLACEMENT_REASONS: 'REPLACEMENT_REASONS',
  NAME_CHANGE: 'NAME_CHANGE',
  INFO_REPLACEMENT_COST: 'INFO_REPLACEMENT_COST',
  AUTOMATIC_WAIVER: 'AUTOMATIC_WAIVER',
  INSUFFICIENT_BALANCE: 'INSUFFICIENT_BALANCE',
  CARD_SELECTION: 'CARD_SELECTION',
  ADDRESS: 'ADDRESS',
  WALLET_REBIND: 'WALLET_REBIND',
  CONFIRMATION: 'CONFIRMATION',
  IN_PROGRESS: 'IN_PROGRESS',
  INTERRUPTION: 'INTERRUPTION',
  IRRECOVERABLE_ERROR: 'IRRECOVERABLE_ERROR',
  SUCCESS: 'SUCCESS',
} as const;
export type CardReplacementSteps = keyof typeof CardReplacementSteps;

export type CardReplacementData = {
  reason?: CardReplacementReason;
  reasonV2?: CardReplacementReasonV2;
  currentNamePreference: CardNamePreferences;
  newNamePreference: CardNamePreferences;
  hasSentNamePreference?: boolean;
  namePattern: Record<CardNamePreferences, string>;
  cardId?: string;
  /** The card expires soon. */
  canRenew?: boolean;
  replacedCardInfo?: { newCardId: string; expiry: string };
  replacementCardType?: ProductRef;
  replacementFee: number;
  /** The main account covers the fee. */
  replacementFeeMeet: boolean;
  replacementFeeWaived: boolean;
  replacementOptions: { cardType: ProductRef; fee: number; isWaived: boolean }[];
};

export type CardReplacementState = { currentStep: CardReplacementSteps; isLoading: boolean; data: CardReplacementData };

export const CardReplacementInitialState: CardReplacementState = {
  currentStep: CardReplacementSteps.REPLACEMENT_REASONS,
  isLoading: false,
  data: {
    currentNamePreference: CardNamePreferences.SurnameFirst,
    newNamePreference: CardNamePreferences.SurnameFirst,
    namePattern: { [CardNamePreferences.SurnameFirst]: '', [CardNamePreferences.GivenNameFirst]: '' },
    replacementFee: 0,
    replacementFeeMeet: false,
    replacementFeeWaived: false,
    replacementOptions: [],
  },
};

export const setCardReplacementStep = createAction<CardReplacementSteps>('CARDS/SET_CARD_REPLACEMENT_STEP');
export const setIsLoading = createAction<boolean>('CARDS/SET_IS_LOADING');
export const resetCardReplacementFlow = createAction('CARDS/RESET_CARD_REPLACEMENT_FLOW');
export const setCardReplacementData = createAction<Partial<CardReplacementData>>('CARDS/SET_CARD_REPLACEMENT_DATA');

export const setCardReplacementType = (replacementCardType: ProductRef) =>
  setCardReplacementData({ replacementCardType });

export const setCardReplacementFee = (fee: number, isMet: boolean, isWaived: boolean) =>
  setCardReplacementData({ replacementFee: fee, replacementFeeMeet: isMet, replacementFeeWaived: isWaived });

export const setReplacedCardData = (newCardId: string, expiry: string) =>
  setCardReplacementData({ replacedCardInfo: { newCardId, expiry } });

export const setCardReplacementReason = (reason?: CardReplacementReason, reasonV2?: CardReplacementReasonV2) =>
  setCardReplacementData({ reason, reasonV2 });

export const cardReplacementReducer = createReducer(CardReplacementInitialState, (builder) =>
  builder
    .addCase(setCardReplacementStep, (state, { payload }) => ({ ...state, currentStep: payload }))
    .addCase(setIsLoading, (state, { payload }) => ({ ...state, isLoading: payload }))
    .addCase(setCardReplacementData, (state, { payload }) => ({ ...state, data: { ...state.data, ...payload } }))
    .addCase(resetCardReplacementFlow, () => CardReplacementInitialState),
);
