import { getItem, setItem } from '#/core/storage/storage';
import type { TextKey } from '#/core/texts/defineTexts';
import { takeTurns } from '#/platform/storage/takeTurns';
import { logSubmissionError } from './logSubmissionError';

export type Sent = {
  id: string;
  customerId: string | null;
  /** An order in the customer's words, and when it was first sent. */
  order?: { title: TextKey; sentAt: number };
};

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    UNHEARD: true;
  }
}

/** The orders of this run. `useSubmission` says what became of them, also after a logout. */
const followed = new Set<string>();

const inTurn = takeTurns();

const update = (change: (sent: readonly Sent[]) => readonly Sent[]) =>
  inTurn(async () => {
    const stored = await getItem<Sent[]>('UNHEARD');
    const before = Array.isArray(stored) ? stored : [];
    const after = change(before);
    if (after.length > 0 || before.length > 0) await setItem('UNHEARD', after);
  }).catch(logSubmissionError);

/** Whoever is logged out, or whose app is closed, before `noteHeard` is told of it in their next login. */
export function awaitWord(sent: Sent): void {
  if (sent.order) followed.add(sent.id);
  void update((others) => [...others.filter(({ id }) => id !== sent.id), sent]);
}

/** The customer has been shown what is known of it, or there is nothing to tell. */
export const noteHeard = (id: string): void => void update((sent) => sent.filter((each) => each.id !== id));

/** What this customer has heard nothing of, once. */
export async function takeUnheard(customerId: string | null): Promise<readonly Sent[]> {
  let unheard: readonly Sent[] = [];
  await update((sent) => {
    unheard = sent.filter((each) => each.customerId === customerId && !followed.has(each.id));
    return sent.filter((each) => !unheard.includes(each));
  });
  return unheard;
}
