import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { showSystemAlert } from '#/platform/systemDialog/showSystemAlert';

type SettingsPrompt = {
  title: string;
  message: string;
  ctaYes?: string;
  ctaNo?: string;
  shouldOpenOnAndroid?: boolean;
};

/** Asks whether to go to the settings. On Android it asks only when told to. */
export async function shouldOpenSetting(prompt: SettingsPrompt): Promise<boolean> {
  const { title, message, ctaYes = 'Open settings', ctaNo = 'Cancel', shouldOpenOnAndroid = false } = prompt;
  if (IS_ANDROID && !shouldOpenOnAndroid) return false;
  return showSystemAlert({ title, message, confirmLabel: ctaYes, cancelLabel: ctaNo });
}
