import { HomePlan } from '#/core/graphql/schema.generated';
import { HomePlanId } from '#/domain/insurance/insuranceConstants';

export const GQL_HOME_PLANS = {
  H1: HomePlan.Bs,
  H2: HomePlan.Pm,
  H3: HomePlan.Ps,
} as const satisfies Record<HomePlanId, HomePlan>;

export const mapGQLHomePlan = (plan: string | null | undefined): HomePlanId | null =>
  Object.values(HomePlanId).find((planId) => GQL_HOME_PLANS[planId] === plan) ?? null;
