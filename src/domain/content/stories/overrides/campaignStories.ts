/*
 * Shows a campaign's story only while the campaign named in its slug is among the active ones the
 * bank returns for the customer. All the prefixes share one override, so a new kind of campaign
 * needs only its prefix in the list.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { GetCustomerRewardCampaignIdsDocument } from '../stories.generated';
import { decide, hiddenOnFailure, type StoryOverride } from './StoryOverride';

const CAMPAIGN_PREFIXES = ['zephyr-campaign', 'cashback-campaign', 'fee-waiver-campaign', 'instant-reward-campaign'];

/**
 * 'fee-waiver-campaign_waiver-overseas' gives 'waiver-overseas'. A slug without an underscore
 * gives undefined, which equals no campaign's id.
 */
const extractCampaignId = (slug: string): string | undefined => slug.split('_')[1];

/** The slug of a campaign's story also names the campaign, which the table of overrides does not know. */
export function removeDetailCampaignId(slug: string): string {
  const [prefix = ''] = slug.split('_');
  // 'VERIFY_EMAIL' has an underscore too, but 'VERIFY' is no campaign prefix, so that slug stays
  // whole.
  return CAMPAIGN_PREFIXES.includes(prefix) ? prefix : slug;
}

const campaignOverrideFn = hiddenOnFailure(async (story) => {
  const { data } = await apolloClient.query({
    query: GetCustomerRewardCampaignIdsDocument,
    variables: { filter: { activeOnly: true, eligible: true } },
  });
  const campaignId = extractCampaignId(story.slug ?? '');
  return decide(story, Boolean(data?.getCustomerRewardCampaigns.some(({ id }) => id === campaignId)));
});

export const rewardCampaignsOverrideFunctions: Record<string, StoryOverride> = Object.fromEntries(
  CAMPAIGN_PREFIXES.map((prefix) => [prefix, campaignOverrideFn]),
);
