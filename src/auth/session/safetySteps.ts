import { operationCanceled } from '#/core/graphql/links/operationControl';
import type { AppThunk } from '#/core/state/types';

let safetySteps: Promise<unknown> = Promise.resolve();
let missedStep: AppThunk<Promise<void>> | undefined;

/** The first screen does not wait for these steps of the start-up, but every way into a session does. */
export function holdSessionsUntil(steps: Promise<unknown>): void {
  safetySteps = steps;
}

/** A check that failed has not passed: the next way into a session runs it again, and fails with it. */
export function repeatBeforeSession(step: AppThunk<Promise<void>> | undefined): void {
  missedStep = step;
}

/** Fails as cancelled, which shows no alert, on a phone that the scan has barred. */
export const waitForSafetySteps = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  await safetySteps;
  if (missedStep) await dispatch(missedStep);
  if (getState().app.maliciousApps.length > 0) throw operationCanceled('A malicious app was found');
};
