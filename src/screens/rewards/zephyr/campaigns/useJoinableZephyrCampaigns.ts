/*
 * Gathers the card and investment campaigns that the customer has not joined and pairs each with
 * its texts and a way to open its page. Two list queries run first; their ids then feed two text
 * queries, one for each bounded context. The result puts card campaigns before investment ones.
 */
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { formatCampaign } from '#/domain/rewards/campaigns/formatCampaign';
import {
  useZephyrCashbackCampaignsQuery,
  useZephyrInvestmentCampaignsQuery,
} from '#/domain/rewards/zephyr/zephyrCampaigns.generated';
import { useZephyrCampaignProgressContent } from './useZephyrCampaignProgressContent';
import type { ZephyrCampaignContent } from './zephyrProgress';

/**
 * Shows a cached list at once and still asks the server, so the list can change shortly after the
 * first render.
 */
const NOT_ENROLLED = { variables: { filter: { showEnrolled: false } }, fetchPolicy: 'cache-and-network' } as const;

/**
 * The campaign id serves as both the entry id and the slug.
 */
const toCard = ({ campaignId, title, description, imageUrl }: ZephyrCampaignContent) =>
  formatCampaign(
    { sys: { id: campaignId }, slug: campaignId, title, subtitle: description, coverImage: { url: imageUrl } },
    [],
  );

/** The miles campaigns that are open to the customer, as cards that lead to their pages. One just joined is not. */
export function useJoinableZephyrCampaigns() {
  // A spend record marks a joined campaign, so the answer is filtered here as well as by the
  // query's showEnrolled.
  const cards = useQueryState(useZephyrCashbackCampaignsQuery(NOT_ENROLLED), (data) =>
    data.zephyrCampaignsV2.filter(({ customerEligibleSpendRecord }) => !customerEligibleSpendRecord),
  );
  const investments = useQueryState(useZephyrInvestmentCampaignsQuery(NOT_ENROLLED), (data) =>
    data.zephyrInvestmentCampaigns.filter(({ eligibleSpendRecord }) => !eligibleSpendRecord),
  );
  const cardIds = (cards.data ?? []).map(({ campaignId }) => campaignId);
  const investmentIds = (investments.data ?? []).map(({ campaignId }) => campaignId);
  const cardTexts = useZephyrCampaignProgressContent({ boundedContext: 'cards', campaignIds: cardIds });
  const investmentTexts = useZephyrCampaignProgressContent({
    boundedContext: 'investments',
    campaignIds: investmentIds,
  });

  // A campaign without texts yields an empty array, which flatMap drops. With ids a and b and
  // texts for b alone, one card comes out.
  const campaigns = [
    ...cardIds.flatMap((campaignId) => {
      const texts = cardTexts.getCampaignProgressContent(campaignId);
      const open = () =>
        NavigationService.navigateWithParams(Routes.ZephyrCashbackCampaignDetailScreen, { campaignId });
      return texts ? { card: toCard(texts), open } : [];
    }),
    ...investmentIds.flatMap((campaignId) => {
      const texts = investmentTexts.getCampaignProgressContent(campaignId);
      const open = () =>
        NavigationService.navigateWithParams(Routes.ZephyrInvestmentCampaignDetailScreen, { campaignId });
      return texts ? { card: toCard(texts), open } : [];
    }),
  ];
  // Covers the two lists; the text queries follow when the ids change.
  return { campaigns, refetch: combineQueries(cards, investments).refetch };
}
