import { operationCanceled } from '#/core/graphql/links/operationControl';
import type { AppThunk } from '#/core/state/types';

let safetySteps: Promise<unknown> = Promise.resolve();

/** The first screen does not wait for these steps of the start-up, but every way into a session does. */
export function holdSessionsUntil(steps: Promise<unknown>): void {
  safetySteps = steps;
}

/** Fails as cancelled, which shows no alert, on a phone that the scan has barred. */
export const waitForSafetySteps = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  await safetySteps;
  if (getState().app.maliciousApps.length > 0) throw operationCanceled('A malicious app was found');
};
