/*
 * Gives a plan's state in the user's language; a status that is neither unavailable nor current
 * reads as available.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { PlanSelectState } from '#/domain/insurance/insuranceEnums';

export function usePlanSelectContentMapping(status: PlanSelectState): string {
  const t = useTranslation();
  if (status === PlanSelectState.UNAVAILABLE) return t('insurance.common.planSelectState.unavailable');
  return t(`insurance.common.planSelectState.${status === PlanSelectState.CURRENT ? 'current' : 'available'}`);
}
