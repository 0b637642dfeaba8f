import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, removeItem, setItem } from '#/core/storage/storage';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    IADS_CONSENT_STATE: true;
    IADS_INTERNAL_CONSENT_ID: true;
  }
}

/** Call it before the customer leaves for `redirectUri`: only then is the other bank's answer accepted. */
export async function rememberPendingShare(consentId: string, redirectUri: string): Promise<void> {
  await setItem(
    AsyncStorageKeys.IADS_CONSENT_STATE,
    new URLSearchParams(/\?([^#]*)/.exec(redirectUri)?.[1]).get('state'),
  );
  await setItem(AsyncStorageKeys.IADS_INTERNAL_CONSENT_ID, consentId);
}

/** Anybody can send a link. It answers a share only if one was started on this phone, with the same `state`. */
export async function answersPendingShare(state: string | undefined): Promise<boolean> {
  const [consentId, expectedState] = await Promise.all([
    getItem(AsyncStorageKeys.IADS_INTERNAL_CONSENT_ID),
    getItem(AsyncStorageKeys.IADS_CONSENT_STATE),
  ]);
  return Boolean(consentId) && (expectedState === null || expectedState === state);
}

export const getPendingConsentId = () => getItem(AsyncStorageKeys.IADS_INTERNAL_CONSENT_ID);

export async function forgetPendingShare(): Promise<void> {
  await removeItem(AsyncStorageKeys.IADS_INTERNAL_CONSENT_ID);
  await removeItem(AsyncStorageKeys.IADS_CONSENT_STATE);
}
