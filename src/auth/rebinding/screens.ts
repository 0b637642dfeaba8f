import { DeviceRebindingFlow } from './DeviceRebindingFlow';
import { DeviceRebindingStack } from './DeviceRebindingStack';

export const screens = { DeviceRebindingStack, DeviceRebindingFlow };
