import './texts';
import type { StepItem } from '#/components/steps/Steps';
import { useTranslation } from '#/core/texts/useTranslation';
import { Gradients } from '#/designKit/colors/Gradients';
import { isKivIcon } from '#/designKit/icon/KivIconName';

export function useSteps(targetSpend: string): StepItem[] {
  const t = useTranslation();
  return (['one', 'two'] as const).map((step) => {
    const name = t(`lending.fps.threshold.unlock.details.steps.${step}.iconName`);
    return {
      title: t(`lending.fps.threshold.unlock.details.steps.${step}.title`, { targetSpend }),
      content: t(`lending.fps.threshold.unlock.details.steps.${step}.description`),
      icon: { name: isKivIcon(name) ? name : 'tick', gradient: Gradients.Main.S1BlueBlue },
    };
  });
}
