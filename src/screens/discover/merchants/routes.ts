import type { OfferSummary } from './offers';

type Picture = { uri: string };

declare module '#/core/navigation/routes' {
  interface RouteParams {
    DiscoverExclusiveOffers: undefined;
    DiscoverMerchantDetailScreen: {
      merchant: {
        entryId: string;
        name: string;
        logo: Picture;
        coverImage: Picture;
        offers: readonly OfferSummary[];
        slug: string;
      };
    };
  }
}

export const merchantRoutes = {
  DiscoverExclusiveOffers: {
    load: async () => (await import('./list/DiscoverExclusiveOffersScreen')).DiscoverExclusiveOffersScreen,
  },
  DiscoverMerchantDetailScreen: {
    load: async () => (await import('./detail/DiscoverMerchantDetailScreen')).DiscoverMerchantDetailScreen,
  },
};
