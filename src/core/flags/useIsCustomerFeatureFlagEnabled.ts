import { useTypedSelector } from '#/core/state/hooks';
import type { CustomerFeatureFlag } from './FeatureFlags';
import { isCustomerFeatureFlagEnabled } from './isCustomerFeatureFlagEnabled';

export const useIsCustomerFeatureFlagEnabled = (name: CustomerFeatureFlag): boolean =>
  useTypedSelector((state) => isCustomerFeatureFlagEnabled(state.app.customerFeatureFlags)(name));
