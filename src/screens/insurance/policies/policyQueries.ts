import { apolloClient } from '#/core/graphql/apolloClient';
import { useQueryState } from '#/core/graphql/useQueryState';
import { refetchActivitiesAndBalances } from '#/screens/accounts/data/refetchActivitiesAndBalances';
import { useBancassurancePolicyListQuery } from '../common/insurance.generated';
import {
  InsuranceHomePolicyDetailsDocument,
  InsurancePolicyDetailsDocument,
  InsuranceTravelPolicyDetailsDocument,
  useInsurancePaymentScheduleQuery,
  useInsurancePolicyDetailsQuery,
} from './policies.generated';
export function usePolicyDetailsQuery(policyId: string) {
  return useInsurancePolicyDetailsQuery({
    variables: { input: { policyId } },
    fetchPolicy: 'network-only',
    skip: !policyId,
    notifyOnNetworkStatusChange: true,
  });
}

/** A premium may have been taken since the last visit, so the cache only bridges the wait. */
export const usePaymentSchedule = (policyId: string) =>
  useQueryState(
    useInsurancePaymentScheduleQuery({ variables: { input: { policyId } }, fetchPolicy: 'cache-and-network' }),
    (data) => data.insurancePaymentSchedule,
  );

export const usePolicies = () =>
  useQueryState(
    useBancassurancePolicyListQuery({ fetchPolicy: 'cache-and-network' }),
    (data) => data.customer?.bancassurancePolicies?.policies ?? [],
  );

const POLICY_QUERIES: readonly object[] = [
  InsurancePolicyDetailsDocument,
  InsuranceTravelPolicyDetailsDocument,
  InsuranceHomePolicyDetailsDocument,
];

/** Brings the open screens up to date after a change to a policy, which may have moved money. The list comes with the balances. */
export function refreshPolicies() {
  const open = [...apolloClient.getObservableQueries('active')];
  const shown = open.filter(({ query }) => POLICY_QUERIES.includes(query));
  return Promise.allSettled([...shown.map((query) => query.refetch()), refetchActivitiesAndBalances()]);
}
