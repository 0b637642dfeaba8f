/*
 * Combines a plan's quote, the customer's held policy and the current choice into the props of one
 * plan card. The component fetches the quote for its own plan and feeds it to the hook, while the
 * choice itself stays with the caller.
 */
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Plan } from '#/domain/insurance/insuranceConstants';
import { PlanSelectState } from '#/domain/insurance/insuranceEnums';
import { InsurancePlanCard, type InsurancePlanCardProps } from '../../plans/card/InsurancePlanCard';
import { getPlanState } from '../../plans/getPlanState';
import type { AccidentQuote } from '../quotes/accidentQuote';
import { useHasActivePersonalAccidentPolicy } from '../quotes/useHasActivePersonalAccidentPolicy';
import { usePersonalAccidentInsuranceQuoteQuery } from '../quotes/usePersonalAccidentInsuranceQuoteQuery';
import { getPlanContent } from './getPlanContent';

export type PlanChoice = { selectedPlanId: Plan | undefined; setSelectedPlanId: (planId: Plan) => void };

/**
 * An undefined `hasPromotion` means not known yet, which differs from false.
 */
type Options = PlanChoice & Pick<AccidentQuote, 'quote' | 'hasPromotion'> & { planId: Plan; isLoading: boolean };

export function usePersonalAccidentInsurancePlanCard(options: Options): InsurancePlanCardProps {
  const { planId, quote, hasPromotion, selectedPlanId, setSelectedPlanId, isLoading } = options;
  const t = useTranslation();
  const held = useHasActivePersonalAccidentPolicy();
  const status = getPlanState(planId, held.activePersonalAccidentPolicy?.planId);

  // B2 is recommended only once the policies are known and the plan is available, so the mark
  // doesn't show and then vanish. The promotion counts as awaited only while loading with no
  // earlier answer: loading with true or false already known gives false.
  return {
    ...getPlanContent(t, planId, hasPromotion ?? false),
    price: amountWithCurrency(quote, CurrencyCode.HKD) || undefined,
    paymentFrequency: 'monthly',
    status,
    isSelected: selectedPlanId === planId,
    onSelect: () => setSelectedPlanId(planId),
    isRecommended: !held.isUnknown && status === PlanSelectState.AVAILABLE && planId === Plan.B2,
    isLoading,
    isPromotionAwaited: isLoading && hasPromotion === undefined,
  };
}

export function PersonalAccidentInsurancePlanCard(props: PlanChoice & { planId: Plan }) {
  const { data, isLoading } = usePersonalAccidentInsuranceQuoteQuery(props.planId);
  // While loading or after an error `data` has no quote, so the card gets no confirmed amount.
  return <InsurancePlanCard {...usePersonalAccidentInsurancePlanCard({ ...props, ...data, isLoading })} />;
}
