import { useState } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { apolloClient } from '#/core/graphql/apolloClient';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, removeItem, setItem } from '#/core/storage/storage';
import { GetIsOwnFpsRegisteredDocument } from './fps.generated';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    FPS_PROXY_REGISTERED: true;
    LAST_FETCH_FPS_PROXY_TIMESTAMP: true;
  }
}

const LIFETIME_SECONDS = 24 * 60 * 60;

const unixTime = () => Math.floor(Date.now() / 1000);

async function readStoredAnswer(): Promise<boolean | null> {
  const readAt = await getItem<number>(AsyncStorageKeys.LAST_FETCH_FPS_PROXY_TIMESTAMP);
  return readAt && unixTime() - readAt < LIFETIME_SECONDS
    ? getItem<boolean>(AsyncStorageKeys.FPS_PROXY_REGISTERED)
    : null;
}

async function storeAnswer(isRegistered: boolean): Promise<void> {
  await setItem(AsyncStorageKeys.FPS_PROXY_REGISTERED, isRegistered);
  await setItem(AsyncStorageKeys.LAST_FETCH_FPS_PROXY_TIMESTAMP, unixTime());
}

export const forgetFpsRegistered = () => removeItem(AsyncStorageKeys.LAST_FETCH_FPS_PROXY_TIMESTAMP);

async function read(): Promise<boolean> {
  const stored = await readStoredAnswer();
  if (stored !== null) return stored;
  // Through the client: a lazy query would abort each run but the last.
  const { data } = await apolloClient.query({ query: GetIsOwnFpsRegisteredDocument, fetchPolicy: 'network-only' });
  const isRegistered = data?.customer.isOwnFPSRegisteredV2 ?? false;
  await storeAnswer(isRegistered);
  return isRegistered;
}

/** True until it is known, so that nobody is offered what they have. The bank's answer is kept for a day. */
export function useFPSRegistered() {
  const [answer, setAnswer] = useState<boolean>();
  const reload = () => read().then(setAnswer, () => setAnswer(false));
  useEffectOnce(reload);

  return { fpsRegistered: answer ?? true, isKnown: answer !== undefined, reload };
}
