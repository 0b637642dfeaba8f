import type { CustomerFeatureFlag, FeatureFlags } from './FeatureFlags';

export type CustomerFlagTest = (name: CustomerFeatureFlag) => boolean;

export const isCustomerFeatureFlagEnabled =
  (flags: FeatureFlags | null): CustomerFlagTest =>
  (name) =>
    flags?.[name]?.enabled === true;
