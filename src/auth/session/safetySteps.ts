import { unlessSilent } from '#/core/device/unlessSilent';
import { AppError } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { operationCanceled } from '#/core/graphql/links/operationControl';
import type { AppThunk } from '#/core/state/types';

let safetySteps: Promise<unknown> = Promise.resolve();
let missedStep: AppThunk<Promise<void>> | undefined;

/** The first screen does not wait for these steps of the start-up, but every way into a session does, as for their check. */
export function holdSessionsUntil(steps: Promise<unknown>, check: AppThunk<Promise<void>>): void {
  safetySteps = steps;
  missedStep = check;
}

/** A check that failed has not passed: the next way into a session runs it again, and fails with it. */
export function repeatBeforeSession(step: AppThunk<Promise<void>> | undefined): void {
  missedStep = step;
}

/** The scan is the phone's, and may never answer. The next try then runs it again. */
const PATIENCE = 15_000;

const finishSteps = (): AppThunk<Promise<true>> => async (dispatch) => {
  await safetySteps;
  if (missedStep) await dispatch(missedStep);
  return true;
};

/** Fails as cancelled, which shows no alert, on a phone that the scan has barred. */
export const waitForSafetySteps = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const areDone = await unlessSilent(dispatch(finishSteps()), PATIENCE);
  if (!areDone) {
    safetySteps = Promise.resolve();
    throw new AppError(AuthAppErrorCodes.generic, { debugMessage: 'A safety step did not end' });
  }
  if (getState().app.maliciousApps.length > 0) throw operationCanceled('A malicious app was found');
};
