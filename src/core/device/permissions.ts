import { permissions } from '#/platform/permissions/permissions';
import { AllowedPermission, PermissionStatus } from '#/platform/permissions/types';

export const checkPermission = (permission: AllowedPermission) => permissions.check(permission);
export const requestPermission = (permission: AllowedPermission) => permissions.request(permission);
export const openAppSettings = () => permissions.openSettings();
export const openSettingsOf = (permission: AllowedPermission) => permissions.openSettingsOf(permission);

export async function checkAndRequestPermissionIfNeeded(permission: AllowedPermission): Promise<PermissionStatus> {
  const status = await checkPermission(permission);
  return status === PermissionStatus.DENIED ? requestPermission(permission) : status;
}

/** Nothing when it cannot be read. */
export const getNotificationPermissionStatus = () => permissions.check('Notifications').catch(() => undefined);

/** Quiet delivery counts: the notifications do arrive. */
export const allowsNotifications = (status: PermissionStatus | undefined): boolean =>
  status === PermissionStatus.GRANTED || status === PermissionStatus.LIMITED;

export const isPushNotificationEnabled = async () => allowsNotifications(await getNotificationPermissionStatus());

export const isMicrophonePermissionEnabled = async () =>
  (await checkPermission(AllowedPermission.Microphone)) === PermissionStatus.GRANTED;

export const canRequestTracking = async () =>
  (await checkPermission(AllowedPermission.AdTracking)) === PermissionStatus.DENIED;

export const canRequestBluetoothPermission = async () =>
  (await checkPermission(AllowedPermission.Bluetooth)) === PermissionStatus.DENIED;
