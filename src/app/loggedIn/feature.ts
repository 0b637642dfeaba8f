/*
 * Registers the logged-in stack and its two menu screens, and adds their routes to the app's typed
 * route parameters. The loaders import a module only when they are called.
 */
import type { Feature } from '#/core/features/feature';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    /**
     * Undefined means that the route takes no parameters.
     */
    ActionsMenu: undefined;
    MoreMenuScreen: undefined;
  }
}

export const loggedInFeature: Feature = {
  name: 'loggedIn',
  stacks: { LoggedInStack: async () => (await import('./LoggedInStackWithDrawer')).LoggedInStackWithDrawer },
  routes: {
    ActionsMenu: {
      // The transparent modal keeps the screen beneath in view.
      load: async () => (await import('./actionsMenu/ActionsMenuScreen')).ActionsMenuScreen,
      options: {
        presentation: 'containedTransparentModal',
        animation: 'none',
        contentStyle: { backgroundColor: 'transparent' },
      },
    },
    MoreMenuScreen: { load: async () => (await import('./moreMenu/MoreMenuScreen')).MoreMenuScreen, animation: 'fade' },
  },
};
