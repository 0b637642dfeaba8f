import type { Feature } from '#/core/features/feature';
import { kivStoryReducer, setAdtrackingStoryEnabled } from '#/store/kivStory/kivStorySlice';

export const discoverFeature: Feature = {
  name: 'discover',
  reducers: { kivStory: kivStoryReducer },
  setAdtrackingStoryEnabled,
  links: {
    promotions: async () => (await import('./links')).handlePromotions,
    story: async () => (await import('./links')).handleStoryDeeplink,
  },
};
