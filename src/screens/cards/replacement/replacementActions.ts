import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import { apolloClient } from '#/core/graphql/apolloClient';
import { type CardReplacementReason, CardReplacementReasonV2, type ProductRef } from '#/core/graphql/schema.generated';
import { rememberOwner } from '#/core/state/flow/flowOwners';
import type { AppThunk, RootState } from '#/core/state/types';
import { MainAccountDocument } from '#/domain/accounts/accounts.generated';
import {
  CardReplacementSteps,
  resetCardReplacementFlow,
  setCardReplacementData,
  setCardReplacementFee,
  setCardReplacementStep,
  setCardReplacementType,
  setIsLoading,
  setCardReplacementReason as storeReason,
} from '#/domain/cards/cardReplacement';
import { setCardType } from '#/domain/cards/cardsSlice';
import { getLatestCardInfo, getMainCardData } from '#/domain/cards/data/cardQueries';
import { isSameDayReplacement } from '#/domain/cards/data/cardUses';
import { parseLinkedAccount } from '#/domain/cards/data/parseLinkedAccount';
import {
  assertCardReplacementStep,
  getCardReplacementFlow,
  getCardReplacementStepsPosition,
  logStepFailure,
} from './cardReplacementFlow';
import type { ReplacementOrder } from './replaceCard';
import { ReplacementOptionsDocument } from './replacement.generated';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    kiv_plus_card_replacement: true;
    manual_card_renewal: true;
    metal_card_replacement_to_plastic_card: true;
  }
}

const isOn = (state: RootState, flag: 'kiv_plus_card_replacement' | 'manual_card_renewal') =>
  isCustomerFeatureFlagEnabled(state.app.customerFeatureFlags)(flag);

const missing = (debugMessage: string) => new AppError(FrontendErrorCodes.MissingRequiredData, { debugMessage });

export const isRenewalSelector = (state: RootState) =>
  isOn(state, 'manual_card_renewal') &&
  state.cards.cardReplacement.data.reasonV2 === CardReplacementReasonV2.CardRenewal;

async function getAvailableBalance(): Promise<number> {
  const { data } = await apolloClient.query({ query: MainAccountDocument, fetchPolicy: 'no-cache' });
  if (!data?.customer.mainAccount) throw missing('Missing main account data for getting available balance');
  return parseLinkedAccount(data.customer.mainAccount).availableBalance;
}

/** Starts afresh, with the fee of the card that an order without a choice gets. */
export const handleCardReplacement = (): AppThunk<Promise<void>> => async (dispatch) => {
  const isStillOwn = dispatch(rememberOwner('cards.cardReplacement'));
  dispatch(resetCardReplacementFlow());
  const [{ data }, latestCard, mainCard, balance] = await Promise.all([
    apolloClient.query({ query: ReplacementOptionsDocument, fetchPolicy: 'no-cache' }),
    getLatestCardInfo(),
    getMainCardData(),
    getAvailableBalance(),
  ]);
  if (!isStillOwn()) return;
  const offer = data?.cardReplacementOffer;
  const standard = offer?.options[0];
  if (!offer || !standard) throw missing('Missing data for card replacement');

  dispatch(setCardType(mainCard?.productRef));
  dispatch(
    setCardReplacementData({
      cardId: offer.cardId,
      canRenew: offer.canRenew,
      replacementOptions: offer.options,
      currentNamePreference: offer.namePreference,
      newNamePreference: offer.namePreference,
      namePattern: { SURNAME_FIRST: offer.surnameFirst, GIVEN_NAME_FIRST: offer.givenNameFirst },
    }),
  );
  dispatch(setCardReplacementFee(standard.fee, balance >= standard.fee, standard.isWaived));
  if (latestCard && isSameDayReplacement(latestCard)) dispatch(setCardReplacementStep('IN_PROGRESS'));
};

const move = (way: 'OK' | 'BACK', word: string) => (): AppThunk => (dispatch, getState) => {
  const isV2 = isOn(getState(), 'kiv_plus_card_replacement');
  const target = getCardReplacementFlow(isV2)[getState().cards.cardReplacement.currentStep]?.[way];
  try {
    if (target) assertCardReplacementStep(getCardReplacementStepsPosition(isV2), target);
    dispatch(setCardReplacementStep(target ?? CardReplacementSteps.REPLACEMENT_REASONS));
  } catch (error) {
    logStepFailure(`Failed to move to the ${word} step ${target}`, error);
    dispatch(setCardReplacementStep(CardReplacementSteps.IRRECOVERABLE_ERROR));
  }
};

export const moveToNextStep = move('OK', 'next');
export const moveToPrevStep = move('BACK', 'previous');

export const setCardReplacementReason =
  (reason?: CardReplacementReason, reasonV2?: CardReplacementReasonV2): AppThunk =>
  (dispatch, getState) => {
    dispatch(storeReason(reason, reasonV2));
    if (getState().cards.cardReplacement.data.cardId) dispatch(moveToNextStep());
    else dispatch(setCardReplacementStep(CardReplacementSteps.IRRECOVERABLE_ERROR));
  };

export const handleAutomaticFeeWaiver = (): AppThunk => (dispatch, getState) => {
  const { replacementFeeWaived, replacementFeeMeet } = getState().cards.cardReplacement.data;
  if (replacementFeeWaived || isRenewalSelector(getState())) dispatch(setCardReplacementStep('AUTOMATIC_WAIVER'));
  else dispatch(setCardReplacementStep(replacementFeeMeet ? 'INFO_REPLACEMENT_COST' : 'INSUFFICIENT_BALANCE'));
};

export const handleCardSelection =
  (cardType: ProductRef): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const option = getState().cards.cardReplacement.data.replacementOptions.find((each) => each.cardType === cardType);
    if (!option) throw missing('Missing data for card replacement');
    const isStillOwn = dispatch(rememberOwner('cards.cardReplacement'));
    dispatch(setIsLoading(true));
    const balance = await getAvailableBalance().finally(() => isStillOwn() && dispatch(setIsLoading(false)));
    if (!isStillOwn() || getState().cards.cardReplacement.currentStep !== CardReplacementSteps.CARD_SELECTION) return;
    const isMet = balance >= option.fee;

    dispatch(setCardReplacementType(cardType));
    dispatch(setCardReplacementFee(option.fee, isMet, option.isWaived));
    const mayGoOn = isMet || option.isWaived || isRenewalSelector(getState());
    dispatch(setCardReplacementStep(mayGoOn ? 'NAME_CHANGE' : 'INSUFFICIENT_BALANCE'));
  };

export const getReplacementOrder = (): AppThunk<ReplacementOrder> => (_, getState) => {
  const state = getState();
  const {
    cardId,
    reason,
    reasonV2,
    replacementCardType,
    currentNamePreference,
    newNamePreference,
    hasSentNamePreference,
    replacementFee,
    replacementFeeWaived,
  } = state.cards.cardReplacement.data;
  const why = isOn(state, 'manual_card_renewal') ? reasonV2 && { reasonV2 } : reason && { reason };
  const lacksType = isOn(state, 'kiv_plus_card_replacement') && !replacementCardType;
  if (!cardId || !why || lacksType) throw missing('Missing data for card replacement');
  return {
    input: {
      cardId,
      ...why,
      cardType: replacementCardType,
      reviewedFee: replacementFeeWaived || isRenewalSelector(state) ? 0 : replacementFee,
    },
    cardNamePreference:
      newNamePreference === currentNamePreference && !hasSentNamePreference ? undefined : newNamePreference,
  };
};
