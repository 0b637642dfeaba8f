import { registerFeatures } from '#/core/features/registry';
import { createAppStore, createRootReducer } from './createAppStore';
import { startFeatures } from './startFeatures';

export const store = createAppStore(startFeatures);

registerFeatures(startFeatures, async () => {
  const { features } = await import('./features');
  store.replaceReducer(createRootReducer([...startFeatures, ...features]));
  return features;
});
