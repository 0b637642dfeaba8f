/*
 * Collects progress from four sources into one list with a common loading and error state, through
 * `gatherProgress`.
 */
import { useSchemeOfferProgress } from '../../offers/scheme/useSchemeOfferProgress';
import { useEnrolledZephyrCampaigns } from '../../zephyr/campaigns/useEnrolledZephyrCampaigns';
import { useCumulativeSpendProgress } from '../cumulativeSpend/cumulativeCampaigns';
import { gatherProgress } from './gatherProgress';
import { type ProgressSource, useCampaignCodeProgress } from './useCampaignCodeProgress';

/** Everything that the customer takes part in. */
export function useRewardsHubProgress() {
  // This source names its list differently, so it is reshaped below to fit the others.
  const { zephyrCampaigns, ...zephyr } = useEnrolledZephyrCampaigns();
  const sources: readonly ProgressSource[] = [
    useCampaignCodeProgress(),
    useCumulativeSpendProgress(),
    useSchemeOfferProgress(),
    { ...zephyr, value: zephyrCampaigns },
  ];
  return {
    ...gatherProgress(sources),
    // Waits for all four and does not reject when one of them fails.
    refetch: () => Promise.allSettled(sources.map(({ refetch }) => refetch())),
  };
}
