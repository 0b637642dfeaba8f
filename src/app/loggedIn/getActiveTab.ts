import { getFocusedRouteNameFromRoute, type Route } from '@react-navigation/native';
import { Routes } from '#/core/navigation/routes';

/** The route in front inside the drawer's one screen. A stack that has not moved yet reports none. */
export const getActiveTab = (drawerRoute: Partial<Route<string>> | undefined): string =>
  (drawerRoute && getFocusedRouteNameFromRoute(drawerRoute)) ?? Routes.Dashboard;
