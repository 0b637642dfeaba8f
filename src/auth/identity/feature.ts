import type { Feature } from '#/core/features/feature';

export const identityFeature: Feature = {
  name: 'identity',
  errors: async () => (await import('./alerts/identityErrors')).identityErrors,
  // A selfie that was under way must not stay up above the login screen.
  onLogout: async () => (await import('#/auth/authenticator/DaonService')).DaonService.enforceCameraClosure,
};
