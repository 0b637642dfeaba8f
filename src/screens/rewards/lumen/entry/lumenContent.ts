/*
 * Fetches the two kinds of content on the Lumen hub, campaigns and exclusive offers, and shapes
 * them for display. Both queries share the content variables and date, and differ in how they are
 * narrowed.
 */
import { isDefined } from '#/components/strings/isDefined';
import { useContentDate } from '#/core/content/useContentDate';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import { formatFeaturedData } from '#/domain/content/posts/formatFeaturedData';
import { PostType } from '#/domain/rewards/campaigns/CampaignRecord';
import { useCampaignsContentQuery, useGetCampaignListQuery } from '#/domain/rewards/campaigns/campaigns.generated';
import { formatCampaign } from '#/domain/rewards/campaigns/formatCampaign';

export function useCampaignList() {
  // Narrows by post type, where the offers below are narrowed by location.
  const variables = { ...useContentVariables(), date: useContentDate(), postTypes: [PostType.Lumen] };
  const {
    data = [],
    isLoading,
    hasError,
    refetch,
  } = useQueryState(useGetCampaignListQuery({ variables }), (answer) =>
    answer.contentfulDiscoverFeaturedPostCollection?.items.filter(isDefined).map((post) => formatCampaign(post, [])),
  );
  // Data is an empty list until an answer arrives. The flag is renamed to error here, whereas the
  // offers keep hasError.
  return { data, isLoading, refetch, error: hasError };
}

/** What partners offer to members of Lumen alone. */
export function useLumenExclusiveOffers() {
  const variables = { ...useContentVariables(), date: useContentDate(), locations: ['lumen hub'] };
  const query = useCampaignsContentQuery({ variables });
  const { data: offers = [], ...status } = useQueryState(query, (answer) =>
    formatFeaturedData(answer.contentfulDiscoverFeaturedPostCollection?.items ?? []),
  );
  return { offers, ...status };
}
