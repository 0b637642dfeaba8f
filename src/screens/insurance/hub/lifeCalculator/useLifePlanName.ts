/*
 * Turns a plan id into its translated name, through a plain function for callers that have a
 * translator and a hook for components.
 */
import './texts';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { LifePlanId } from '#/domain/insurance/insuranceConstants';

/**
 * An id outside `LifePlanId` is returned as it is. The lookup also narrows the string to a known
 * id, from which the text key is built.
 */
export function getLifePlanName(planId: string, t: TranslationFunction): string {
  const known = Object.values(LifePlanId).find((id) => id === planId);
  return known ? t(`insurance.life.calculator.plan.${known}`) : planId;
}

export function useLifePlanName() {
  const t = useTranslation();
  return (planId: string) => getLifePlanName(planId, t);
}
