import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, waitFor } from '@testing-library/react-native';
import { navigationRef } from '#/core/navigation/NavigationService';
import type { RouteParams } from '#/core/navigation/routes';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { SharedAccountDetailScreen } from './SharedAccountDetailScreen';

const Stack = createNativeStackNavigator<Pick<RouteParams, 'SharedAccountHome' | 'SharedAccountDetail'>>();
const Home = () => null;
const bank = withLocalBank();

test('the page of an account that was left on another phone closes', async () => {
  const store = await bindAs(bank, 'ada');
  await renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="SharedAccountHome" component={Home} />
        <Stack.Screen name="SharedAccountDetail" component={SharedAccountDetailScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
    { store },
  );
  await act(() => navigationRef.dispatch(StackActions.push('SharedAccountDetail', { sharedAccountId: 'left' })));
  expect(navigationRef.getCurrentRoute()?.name).toBe('SharedAccountDetail');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('SharedAccountHome'));
});
