import type { LinkHandler } from '#/core/links/FeatureLink';
import { Routes } from '#/core/navigation/routes';
import { isHubPage } from './frame/useDeepLinkEffect';

/** "investments" opens the hub, and "investments/ipos" the new shares above it, unless they are switched off. */
export const openInvestmentLink: LinkHandler = ({ open, path, isFlagEnabled }) => {
  const isOffered = path !== 'ipos' || isFlagEnabled('invest_ipo');
  open(Routes.InvestmentsStack, {
    screen: 'InvestmentsHub',
    params: isHubPage(path) && isOffered ? { page: path } : undefined,
  });
};
