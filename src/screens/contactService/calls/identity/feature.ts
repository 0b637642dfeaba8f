import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    VideoAcceptanceHome: undefined;
    VideoIdvCall: undefined;
  }
}

const IN_STACK = { stacks: ['VideoCallStack'], options: { gestureEnabled: false } } as const;

export const identityCallFeature: Feature = {
  name: 'identityCall',
  stacks: { VideoCallStack: async () => (await import('./screens')).VideoCallStack },
  routes: routesOf(async () => (await import('./screens')).screens, {
    VideoAcceptanceHome: IN_STACK,
    VideoIdvCall: IN_STACK,
  }),
  push: { VIDEO_CALL: async () => (await import('./videoCallPushHandler')).videoCallPushHandler },
};
