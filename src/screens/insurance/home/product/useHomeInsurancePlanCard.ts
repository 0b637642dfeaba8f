import { amountWithCurrency, NO_BREAK_SPACE } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { HomePlanId } from '#/domain/insurance/insuranceConstants';
import { PlanSelectState } from '#/domain/insurance/insuranceEnums';
import type { InsurancePlanCardProps } from '../../plans/card/InsurancePlanCard';
import { useHomeInsuranceQuoteActions } from '../journey/useHomeInsuranceQuoteActions';
import './planTexts';

export const HOME_PLAN_ID_TO_TYPE = { H1: 'basic', H2: 'value', H3: 'max' } as const satisfies Record<
  HomePlanId,
  string
>;

/** Limits in Hong Kong dollars. */
const BENEFITS = [
  { name: 'contents', icon: 'Homecontent', H1: 300_000, H2: 750_000, H3: 1_200_000 },
  { name: 'valuables', icon: 'star', H1: 50_000, H2: 150_000, H3: 300_000 },
  { name: 'liability', icon: 'people', H1: 5_000_000, H2: 8_000_000, H3: 10_000_000 },
  { name: 'accommodation', icon: 'home', H1: 20_000, H2: 45_000, H3: 80_000 },
] as const;

type Options = { planId: HomePlanId; isLoading?: boolean; price?: string };

export function useHomeInsurancePlanCard({ planId, isLoading = false, price }: Options): InsurancePlanCardProps {
  const t = useTranslation();
  const { setPlan } = useHomeInsuranceQuoteActions();
  const isSelected = useTypedSelector(({ homeInsurance }) => homeInsurance.plan === planId);
  const type = HOME_PLAN_ID_TO_TYPE[planId];

  return {
    title: t(`insurance.home.planSelectItem.${type}.title`),
    description: t(`insurance.home.planSelectItem.${type}.description`),
    entries: BENEFITS.map((benefit) => ({
      icon: benefit.icon,
      label: t(`insurance.home.benefits.${benefit.name}`),
      // On a narrow card the currency goes to a second line, in one piece.
      amount: amountWithCurrency(benefit[planId], CurrencyCode.HKD, 0).replace(NO_BREAK_SPACE, ' '),
    })),
    textEntries: [{ icon: 'headset', label: t('insurance.home.benefits.assistance') }],
    price,
    paymentFrequency: 'yearly',
    // Whoever has cover can take out more: for another home, or for the time after it.
    status: PlanSelectState.AVAILABLE,
    isSelected,
    onSelect: () => setPlan({ plan: planId }),
    isRecommended: planId === HomePlanId.H2,
    isLoading,
  };
}
