import type { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { useNextBanner } from './bannerHistory';
import { useCrossSellBannersQuery } from './banners.generated';
import { mapPromotionBannerFragmentToMarketingBanner } from './MarketingBanner';
import { useBannerVariables } from './useBannerVariables';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    unify_cross_sell_banners: true;
  }
}

/** The next of the banners that are published for a placement. */
export function usePlacedBanner(location: CrossSellBannerLocation, skip: boolean, date?: string) {
  const variables = { location, ...useBannerVariables(date) };
  // Each mount asks for another moment, so the cache would only grow.
  const { data, loading, error } = useCrossSellBannersQuery({ variables, skip, fetchPolicy: 'no-cache' });
  const banners = (data?.crossSellBanners ?? []).map((entry) => mapPromotionBannerFragmentToMarketingBanner(entry));
  return { ...useNextBanner(loading, banners, skip), isLoading: loading, error };
}
