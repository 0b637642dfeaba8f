import { useEffect, useMemo } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

/** Where a link may lead from the hub. Never an order: a link must not begin one. */
const PAGES = {
  ipos: { route: Routes.InvestmentsIpoHub, params: undefined },
  plans: { route: Routes.InvestmentRulesV2, params: undefined },
  baskets: { route: Routes.InvestmentsAssetBasketThemesList, params: undefined },
  fees: { route: Routes.InvestmentsTierPricing, params: undefined },
  profile: { route: Routes.InvestmentsProfileHub, params: undefined },
  search: { route: Routes.InvestmentsSearchStocks, params: undefined },
} as const;

export type HubPage = keyof typeof PAGES;
type DeepLinkTarget = (typeof PAGES)[HubPage];

export const isHubPage = (page: string): page is HubPage => Object.hasOwn(PAGES, page);

/** Each link is a target of its own: the same page can be asked for twice. */
export function useLinkTarget(params: { page?: HubPage } | undefined): DeepLinkTarget | undefined {
  return useMemo(() => (params?.page ? { ...PAGES[params.page] } : undefined), [params]);
}

/** Opens what a link points at, once for each target. */
export function useDeepLinkEffect(target: DeepLinkTarget | undefined) {
  useEffect(() => {
    if (target) NavigationService.navigateWithParams(target.route, target.params);
  }, [target]);
}
