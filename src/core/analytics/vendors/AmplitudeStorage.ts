import { Journey, Logger, Squad } from '#/core/log/Logger';
import { createFastStore } from '#/platform/storage/fastStore';

const store = createFastStore('amplitude');

async function guarded<Result>(operation: string, key: string | null, run: () => Result): Promise<Result | undefined> {
  try {
    return run();
  } catch (error) {
    const from = `AmplitudeStorage.${operation}`;
    Logger.error(error, key === null ? { from } : { key, from }, {
      squad: Squad.MARKETING_TECH,
      journey: Journey.SHARED,
    });
    return undefined;
  }
}

/** What the Amplitude client keeps between runs. A failure is logged, and the client sees no value. */
export const AmplitudeStorage = {
  isEnabled: async () => true,
  get: (key: string) =>
    guarded('get', key, (): unknown => {
      const text = store.get(key);
      return text ? JSON.parse(text) : undefined;
    }),
  getRaw: (key: string) => guarded('getRaw', key, () => store.get(key) ?? undefined),
  set: (key: string, value: unknown) => guarded('set', key, () => store.set(key, JSON.stringify(value))),
  setRaw: (key: string, text: string) => guarded('setRaw', key, () => store.set(key, text)),
  remove: (key: string) => guarded('remove', key, () => store.remove(key)),
  reset: () => guarded('reset', null, () => store.clear()),
};
