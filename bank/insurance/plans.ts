import type { Wording } from '../content/DomainContent.ts';
import type { ContentTexts } from '../frame/domain.ts';
import type { ProductId } from './productDetails.ts';
import { refusal } from './refusal.ts';

const TIERS: readonly Wording[] = [
  { en: 'Basic', zh: '基本計劃' },
  { en: 'Value', zh: '優選計劃' },
  { en: 'Max', zh: '尊尚計劃' },
];

/** Plans stand in the order of their tiers; travel has each tier for a single trip, then for a year. */
export const PRODUCTS: Record<ProductId, { name: Wording; numberPrefix: string; planIds: readonly string[] }> = {
  PERSONAL_ACCIDENT: {
    name: { en: 'Accident Cushion', zh: '意外保' },
    numberPrefix: 'PA',
    planIds: ['B1', 'B2', 'B3'],
  },
  TRAVEL: {
    name: { en: 'Travel Pick & Go', zh: '旅遊保' },
    numberPrefix: 'TR',
    planIds: ['T1', 'T2', 'T3', 'T4', 'T5', 'T6'],
  },
  HOME: { name: { en: 'Home Cover', zh: '家居保' }, numberPrefix: 'HO', planIds: ['BS', 'PM', 'PS'] },
  LIFE: { name: { en: 'Life Cover', zh: '人壽保' }, numberPrefix: 'LI', planIds: ['L1', 'L2', 'L3'] },
};

const isProductId = (id: string): id is ProductId => Object.hasOwn(PRODUCTS, id);

export function parseProductId(id: string): ProductId {
  if (!isProductId(id)) throw refusal('UNKNOWN_PRODUCT');
  return id;
}

export type PlanKey = { productId: ProductId; planId: string };

export function parsePlan(input: { productId: string; planId: string }): PlanKey {
  const productId = parseProductId(input.productId);
  if (!PRODUCTS[productId].planIds.includes(input.planId)) throw refusal('UNKNOWN_PLAN');
  return { productId, planId: input.planId };
}

export function planNameOf({ productId, planId }: PlanKey): Wording {
  const { name, planIds } = PRODUCTS[productId];
  const tier = TIERS[planIds.indexOf(planId) % TIERS.length];
  return tier ? { en: `${name.en} ${tier.en}`, zh: `${name.zh}${tier.zh}` } : name;
}

export const planNameKeyOf = ({ planId }: Pick<PlanKey, 'planId'>) => `insurance.planName.${planId}`;

export const planNameTexts: ContentTexts = Object.fromEntries(
  Object.entries(PRODUCTS)
    .flatMap(([productId, { planIds }]) => planIds.map((planId) => parsePlan({ productId, planId })))
    .map((plan) => [planNameKeyOf(plan), planNameOf(plan)]),
);
