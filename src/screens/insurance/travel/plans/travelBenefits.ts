/*
 * Holds the limits of each benefit by plan and turns them into translated rows with a formatted
 * amount. The plan cards and the benefits drawer both read from here, so a limit is changed in one
 * place.
 */
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import type { Plan } from '#/domain/insurance/insuranceConstants';
import './texts';

/** Limits in Hong Kong dollars. A plan's card has room for the first four. */
const BENEFITS = [
  { name: 'medical', iconName: 'insurance', B1: 500_000, B2: 1_000_000, B3: 1_500_000 },
  { name: 'cancellation', iconName: 'date', B1: 10_000, B2: 30_000, B3: 50_000 },
  { name: 'baggage', iconName: 'shopping', B1: 5000, B2: 15_000, B3: 25_000 },
  { name: 'delay', iconName: 'timer', B1: 1000, B2: 2500, B3: 5000 },
  { name: 'accident', iconName: 'user', B1: 500_000, B2: 1_000_000, B3: 1_500_000 },
  { name: 'evacuation', iconName: 'travel', B1: 1_000_000, B2: 2_000_000, B3: 5_000_000 },
  { name: 'liability', iconName: 'people', B1: 1_000_000, B2: 2_000_000, B3: 3_000_000 },
  { name: 'documents', iconName: 'idCard', B1: 2000, B2: 5000, B3: 10_000 },
] as const;

/**
 * Keeps the order of the table, on which the cards rely: moving a row can change which benefits
 * they show and how many lines each gets. Plan B2 gives 30,000 for cancellation.
 */
export const getTravelBenefits = (plan: Plan, t: TranslationFunction) =>
  BENEFITS.map((benefit) => ({
    iconName: benefit.iconName,
    label: t(`insurance.travel.benefits.${benefit.name}`),
    limit: amountWithCurrency(benefit[plan], CurrencyCode.HKD, 0),
  }));
