import { isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import type { AppThunk } from '#/core/state/types';
import { LiveBalanceDocument } from '#/domain/accounts/accounts.generated';
import { DashboardDocument } from '#/domain/customer/overview/dashboard.generated';
import { isAppUseRestrictedSelector } from '#/domain/customer/selectors';
import { DashboardNoticesDocument } from '#/domain/notifications/notices/notices.generated';
import { bankNoticesVariables } from '#/domain/notifications/notices/useBankNotices';
import { listNoticeItems } from '#/domain/notifications/notices/useNoticeItems';
import { DashboardHintsDocument } from '../hints/hints.generated';
import { updateLoginDataForSplashScreen } from '../splash/splashHistory';
import { loadCardsOrder } from '../wallet/cardsOrder';
import { FeatureCardsDocument } from '../wallet/featureCards.generated';

/** The login waits for neither the code nor the data, and the screen deals with a failure. */
const prefetchHome = (): AppThunk => (dispatch, getState) => {
  void dispatch(loadCardsOrder());
  void preloadScreens(SwitchRoutes.LoggedInStack, Routes.Dashboard);
  if (isAppUseRestrictedSelector(getState())) return;
  const { customerFeatureFlags, locale } = getState().app;
  const hasNotices = listNoticeItems(isCustomerFeatureFlagEnabled(customerFeatureFlags)).length > 0;
  // The screen waits for all of them. What may stand above the accounts goes first, so that the accounts' answer draws
  // everything at once. The balance goes before them too: they bring the total of the same moment, which must stay.
  void Promise.allSettled([
    apolloClient.query({ query: FeatureCardsDocument }),
    apolloClient.query({ query: DashboardHintsDocument }),
    hasNotices && apolloClient.query({ query: DashboardNoticesDocument, variables: bankNoticesVariables(locale) }),
    apolloClient.query({ query: LiveBalanceDocument }),
    apolloClient.query({ query: DashboardDocument }),
  ]);
};

/** The last step of a login. */
export const prepareHome = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(prefetchHome());
  await updateLoginDataForSplashScreen();
};
