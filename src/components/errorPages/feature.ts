/*
 * Declares the error alert for all stacks, with its screen imported on demand.
 */
import type { Feature } from '#/core/features/feature';

export const errorPagesFeature: Feature = {
  name: 'errorPages',
  routes: {
    ErrorAlert: { load: async () => (await import('./ErrorAlertScreen')).ErrorAlertScreen, stacks: 'all' },
  },
};
