import { getFeatures, loadFeatures } from '#/core/features/registry';
import type { AppThunk } from '#/core/state/types';

/** Runs the hook of every feature to its end, then raises the first failure. */
export const runFeatureHooks =
  (name: 'onLogin' | 'onLogout' | 'onWipe'): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // A feature that never arrived has nothing running, but may have left files in an earlier run.
    const arrival = await Promise.allSettled(name === 'onWipe' ? [loadFeatures()] : []);
    const loaders = getFeatures().flatMap((feature) => feature[name] ?? []);
    const outcomes = await Promise.allSettled(loaders.map(async (load) => dispatch(await load())));
    const failure = [...arrival, ...outcomes].find((outcome) => outcome.status === 'rejected');
    if (failure) throw failure.reason;
  };
