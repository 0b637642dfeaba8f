import type { RootState } from '#/core/state/types';
import type { FeatureFlags } from './FeatureFlags';

/** Null while nobody is logged in. */
export const allCustomerFeatureFlagSelector = (state: RootState): FeatureFlags | null => state.app.customerFeatureFlags;
