/*
 * Builds the props of one plan card from the plan, its price and the duration type. The tier name
 * picks the texts, the plan picks the gradient, and the benefit table supplies the bullet points.
 */
import { inHkd } from '#/components/numbers/inHkd';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { Gradients } from '#/designKit/colors/Gradients';
import { type Plan, TIER_NAMES } from '#/domain/insurance/insuranceConstants';
import { PlanSelectState } from '#/domain/insurance/insuranceEnums';
import type { PlanSelectItemProps } from '../../plans/select/PlanSelectItemProps';
import { getTravelBenefits } from './travelBenefits';
import './texts';

/**
 * Does two jobs: its length sets how many benefits a card shows, and each number is the line count
 * for the benefit at that place. Medical and cancellation get 3 lines, baggage and delay 2. Adding
 * a number adds a bullet point.
 */
const BULLET_LINES = [3, 3, 2, 2];

const { T3PurpleBlue, T6PurplePink, T5PinkOrange } = Gradients.Text;

export const TravelPlanToDiscountGradient = (plan: Plan) =>
  ({ B1: T3PurpleBlue, B2: T6PurplePink, B3: T5PinkOrange })[plan];

/**
 * `as const` keeps the key a literal type, so `t` can check it against the defined texts. For the
 * tier name `max` and annual cover it is `insurance.travel.annual.planSelectItem.max.discount`.
 */
export const TravelPlanToDiscountTextKey = (plan: Plan, isAnnual: boolean) =>
  isAnnual
    ? (`insurance.travel.annual.planSelectItem.${TIER_NAMES[plan]}.discount` as const)
    : (`insurance.travel.planSelectItem.${TIER_NAMES[plan]}.discount` as const);

/** `amount` is absent until the trip can be priced. */
export function setPlanSelectItemPropsTravel(
  { plan, amount }: { plan: Plan; amount: number | undefined },
  isAnnual: boolean,
  t: TranslationFunction,
): PlanSelectItemProps {
  const tier = TIER_NAMES[plan];
  // Just an undefined amount shows the dash; an amount of 0 would be shown as a price.
  return {
    value: plan,
    status: PlanSelectState.AVAILABLE,
    title: t(`insurance.travel.planName.${tier}`),
    description: t(`insurance.travel.planSelectItem.${tier}.description`),
    price: amount === undefined ? '–' : inHkd(amount),
    pricingDescription: t(
      isAnnual ? 'insurance.travel.annual.planSelectItem.pricing' : 'insurance.travel.planSelectItem.pricing',
    ),
    discount: { text: t(TravelPlanToDiscountTextKey(plan, isAnnual)), gradient: TravelPlanToDiscountGradient(plan) },
    iconBulletPoints: getTravelBenefits(plan, t)
      .slice(0, BULLET_LINES.length)
      .map(({ iconName, label, limit }, place) => ({
        iconName,
        titleLabel: label,
        titleEmphasis: limit,
        numberOfLines: BULLET_LINES[place],
      })),
  };
}
