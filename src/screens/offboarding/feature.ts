import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    OffboardingStack: StackParams<'Offboarding'>;
    Offboarding: undefined;
    OffboardingCashbackConfirmation: undefined;
    OffboardingSuccess: undefined;
    OffboardingWelcomeBack: undefined;
  }
}

export const offboardingFeature: Feature = {
  name: 'offboarding',
  catchUp: async (dispatch) => dispatch((await import('./serverActions')).rereadOffboarding()),
  errors: async () => (await import('./OffboardingAppErrors')).OffboardingAppErrors,
  stacks: { AccountClosedScreen: async () => (await import('./AccountClosedScreen')).AccountClosedScreen },
  routes: routesOf(async () => (await import('./screens')).screens, {
    OffboardingStack: {},
    Offboarding: { stacks: ['OffboardingStack'], options: { animation: 'slide_from_right' } },
    OffboardingCashbackConfirmation: {
      stacks: ['OffboardingStack'],
      animation: 'slide_from_bottom',
      options: { gestureEnabled: false },
    },
    OffboardingSuccess: { options: { gestureEnabled: false } },
    OffboardingWelcomeBack: { options: { gestureEnabled: false } },
  }),
};
