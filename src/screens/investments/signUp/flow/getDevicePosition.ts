import { getPosition } from '#/platform/location/getPosition';
import { permissions } from '#/platform/permissions/permissions';
import { PermissionStatus } from '#/platform/permissions/types';

/** Where the phone is. Only whether it says so honestly is of interest here. */
export type DevicePosition = { mocked?: boolean };

const OPTIONS = { enableHighAccuracy: false, timeout: 3000, maximumAge: 60_000 };

/** Nothing unless the app may know already: nobody has to give their location away to invest. */
export async function getDevicePosition(): Promise<DevicePosition | undefined> {
  try {
    return (await permissions.check('Location')) === PermissionStatus.GRANTED ? await getPosition(OPTIONS) : undefined;
  } catch {
    return undefined;
  }
}
