import { uuid } from '#/platform/crypto/random';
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

/** One change at a time, each on what is stored now: another tab of the browser may have signed meanwhile. */
const update = (change: (device: Device) => Device, onUnstored?: () => void): Promise<Device> =>
  inTurn(async () => {
    const stored = await secureStore.get(STORAGE_KEY);
    const device = change(stored ? JSON.parse(stored) : { deviceId: uuid(), counter: 0, secretKeys: {} });
    const text = JSON.stringify(device);
    if (text !== stored) await secureStore.set(STORAGE_KEY, text).catch(onUnstored);
    return device;
  });

let reading: Promise<Device> | undefined;
let lastCount = 0;

export const deviceKeys = {
  /** Who asks while it is being read gets the same answer: each reading takes a browser several turns. */
  read() {
    reading ??= update((device) => device).finally(() => {
      reading = undefined;
    });
    return reading;
  },

  /** A full phone stores no count. By the clock it goes up all the same, so that nobody is shut out. */
  countSignature: () =>
    update(
      (device) => {
        lastCount = Math.max(device.counter + 1, lastCount + 1, Date.now());
        return { ...device, counter: lastCount };
      },
      () => {},
    ),

  async setKey(aaid: string, secretKey: string | undefined) {
    await update((device) => ({ ...device, secretKeys: { ...device.secretKeys, [aaid]: secretKey } }));
  },

  async removeAll() {
    await update((device) => ({ ...device, secretKeys: {} }));
  },
};
