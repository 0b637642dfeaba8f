import { useTypedSelector } from '#/core/state/hooks';
import { allCustomerFeatureFlagSelector } from './allCustomerFeatureFlagSelector';

export const useAllCustomerFeatureFlags = () => useTypedSelector(allCustomerFeatureFlagSelector);
