import { useIsInMaintenance } from '#/core/flags/useIsInMaintenance';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    rtgs_maintenance: true;
  }
}

export const useIsRtgsInMaintenance = () => useIsInMaintenance('rtgs_maintenance');
