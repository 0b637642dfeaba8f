import { NavigationService } from './NavigationService';
import type { RouteArguments, RouteName } from './routes';

/** Opens the screen when it is called, by the press of a row for example. */
export const opening =
  <Name extends RouteName>(...target: RouteArguments<Name>) =>
  () =>
    NavigationService.navigateWithParams<Name>(...target);
