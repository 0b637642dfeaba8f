import { useSchemeOfferProgress } from '../../offers/scheme/useSchemeOfferProgress';
import { useEnrolledZephyrCampaigns } from '../../zephyr/campaigns/useEnrolledZephyrCampaigns';
import { useCumulativeSpendProgress } from '../cumulativeSpend/cumulativeCampaigns';
import { sortByLastUpdatedDate } from './sortByLastUpdatedDate';
import { type ProgressSource, useCampaignCodeProgress } from './useCampaignCodeProgress';

/** Everything that the customer takes part in. One source that fails, or is slow, leaves the others standing. */
export function useRewardsHubProgress() {
  const { zephyrCampaigns, ...zephyr } = useEnrolledZephyrCampaigns();
  const sources: readonly ProgressSource[] = [
    useCampaignCodeProgress(),
    useCumulativeSpendProgress(),
    useSchemeOfferProgress(),
    { ...zephyr, value: zephyrCampaigns },
  ];
  const answered = sources.filter(({ hasError }) => !hasError);
  const value = answered.flatMap((source) => source.value).sort(sortByLastUpdatedDate);
  return {
    value,
    isLoading: value.length === 0 && sources.some(({ isLoading }) => isLoading),
    // With nothing to show, one failure is enough: the customer may well take part in something.
    allErrored: value.length === 0 && answered.length < sources.length,
    refetch: () => Promise.allSettled(sources.map(({ refetch }) => refetch())),
  };
}
