import { getStringAsync } from 'expo-clipboard';
import { copyText } from './copyText';
import { onReturnToFront } from './onReturnToFront';
import { SECRET_TIME } from './secretTime';

/** Puts a secret on the clipboard for a minute, or until something else is copied. False when refused. */
export async function copySecret(secret: string): Promise<boolean> {
  const isCopied = await copyText(secret, { android: { isSensitive: true } });
  if (isCopied) forgetLater(secret);
  return isCopied;
}

function forgetLater(secret: string) {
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
