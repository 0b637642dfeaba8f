import type { FeatureLink } from '#/core/links/FeatureLink';
import { Routes } from '#/core/navigation/routes';

export const handleScratchCardsLink = ({ open, params }: FeatureLink) =>
  open(Routes.DiscoverScratchCardsScreen, { campaignId: params.campaign });
