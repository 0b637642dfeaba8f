import type { Feature } from '#/core/features/feature';
import { kivStoryReducer, setAdtrackingStoryEnabled } from '#/store/kivStory/kivStorySlice';
import { merchantRoutes } from './merchants/routes';
import type { TermsSection } from './posts/useTermsAndConditions';
import { storyRoutes } from './stories/routes';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    DiscoverV2TermsAndConditionsScreen: { sections: readonly TermsSection[]; tncType: string };
  }
}

export const discoverFeature: Feature = {
  name: 'discover',
  routes: {
    ...storyRoutes,
    ...merchantRoutes,
    DiscoverV2TermsAndConditionsScreen: {
      load: async () => (await import('./posts/DiscoverV2TermsAndConditionsScreen')).DiscoverV2TermsAndConditionsScreen,
    },
  },
  reducers: { kivStory: kivStoryReducer },
  keepsStateAtLogout: ['kivStory'],
  setAdtrackingStoryEnabled,
  onLogout: async () => (await import('./stories/fetchStories')).dropRunningFetch(),
  onWipe: async () => (await import('./stories/fetchStories')).forgetStories(),
  links: {
    promotions: async () => (await import('./links')).handlePromotions,
    story: async () => (await import('./links')).handleStoryDeeplink,
  },
};
