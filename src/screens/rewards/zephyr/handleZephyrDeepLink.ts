/*
 * Opens the miles screen that a link's path names, so details/abc opens card campaign abc. Unknown
 * pages, and campaign pages without an id, open nothing.
 */
import type { FeatureLink } from '#/core/links/FeatureLink';
import { Routes } from '#/core/navigation/routes';

export function handleZephyrDeepLink({ path, open }: FeatureLink): void {
  const [page, campaignId] = path.split('/');
  if (!page) open(Routes.ZephyrEntry);
  else if (page === 'registration') open(Routes.ZephyrAddAccountForCampaignEnrollScreen, {});
  else if (page === 'details' && campaignId) open(Routes.ZephyrCashbackCampaignDetailScreen, { campaignId });
  else if (page === 'investment' && campaignId) open(Routes.ZephyrInvestmentCampaignDetailScreen, { campaignId });
}
