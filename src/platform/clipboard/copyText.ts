import { type SetStringOptions, setStringAsync } from 'expo-clipboard';

/** Whether the text is now on the clipboard. A browser may refuse. */
export function copyText(text: string, options?: SetStringOptions): Promise<boolean> {
  return setStringAsync(text, options).catch(() => false);
}
