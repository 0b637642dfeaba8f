/*
 * Answers whether the app may write to storage, and asks for the permission on Android alone.
 */
import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { AllowedPermission, PermissionStatus } from '#/platform/permissions/types';
import { checkAndRequestPermissionIfNeeded } from './permissions';

/** Nothing uses it yet. */
export async function enableWriteToStorage(): Promise<boolean> {
  if (!IS_ANDROID) return true;
  const status = await checkAndRequestPermissionIfNeeded(AllowedPermission.Storage);
  // Partial access counts as allowed.
  return status === PermissionStatus.GRANTED || status === PermissionStatus.LIMITED;
}
