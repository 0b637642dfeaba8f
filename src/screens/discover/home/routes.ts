/*
 * Declares the routes of the Discover home, both as types for their params and as loaders for
 * their screens. A screen's module is imported only when its load is called.
 */
import type { Feature } from '#/core/features/feature';

/**
 * Merges into the shared RouteParams. A new route needs an entry here and one in the map below.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    DiscoverHome: undefined;
    DiscoverV2FoundingMerchantsScreen: undefined;
    DiscoverV2HighlightsScreen: undefined;
    DiscoverV2HighlightViewScreen: { slug: string };
  }
}

export const discoverHomeRoutes: Feature['routes'] = {
  DiscoverHome: { load: async () => (await import('./DiscoverHomeV2')).DiscoverHomeV2 },
  DiscoverV2FoundingMerchantsScreen: {
    load: async () =>
      (await import('../merchants/founding/DiscoverV2FoundingMerchantsScreen')).DiscoverV2FoundingMerchantsScreen,
  },
  DiscoverV2HighlightsScreen: {
    load: async () => (await import('../highlights/DiscoverV2HighlightsScreen')).DiscoverV2HighlightsScreen,
  },
  DiscoverV2HighlightViewScreen: {
    load: async () => (await import('../highlights/DiscoverV2HighlightViewScreen')).DiscoverV2HighlightViewScreen,
  },
};
