/*
 * Checks that a held screen inside a nested stack stays in front when a back action is dispatched,
 * while a reset gets through. Each row gives one action, sent while Paying is in front, and the
 * route that must be current afterwards.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { navigationRef } from './NavigationService';
import { useHoldWayBack } from './wayBack';

const Stack = createNativeStackNavigator();
const Empty = () => null;

function Paying() {
  useHoldWayBack(true);
  return null;
}

const Flow = () => (
  <Stack.Navigator>
    <Stack.Screen name="Paying" component={Paying} />
  </Stack.Navigator>
);

test.each([
  [{ type: 'GO_BACK' }, 'Paying'],
  [StackActions.popToTop(), 'Paying'],
  [StackActions.popTo('Home'), 'Paying'],
  // A logout must still get through.
  [{ type: 'RESET', payload: { routes: [{ name: 'Home' }] } }, 'Home'],
])('%j from a held screen inside a flow ends on %s', async (action, expected) => {
  await renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Empty} />
        <Stack.Screen name="Flow" component={Flow} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigationRef.dispatch(StackActions.push('Flow')));

  await act(() => navigationRef.dispatch(action));

  // `getCurrentRoute` gives the innermost focused route, so a hold that works shows Paying here
  // and not Flow.
  expect(navigationRef.getCurrentRoute()?.name).toBe(expected);
});
