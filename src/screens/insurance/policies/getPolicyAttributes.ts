import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import {
  InsuranceTaggingAttributesList,
  InsuranceTaggingsAttributeMap,
  MoenagePlanValueMap,
  MoengageProductIdToProdudctNameMap,
} from '../common/insuranceTaggings';
import { isAnnualTravelPlan } from '../common/travelPlanCodes';

const { Product, Plan: PlanName, TravelType } = EventTaggingAttributeName;

export function getTravelTypeAttributes(product: string, planId: string | undefined) {
  if (product !== InsuranceProduct.TRAVEL) return null;
  const { Annual, Single } = InsuranceTaggingsAttributeMap[TravelType];
  return { [InsuranceTaggingAttributesList.TravelType.key]: isAnnualTravelPlan(planId) ? Annual : Single };
}

/** What every event about a policy says of it. */
export const getPolicyAttributes = (product: string, planId: string | undefined) => ({
  [Product]: MoengageProductIdToProdudctNameMap[product],
  [PlanName]: MoenagePlanValueMap[planId ?? ''],
  ...getTravelTypeAttributes(product, planId),
});
