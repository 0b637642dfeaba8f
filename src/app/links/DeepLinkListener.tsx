import { useEffect } from 'react';
import { config } from '#/core/config/config';
import { NavigationService, navigationRef } from '#/core/navigation/NavigationService';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { setInitialDeeplink } from '#/core/state/appSlice';
import { isActiveCustomerSelector } from '#/core/state/authSelectors';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { watchIncomingLinks } from '#/platform/incomingLinks/watchIncomingLinks';
import { openWaitingLink } from './openWaitingLink';

const HOME_POLL_INTERVAL = 50;

const selectIsHomeDue = (state: RootState) =>
  isActiveCustomerSelector(state) &&
  state.app.currentSwitchRoute === SwitchRoutes.LoggedInStack &&
  state.app.postLoginMandatoryTaskChecked;

const isHomeMounted = () =>
  NavigationService.canOpen(Routes.Dashboard) &&
  navigationRef.getRootState()?.routes[0]?.name === SwitchRoutes.LoggedInStack;

/** Every link waits in the store until it can be opened. What fails in opening it shows as the global alert. */
export function DeepLinkListener() {
  const dispatch = useTypedDispatch();
  const link = useTypedSelector((state) => state.app.initialDeeplink);
  const isHomeDue = useTypedSelector(selectIsHomeDue);

  useEffect(() => watchIncomingLinks((url) => dispatch(setInitialDeeplink(url)), config.universalLinkHost), [dispatch]);

  useEffect(() => {
    if (!link) return;
    if (!isHomeDue) return void dispatch(openWaitingLink(false));

    // The logged-in screens are loaded after the login, and nothing announces that they are there.
    const poll = setInterval(() => {
      if (!isHomeMounted()) return;
      clearInterval(poll);
      void dispatch(openWaitingLink(true));
    }, HOME_POLL_INTERVAL);
    return () => clearInterval(poll);
  }, [link, isHomeDue, dispatch]);

  return null;
}
