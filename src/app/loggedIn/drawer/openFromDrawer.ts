/*
 * Closes the drawer, then opens the given route, whose name and parameters are type-checked
 * together.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteArguments, RouteName } from '#/core/navigation/routes';

export function openFromDrawer<Name extends RouteName>(...target: RouteArguments<Name>): void {
  NavigationService.closeDrawer();
  NavigationService.navigateWithParams<Name>(...target);
}
