/*
 * Loads the featured posts of a date and turns them into campaign records. Without a date it takes
 * the one from useContentDate.
 */
import { useContentDate } from '#/core/content/useContentDate';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useGetDiscoverFeaturedListQuery } from '#/screens/discover/posts/posts.generated';
import { formatCampaign } from '../../campaigns/records/formatCampaign';

/** Every featured post of the date, whoever the customer is. */
export function useAllCampaigns(date?: string) {
  const opened = useContentDate();
  const { data, isLoading, hasError, refetch } = useQueryState(
    useGetDiscoverFeaturedListQuery({
      variables: { ...useContentVariables(), date: date ?? opened },
      fetchPolicy: 'network-only',
    }),
    (answer) => answer.contentfulDiscoverFeaturedPostCollection?.items,
  );
  // formatCampaign gets an empty list of eligible campaigns, so the customer's own do not enter
  // the records. Missing data becomes an empty list, and only the flags tell loading or failure
  // from a date without posts.
  return { data: (data ?? []).map((post) => formatCampaign(post, [])), isLoading, isError: hasError, refetch };
}
