import { useTypedSelector } from '#/core/state/hooks';
import type { GlobalFeatureFlag } from './FeatureFlags';
import { isGlobalFeatureFlagEnabled } from './isGlobalFeatureFlagEnabled';

export const useIsGlobalFeatureFlagEnabled = (name: GlobalFeatureFlag): boolean =>
  useTypedSelector((state) => isGlobalFeatureFlagEnabled(state, name));
