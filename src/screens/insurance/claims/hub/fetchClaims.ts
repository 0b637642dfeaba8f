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

/** In the order of the policies. One that fails leaves only its own claims out. */
export async function fetchClaims(policyIds: readonly string[]) {
  const outcomes = await Promise.allSettled(policyIds.map(fetchClaimsOf));
  const failures = outcomes.filter(({ status }) => status === 'rejected').length;
  return {
    data: outcomes.flatMap((outcome) => (outcome.status === 'fulfilled' ? outcome.value : [])),
    error: failures > 0 && failures === policyIds.length,
    isIncomplete: failures > 0,
  };
}
