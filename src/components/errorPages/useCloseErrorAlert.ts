import { StackActions, useNavigation } from '@react-navigation/native';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteName } from '#/core/navigation/routes';

/** Leaves the alert for the error's own route where this stack has it, and otherwise goes back. */
export function useCloseErrorAlert(destination: RouteName | undefined) {
  const navigation = useNavigation();

  return () => {
    // Going "back to" a route that is not open yet puts it in the alert's place.
    if (destination && NavigationService.canOpen(destination)) return NavigationService.popTo(destination);
    if (navigation.canGoBack()) return navigation.goBack();

    // The alert has replaced the only screen, so the stack starts over.
    const [firstRoute] = navigation.getState()?.routeNames ?? [];
    if (firstRoute) navigation.dispatch(StackActions.replace(firstRoute));
  };
}
