import { useState } from 'react';
import { Directions } from '#/components/flowController/Directions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';

export const Steps = { SELECTION: 'selection', REQUIREMENTS: 'requirements', SLIDES: 'slides' } as const;

const ORDER = [Steps.SELECTION, Steps.REQUIREMENTS, Steps.SLIDES];

export function useCreditDocumentUploadUI() {
  const [{ currentStep, direction }, setPlace] = useState<{ currentStep: number; direction: Directions }>({
    currentStep: 0,
    direction: Directions.LEFT,
  });

  const move = (by: 1 | -1) =>
    setPlace((place) => ({
      currentStep: Math.min(Math.max(place.currentStep + by, 0), ORDER.length - 1),
      direction: by > 0 ? Directions.LEFT : Directions.RIGHT,
    }));

  return {
    handleNext: () => move(1),
    handleBack: () => (currentStep === 0 ? NavigationService.goBack() : move(-1)),
    currentStep,
    direction,
    processStep: ORDER[currentStep] ?? Steps.SELECTION,
    documentSubTypeSelectionModal: useIsVisible(),
    confirmSubmitModal: useIsVisible(),
    slidesModal: useIsVisible(),
  };
}
