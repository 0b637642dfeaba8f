import type { Feature } from './feature';

type LoadTheRest = () => Promise<readonly Feature[]>;

let registered: readonly Feature[] = [];
let loadTheRest: LoadTheRest | undefined;
let loading: Promise<void> | undefined;
const listeners = new Set<() => void>();

/** `features` are there from the start. The rest is fetched by the first `loadFeatures`. */
export function registerFeatures(features: readonly Feature[], loadRest?: LoadTheRest) {
  registered = features;
  loadTheRest = loadRest;
  loading = undefined;
  for (const listener of listeners) listener();
}

/** Those that have arrived: all of them from a login on. */
export const getFeatures = (): readonly Feature[] => registered;

export const hasAllFeatures = (): boolean => loadTheRest === undefined;

export function watchFeatures(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Resolves when every feature is registered and its slices are in the store. After a failure it may be called again. */
export async function loadFeatures(): Promise<void> {
  loading ??= loadTheRest?.().then(
    (rest) => registerFeatures([...registered, ...rest]),
    (error: unknown) => {
      loading = undefined;
      throw error;
    },
  );
  await loading;
}

/** What the first feature that has it hands in. The rest of the features is loaded only if none here does. */
export async function findInFeatures<Found>(pick: (feature: Feature) => Found | undefined): Promise<Found | undefined> {
  const find = () => registered.map(pick).find((found) => found !== undefined);
  if (find() === undefined) await loadFeatures();
  return find();
}
