/*
 * Adds the story list to the typed routes, with optional parameters, and imports its screen only
 * when load is called.
 */
import type { Feature } from '#/core/features/feature';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    KivStoryListScreen: { focusStorySlug?: string } | undefined;
  }
}

export const storyRoutes: Feature['routes'] = {
  KivStoryListScreen: {
    load: async () => (await import('./list/KivStoryListScreen')).KivStoryListScreen,
    animation: 'fade',
  },
};
