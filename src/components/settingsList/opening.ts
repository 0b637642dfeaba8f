import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteArguments, RouteName } from '#/core/navigation/routes';

/** The press of a row that leads to a screen. */
export const opening =
  <Name extends RouteName>(...target: RouteArguments<Name>) =>
  () =>
    NavigationService.navigateWithParams<Name>(...target);
