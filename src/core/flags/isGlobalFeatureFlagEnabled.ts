import type { RootState } from '#/core/state/types';
import type { GlobalFeatureFlag } from './FeatureFlags';

export const isGlobalFeatureFlagEnabled = (state: RootState, name: GlobalFeatureFlag): boolean =>
  state.app.globalFeatureFlags?.[name]?.enabled === true;
