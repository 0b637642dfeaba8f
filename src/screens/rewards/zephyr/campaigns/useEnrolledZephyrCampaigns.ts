/*
 * Collects the campaigns a customer has joined and turns them into progress data for display. Card
 * and investment campaigns follow the same path: read the list, drop what is over or done with,
 * fetch the texts for the rest, and join the two. A last hook puts both kinds in one list with one
 * combined status.
 */
import { isFuture } from '#/components/dates/comparisons';
import { useNow } from '#/components/dates/useNow';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import {
  useZephyrCashbackCampaignsQuery,
  useZephyrInvestmentCampaignsQuery,
} from '#/domain/rewards/zephyr/zephyrCampaigns.generated';
import { useZephyrCampaignProgressContent } from './useZephyrCampaignProgressContent';
import {
  facadeCashbackCampaignToProgressDataType,
  facadeInvestmentsCampaignToProgressDataType,
  getNotYetRewardedZephyrCampaigns,
} from './zephyrProgress';

/**
 * Also used when a new enrolment is written to the cache. Both sides must use the same variables,
 * or the new campaign would not appear here.
 */
export const JOINED = { filter: { showEnrolled: true } };
/**
 * Shows the cached list first and reads it again from the network.
 */
const ENROLLED = { variables: JOINED, fetchPolicy: 'cache-and-network' } as const;

const idsOf = (campaigns: readonly { campaignId: string }[]) => campaigns.map(({ campaignId }) => campaignId);

/** The campaigns that card purchases count for. One without texts is left out. */
export function useEnrolledZephyrCashbackCampaigns() {
  const now = useNow();
  const query = useQueryState(useZephyrCashbackCampaignsQuery(ENROLLED), (data) => data.zephyrCampaignsV2);
  // Filtered before the texts are asked for, so that only the campaigns kept need any.
  const kept = getNotYetRewardedZephyrCampaigns(query.data, now);
  const content = useZephyrCampaignProgressContent({ boundedContext: 'cards', campaignIds: idsOf(kept) });
  // Returning an empty list from flatMap drops the campaign, which also happens while the texts
  // are still loading.
  const campaigns = kept.flatMap((campaign) => {
    const texts = content.getCampaignProgressContent(campaign.campaignId);
    return texts ? facadeCashbackCampaignToProgressDataType(campaign, texts, now) : [];
  });
  // Covers campaigns and texts alike, so a refetch repeats both and a failure of either counts.
  return { campaigns, ...combineQueries(query, content) };
}

export function useEnrolledZephyrInvestmentsCampaigns() {
  const now = useNow();
  const query = useQueryState(useZephyrInvestmentCampaignsQuery(ENROLLED), (data) => data.zephyrInvestmentCampaigns);
  // The bank goes on listing what the customer has joined.
  const enrolled = (query.data ?? []).filter(({ endDate }) => isFuture(endDate, now));
  const content = useZephyrCampaignProgressContent({ boundedContext: 'investments', campaignIds: idsOf(enrolled) });
  const campaigns = enrolled.flatMap((campaign) => {
    const texts = content.getCampaignProgressContent(campaign.campaignId);
    // Dropped as well when the conversion gives null or undefined for the campaign.
    return (texts && facadeInvestmentsCampaignToProgressDataType(campaign.type, campaign, texts, now)) ?? [];
  });
  return { campaigns, ...combineQueries(query, content) };
}

/**
 * Card campaigns come first, then investments. If one kind fails, the other is still listed, with
 * the failure in the shared status.
 */
export function useEnrolledZephyrCampaigns() {
  const cards = useEnrolledZephyrCashbackCampaigns();
  const investments = useEnrolledZephyrInvestmentsCampaigns();
  return {
    zephyrCampaigns: [...cards.campaigns, ...investments.campaigns],
    ...combineQueries(cards, investments),
  };
}
