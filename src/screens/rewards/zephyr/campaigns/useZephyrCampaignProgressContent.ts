/*
 * Fetches the texts for a set of campaign ids in one query and hands back a lookup by id, along
 * with the rest of the query's state.
 */
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useZephyrProgressContentQuery } from '#/domain/rewards/zephyr/zephyrCampaigns.generated';
import type { ZephyrCampaignContent } from './zephyrProgress';

type Asked = { boundedContext: 'cards' | 'investments'; campaignIds: readonly string[] };

/** The texts of all campaigns that a page shows, in one go. */
export function useZephyrCampaignProgressContent({ boundedContext, campaignIds }: Asked) {
  const variables = { boundedContext, campaignIds: [...campaignIds], ...useContentVariables() };
  // No ids means no request, and data falls back to an empty list.
  const { data = [], ...status } = useQueryState(
    useZephyrProgressContentQuery({ variables, skip: campaignIds.length === 0 }),
    (answer) => answer.zephyrProgressContent,
  );
  // Gives undefined while the texts load and for an id the answer lacks.
  const getCampaignProgressContent = (id: string): ZephyrCampaignContent | undefined =>
    data.find(({ campaignId }) => campaignId === id);
  return { getCampaignProgressContent, ...status };
}
