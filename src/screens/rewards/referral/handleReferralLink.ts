/*
 * Opens the referral page for a feature link and records a deep link as its source.
 */
import type { FeatureLink } from '#/core/links/FeatureLink';
import { Routes } from '#/core/navigation/routes';
import { MGMEntrySource } from '#/domain/rewards/referral/MGMEntrySource';

export const handleReferralLink = ({ open }: FeatureLink) =>
  open(Routes.DiscoverMGMDetailScreen, { source: MGMEntrySource.DEEP_LINK });
