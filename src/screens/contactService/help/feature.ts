import type { FaqTopics } from '#/components/moreMenu/FaqMainTags';
import type { Feature } from '#/core/features/feature';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    FaqHome: undefined;
    FaqFiltered: FaqTopics;
  }
}

const loadScreens = () => import('./faqScreens');

export const helpFeature: Feature = {
  name: 'help',
  routes: {
    FaqHome: { load: async () => (await loadScreens()).FaqHomeScreen, stacks: 'all' },
    FaqFiltered: { load: async () => (await loadScreens()).FaqFilteredScreenV2, stacks: 'all' },
  },
};
