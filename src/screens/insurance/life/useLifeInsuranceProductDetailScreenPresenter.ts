/*
 * Turns the shared life application into what the product page needs, with handlers for plan and
 * smoking answer and the translated highlights.
 */
import './texts';
import '../plans/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { LifePlanId } from '#/domain/insurance/insuranceConstants';
import { useLifeApplication } from './lifeApplication';

const OVERVIEW = [
  ['sum', 'paProductHighlights1'],
  ['premium', 'lifeFixedPremium'],
  ['medical', 'lifeNoMedical'],
  ['age', 'paProductHighlights4'],
] as const;

export function useLifeInsuranceProductDetailScreenPresenter() {
  const t = useTranslation();
  const { planId: selectedPlanId, setPlanId, quotes, isSmoker, setIsSmoker } = useLifeApplication();

  return {
    quotes,
    isSmoker,
    toggleSmoker: () => setIsSmoker(!isSmoker),
    selectedPlanId,
    // The id arrives as a plain string. Matching it against the enum's values restores the type,
    // and an unknown id keeps the current plan.
    selectPlan: (id: string) => setPlanId(Object.values(LifePlanId).find((planId) => planId === id) ?? selectedPlanId),
    overviewItems: OVERVIEW.map(([name, image]) => ({
      image,
      line1Text: t(`insurance.life.overview.${name}.line1`),
      line2Text: t(`insurance.life.overview.${name}.line2`),
    })),
  };
}
