import { type RefObject, useRef, useState } from 'react';
import type { Anchor } from '#/components/spotlight/SpotlightLayer';
import type { TooltipKey } from '#/core/state/TooltipKey';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { type TooltipOptions, useTooltip } from './useTooltip';

/** The view that each step of a tour points at, the first step's first. */
export type TourAnchors = RefObject<(Anchor | null | undefined)[]>;

export const TUTORIAL_STEPS = 3;
const STEP_COUNTS: Partial<Record<TooltipKey, number>> = { APP_V2_TUTORIAL: TUTORIAL_STEPS };

const VEIL_GRADIENT: GradientColors = [ColorsHex.GRADIENT_DARK_BLUE, ColorsHex.BLACK];

export type Tour = ReturnType<typeof useTooltipV2>;

/** A tour of several steps. It starts once the screen that it explains calls `setIsTooltipReady(true)`. */
export function useTooltipV2({ tooltipType, shouldRegisterTooltip }: Omit<TooltipOptions, 'dependentTooltips'>) {
  const { alreadyShownTooltips, showTooltip, setTooltipWasShown } = useTooltip({ tooltipType, shouldRegisterTooltip });
  const toolTipRef: TourAnchors = useRef([]);
  const [anchoredSteps, setAnchoredSteps] = useState<readonly number[]>([]);
  const [tooltipStep, setTooltipStep] = useState(1);
  const [isReady, setIsTooltipReady] = useState(false);
  const [isScreenLoading, setIsScreenLoading] = useState(false);
  const maxTooltipStep = STEP_COUNTS[tooltipType] ?? 1;

  function setToolTipRefWithStep(view: Anchor | null, tooltipKey: TooltipKey, step: number) {
    if (tooltipKey !== tooltipType) return;
    toolTipRef.current[step - 1] = view;
    if (view) setAnchoredSteps((steps) => (steps.includes(step) ? steps : [...steps, step]));
  }

  function onNextTooltip() {
    if (tooltipStep < maxTooltipStep) setTooltipStep(tooltipStep + 1);
    else setTooltipWasShown();
  }

  // A closed tour counts as shown, or the tooltips and prompts behind it would wait for ever.
  function setHasClosed(hasClosed: boolean) {
    if (hasClosed) setTooltipWasShown();
  }

  return {
    // Before the list has loaded, a customer who knows the tour would see it flash.
    showTooltip: showTooltip && alreadyShownTooltips !== null && isReady && !isScreenLoading,
    tooltipType,
    tooltipStep,
    maxTooltipStep,
    isTooltipCentered: !anchoredSteps.includes(tooltipStep),
    gradient: VEIL_GRADIENT,
    toolTipRef,
    setToolTipRefWithStep,
    onNextTooltip,
    closeTooltip: setTooltipWasShown,
    setTooltipWasShown,
    setHasClosed,
    setIsTooltipReady,
    isScreenLoading,
    setIsScreenLoading,
  };
}
