import { TUTORIAL_STEPS } from '#/components/tutorialTooltip/useTooltipV2';
import { Journey, Squad } from '#/core/log/logTags';
import { useOptionalText } from '#/core/texts/optionalText';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import './texts';

const keyOf = (step: number, part: 'title' | 'description') => `common.tutorial.tooltip.page.${step}.${part}`;

/** Without its texts the tutorial is left out, and no other tooltip waits for it. */
export function useHasTutorialTexts(): boolean {
  const optionalText = useOptionalText();
  const steps = Array.from({ length: TUTORIAL_STEPS }, (_, index) => index + 1);
  return steps.every((step) => optionalText(keyOf(step, 'title')) !== '');
}

/** What the tutorial's bubble says in a step, counted from 1. */
export function useDashboardTooltip(step: number, onNext: () => void, onClose: () => void, maxSteps: number) {
  const t = useTranslation();
  const dt = useDynamicTranslation();
  const read = (part: 'title' | 'description', logNamespace: string) =>
    step > 0
      ? dt(keyOf(step, part), { fallback: '', logNamespace, squad: Squad.FEAS, journey: Journey.DASHBOARD })
      : '';

  const hasButtons = maxSteps !== 1;
  const primaryButton: ButtonRecord | undefined = hasButtons
    ? {
        type: 'primary',
        label:
          step === maxSteps
            ? t('lending.creditAccount.actionButtons.tooltip.secondStep.primaryButton')
            : t('common.cta.next'),
        onPress: onNext,
      }
    : undefined;
  const tertiaryButton: ButtonRecord | undefined = hasButtons
    ? {
        type: 'tertiary',
        label: t('lending.creditAccount.actionButtons.tooltip.secondStep.tertiaryButton'),
        onPress: onClose,
        testID: 'button_skip_tour',
      }
    : undefined;

  return {
    title: read('title', 'getTooltipTitle'),
    description: read('description', 'getTooltipDescription'),
    primaryButton,
    tertiaryButton,
  };
}
