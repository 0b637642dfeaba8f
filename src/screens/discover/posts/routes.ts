/*
 * Declares the parameters of the post screens and how each screen is loaded. The type declaration
 * merges into the app's RouteParams, while postRoutes holds the loaders at run time, so a route's
 * name has to be the same in both.
 */
import type { Feature } from '#/core/features/feature';
import type { TermsSection } from '#/domain/content/posts/useTermsAndConditions';
import type { GroupedFeaturedPostThumbnail } from '../thumbs/GroupedFeaturedThumb';
import type { FeaturedPostMetadata } from './FeaturedPostMetadata';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    DiscoverFeatured: { featuredPostMetadata: FeaturedPostMetadata; source?: string };
    DiscoverGroupedFeaturedPost: { thumb: GroupedFeaturedPostThumbnail };
    /** `id` is that of the post whose terms they are. */
    DiscoverV2TermsAndConditionsScreen: { sections: readonly TermsSection[]; tncType: string; id?: string };
    /**
     * Undefined means that the screen takes no parameters.
     */
    PayrollCvpPromoScreen: undefined;
  }
}

/**
 * Each screen is imported inside its load function, so its module is only evaluated once the route
 * asks for it. A static import here would load it along with this list.
 */
export const postRoutes: Feature['routes'] = {
  DiscoverFeatured: {
    load: async () => (await import('./DiscoverV2FeaturedScreen')).DiscoverV2FeaturedScreen,
    stacks: 'all',
  },
  DiscoverGroupedFeaturedPost: {
    load: async () => (await import('./groups/GroupedFeaturedPostScreen')).GroupedFeaturedPostScreen,
  },
  DiscoverV2TermsAndConditionsScreen: {
    load: async () => (await import('./DiscoverV2TermsAndConditionsScreen')).DiscoverV2TermsAndConditionsScreen,
    stacks: 'all',
  },
  PayrollCvpPromoScreen: { load: async () => (await import('./PayrollCvpPromoScreen')).PayrollCvpPromoScreen },
};
