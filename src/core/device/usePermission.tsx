import { use, useState } from 'react';
import { CoreViewsContext } from '#/core/views/CoreViewsContext';
import { type AllowedPermission, PermissionStatus } from '#/platform/permissions/types';
import { checkPermission, openAppSettings, requestPermission } from './permissions';

/** Whoever has opened the settings may have allowed it there since. */
type OnDenied = (hasOpenedSettings: boolean) => unknown;
type Request = { isOpen: boolean; isBlocked: boolean; onGranted: () => unknown; onDenied?: OnDenied };

const isUsable = (status: PermissionStatus) =>
  status === PermissionStatus.GRANTED || status === PermissionStatus.LIMITED;

/** Says why a permission is needed before the system asks. The screen renders `requestModal`. */
export function usePermission(permission: AllowedPermission) {
  const { PermissionRequestModal } = use(CoreViewsContext);
  const [request, setRequest] = useState<Request>();

  async function requestIfNeeded(onGranted: () => unknown, onDenied?: OnDenied): Promise<void> {
    const status = await checkPermission(permission);
    if (isUsable(status)) await onGranted();
    else if (status === PermissionStatus.UNAVAILABLE) await onDenied?.(false);
    else setRequest({ isOpen: true, isBlocked: status === PermissionStatus.BLOCKED, onGranted, onDenied });
  }

  async function answer(answered: Request, isAllowed: boolean) {
    if (!answered.isOpen) return;
    setRequest({ ...answered, isOpen: false });
    const opensSettings = isAllowed && answered.isBlocked;
    if (opensSettings) await openAppSettings();
    const isGranted = isAllowed && !opensSettings && isUsable(await requestPermission(permission));
    await (isGranted ? answered.onGranted() : answered.onDenied?.(opensSettings));
  }

  const requestModal = request ? (
    <PermissionRequestModal
      isVisible={request.isOpen}
      permission={permission}
      isBlocked={request.isBlocked}
      onAllow={() => answer(request, true)}
      onRefuse={() => answer(request, false)}
    />
  ) : null;

  return { requestIfNeeded, requestModal };
}
