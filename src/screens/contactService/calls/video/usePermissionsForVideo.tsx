import { checkPermission } from '#/core/device/permissions';
import { usePermission } from '#/core/device/usePermission';
import { AllowedPermission, PermissionStatus } from '#/platform/permissions/types';
import { useCheckBluetoothPermission } from '../useCheckBluetoothPermission';

/** A device that is not there cannot be allowed: whether a call works without it is the video service's to say. */
function useDevicePermission(permission: AllowedPermission) {
  const { requestIfNeeded, requestModal } = usePermission(permission);

  async function request(onGranted: () => unknown, onRefused?: () => void) {
    if ((await checkPermission(permission)) === PermissionStatus.UNAVAILABLE) await onGranted();
    else await requestIfNeeded(onGranted, onRefused);
  }

  return { request, requestModal };
}

export function usePermissionsForVideo() {
  const microphone = useDevicePermission(AllowedPermission.Microphone);
  const camera = useDevicePermission(AllowedPermission.Camera);
  const { checkBluetoothPermissionIfNeeded, bluetoothRequestModal } = useCheckBluetoothPermission();

  const requestAllPermissions = (onDone: () => void, onRefused?: () => void) =>
    microphone.request(() => camera.request(() => checkBluetoothPermissionIfNeeded(onDone), onRefused), onRefused);

  const requestPermissionModal = (
    <>
      {microphone.requestModal}
      {camera.requestModal}
      {bluetoothRequestModal}
    </>
  );

  return { requestAllPermissions, requestPermissionModal };
}
