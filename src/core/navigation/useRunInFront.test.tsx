import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { navigationRef } from './NavigationService';
import { useRunInFront } from './useRunInFront';

const Stack = createNativeStackNavigator();
const Empty = () => null;
let answer = () => {};

function Waiting() {
  const runInFront = useRunInFront();
  answer = () => runInFront(() => navigationRef.dispatch(StackActions.replace('Refused')));
  return null;
}

const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

test('a late answer leaves alone what has opened meanwhile, and shows when the customer comes back', async () => {
  await renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Waiting" component={Waiting} />
        <Stack.Screen name="Approval" component={Empty} />
        <Stack.Screen name="Refused" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigationRef.dispatch(StackActions.push('Approval')));
  await act(() => answer());
  expect(openRoutes()).toEqual(['Waiting', 'Approval']);

  await act(() => navigationRef.goBack());
  expect(openRoutes()).toEqual(['Refused']);
});
