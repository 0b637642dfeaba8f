import './texts';
import '../plans/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { LifePlanId } from '../common/insuranceConstants';
import { PlanSelectState } from '../common/insuranceEnums';
import type { InsurancePlanCardProps } from '../plans/card/InsurancePlanCard';
import { getPlanState } from '../plans/getPlanState';
import { LIFE_TIER_NAMES, useLifeApplication } from './lifeApplication';

const OVERVIEW = [
  ['sum', 'paProductHighlights1'],
  ['premium', 'lifeFixedPremium'],
  ['medical', 'lifeNoMedical'],
  ['age', 'paProductHighlights4'],
] as const;

export function useLifeInsuranceProductDetailScreenPresenter() {
  const t = useTranslation();
  const {
    planId: selectedPlanId,
    setPlanId,
    offerOf,
    currentPlan,
    quotes,
    isSmoker,
    setIsSmoker,
  } = useLifeApplication();

  function getCard(planId: LifePlanId): InsurancePlanCardProps {
    const tier = LIFE_TIER_NAMES[planId];
    const offer = offerOf(planId);
    const status = getPlanState(planId, currentPlan);
    return {
      title: t(`insurance.plans.tier.${tier}`),
      description: t(`insurance.life.plan.${tier}.description`),
      entries: [
        {
          icon: 'security',
          label: t('insurance.life.benefit.death'),
          amount: amountWithCurrency(offer?.sumInsured, CurrencyCode.HKD, 0),
        },
      ],
      textEntries: [
        { icon: 'timer', label: t('insurance.life.benefit.terminal') },
        { icon: 'lockOn', label: t('insurance.life.benefit.fixed') },
      ],
      price: amountWithCurrency(offer?.quote, CurrencyCode.HKD) || undefined,
      paymentFrequency: 'monthly',
      status,
      isSelected: planId === selectedPlanId,
      onSelect: () => setPlanId(planId),
      isRecommended: status === PlanSelectState.AVAILABLE && planId === LifePlanId.L2,
      isLoading: quotes.isLoading,
    };
  }

  return {
    quotes,
    isSmoker,
    toggleSmoker: () => setIsSmoker(!isSmoker),
    plans: Object.values(LifePlanId).map((planId) => ({ planId, card: getCard(planId) })),
    overviewItems: OVERVIEW.map(([name, image]) => ({
      image,
      line1Text: t(`insurance.life.overview.${name}.line1`),
      line2Text: t(`insurance.life.overview.${name}.line2`),
    })),
  };
}
