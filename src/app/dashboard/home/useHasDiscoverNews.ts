/*
 * Tells whether Discover deserves a news mark, by comparing the stored date of the last visit with
 * the start dates of featured posts.
 */
import { useAsyncStorageValue } from '#/components/hooks/useAsyncStorageValue';
import { useContentDate } from '#/core/content/useContentDate';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { useIsLoadingDashboardData } from '#/domain/customer/overview/useIsLoadingDashboardData';
import { useDiscoverNewsQuery } from './discoverNews.generated';

type Post = { startDate?: string | null } | null;

/**
 * A post that is null or has no start date does not count, nor does one that began at the very
 * moment of the visit.
 */
const isNewerThan = (lastVisit: number) => (post: Post) =>
  Boolean(post?.startDate) && Date.parse(post?.startDate ?? '') > lastVisit;

/** Whether a promotion has begun since the customer last looked at Discover, or they never did. */
export function useHasDiscoverNews(): boolean {
  const { value, isLoading, reload } = useAsyncStorageValue(AsyncStorageKeys.USER_VIEW_DISCOVER_DATE);
  useRefetchOnReturn(reload);
  // A missing value becomes the string 'null' or 'undefined', which parses to NaN. NaN therefore
  // stands for no known visit.
  const lastVisit = Date.parse(String(value));
  const isDashboardLoading = useIsLoadingDashboardData();
  const { locale: _, ...edition } = useContentVariables();
  const { data } = useDiscoverNewsQuery({
    variables: { date: useContentDate(), ...edition },
    skip: Number.isNaN(lastVisit) || isDashboardLoading,
  });

  // With no visit on record the answer is yes without a query, but not before storage has been
  // read, or the mark would flash.
  if (Number.isNaN(lastVisit)) return !isLoading;
  return data?.contentfulDiscoverFeaturedPostCollection?.items.some(isNewerThan(lastVisit)) ?? false;
}
