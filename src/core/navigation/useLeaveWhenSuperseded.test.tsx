/*
 * Opens an offer in a real navigator, settles it from outside and compares the route names left on
 * the root stack. The cases place the offer directly on that stack, alone inside a nested flow,
 * and between two equal pages.
 */
import { NavigationContainer, StackActions, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { useState } from 'react';
import { renderWithApp } from '#testing/renderWithApp';
import { navigationRef } from './NavigationService';
import { useLeaveWhenSuperseded } from './useLeaveWhenSuperseded';

const Stack = createNativeStackNavigator();
const FlowStack = createNativeStackNavigator();
const Empty = () => null;
/**
 * Offer replaces this on each render, which gives the test a handle on the mounted offer's state.
 */
let settle = () => {};

function Offer() {
  const [isSettled, setIsSettled] = useState(false);
  settle = () => setIsSettled(true);
  useLeaveWhenSuperseded(useRoute().key, isSettled);
  return null;
}

const Flow = () => (
  <FlowStack.Navigator>
    <FlowStack.Screen name="Offer" component={Offer} />
  </FlowStack.Navigator>
);

// In the last case the stack is Home, Hub, Offer, Hub, Above. Taking out only Offer, at index 2,
// would leave two Hubs side by side, so the lower one goes as well.
test.each([
  ['Offer', ['Offer', 'Above'], ['Home', 'Above']],
  ['Flow', ['Flow', 'Above'], ['Home', 'Above']],
  ['Offer below the page that led to it', ['Hub', 'Offer', 'Hub', 'Above'], ['Home', 'Hub', 'Above']],
])('an offer that was settled above leaves from beneath, as %s', async (_, opened, left) => {
  await renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Empty} />
        <Stack.Screen name="Offer" component={Offer} />
        <Stack.Screen name="Flow" component={Flow} />
        <Stack.Screen name="Hub" component={Empty} />
        <Stack.Screen name="Above" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  for (const route of opened) await act(() => navigationRef.dispatch(StackActions.push(route)));
  await act(() => settle());
  expect(navigationRef.getRootState()?.routes.map((route) => route.name)).toEqual(left);
});
