import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { AllowedPermission, PermissionStatus } from '#/platform/permissions/types';
import { checkAndRequestPermissionIfNeeded } from './permissions';

/** Not in use; its name is fixed. */
export async function enableWriteToStorage(): Promise<boolean> {
  if (!IS_ANDROID) return true;
  const status = await checkAndRequestPermissionIfNeeded(AllowedPermission.Storage);
  return status === PermissionStatus.GRANTED || status === PermissionStatus.LIMITED;
}
