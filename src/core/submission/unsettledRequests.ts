import { isRecord } from '#/core/errors/isRecord';
import { generateRequestId } from '#/core/graphql/generateRequestId';
import { getItem, setItem } from '#/core/storage/storage';
import { sha256 } from '#/platform/crypto/digests';
import { logSubmissionError } from './logSubmissionError';

type Unsettled = { requestId: string; digest: string; sentAt: number };

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    UNSETTLED_REQUESTS: true;
  }
}

const LIFETIME = 24 * 60 * 60_000;

const withSortedKeys = (_: string, value: unknown) =>
  isRecord(value) ? Object.fromEntries(Object.entries(value).sort(([a], [b]) => (a < b ? -1 : 1))) : value;

/** The same text for the same order of the same customer, however its record was put together. */
export const describeIntent = (customerId: string | null, name: string, order: unknown): string =>
  JSON.stringify([customerId, name, order], withSortedKeys);

const digestOf = (intent: string, requestId: string) =>
  Array.from(sha256(requestId + intent), (byte) => byte.toString(16).padStart(2, '0')).join('');

let lastInLine: Promise<unknown> = Promise.resolve();

/** Changes take turns, so that none writes over another. A storage that fails does not stop a payment. */
function update(change: (requests: Unsettled[]) => Unsettled[]) {
  lastInLine = lastInLine
    .then(async () => {
      const stored = await getItem<Unsettled[]>('UNSETTLED_REQUESTS');
      const live = Array.isArray(stored) ? stored.filter(({ sentAt }) => Date.now() - sentAt < LIFETIME) : [];
      await setItem('UNSETTLED_REQUESTS', change(live));
    })
    .catch(logSubmissionError);
  return lastInLine;
}

/** The id of an earlier request for this intent whose outcome the customer has not seen, or else a new one, stored. */
export async function claimRequest(intent: string) {
  const requestId = generateRequestId();
  const fresh = { requestId, digest: digestOf(intent, requestId), sentAt: Date.now() };
  let earlier: Unsettled | undefined;
  await update((requests) => {
    earlier = requests.find((request) => request.digest === digestOf(intent, request.requestId));
    return earlier ? requests : [...requests, fresh];
  });
  return { ...(earlier ?? fresh), isEarlier: earlier !== undefined };
}

export function settleRequest(requestId: string): void {
  void update((requests) => requests.filter((request) => request.requestId !== requestId));
}
