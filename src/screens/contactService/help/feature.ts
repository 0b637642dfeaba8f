import type { FaqTopics } from '#/components/moreMenu/FaqMainTags';
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    FaqHome: undefined;
    FaqFiltered: FaqTopics;
  }
}

export const helpFeature: Feature = {
  name: 'help',
  routes: routesOf(async () => (await import('./screens')).screens, {
    FaqHome: { stacks: 'all' },
    FaqFiltered: { stacks: 'all' },
  }),
};
