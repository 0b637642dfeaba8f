import { getFeatures } from '#/core/features/registry';
import type { AppThunk } from '#/core/state/types';

/** How account opening follows an application that the login has found unfinished. */
type ApplicationEvents = {
  /** Waits for the bank's decision, or for its request to repeat the identity check. */
  subscribeToApplicationEvents(): AppThunk;
  /** Waits for the accepted customer's main account. */
  subscribeToPostOnboardingEvents(): AppThunk;
};

declare module '#/core/features/feature' {
  interface Feature {
    applicationEvents?: () => Promise<ApplicationEvents>;
  }
}

export const followApplication =
  (subscription: keyof ApplicationEvents): AppThunk<Promise<void>> =>
  async (dispatch) => {
    for (const { applicationEvents } of getFeatures()) {
      if (applicationEvents) dispatch((await applicationEvents())[subscription]());
    }
  };
