import { isFuture } from '#/components/dates/comparisons';
import { useNow } from '#/components/dates/useNow';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useZephyrInvestmentCampaignsQuery } from '#/domain/rewards/zephyr/zephyrCampaigns.generated';

/** Whether any miles campaign for investors still runs that the customer has joined or can join. */
export function useActivelyEnrolledOrEligibleCampaigns({ isEnabled = true }: { isEnabled?: boolean } = {}) {
  const { data, isLoading, hasError } = useQueryState(
    useZephyrInvestmentCampaignsQuery({ fetchPolicy: 'cache-and-network', skip: !isEnabled }),
    ({ zephyrInvestmentCampaigns }) => zephyrInvestmentCampaigns,
  );
  const now = useNow(...(data ?? []).map(({ endDate }) => endDate));
  return {
    isCampaignsLoading: isLoading,
    // What the customer has joined stays listed after its end.
    hasActivelyEnrolledOrEligibleCampaigns: (data ?? []).some(({ endDate }) => isFuture(endDate, now)),
    hasCampaignsError: hasError,
  };
}
