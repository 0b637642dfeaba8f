/*
 * Renders the navigation container with a single screen, whose name and component both come from
 * the current switch route in the store. Dispatching another route is therefore what swaps the
 * stacks. On load it also registers the default back action, which works through the same
 * navigation service as the container's ref.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { NavigationService, navigationRef } from '#/core/navigation/NavigationService';
import { getTopLevelStack } from '#/core/navigation/routeTable';
import { useTypedSelector } from '#/core/state/hooks';
import { Colors } from '#/designKit/colors/Colors';
import { setDefaultBackAction } from '#/platform/backButton/backButton';
import { CallFrame } from './CallFrame';

const Root = createNativeStackNavigator();

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.Supporting.background } };

setDefaultBackAction(() => {
  // Asked before going back: afterwards the answer would be about the page that was landed on.
  const canGoBack = NavigationService.canGoBack();
  NavigationService.goBack();
  return canGoBack;
});

/** Shows one top-level stack at a time. The stack that it leaves is unmounted with all that was on it. */
export function RootNavigator() {
  // The navigator knows only this one name, so when it changes, the old route is no longer defined
  // and is dropped.
  const switchRoute = useTypedSelector((state) => state.app.currentSwitchRoute);

  return (
    <CallFrame>
      <NavigationContainer ref={navigationRef} theme={theme} documentTitle={{ enabled: false }}>
        <Root.Navigator screenOptions={{ headerShown: false, animation: 'fade' }}>
          <Root.Screen name={switchRoute} component={getTopLevelStack(switchRoute)} />
        </Root.Navigator>
      </NavigationContainer>
    </CallFrame>
  );
}
