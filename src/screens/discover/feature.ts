/*
 * Gathers what the app needs to know of the discover feature: its routes, its reducer, its
 * clean-up at logout and wipe, and its link handlers. The link handlers and story functions are
 * imported only when called, which keeps their modules out of the load of this one.
 */
import type { Feature } from '#/core/features/feature';
import { kivStoryReducer, setAdtrackingStoryEnabled } from '#/domain/content/stories/kivStorySlice';
import { discoverHomeRoutes } from './home/routes';
import { merchantRoutes } from './merchants/routes';
import { postRoutes } from './posts/routes';
import { storyRoutes } from './stories/routes';

/**
 * Merged into the shared route table; `undefined` means that the screen takes no parameters.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    ReceiveMobileUpdates: undefined;
  }
}

export const discoverFeature: Feature = {
  name: 'discover',
  routes: {
    ...discoverHomeRoutes,
    ...postRoutes,
    ...storyRoutes,
    ...merchantRoutes,
    ReceiveMobileUpdates: {
      load: async () => (await import('./mobileUpdates/ReceiveMobileUpdatesScreen')).ReceiveMobileUpdatesScreen,
    },
  },
  reducers: { kivStory: kivStoryReducer },
  keepsStateAtLogout: ['kivStory'],
  setAdtrackingStoryEnabled,
  // Logout only drops a running fetch, in keeping with `kivStory` being listed as kept; a wipe
  // calls `forgetStories` instead.
  onLogout: async () => (await import('#/domain/content/stories/fetchStories')).dropRunningFetch(),
  onWipe: async () => (await import('#/domain/content/stories/fetchStories')).forgetStories(),
  links: {
    product: async () => (await import('./openProduct')).openProduct,
    promotions: async () => (await import('./links')).handlePromotions,
    story: async () => (await import('./links')).handleStoryDeeplink,
  },
};
