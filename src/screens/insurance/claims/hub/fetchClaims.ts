import { isDefined } from '#/components/strings/isDefined';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CliamsStatusesByPolicyIdDocument } from '../claims.generated';

async function fetchClaimsOf(policyId: string) {
  const { data } = await apolloClient.query({
    query: CliamsStatusesByPolicyIdDocument,
    variables: { input: { policyId } },
    fetchPolicy: 'network-only',
  });
  return data?.claimStatusListByPolicyId?.claimStatuses?.filter(isDefined) ?? [];
}

type Claims = Awaited<ReturnType<typeof fetchClaimsOf>>;

/**
 * In the order of the policies. Of one that fails, the claims that were `known` stay; without any, it leaves only its
 * own out. `failure` is why one could not be read, whatever is known of it.
 */
export async function fetchClaims(policyIds: readonly string[], known = new Map<string, Claims>()) {
  const outcomes = await Promise.allSettled(
    policyIds.map(async (policyId) => known.set(policyId, await fetchClaimsOf(policyId))),
  );
  const failed = outcomes.find((outcome) => outcome.status === 'rejected');
  const unread = policyIds.filter((policyId) => !known.has(policyId)).length;
  return {
    data: policyIds.flatMap((policyId) => known.get(policyId) ?? []),
    error: failed !== undefined && unread === policyIds.length,
    isIncomplete: unread > 0,
    failure: failed?.reason as unknown,
  };
}
