/*
 * Builds the card content of a plan by deriving text keys from its tier name and handing them to
 * `createPlanContent`. The plan select list uses the same content for its benefit lines.
 */
import './texts';
import '../../plans/texts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { Plan, TIER_NAMES } from '#/domain/insurance/insuranceConstants';
import { createPlanContent, type PlanContent } from '../../plans/card/createPlanContent';
import { WELCOME_OFFER } from '../welcomeOffer';

/**
 * `name` only serves to build keys and is dropped from the entry. Order matters, because the plan
 * select list takes the first three entries.
 */
const BENEFITS = [
  { name: 'death', icon: 'security', amountDescription: undefined },
  { name: 'medical', icon: 'file', amountDescription: 'insurance.personalAccident.benefit.perAccident' },
  { name: 'hospital', icon: 'date', amountDescription: 'insurance.personalAccident.benefit.perDay' },
  { name: 'fracture', icon: 'risk', amountDescription: 'insurance.personalAccident.benefit.perAccident' },
  { name: 'bonesetter', icon: 'workout', amountDescription: 'insurance.personalAccident.benefit.perYear' },
] as const;

const SPORTS = { icon: 'star', label: 'insurance.personalAccident.extra.sports' } as const;
const TRANSPORT = { icon: 'transportAuto', label: 'insurance.personalAccident.extra.transport' } as const;

/**
 * With the tier name `value`, the medical entry gets the amount key
 * `insurance.personalAccident.benefit.medical.value`, which reads 8,000 HKD. B1 leaves out the
 * transport extra.
 */
export function getPlanContent(t: TranslationFunction, planId: Plan, hasPromotion: boolean): PlanContent {
  const tier = TIER_NAMES[planId];
  return createPlanContent({
    t,
    title: t(`insurance.plans.tier.${tier}`),
    description: t(`insurance.personalAccident.plan.${tier}.description`),
    entryKeys: BENEFITS.map(({ name, ...entry }) => ({
      ...entry,
      label: `insurance.personalAccident.benefit.${name}`,
      amount: `insurance.personalAccident.benefit.${name}.${tier}`,
    })),
    textEntryKeys: planId === Plan.B1 ? [SPORTS] : [SPORTS, TRANSPORT],
    hasPromotion,
    promotionLabel: t(`insurance.personalAccident.promotion.${tier}`, WELCOME_OFFER),
  });
}
