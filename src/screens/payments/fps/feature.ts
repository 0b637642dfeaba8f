/*
 * Declares the FPS routes with their parameters and imports their screens only when needed.
 */
import type { Feature } from '#/core/features/feature';
import type { FpsProxyType } from '#/core/graphql/schema.generated';
import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    SettingsFps: { closeAction?: () => void } | undefined;
    SettingsFpsModalScreen: { closeAction?: () => void } | undefined;
    /**
     * Without `undefined` in its type, `proxyType` must be passed; the other three routes can open
     * without parameters.
     */
    SettingsFpsOtherBanksScreen: { proxyType: FpsProxyType };
    OnboardingFpsRegistrationScreen: { onDone?: () => void } | undefined;
  }
}

export const fpsFeature: Feature = {
  name: 'fps',
  routes: routesOf(async () => (await import('./screens')).screens, {
    SettingsFps: {},
    SettingsFpsModalScreen: { animation: 'slide_from_bottom' },
    SettingsFpsOtherBanksScreen: {},
    OnboardingFpsRegistrationScreen: { stacks: ['LoggedInStack', 'OnboardingSuccessStack', 'LoanPostOnboardingStack'] },
  }),
};
