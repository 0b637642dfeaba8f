import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';

export function DeviceRebindingStack() {
  return <FeatureStack name={SwitchRoutes.DeviceRebindingStack} initialRouteName={Routes.DeviceRebindingFlow} />;
}
