import type { LinkHandler } from '#/core/links/FeatureLink';
import { Routes } from '#/core/navigation/routes';
import { isHubPage } from './frame/useDeepLinkEffect';

/** "investments" opens the hub, and "investments/ipos" the new shares above it. */
export const openInvestmentLink: LinkHandler = ({ open, path }) =>
  open(Routes.InvestmentsStack, { screen: 'InvestmentsHub', params: isHubPage(path) ? { page: path } : undefined });
