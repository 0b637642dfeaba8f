/*
 * Gives the campaigns that concern the customer, in two layers. usePersonalizedCampaigns loads the
 * customer's ids and the posts side by side, matches them and fills in the enrolment status.
 * useCampaigns hands that result to useGroupInfo, which folds the groups. Loading and errors are
 * carried up from layer to layer, so a caller sees a single state.
 */
import { useContentDate } from '#/core/content/useContentDate';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { PostType } from '#/domain/rewards/campaigns/CampaignRecord';
import { useGetCampaignListQuery } from '#/domain/rewards/campaigns/campaigns.generated';
import { formatCampaign } from '#/domain/rewards/campaigns/formatCampaign';
import { useFillEnrolmentStatus } from '#/domain/rewards/campaigns/useFillEnrolmentStatus';
import { useEligibleAndEnrolledCampaigns } from './useEligibleAndEnrolledCampaigns';
import { useGroupInfo } from './useGroupInfo';

/** Without post types, all kinds of post count. */
export function usePersonalizedCampaigns(postTypes?: readonly PostType[], skip = false) {
  const ids = useEligibleAndEnrolledCampaigns(skip);
  const campaignIds = ids.eligibleAndEnrolled;
  const date = useContentDate();
  // All posts are asked for at once: to wait for the customer's campaigns first would double the time.
  const posts = useQueryState(
    useGetCampaignListQuery({
      variables: { ...useContentVariables(), postTypes: postTypes && [...postTypes], date },
      fetchPolicy: 'cache-and-network',
      skip,
    }),
    (data) => data.contentfulDiscoverFeaturedPostCollection?.items,
  );
  // The slug or the invitation code is enough to keep a post, since the ids mix eligible campaigns
  // with joined codes. With the ids a and C1, a post with slug x and code C1 stays. An empty slug
  // or code is passed over before the lookup, and without any ids no post is kept.
  const formatted = (posts.data ?? [])
    .map((post) => formatCampaign(post, ids.eligibleCampaigns, ids.enrolledCodes))
    .filter(({ slug, invitationCode }) => [slug, invitationCode].some((id) => id && campaignIds.includes(id)));

  return {
    campaigns: useFillEnrolmentStatus(formatted).campaigns,
    isLoading: ids.isLoading || posts.isLoading,
    isError: Boolean(ids.error) || posts.hasError,
    async refetch() {
      await Promise.all([ids.refetch(), posts.refetch()]);
    },
  };
}

/** What the customer can join or has joined, with groups as one entry. */
export function useCampaigns(postTypes?: readonly PostType[], skip = false) {
  const personalized = usePersonalizedCampaigns(postTypes, skip);
  const groups = useGroupInfo(personalized.campaigns);
  return {
    campaigns: groups.campaigns,
    byGroup: groups.campaignInGroups,
    groupInfo: groups.groupInfo,
    isLoading: personalized.isLoading || groups.isLoading,
    isError: personalized.isError || groups.hasError,
    // Has to stop here when skipped, because the refetch of the layer below asks for the posts
    // without looking at skip.
    async refetch() {
      if (skip) return;
      // Groups are asked for again only after a failure. Otherwise this entry is false, which
      // Promise.all takes as already settled.
      await Promise.all([personalized.refetch(), groups.hasError && groups.refetch()]);
    },
  };
}
