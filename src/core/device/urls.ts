import { Linking } from 'react-native';
import { openAddress } from '#/platform/openAddress/openAddress';

/** Addresses come from content and from links. These kinds would run code or read files, with the app's rights. */
const UNSAFE_SCHEMES = ['javascript:', 'data:', 'blob:', 'file:', 'content:', 'intent:', 'vbscript:'];

const canOpen = async (url: string) => !UNSAFE_SCHEMES.includes(new URL(url).protocol) && Linking.canOpenURL(url);

export const checkCanOpenUrl = (url: string): Promise<boolean> => canOpen(url).catch(() => false);

/** Rejects unless the system has taken the address. */
export async function openUrl(url: string): Promise<void> {
  if (UNSAFE_SCHEMES.includes(new URL(url).protocol)) throw new Error('This kind of address is never opened.');
  await openAddress(url);
}

/** False when asking or opening failed. An address that nothing can open is no failure. */
export async function openUrlIfPossible(url: string): Promise<boolean> {
  try {
    if (await canOpen(url)) await openAddress(url);
    return true;
  } catch {
    return false;
  }
}
