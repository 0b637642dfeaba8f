import { useSchemeOfferProgress } from '../../offers/scheme/useSchemeOfferProgress';
import { useCumulativeSpendProgress } from '../cumulativeSpend/cumulativeCampaigns';
import { sortByLastUpdatedDate } from './sortByLastUpdatedDate';
import { type ProgressSource, useCampaignCodeProgress } from './useCampaignCodeProgress';

/** Everything that the customer takes part in. One source that fails leaves the others standing. */
export function useRewardsHubProgress() {
  const sources: readonly ProgressSource[] = [
    useCampaignCodeProgress(),
    useCumulativeSpendProgress(),
    useSchemeOfferProgress(),
  ];
  const answered = sources.filter(({ hasError }) => !hasError);
  return {
    value: answered.flatMap(({ value }) => value).sort(sortByLastUpdatedDate),
    isLoading: sources.some(({ isLoading }) => isLoading),
    allErrored: answered.length === 0,
    refetch: () => Promise.allSettled(sources.map(({ refetch }) => refetch())),
  };
}
