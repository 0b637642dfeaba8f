import { useEffect, useEffectEvent } from 'react';
import { isActiveCustomerSelector } from '#/core/state/authSelectors';
import { useTypedSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';

const isFullyLoggedInSelector = (state: RootState) =>
  isActiveCustomerSelector(state) && state.deposits.mainAccountCreated && !state.app.showOnboardingSuccessScreen;

/** Calls the action once each time the customer becomes fully logged in. */
export function useUserLogined({ action }: { action: () => unknown }): void {
  const isFullyLoggedIn = useTypedSelector(isFullyLoggedInSelector);
  const run = useEffectEvent(action);

  useEffect(() => {
    if (isFullyLoggedIn) run();
  }, [isFullyLoggedIn]);
}
