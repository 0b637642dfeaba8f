/*
 * Describes the identity check feature, importing its errors only on request.
 */
import type { Feature } from '#/core/features/feature';

export const identityCheckFeature: Feature = {
  name: 'identityCheck',
  errors: async () => (await import('./JumioErrors')).JumioErrors,
};
