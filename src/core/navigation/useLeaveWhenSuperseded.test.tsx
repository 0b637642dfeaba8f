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

test.each(['Offer', 'Flow'])('an offer that was settled above leaves from beneath, as %s', async (name) => {
  await renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Empty} />
        <Stack.Screen name="Offer" component={Offer} />
        <Stack.Screen name="Flow" component={Flow} />
        <Stack.Screen name="Above" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  for (const route of [name, 'Above']) await act(() => navigationRef.dispatch(StackActions.push(route)));
  await act(() => settle());
  expect(navigationRef.getRootState()?.routes.map((route) => route.name)).toEqual(['Home', 'Above']);
});
