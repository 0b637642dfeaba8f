/*
 * Registers the login history screen as a feature, with its code imported when the route is
 * loaded.
 */
import type { Feature } from '#/core/features/feature';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    AuthenticationEventsScreen: undefined;
  }
}

export const historyFeature: Feature = {
  name: 'history',
  routes: {
    AuthenticationEventsScreen: {
      load: async () => (await import('./AuthenticationEventsScreen')).AuthenticationEventsScreen,
    },
  },
};
