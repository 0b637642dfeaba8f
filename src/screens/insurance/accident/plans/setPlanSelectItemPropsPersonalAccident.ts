/*
 * Turns a plan and its price into one item of the plan select list. Title, description and the
 * first three bullets come from the shared plan content, and the fourth bullet is either the
 * welcome offer or a fixed feature of the tier.
 */
import './texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { SupportedLanguages } from '#/core/texts/languages';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { Plan, TIER_NAMES } from '#/domain/insurance/insuranceConstants';
import { PlanSelectState } from '#/domain/insurance/insuranceEnums';
import { getPlanState } from '../../plans/getPlanState';
import type { PlanBulletPoint, PlanSelectItemProps } from '../../plans/select/PlanSelectItemProps';
import { WELCOME_OFFER } from '../welcomeOffer';
import { getPlanContent } from './getPlanContent';

export type PlanAmount = { tier: Plan; price: number | undefined; hasPromotion?: boolean };

/**
 * Line counts by bullet position, with a separate one for the offer. The lookup by locale has no
 * fallback, so a new language needs an entry here.
 */
const LINES = {
  [SupportedLanguages.En]: { bullets: [5, 3, 3, 3], promotion: 2 },
  [SupportedLanguages.ZhHant]: { bullets: [3, 2, 2, 2], promotion: 2 },
};

function getFourthBullet(
  { tier, hasPromotion }: PlanAmount,
  t: TranslationFunction,
  locale: SupportedLanguages,
): PlanBulletPoint {
  const name = TIER_NAMES[tier];
  // An undefined `hasPromotion` counts as no offer and gives the tier's own bullet.
  if (hasPromotion) {
    return {
      iconName: 'gift',
      titleLabel: t('insurance.planSelectItem.promotion.label'),
      titleEmphasis: t(`insurance.personalAccident.promotionBanner.${name}.title`, WELCOME_OFFER),
      hasPromotion,
      numberOfLines: LINES[locale].promotion,
    };
  }
  return {
    iconName: 'dynamic',
    titleLabel: t(`insurance.planSelectItem.${name}.bullet.4.label`),
    titleEmphasis: t(`insurance.planSelectItem.${name}.bullet.4.emphasis`),
    numberOfLines: LINES[locale].bullets[3],
  };
}

export function setPlanSelectItemPropsPersonalAccident(
  planAmount: PlanAmount,
  t: TranslationFunction,
  locale: SupportedLanguages,
  currentPlan?: string,
): PlanSelectItemProps {
  const { tier, price } = planAmount;
  // False is passed because the offer is shown through the fourth bullet, not through this
  // content.
  const { title, description, entries } = getPlanContent(t, tier, false);
  const status = getPlanState(tier, currentPlan);
  // An amount with a description is joined to it, as in "8,000 HKD per accident"; the death
  // benefit has none and shows its amount alone.
  const benefits = entries.slice(0, 3).map(({ icon, label, amount, amountDescription }, index) => ({
    iconName: icon,
    titleLabel: label,
    titleEmphasis: amountDescription ? `${amount} ${amountDescription}` : amount,
    numberOfLines: LINES[locale].bullets[index],
  }));

  // Only an undefined price brings up the text about a price that couldn't be loaded; a price of 0
  // keeps the normal one.
  return {
    title,
    description,
    price: amountWithCurrency(price, CurrencyCode.HKD),
    pricingDescription: t(
      price === undefined ? 'insurance.planSelectItem.noPrice' : 'insurance.planSelectItem.pricing',
    ),
    status,
    value: tier,
    isRecommended: status === PlanSelectState.AVAILABLE && tier === Plan.B2,
    iconBulletPoints: [...benefits, getFourthBullet(planAmount, t, locale)],
    hasFooter: status !== PlanSelectState.AVAILABLE,
  };
}
