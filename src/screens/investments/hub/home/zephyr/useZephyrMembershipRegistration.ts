/*
 * Reduces the membership query to whether there is a membership, and passes on its loading state,
 * error and refetch.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useZephyrMembershipV2Query } from '#/domain/rewards/zephyr/membership.generated';

/** Whether a membership is linked. Asks nothing while it is not enabled. */
export function useZephyrMembershipRegistration({ isEnabled }: { isEnabled: boolean }) {
  const { data, error, isLoading, refetch } = useQueryState(
    useZephyrMembershipV2Query({ fetchPolicy: 'cache-and-network', skip: !isEnabled }),
    ({ zephyrMembershipV2 }) => zephyrMembershipV2,
  );
  // Not registered can also mean that no answer has come yet, so read it together with the loading
  // state and the error.
  return {
    isRegistered: data !== undefined,
    membershipError: error,
    isMemberLoading: isLoading,
    refetchMember: refetch,
  };
}
