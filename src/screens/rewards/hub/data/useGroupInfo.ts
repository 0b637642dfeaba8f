/*
 * Replaces the campaigns of a group with one entry made from the group's own post. useGrouping
 * sorts the campaigns into lists of members and collects the groups, the query loads the posts of
 * those groups, and joinGroups puts the two together.
 */
import { isDefined } from '#/components/strings/isDefined';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { CampaignRecord } from '#/domain/rewards/campaigns/CampaignRecord';
import { useGetGroupedCampaignEntryCardQuery } from '#/domain/rewards/campaigns/campaigns.generated';
import {
  type CampaignGroupPost,
  collectCampaignsWithGroup,
  mapGroupedCampaign,
} from '../../campaigns/records/campaignGroups';

type Campaigns = readonly CampaignRecord[];
type GroupInfo = ReadonlyMap<string, CampaignGroupPost>;

/** Two campaigns of a group become one entry. A group that editors have not described yet shows its campaigns. */
export function joinGroups(campaignInGroups: readonly Campaigns[], groupInfo: GroupInfo): CampaignRecord[] {
  // A list with a single member stays as it is, even if its group has a post. The order of the
  // lists is kept, and each adds either one entry or all its members.
  return campaignInGroups.flatMap((members) => {
    const post = members.length > 1 ? groupInfo.get(members[0]?.group ?? '') : undefined;
    return post ? mapGroupedCampaign(post, members) : members;
  });
}

/** Kept while the campaigns are the same, or every answer of the bank would draw the lists again. */
function useGrouping(campaigns: Campaigns) {
  'use memo';
  return collectCampaignsWithGroup(campaigns);
}

export function useGroupInfo(allCampaigns: Campaigns, skip = false) {
  const { list: campaignInGroups, groups } = useGrouping(skip ? [] : allCampaigns);
  // Without groups there is nothing to ask, and loading and error are then reported as false.
  const isAsked = !skip && groups.length > 0;
  const { data, isLoading, hasError, refetch } = useQueryState(
    useGetGroupedCampaignEntryCardQuery({
      variables: { ...useContentVariables(), campaignIds: groups },
      skip: !isAsked,
    }),
    (answer) => answer.contentfulDiscoverFeaturedPostGroupCollection?.items,
  );

  // Empty posts and posts without a slug are dropped, as the slug is the key by which joinGroups
  // finds a campaign's group.
  const posts = (data ?? []).filter(isDefined);
  const groupInfo: GroupInfo = new Map(posts.flatMap((post) => (post.slug ? [[post.slug, post]] : [])));
  // Known means that nothing had to be asked or that the answer is there. Until then the list is
  // empty, which keeps members from showing singly and then folding into one. After a failure it
  // stays empty too, with hasError set.
  const isKnown = !isAsked || !(isLoading || hasError);
  return {
    groupInfo,
    campaignInGroups,
    campaigns: isKnown ? joinGroups(campaignInGroups, groupInfo) : [],
    isLoading: isAsked && isLoading,
    hasError: isAsked && hasError,
    refetch,
  };
}
