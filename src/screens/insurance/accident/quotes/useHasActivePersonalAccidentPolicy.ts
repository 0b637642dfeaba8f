import { needsNoCatch } from '#/core/graphql/useQueryState';
import {
  type InsurancePolicyFieldsFragment,
  useBancassurancePolicyListQuery,
} from '#/domain/insurance/insurance.generated';
import { isHeldPolicy, PRODUCT_ID } from '#/domain/insurance/insuranceConstants';

type Policy = Pick<InsurancePolicyFieldsFragment, 'productId' | 'policyStatus'>;

export const filterActivePoliciesAndInReviewPoliciesPa = (policy: Policy) =>
  policy.productId === PRODUCT_ID && isHeldPolicy(policy);

export function useHasActivePersonalAccidentPolicy() {
  const { data, loading, refetch } = useBancassurancePolicyListQuery({ fetchPolicy: 'cache-and-network' });
  const policy = data?.customer.bancassurancePolicies.policies.find(filterActivePoliciesAndInReviewPoliciesPa);
  return {
    activePersonalAccidentPolicy: policy,
    hasActivePersonalAccidentPolicy: policy !== undefined,
    isLoading: loading,
    /** Nobody can say which plans are open to the customer: the policies are still to come, or could not be read. */
    isUnknown: data === undefined,
    /** Absent unless that has failed. */
    retry: data || loading ? undefined : () => needsNoCatch(refetch()),
  };
}
