import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { KorvelSharedLibrary } from '#/platform/sharedLibrary/KorvelSharedLibrary';

/** The system's own call screen may not be used on the mainland. Where the bank knows the country, that decides. */
export async function isCallKitServiceAvailable(countryCode?: string | null): Promise<boolean> {
  if (IS_ANDROID) return false;
  const isSupported = await KorvelSharedLibrary.isCallKitSupported();
  return countryCode ? countryCode !== 'CN' : isSupported;
}
