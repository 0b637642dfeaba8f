/*
 * Loads the posts of some places for one date and category, and keeps those that are open to
 * everybody or meant for this customer. useCampaignsV2 gets the customer's ids and passes them to
 * useCampaignsContent, which also works alone for a caller that has them already. Neither request
 * waits for the other: the ids are applied to whatever posts are there at each render.
 */
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { EligibleCampaign } from '#/domain/rewards/campaigns/CampaignRecord';
import { useCampaignsContentQuery } from '#/domain/rewards/campaigns/campaigns.generated';
import { formatCampaign } from '#/domain/rewards/campaigns/formatCampaign';
import { useFillEnrolmentStatus } from '#/domain/rewards/campaigns/useFillEnrolmentStatus';
import { ALL_CATEGORIES_KEY } from '../../offers/categories/useCategoryItems';
import type { PostLocation } from './PostLocation';
import { useEligibleAndEnrolledCampaigns } from './useEligibleAndEnrolledCampaigns';

type Content = {
  locations: readonly PostLocation[];
  productCategory: string;
  /**
   * May have spaces at the ends. productCategory has to come trimmed, as the comparison trims only
   * these.
   */
  allCategories: readonly string[];
  date: string;
  skip?: boolean;
};

type Customer = {
  /** Those that the customer may join or has joined. */
  campaignIds: readonly string[];
  eligibleCampaigns: readonly EligibleCampaign[];
  enrolledCodes?: readonly string[];
};

/** The posts of some places. One that joins a campaign shows only to those whom the campaign is for. */
export function useCampaignsContent({
  locations,
  productCategory,
  allCategories,
  date,
  skip,
  campaignIds,
  eligibleCampaigns,
  enrolledCodes,
}: Content & Customer) {
  // The key for all categories sends no category filter. Otherwise the matching spellings go out
  // untrimmed: for Travel, both "Travel" and "Travel " are sent if both are listed, and an empty
  // list if neither is.
  const isAll = productCategory === ALL_CATEGORIES_KEY;
  const { data, isLoading, error, hasError, refetch } = useQueryState(
    useCampaignsContentQuery({
      variables: {
        ...useContentVariables(),
        locations: [...locations],
        productCategories: isAll ? undefined : allCategories.filter((category) => category.trim() === productCategory),
        date,
      },
      fetchPolicy: 'cache-and-network',
      skip,
    }),
    (answer) => answer.contentfulDiscoverFeaturedPostCollection?.items,
  );
  // Unlike in usePersonalizedCampaigns, a post without an invitation code passes without a match.
  // One with a code needs its code or slug among the ids: with only c1 there, code c2 with slug c1
  // stays, and code c2 with slug s goes.
  const campaigns = (data ?? [])
    .map((post) => formatCampaign(post, eligibleCampaigns, enrolledCodes))
    .filter(
      ({ invitationCode, slug }) => !invitationCode || [invitationCode, slug].some((id) => campaignIds.includes(id)),
    );
  return { campaigns: useFillEnrolmentStatus(campaigns).campaigns, isLoading, error, hasError, refetch };
}

/** The campaigns and offers of one or more places in the reward areas. */
export function useCampaignsV2({ skip = false, ...asked }: Content) {
  const ids = useEligibleAndEnrolledCampaigns(skip);
  const { eligibleCampaigns, enrolledCodes, eligibleAndEnrolled: campaignIds } = ids;
  const content = useCampaignsContent({ ...asked, campaignIds, eligibleCampaigns, enrolledCodes, skip });

  // The posts' error shows only when the ids have none. Campaigns are returned even while loading
  // is true, so posts open to everybody need not wait for the ids.
  return {
    campaigns: content.campaigns,
    loading: ids.isLoading || content.isLoading,
    error: ids.error ?? content.error,
    async refetch() {
      if (skip) return;
      await Promise.all([ids.refetch(), content.refetch()]);
    },
  };
}
