import { filter, firstValueFrom } from 'rxjs';
import { observeState } from './observeState';
import type { AppStore, RootState } from './types';

function selectOutcome({ app }: RootState): boolean | undefined {
  if (app.initialisationFailReason !== null || app.isAppIncompatible) return false;
  return app.isAppInitialized || undefined;
}

/** For the welcome screen, which is up before the start-up has ended: resolves with whether the way is free. */
export function awaitStartUp(store: AppStore): Promise<boolean> {
  return firstValueFrom(observeState(store, selectOutcome).pipe(filter((outcome) => outcome !== undefined)));
}
