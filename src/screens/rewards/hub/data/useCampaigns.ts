import { useState } from 'react';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { PostType } from '../../campaigns/records/CampaignRecord';
import { formatCampaign } from '../../campaigns/records/formatCampaign';
import { useGetCampaignListQuery } from './campaigns.generated';
import { useEligibleAndEnrolledCampaigns } from './useEligibleAndEnrolledCampaigns';
import { useFillEnrolmentStatus } from './useFillEnrolmentStatus';
import { useGroupInfo } from './useGroupInfo';

/** Without post types, all kinds of post count. */
export function usePersonalizedCampaigns(postTypes?: readonly PostType[], skip = false) {
  const ids = useEligibleAndEnrolledCampaigns(skip);
  const campaignIds = ids.eligibleAndEnrolled;
  const [date] = useState(() => new Date().toISOString());
  const posts = useQueryState(
    useGetCampaignListQuery({
      variables: { ...useContentVariables(), campaignIds, postTypes: postTypes && [...postTypes], date },
      fetchPolicy: 'cache-and-network',
      skip: skip || campaignIds.length === 0,
    }),
    (data) => data.contentfulDiscoverFeaturedPostCollection?.items,
  );
  const formatted = (posts.data ?? []).map((post) => formatCampaign(post, ids.eligibleCampaigns, ids.enrolledCodes));

  return {
    campaigns: useFillEnrolmentStatus(formatted).campaigns,
    isLoading: ids.isLoading || posts.isLoading,
    isError: Boolean(ids.error) || posts.hasError,
    async refetch() {
      await ids.refetch();
      await posts.refetch();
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
    async refetch() {
      if (skip) return;
      await Promise.all([personalized.refetch(), groups.hasError && groups.refetch()]);
    },
  };
}
