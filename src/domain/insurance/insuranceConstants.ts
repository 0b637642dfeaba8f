import type { Day } from '#/components/dates/hongKongTime';
import { InsuranceProductType, PolicyStatus } from './insuranceEnums';

export const InsuranceProduct = {
  PERSONAL_ACCIDENT: 'PERSONAL_ACCIDENT',
  TRAVEL: 'TRAVEL',
  HOME: 'HOME',
  LIFE: 'LIFE',
} as const;
export type InsuranceProduct = (typeof InsuranceProduct)[keyof typeof InsuranceProduct];

/** Basic, value and max: the accident plans, and the tiers of travel cover. */
export const Plan = { B1: 'B1', B2: 'B2', B3: 'B3' } as const;
export type Plan = (typeof Plan)[keyof typeof Plan];

export const HomePlanId = { H1: 'H1', H2: 'H2', H3: 'H3' } as const;
export type HomePlanId = (typeof HomePlanId)[keyof typeof HomePlanId];

export const LifePlanId = { L1: 'L1', L2: 'L2', L3: 'L3' } as const;
export type LifePlanId = (typeof LifePlanId)[keyof typeof LifePlanId];

export const TravelPlanCode = { T1: 'T1', T2: 'T2', T3: 'T3', T4: 'T4', T5: 'T5', T6: 'T6' } as const;
export type TravelPlanCode = (typeof TravelPlanCode)[keyof typeof TravelPlanCode];

export const TravelDurationType = { SINGLE: 'SINGLE', ANNUAL: 'ANNUAL' } as const;
export type TravelDurationType = (typeof TravelDurationType)[keyof typeof TravelDurationType];

export const PRODUCT_ID = InsuranceProduct.PERSONAL_ACCIDENT;
/** The plan that is offered after account opening. */
export const PLAN_ID = Plan.B1;

export const ORDERED_PLAN_TIERS: readonly Plan[] = [Plan.B1, Plan.B2, Plan.B3];

/** How text keys name the tiers. */
export const TIER_NAMES = { B1: 'basic', B2: 'value', B3: 'max' } as const satisfies Record<Plan, string>;

export const toPlan = (planId: string | null | undefined) => ORDERED_PLAN_TIERS.find((plan) => plan === planId);

export const ACTIVE_POLICY_STATUSES: readonly PolicyStatus[] = [
  PolicyStatus.IN_FORCE,
  PolicyStatus.IN_GRACE,
  PolicyStatus.IN_FORCE_CANCELING,
  PolicyStatus.TO_EXPIRE,
  PolicyStatus.TO_LAPSE,
  PolicyStatus.PENDING_RENEWAL,
];

export const IN_REVIEW_STATUSES: readonly PolicyStatus[] = [
  PolicyStatus.PUBLISHED,
  PolicyStatus.PENDING_PAYMENT,
  PolicyStatus.PENDING_APPROVAL,
];

export const FAILED_OR_REJECTED_STATUSES: readonly PolicyStatus[] = [PolicyStatus.REJECTED, PolicyStatus.FAILED];

export const ENDED_STATUSES: readonly PolicyStatus[] = [
  PolicyStatus.CANCELED,
  PolicyStatus.CANCELED_FROM_INCEPTION,
  PolicyStatus.EXPIRED,
  PolicyStatus.LAPSED,
];

export type PolicyWithStatus =
  { policyStatus?: PolicyStatus | null; coverageStartDate?: string | null } | null | undefined;

export const hasStatusIn = (statuses: readonly PolicyStatus[]) => (policy: PolicyWithStatus) =>
  statuses.some((status) => status === policy?.policyStatus);

export const filterActivePolicies = hasStatusIn(ACTIVE_POLICY_STATUSES);

/** Bought, and still to begin. */
export const isUpcomingPolicy = (policy: PolicyWithStatus, today: Day): boolean =>
  filterActivePolicies(policy) && (policy?.coverageStartDate ?? today) > today;

/** When cover begins, as long as none has begun. */
export function findComingStart(policies: readonly PolicyWithStatus[], today: Day): Day | undefined {
  const [first = today] = policies
    .filter(filterActivePolicies)
    .map((policy) => policy?.coverageStartDate ?? today)
    .sort();
  return first > today ? first : undefined;
}

/** In force, or applied for. */
export const isHeldPolicy = hasStatusIn([...ACTIVE_POLICY_STATUSES, ...IN_REVIEW_STATUSES]);

export const SMALL_INSURANCE_ICON_SIZE = 16;
export const SMALL_INSURANCE_CIRCLE_SIZE = 28;

/** The keys of an insurance activity's custom fields. */
export const InsuranceCustomFields = {
  BANCASSURANCE_POLICY_ID: 'BANCASSURANCE_POLICY_ID',
  BANCASSURANCE_BUY_PRODUCT_PLAN_NAME: 'BANCASSURANCE_BUY_PRODUCT_PLAN_NAME',
  BANCASSURANCE_BUY_PRODUCT_PLAN_NAME_CONTENTFUL_ID: 'BANCASSURANCE_BUY_PRODUCT_PLAN_NAME_CONTENTFUL_ID',
} as const;

const INSURANCE_PRODUCT_LIST_ITEM_MAP = {
  PERSONAL_ACCIDENT: { productType: InsuranceProductType.PersonalAccident, iconName: 'error' },
  TRAVEL: { productType: InsuranceProductType.Travel, iconName: 'travel' },
  HOME: { productType: InsuranceProductType.Home, iconName: 'Homecontent' },
  LIFE: { productType: InsuranceProductType.Life, iconName: 'salary' },
} as const satisfies Record<InsuranceProduct, object>;

export const toInsuranceProduct = (productId: string | null | undefined) =>
  Object.values(InsuranceProduct).find((product) => product === productId);

export const getInsuranceProductListItemConfig = (product?: string | null) =>
  INSURANCE_PRODUCT_LIST_ITEM_MAP[toInsuranceProduct(product) ?? InsuranceProduct.PERSONAL_ACCIDENT];
