import { apolloClient } from '#/core/graphql/apolloClient';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import type { AppThunk } from '#/core/state/types';
import { isAppUseRestrictedSelector } from '#/store/customer/selectors';
import { LiveBalanceDocument } from '#/store/deposits/accounts.generated';
import { DashboardDocument } from './dashboard.generated';

/** Starts the home's code and data together. The login waits for neither, and the screen deals with a failure. */
export const prefetchHome = (): AppThunk => (_, getState) => {
  void preloadScreens(SwitchRoutes.LoggedInStack, Routes.Dashboard);
  if (isAppUseRestrictedSelector(getState())) return;
  void Promise.allSettled([
    apolloClient.query({ query: DashboardDocument }),
    apolloClient.query({ query: LiveBalanceDocument }),
  ]);
};
