import { canRequestBluetoothPermission } from '#/core/device/permissions';
import { usePermission } from '#/core/device/usePermission';
import { useIsGlobalFeatureFlagEnabled } from '#/core/flags/useIsGlobalFeatureFlagEnabled';
import { BluetoothDevices } from '#/platform/calls/BluetoothDevices';
import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { AllowedPermission } from '#/platform/permissions/types';

// Before Android 12 the permission counts as granted, so there it cannot be requested.
const isPermissionOfUse = async () =>
  (await BluetoothDevices.isHavingBluetoothHeadset()) && (await canRequestBluetoothPermission());

/** From Android 12 on a headset needs a permission. The call goes ahead with or without it. */
export function useCheckBluetoothPermission() {
  const isEnabled = useIsGlobalFeatureFlagEnabled('android_bluetooth_permission_for_call');
  const { requestIfNeeded, requestModal } = usePermission(AllowedPermission.Bluetooth);

  async function checkBluetoothPermissionIfNeeded(onDone: () => void) {
    if (isEnabled && IS_ANDROID && (await isPermissionOfUse())) await requestIfNeeded(onDone, onDone);
    else onDone();
  }

  return { checkBluetoothPermissionIfNeeded, bluetoothRequestModal: requestModal };
}
