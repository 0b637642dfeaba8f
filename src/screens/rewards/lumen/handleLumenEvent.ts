import type { FeatureLink, LinkNavigation } from '#/core/links/FeatureLink';
import { DeeplinkTypes } from '#/core/links/linkTypes';
import { Routes } from '#/core/navigation/routes';

export const navigateToLumenAccountLinkage = ({ open }: LinkNavigation) => open(Routes.LumenAccountLinkage);
export const navigateToLumenHub = ({ open }: LinkNavigation) => open(Routes.LumenEntry);

export function handleLumenEvent(link: FeatureLink): boolean {
  if (link.hostname === DeeplinkTypes.LumenAccountLinkage) navigateToLumenAccountLinkage(link);
  else if (link.hostname === DeeplinkTypes.LumenHub) navigateToLumenHub(link);
  else return false;
  return true;
}
