/*
 * Tries to get notifications allowed in up to three steps: it reads the status, lets the system
 * ask if that can still help, and otherwise offers the settings.
 */
import './texts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { permissions } from '#/platform/permissions/permissions';
import { PermissionStatus } from '#/platform/permissions/types';
import { allowsNotifications, getNotificationPermissionStatus, openAppSettings } from './permissions';
import { shouldOpenSetting } from './shouldOpenSetting';

/** With `hasOpenedSettings` the customer's decision is still to come. */
export async function enablePushNotification(t: TranslationFunction) {
  const current = await getNotificationPermissionStatus();
  // Only DENIED leads to a request. If the answer to it is BLOCKED, the offer of the settings
  // follows in the same call.
  const status = current === PermissionStatus.DENIED ? await permissions.request('Notifications') : current;
  if (status !== PermissionStatus.BLOCKED) return { isEnabled: allowsNotifications(status), hasOpenedSettings: false };

  const hasOpenedSettings = await shouldOpenSetting({
    title: t('common.notification.permission.missing.title'),
    message: t('common.notification.permission.missing.description'),
    ctaYes: t('common.notification.permission.missing.ctaYes'),
    ctaNo: t('common.notification.permission.missing.ctaNo'),
    shouldOpenOnAndroid: true,
  });
  if (hasOpenedSettings) await openAppSettings();
  // The status is not read again after the settings open, so the caller has to check it once the
  // customer is back.
  return { isEnabled: false, hasOpenedSettings };
}
