import { uuid } from '#/platform/crypto/random';
import { insist } from '#/platform/storage/insist';
import { secureStore } from '#/platform/storage/secureStore';
import { takeTurns } from '#/platform/storage/takeTurns';

type Device = {
  readonly deviceId: string;
  /** Counts every signature, so that the server can tell a replayed one. */
  readonly counter: number;
  /** By AAID. */
  readonly secretKeys: Readonly<Record<string, string | undefined>>;
};

const STORAGE_KEY = 'authenticator.device';

const inTurn = takeTurns();

/** What a full phone refuses to store. It holds until the app closes, so that nobody is shut out. */
let unstored: string | undefined;

const PATIENCE = 5000;

/** A keychain that once neither answers nor refuses would hold up every later login until the app is closed. */
const ask = <Result>(call: () => Promise<Result>) =>
  insist(
    () =>
      new Promise<Result>((resolve, reject) => {
        const timer = setTimeout(reject, PATIENCE, new Error('The keychain does not answer.'));
        call()
          .finally(() => clearTimeout(timer))
          .then(resolve, reject);
      }),
  );

/**
 * One change at a time, each on what is stored now: another tab of the browser may have signed meanwhile.
 * With `mustLast`, it fails where it would be undone by a restart.
 */
const update = (change: (device: Device) => Device, mustLast = false): Promise<Device> =>
  inTurn(async () => {
    const known = unstored ?? (await ask(() => secureStore.get(STORAGE_KEY)));
    const device = change(known ? JSON.parse(known) : { deviceId: uuid(), counter: 0, secretKeys: {} });
    const text = JSON.stringify(device);
    if (text !== known) {
      try {
        await ask(() => secureStore.set(STORAGE_KEY, text));
        unstored = undefined;
      } catch (error) {
        if (mustLast) throw error;
        unstored = text;
      }
    }
    return device;
  });

let reading: Promise<Device> | undefined;

export const deviceKeys = {
  /** Who asks while it is being read gets the same answer: each reading takes a browser several turns. */
  read() {
    reading ??= update((device) => device).finally(() => {
      reading = undefined;
    });
    return reading;
  },

  /** By the clock, it also goes up when a full phone has stored no count before a restart. */
  countSignature: () => update((device) => ({ ...device, counter: Math.max(device.counter + 1, Date.now()) })),

  async setKey(aaid: string, secretKey: string | undefined, mustLast?: boolean) {
    await update((device) => ({ ...device, secretKeys: { ...device.secretKeys, [aaid]: secretKey } }), mustLast);
  },

  async removeAll() {
    await update((device) => ({ ...device, secretKeys: {} }));
  },
};
