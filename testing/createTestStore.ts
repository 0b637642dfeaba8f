import { createAppStore } from '#/app/createAppStore';
import { features } from '#/app/features';
import { startFeatures } from '#/app/startFeatures';
import { registerFeatures } from '#/core/features/registry';

/** A new store with all of the app's slices. */
export function createTestStore() {
  const allFeatures = [...startFeatures, ...features];
  registerFeatures(allFeatures);
  return createAppStore(allFeatures);
}
