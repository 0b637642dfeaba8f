import { useState } from 'react';
import { Directions } from '#/components/flowController/Directions';

/** Walks through the steps of a flow in their order. The list may change on the way. */
export function useHorizontalTransition<Step>(steps: readonly [Step, ...Step[]]) {
  const [place, setPlace] = useState({ step: steps[0], index: 0 });

  // A step that was taken out of the list gives way to the one that now stands in its place.
  const listedIndex = steps.indexOf(place.step);
  const currentStepIndex = listedIndex >= 0 ? listedIndex : Math.min(place.index, steps.length - 1);

  const goToStep = (step: Step | undefined) => {
    if (step !== undefined && steps.includes(step)) setPlace({ step, index: steps.indexOf(step) });
  };

  return {
    currentStep: steps[currentStepIndex] ?? steps[0],
    currentStepIndex,
    currentProgress: (currentStepIndex + 1) / steps.length,
    getTransitionDirection: (from: Step, to: Step): Directions =>
      steps.indexOf(from) < steps.indexOf(to) ? Directions.LEFT : Directions.RIGHT,
    onNext: () => goToStep(steps[currentStepIndex + 1]),
    onBack: () => goToStep(steps[currentStepIndex - 1]),
    goToStep,
  };
}
