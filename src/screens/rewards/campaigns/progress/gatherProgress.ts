import { sortByLastUpdatedDate } from './sortByLastUpdatedDate';
import type { ProgressSource } from './useCampaignCodeProgress';

type Source = Omit<ProgressSource, 'refetch'>;

/** A source that fails, or is slow, takes away neither the others nor what it has itself. */
export function gatherProgress(sources: readonly Source[]) {
  const value = sources.flatMap((source) => source.value).sort(sortByLastUpdatedDate);
  const isLoading = value.length === 0 && sources.some((source) => source.isLoading);
  return {
    value,
    isLoading,
    // With nothing to show, one failure is enough: the customer may well take part in something.
    allErrored: value.length === 0 && !isLoading && sources.some(({ hasError }) => hasError),
  };
}
