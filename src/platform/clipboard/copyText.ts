import { getStringAsync, setStringAsync } from 'expo-clipboard';
import { onReturnToFront } from './onReturnToFront';

const SECRET_TIME = 60_000;

/** Whether the text is now on the clipboard. A browser may refuse. */
export function copyText(text: string): Promise<boolean> {
  return setStringAsync(text).catch(() => false);
}

/** Takes a secret off the clipboard after a minute, unless something else has been copied since. */
export function forgetCopied(secret: string): void {
  setTimeout(() => {
    // Only the app in front can read the clipboard. To any other it is empty, or refuses.
    const stopWaiting = onReturnToFront(() => void forget());
    async function forget() {
      const text = await getStringAsync().catch(() => '');
      if (!text) return;
      stopWaiting();
      if (text === secret) await copyText('');
    }
    void forget();
  }, SECRET_TIME);
}
