import {
  allowScreenCaptureAsync,
  disableAppSwitcherProtectionAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture';
import { IS_ANDROID } from '#/platform/device/operatingSystem';

const FULL_BLUR = 1;

let heldKey: string | undefined;
let keyCount = 0;

/**
 * Android's block goes with the activity, which a change of font size or language replaces. The module
 * ignores a key that it has seen, so there each call blocks under a new one.
 */
export async function setScreenCaptureBlocked(isBlocked: boolean): Promise<void> {
  const previousKey = heldKey;
  if (!IS_ANDROID && isBlocked === (previousKey !== undefined)) return;
  keyCount += 1;
  heldKey = isBlocked ? `app-${keyCount}` : undefined;

  await Promise.all([
    heldKey && preventScreenCaptureAsync(heldKey),
    previousKey && allowScreenCaptureAsync(previousKey),
    // Android's block blanks the app switcher too.
    !IS_ANDROID && (isBlocked ? enableAppSwitcherProtectionAsync(FULL_BLUR) : disableAppSwitcherProtectionAsync()),
  ]);
}

/** A phone reads the language from the texts themselves. */
export function announceLanguage(_locale: string): void {}
