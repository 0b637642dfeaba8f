/*
 * Gathers the props of one home plan's card. Texts and benefit rows follow from the plan id, the
 * price comes from the caller, and the selection is read from the homeInsurance state. Pressing
 * the card passes its plan to setPlan; the hook keeps no selection of its own.
 */
import { NO_BREAK_SPACE } from '#/components/numbers/money';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { HomePlanId } from '#/domain/insurance/insuranceConstants';
import { PlanSelectState } from '#/domain/insurance/insuranceEnums';
import type { InsurancePlanCardProps } from '../../plans/card/InsurancePlanCard';
import { useHomeInsuranceQuoteActions } from '../journey/useHomeInsuranceQuoteActions';
import { getHomeBenefits } from './homeBenefits';
import './planTexts';

/**
 * Gives the plan's part of a text key: H2 becomes 'value', as in
 * insurance.home.planSelectItem.value.title. Because of satisfies, a plan id without an entry does
 * not compile, and as const keeps the literal types.
 */
export const HOME_PLAN_ID_TO_TYPE = { H1: 'basic', H2: 'value', H3: 'max' } as const satisfies Record<
  HomePlanId,
  string
>;

type Options = { planId: HomePlanId; isLoading?: boolean; price?: string };

export function useHomeInsurancePlanCard({ planId, isLoading = false, price }: Options): InsurancePlanCardProps {
  const t = useTranslation();
  const { setPlan } = useHomeInsuranceQuoteActions();
  // The selector yields a boolean, so the store makes this card render again only when its own
  // selection flips.
  const isSelected = useTypedSelector(({ homeInsurance }) => homeInsurance.plan === planId);
  const type = HOME_PLAN_ID_TO_TYPE[planId];

  return {
    title: t(`insurance.home.planSelectItem.${type}.title`),
    description: t(`insurance.home.planSelectItem.${type}.description`),
    entries: getHomeBenefits(planId, t).map(({ icon, label, limit }) => ({
      icon,
      label,
      // On a narrow card the currency goes to a second line, in one piece.
      amount: limit.replace(NO_BREAK_SPACE, ' '),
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
