import { getStringAsync, setStringAsync } from 'expo-clipboard';

const SECRET_TIME = 60_000;

/** Whether the text is now on the clipboard. A browser may refuse. */
export function copyText(text: string): Promise<boolean> {
  return setStringAsync(text).catch(() => false);
}

/** Takes a secret off the clipboard after a minute, unless something else has been copied since. */
export function forgetCopied(secret: string): void {
  setTimeout(() => {
    void getStringAsync()
      .then((text) => text === secret && setStringAsync(''))
      .catch(() => undefined);
  }, SECRET_TIME);
}
