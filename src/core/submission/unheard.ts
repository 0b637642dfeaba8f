import { AppState } from 'react-native';
import { afterIdleCheck } from '#/core/navigation/afterIdleCheck';
import { getItem, setItem } from '#/core/storage/storage';
import type { TextKey } from '#/core/texts/defineTexts';
import { takeTurns } from '#/platform/storage/takeTurns';
import { logSubmissionError } from './logSubmissionError';
import { TIME_TO_READ } from './unsettledRequests';

export interface Sent {
  id: string;
  customerId: string | null;
  /** Zero where nothing of it is on its way any more. */
  sentAt: number;
  /** An order in the customer's words. */
  title?: TextKey;
  /** The id is that of the request, by which the bank knows what became of it. */
  isKnownById?: boolean;
}

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    UNHEARD: true;
  }
}

/** Of this run's orders. They are nothing to store. */
export const amounts = new Map<string, string | undefined>();

const inTurn = takeTurns();

const read = async () => {
  const stored = await getItem<Sent[]>('UNHEARD');
  return Array.isArray(stored) ? stored : [];
};

const update = (change: (sent: readonly Sent[]) => readonly Sent[]) =>
  void inTurn(async () => {
    const before = await read();
    const after = change(before);
    if (after.length > 0 || before.length > 0) await setItem('UNHEARD', after);
  }).catch(logSubmissionError);

/** Stops `noteOnceRead`, where the same is sent again first. */
const reading = new Map<string, () => void>();

/** Whoever is logged out, or whose app is closed, before `noteHeard` is told of it in their next login. */
export function awaitWord(sent: Sent): void {
  reading.get(sent.id)?.();
  update((others) => [...others.filter(({ id }) => id !== sent.id), sent]);
}

/** The customer knows what became of it, or there is nothing to tell. */
export const noteHeard = (id: string): void => update((sent) => sent.filter((each) => each.id !== id));

/** It has failed, and its customer has yet to hear of it. */
export const noteFailed = (id: string): void =>
  update((sent) => sent.map((each) => (each.id === id ? { ...each, sentAt: 0 } : each)));

/** For what the app shows now, or as soon as it is in front: after a moment there, the customer has read it. */
export function noteOnceRead(id: string, isLoggedOut: () => boolean): void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = () => {
    clearTimeout(timer);
    subscription.remove();
  };
  const finish = () => {
    stop();
    if (!isLoggedOut()) noteHeard(id);
  };
  const look = () => {
    clearTimeout(timer);
    if (AppState.currentState !== 'background') timer = setTimeout(() => void afterIdleCheck(finish), TIME_TO_READ);
  };
  const subscription = AppState.addEventListener('change', look);
  reading.get(id)?.();
  reading.set(id, stop);
  look();
}

export const readUnheard = (customerId: string | null): Promise<readonly Sent[]> =>
  inTurn(read).then(
    (sent) => sent.filter((each) => each.customerId === customerId),
    (error: unknown) => {
      logSubmissionError(error);
      return [];
    },
  );
