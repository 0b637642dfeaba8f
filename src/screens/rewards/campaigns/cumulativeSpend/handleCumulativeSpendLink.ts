/*
 * Opens the campaign's page from a link, or the rewards hub when the id is missing or the flag is
 * off.
 */
import type { FeatureLink } from '#/core/links/FeatureLink';
import { Routes } from '#/core/navigation/routes';

/** The link's path is the campaign's id. */
export function handleCumulativeSpendLink({ path, open, isFlagEnabled }: FeatureLink): void {
  // Empty parts are dropped, so /a/ gives a.
  const [campaignId] = path.split('/').filter(Boolean);
  if (campaignId && isFlagEnabled('enable_cumulative_spending_rewards')) {
    open(Routes.CumulativeSpendCampaignDetailScreen, { campaignId });
  } else open(Routes.RewardsHubHome, { source: 'Deeplink - Cumulative spend' });
}
