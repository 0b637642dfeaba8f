/*
 * Builds the benefit rows of one home plan from a table that holds a separate limit for each plan,
 * under the keys H1, H2 and H3.
 */
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import type { HomePlanId } from '#/domain/insurance/insuranceConstants';
import './planTexts';

/** Limits in Hong Kong dollars. */
const BENEFITS = [
  { name: 'contents', icon: 'Homecontent', H1: 300_000, H2: 750_000, H3: 1_200_000 },
  { name: 'valuables', icon: 'star', H1: 50_000, H2: 150_000, H3: 300_000 },
  { name: 'liability', icon: 'people', H1: 5_000_000, H2: 8_000_000, H3: 10_000_000 },
  { name: 'accommodation', icon: 'home', H1: 20_000, H2: 45_000, H3: 80_000 },
] as const;

/**
 * The plan id doubles as the column key, so a new plan needs a limit in each row. For H2 the
 * contents row reads 750_000, formatted in HKD without decimals.
 */
export const getHomeBenefits = (planId: HomePlanId, t: TranslationFunction) =>
  BENEFITS.map((benefit) => ({
    icon: benefit.icon,
    label: t(`insurance.home.benefits.${benefit.name}`),
    limit: amountWithCurrency(benefit[planId], CurrencyCode.HKD, 0),
  }));
