import { getFeatures } from '#/core/features/registry';
import type { AppThunk } from '#/core/state/types';

type HookLoader = () => Promise<AppThunk<unknown>>;

declare module '#/core/features/feature' {
  interface Feature {
    /** The last step of an active customer's login, before the home shows. */
    onLogin?: HookLoader;
    /** Ends what the feature has running for the customer. Its slices are already reset by then. */
    onLogout?: HookLoader;
    /** Deletes what the feature keeps of the customer outside the key-value storage. */
    onWipe?: HookLoader;
  }
}

/** Runs the hook of every feature to its end, then raises the first failure. */
export const runFeatureHooks =
  (name: 'onLogin' | 'onLogout' | 'onWipe'): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const loaders = getFeatures().flatMap((feature) => feature[name] ?? []);
    const outcomes = await Promise.allSettled(loaders.map(async (load) => dispatch(await load())));
    const failure = outcomes.find((outcome) => outcome.status === 'rejected');
    if (failure) throw failure.reason;
  };
