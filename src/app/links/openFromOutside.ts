import { renewPageInFront } from '#/core/graphql/hooks';
import type { LinkNavigation } from '#/core/links/FeatureLink';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteArguments, type RouteName, Routes } from '#/core/navigation/routes';
import type { AppDispatch, AppThunk } from '#/core/state/types';
import { isAppUseRestrictedSelector } from '#/domain/customer/selectors';

/** The screens on which a customer carries out a mandatory task. */
const TASK_ROUTES: readonly string[] = [
  'DormancyAccountStack',
  'EditEmailStack',
  'EditPhoneNumberStack',
  'RetakeApplicationStack',
];

/** The one way in for links and push messages. While a mandatory task is open, only its screens open. */
const openFromOutside =
  <Name extends RouteName>(...target: RouteArguments<Name>): AppThunk =>
  (_dispatch, getState) => {
    if (isAppUseRestrictedSelector(getState()) && !TASK_ROUTES.includes(target[0])) return;
    NavigationService.closeDrawer();
    NavigationService.navigateAtOnce<Name>(...target);
    renewPageInFront();
  };

/** Closes whatever is open above the dashboard, unless that is a mandatory task. */
export const navigateToDashboard = (): AppThunk => (_dispatch, getState) => {
  if (isAppUseRestrictedSelector(getState())) return;
  NavigationService.closeDrawer();
  NavigationService.popTo(Routes.Dashboard);
  renewPageInFront();
};

export const getLinkNavigation = (dispatch: AppDispatch): LinkNavigation => ({
  open: <Name extends RouteName>(...target: RouteArguments<Name>) => dispatch(openFromOutside<Name>(...target)),
  navigateToDashboard: () => dispatch(navigateToDashboard()),
});
