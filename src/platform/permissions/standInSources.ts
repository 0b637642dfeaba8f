import { createFastStore } from '#/platform/storage/fastStore';
import { showSystemAlert } from '#/platform/systemDialog/showSystemAlert';
import { inSystemLanguage } from '#/platform/systemDialog/systemLanguage';
import { type PermissionSource, PermissionStatus, type SystemPermission } from './types';

/** For a permission that needs no asking, or that this platform does not have. */
export const fixedSource = (status: PermissionStatus): PermissionSource => ({
  check: async () => status,
  request: async () => status,
});

/** Asks in a dialog, once, and remembers the answer as a phone does. */
function askingSource(permission: SystemPermission, question: () => string) {
  const answers = createFastStore('permissions');

  async function check() {
    const answer = answers.get(permission);
    return answer === PermissionStatus.GRANTED || answer === PermissionStatus.BLOCKED
      ? answer
      : PermissionStatus.DENIED;
  }

  async function ask() {
    const isAllowed = await showSystemAlert({
      title: question(),
      confirmLabel: inSystemLanguage('Allow', '允許'),
      cancelLabel: inSystemLanguage('Don’t allow', '不允許'),
    });
    answers.set(permission, isAllowed ? PermissionStatus.GRANTED : PermissionStatus.BLOCKED);
  }

  async function request() {
    if ((await check()) === PermissionStatus.DENIED) await ask();
    return check();
  }

  return { check, request, ask };
}

export const adTrackingStandIn = askingSource('AdTracking', () =>
  inSystemLanguage(
    'Allow Kiv to track your activity across other apps and websites?',
    '允許 Kiv 追蹤你在其他應用程式和網站的活動？',
  ),
);

export const notificationsStandIn = askingSource('Notifications', () =>
  inSystemLanguage('Allow Kiv to send you notifications?', '允許 Kiv 向你傳送通知？'),
);

export const contactsStandIn = askingSource('Contacts', () =>
  inSystemLanguage('Allow Kiv to access your contacts?', '允許 Kiv 取用你的通訊錄？'),
);
