import { whileOpening } from '#/core/links/openings';
import { NavigationService, navigationRef } from '#/core/navigation/NavigationService';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { isActiveCustomerSelector } from '#/core/state/authSelectors';
import type { RootState } from '#/core/state/types';
import { dismissModals, getOpenModals } from '#/designKit/modal/dismissModals';

const POLL_INTERVAL = 50;

/** The customer is logged in and past the mandatory tasks. */
export const selectIsHomeDue = (state: RootState): boolean =>
  isActiveCustomerSelector(state) &&
  state.app.currentSwitchRoute === SwitchRoutes.LoggedInStack &&
  state.app.postLoginMandatoryTaskChecked;

const isHomeMounted = () =>
  NavigationService.canOpen(Routes.Dashboard) &&
  navigationRef.getRootState()?.routes[0]?.name === SwitchRoutes.LoggedInStack;

/**
 * The logged-in screens are loaded after the login, and nothing announces that they are there.
 * Returns the function that gives up the wait.
 */
export function whenHomeIsMounted(run: () => unknown): () => void {
  const poll = setInterval(() => {
    if (!isHomeMounted()) return;
    clearInterval(poll);
    // What opens on the screen in front would lie behind its sheets.
    const modals = getOpenModals();
    void whileOpening(run).then(() => {
      const opened = navigationRef.getCurrentRoute();
      dismissModals(modals);
      // A page that is itself a sheet, and was in front already, has been closed with it.
      if (opened && navigationRef.getCurrentRoute()?.key !== opened.key && NavigationService.canOpen(opened.name)) {
        navigationRef.navigate(opened.name, opened.params);
      }
    });
  }, POLL_INTERVAL);
  return () => clearInterval(poll);
}
