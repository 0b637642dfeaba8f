import { openSettings, sources } from './sources';
import type { SystemPermission } from './types';

export const permissions = {
  check: (permission: SystemPermission) => sources[permission].check(),
  request: (permission: SystemPermission) => sources[permission].request(),
  openSettings,
  openSettingsOf: (permission: SystemPermission) => sources[permission].ask?.() ?? openSettings(),
};
