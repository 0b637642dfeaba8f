import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import type { ProductRef } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import {
  getCardReplacementFlow,
  getCardReplacementStepsPosition,
  getDirectionV1,
  getDirectionV2,
} from './cardReplacementFlow';
import { handleAutomaticFeeWaiver, handleCardSelection, moveToNextStep, moveToPrevStep } from './replacementActions';

export const useReplacementData = () => useTypedSelector((state) => state.cards.cardReplacement.data);

export function useViewTransition() {
  const dispatch = useTypedDispatch();
  const currentStep = useTypedSelector((state) => state.cards.cardReplacement.currentStep);
  const isV2 = useIsCustomerFeatureFlagEnabled('kiv_plus_card_replacement');
  const positions = getCardReplacementStepsPosition(isV2);

  return {
    currentStep,
    canGoBack: getCardReplacementFlow(isV2)[currentStep]?.BACK !== undefined,
    getDirection: isV2 ? getDirectionV2 : getDirectionV1,
    progress: (positions[currentStep] ?? 0) / positions.SUCCESS,
    moveToNextStep: () => dispatch(moveToNextStep()),
    moveToPrevStep: () => dispatch(moveToPrevStep()),
    checkAutomaticFeeWaiver: () => dispatch(handleAutomaticFeeWaiver()),
    confirmCardSelection: (cardType: ProductRef) => dispatch(handleCardSelection(cardType)),
  };
}
