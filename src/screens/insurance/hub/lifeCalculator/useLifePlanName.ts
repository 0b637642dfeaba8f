import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { LifePlanId } from '../../common/insuranceConstants';

export function useLifePlanName() {
  const t = useTranslation();
  return (planId: string) => {
    const known = Object.values(LifePlanId).find((id) => id === planId);
    return known ? t(`insurance.life.calculator.plan.${known}`) : planId;
  };
}
