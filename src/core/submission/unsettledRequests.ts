import { AppState } from 'react-native';
import { failIfSilent } from '#/core/device/unlessSilent';
import { isRecord } from '#/core/errors/isRecord';
import { generateRequestId } from '#/core/graphql/generateRequestId';
import type { AppThunk } from '#/core/state/types';
import { getItem, setItem } from '#/core/storage/storage';
import { keyedDigest } from '#/platform/crypto/keyedDigest';
import { uuid } from '#/platform/crypto/random';
import { insist } from '#/platform/storage/insist';
import { secureStore } from '#/platform/storage/secureStore';
import { takeTurns } from '#/platform/storage/takeTurns';
import { onUserActivity } from '#/platform/userActivity/userActivity';
import { logSubmissionError } from './logSubmissionError';

type Unsettled = {
  requestId: string;
  digest: string;
  otherDigests?: string[];
  changed?: string;
  sentAt: number;
  claimedAt: number;
};

export interface Claim {
  /** Each of them stands for the order. */
  intents: readonly string[];
  /** Intents that an earlier request of the same order may have been kept under. */
  earlierIntents: readonly string[];
  /** What the order changes. Earlier changes of it are dropped, for they are no longer what the customer wants. */
  changed?: string;
}

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    UNSETTLED_REQUESTS: true;
  }
}

const LIFETIME = 24 * 60 * 60_000;
const isKept = (since: number): boolean => Date.now() - since < LIFETIME;
/** Whoever leaves or reloads sooner was tired of waiting, and has not read it. */
export const TIME_TO_READ = 1000;
/** Sooner than a phone turns its screen off by itself. */
const PUT_AWAY_BY_HAND = 10_000;
const DIGEST_KEY = 'submission.digestKey';

const withSortedKeys = (_: string, value: unknown) =>
  isRecord(value) ? Object.fromEntries(Object.entries(value).sort(([a], [b]) => (a < b ? -1 : 1))) : value;

/** The same text for the same order of the same customer, however its record was put together. */
export const describeIntent = (customerId: string | null, name: string, order: unknown): string =>
  JSON.stringify([customerId, name, order], withSortedKeys);

/** Where the keychain is full. Somebody could guess the order then: better than that it is paid twice. */
const NO_KEY = '';

/** Amounts and phone numbers are few enough to try them all, so the digests take a key from the keychain. */
async function readDigestKey() {
  const stored = await failIfSilent(insist(() => secureStore.get(DIGEST_KEY)));
  if (stored) return stored;
  const key = uuid();
  const kept = failIfSilent(secureStore.set(DIGEST_KEY, key)).then(() => key);
  return kept.catch(() => NO_KEY);
}

/** The last one holds while the keychain can't be read. */
let digestKey = NO_KEY;

/** Their outcome has been seen, also where the storage fails to forget them. */
const settled = new Set<string>();

const isLive = ({ requestId, claimedAt }: Unsettled) => !settled.has(requestId) && isKept(claimedAt);

const inTurn = takeTurns();

const read = () => getItem<Unsettled[]>('UNSETTLED_REQUESTS');

/** Changes take turns, so that none writes over another. A storage that fails does not stop a payment. */
const update = (change: (requests: Unsettled[]) => Unsettled[] | Promise<Unsettled[]>) =>
  inTurn(async () => {
    const stored = await read();
    await setItem('UNSETTLED_REQUESTS', await change(Array.isArray(stored) ? stored.filter(isLive) : []));
  }).catch(logSubmissionError);

/** Only then, the same order given again is known to be the same. */
export const isUnsettled = (id: string) =>
  inTurn(read).then(
    (stored) => Array.isArray(stored) && stored.some((each) => each.requestId === id && isLive(each)),
    logSubmissionError,
  );

/**
 * The id of an earlier request for this intent whose outcome the customer has not seen, or else a new one.
 * Either is kept for a day from now: an earlier one may be about to be sent again.
 */
export async function claimRequest({ intents, earlierIntents, changed }: Claim) {
  const claimedAt = Date.now();
  let claim = { requestId: generateRequestId(), sentAt: claimedAt, isEarlier: false };
  await update(async (requests) => {
    digestKey = await readDigestKey().catch(() => digestKey);
    const digestOf = (requestId: string, text: string, key = digestKey) => keyedDigest(key, requestId + text);
    const earlier = requests.find(({ requestId, digest, otherDigests = [] }) =>
      [...intents, ...earlierIntents]
        .flatMap((text) => [digestKey, NO_KEY].map((key) => digestOf(requestId, text, key)))
        .some((each) => [digest, ...otherDigests].includes(each)),
    );
    const { requestId, sentAt } = earlier ?? claim;
    claim = { requestId, sentAt, isEarlier: earlier !== undefined };
    const others = requests.filter(
      (request) => request !== earlier && !(changed && request.changed === digestOf(request.requestId, changed)),
    );
    const [digest = '', ...otherDigests] = intents.map((text) => digestOf(requestId, text));
    const digests = { digest, otherDigests, changed: changed && digestOf(requestId, changed) };
    return [...others, { requestId, ...digests, sentAt, claimedAt }];
  });
  return claim;
}

export function settleRequest(requestId: string): void {
  settled.add(requestId);
  void update((requests) => requests);
}

/**
 * For an outcome that stands on the screen, before which nobody may sit. Whoever touches it, or soon puts the phone
 * away, has seen it.
 */
export const settleOnceSeen =
  (requestId: string): AppThunk =>
  (_, getState) => {
    const { logoutCount } = getState().auth;
    const shownAt = Date.now();
    const stopListening = onUserActivity(settle);
    const appState = AppState.addEventListener('change', (state) => {
      if (state === 'background' && Date.now() - shownAt < PUT_AWAY_BY_HAND) settle();
    });

    function settle() {
      if (Date.now() - shownAt < TIME_TO_READ) return;
      stopListening();
      appState.remove();
      if (getState().auth.logoutCount === logoutCount) settleRequest(requestId);
    }
  };
