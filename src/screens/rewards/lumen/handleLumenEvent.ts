/*
 * Opens the Lumen screens that a link can name, using the link's own open function.
 */
import type { FeatureLink, LinkNavigation } from '#/core/links/FeatureLink';
import { Routes } from '#/core/navigation/routes';
import { RewardsDeeplinkTypes } from '../RewardsDeeplinkTypes';

export const navigateToLumenAccountLinkage = ({ open }: LinkNavigation) => open(Routes.LumenAccountLinkage);
export const navigateToLumenHub = ({ open }: LinkNavigation) => open(Routes.LumenEntry);

/**
 * Returns true once a screen has been opened and false for a foreign hostname, so the caller can
 * try elsewhere.
 */
export function handleLumenEvent(link: FeatureLink): boolean {
  if (link.hostname === RewardsDeeplinkTypes.LumenAccountLinkage) navigateToLumenAccountLinkage(link);
  else if (link.hostname === RewardsDeeplinkTypes.LumenHub) navigateToLumenHub(link);
  else return false;
  return true;
}
