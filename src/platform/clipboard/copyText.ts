import { setStringAsync } from 'expo-clipboard';

/** Whether the text is now on the clipboard. A browser may refuse. */
export function copyText(text: string): Promise<boolean> {
  return setStringAsync(text).catch(() => false);
}
