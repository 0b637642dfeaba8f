import { createAppStore } from '#/app/createAppStore';
import { features } from '#/app/features';
import { registerFeatures } from '#/core/features/registry';

/** A new store with all of the app's slices. */
export function createTestStore() {
  registerFeatures(features);
  return createAppStore(features);
}
