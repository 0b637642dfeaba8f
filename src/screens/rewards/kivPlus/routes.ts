/*
 * Ties the KivPlus routes to their screens. The parameters merge into the shared RouteParams type,
 * and the dynamic imports put off loading a screen's module until its loader is called.
 */
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    KivPlusBenefitScreen: { entryPoint?: string } | undefined;
    KivPlusWelcome: undefined;
    ShareKiv: undefined;
  }
}

export const kivPlusRoutes: Feature['routes'] = {
  ...routesOf(async () => (await import('./benefits/screens')).screens, {
    KivPlusBenefitScreen: { stacks: 'all' },
    KivPlusWelcome: {},
  }),
  ShareKiv: { load: async () => (await import('./ShareKivScreen')).ShareKivScreen },
};
