import { useEffect } from 'react';
import { Routes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { getAlreadyShownTooltips } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { LoggedInStack } from './LoggedInStack';

/** What happens once for each login, around the stack. */
export function LoggedInStackWrapper() {
  const dispatch = useTypedDispatch();

  useEffect(() => {
    void dispatch(getAlreadyShownTooltips());
    void preloadScreens(Routes.ActionsMenu, Routes.MoreMenuScreen, Routes.AddMoneyModal);
  }, [dispatch]);

  return <LoggedInStack />;
}
