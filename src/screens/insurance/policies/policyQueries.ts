/*
 * Wraps the generated insurance queries, each with its own fetch policy. Policy details come from
 * the network alone, while the payment schedule and the policy list show cached data first and
 * then the fresh answer.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useBancassurancePolicyListQuery } from '#/domain/insurance/insurance.generated';
import { useInsurancePaymentScheduleQuery, useInsurancePolicyDetailsQuery } from './policies.generated';

/**
 * An empty policyId sends no request. notifyOnNetworkStatusChange makes a refetch visible as
 * loading.
 */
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

/**
 * A missing customer or list reads as no policies.
 */
export const usePolicies = () =>
  useQueryState(
    useBancassurancePolicyListQuery({ fetchPolicy: 'cache-and-network' }),
    (data) => data.customer?.bancassurancePolicies?.policies ?? [],
  );
