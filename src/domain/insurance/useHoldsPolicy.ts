import { useBancassurancePolicyListQuery } from './insurance.generated';
import { type InsuranceProduct, isHeldPolicy } from './insuranceConstants';

/** Whether the customer has cover of this kind, or has applied for it. Not while that isn’t known. */
export function useHoldsPolicy(product: InsuranceProduct, isAsked = true): boolean {
  const { data } = useBancassurancePolicyListQuery({ skip: !isAsked });
  const policies = data?.customer.bancassurancePolicies.policies ?? [];
  return policies.some((policy) => policy.productId === product && isHeldPolicy(policy));
}
