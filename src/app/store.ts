import { registerFeatures } from '#/core/features/registry';
import { createAppStore } from './createAppStore';
import { features } from './features';

registerFeatures(features);

export const store = createAppStore(features);
