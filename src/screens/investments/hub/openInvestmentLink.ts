import type { CustomerFeatureFlag } from '#/core/flags/FeatureFlags';
import type { LinkHandler } from '#/core/links/FeatureLink';
import { Routes } from '#/core/navigation/routes';
import { type HubPage, isHubPage } from './frame/useDeepLinkEffect';

/** Pages that the hub itself leads to only while they are switched on. */
const FLAGS: Partial<Record<HubPage, CustomerFeatureFlag>> = {
  ipos: 'invest_ipo',
  baskets: 'invest_one_click_basket',
};

/** "investments" opens the hub, and "investments/ipos" the new shares above it, unless they are switched off. */
export const openInvestmentLink: LinkHandler = ({ open, path, isFlagEnabled }) => {
  const page = isHubPage(path) ? path : undefined;
  const flag = page && FLAGS[page];
  const isOffered = !flag || isFlagEnabled(flag);
  open(Routes.InvestmentsStack, { screen: 'InvestmentsHub', params: page && isOffered ? { page } : undefined });
};
