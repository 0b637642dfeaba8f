/*
 * Asks for the camera or the microphone and explains what to do when the system gives no access.
 * Both checks only supply texts; `askFor` makes the request, picks the alert that fits the status
 * and answers whether access is granted now.
 */
import './texts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { AllowedPermission, PermissionStatus } from '#/platform/permissions/types';
import { showSystemAlert } from '#/platform/systemDialog/showSystemAlert';
import { checkAndRequestPermissionIfNeeded, openAppSettings } from './permissions';
import { shouldOpenSetting } from './shouldOpenSetting';

async function askFor(
  permission: AllowedPermission,
  t: TranslationFunction,
  prompt: { title: string; message: string },
  absence: { title: string; message: string },
) {
  const status = await checkAndRequestPermissionIfNeeded(permission);
  // The system no longer asks in this state, so only the settings can change it.
  if (status === PermissionStatus.BLOCKED) {
    const buttons = { ctaYes: t('common.permission.openSettings'), ctaNo: t('common.cta.cancel') };
    // Opening the settings does not change the answer, which stays false for this call. The caller
    // has to check again later.
    if (await shouldOpenSetting({ ...prompt, ...buttons, shouldOpenOnAndroid: true })) await openAppSettings();
  }
  if (status === PermissionStatus.UNAVAILABLE) await showSystemAlert({ ...absence, confirmLabel: t('common.cta.ok') });
  // A plain DENIED gives false without an alert, and LIMITED is not enough either.
  return status === PermissionStatus.GRANTED;
}

/**
 * The first pair of texts is for a blocked camera, the second for a device without one.
 */
export const checkCameraPermission = (t: TranslationFunction): Promise<boolean> =>
  askFor(
    AllowedPermission.Camera,
    t,
    {
      title: t('common.camera.permission.missing.title'),
      message: t('common.camera.permission.missing.description'),
    },
    { title: t('common.camera.absent.title'), message: t('common.camera.absent.description') },
  );

/** Nothing uses it yet. */
export const checkMicrophonePermission = (t: TranslationFunction): Promise<boolean> =>
  askFor(
    AllowedPermission.Microphone,
    t,
    {
      title: t('common.microphone.permission.missing.title'),
      message: t('common.microphone.permission.missing.description'),
    },
    { title: t('common.microphone.absent.title'), message: t('common.microphone.absent.description') },
  );
